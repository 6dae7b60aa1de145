import { type Curve, eachChannel, interpolator, mix, type Sound, secondsOf, silence } from './sound.ts';

export type FilterKind = 'lowpass' | 'highpass' | 'bandpass' | 'peak' | 'lowshelf' | 'highshelf';

/** The five coefficients of a biquad filter (the usual audio cookbook forms). */
function biquad(kind: FilterKind, hertz: number, q: number, decibels: number, rate: number): number[] {
  const w = (2 * Math.PI * Math.min(hertz, rate * 0.49)) / rate;
  const [cos, alpha, a] = [Math.cos(w), Math.sin(w) / (2 * q), 10 ** (decibels / 40)];
  const root = 2 * Math.sqrt(a) * alpha;
  const [b0, b1, b2, a0, a1, a2] = {
    lowpass: [(1 - cos) / 2, 1 - cos, (1 - cos) / 2, 1 + alpha, -2 * cos, 1 - alpha],
    highpass: [(1 + cos) / 2, -1 - cos, (1 + cos) / 2, 1 + alpha, -2 * cos, 1 - alpha],
    bandpass: [alpha, 0, -alpha, 1 + alpha, -2 * cos, 1 - alpha],
    peak: [1 + alpha * a, -2 * cos, 1 - alpha * a, 1 + alpha / a, -2 * cos, 1 - alpha / a],
    lowshelf: [
      a * (a + 1 - (a - 1) * cos + root),
      2 * a * (a - 1 - (a + 1) * cos),
      a * (a + 1 - (a - 1) * cos - root),
      a + 1 + (a - 1) * cos + root,
      -2 * (a - 1 + (a + 1) * cos),
      a + 1 + (a - 1) * cos - root,
    ],
    highshelf: [
      a * (a + 1 + (a - 1) * cos + root),
      -2 * a * (a - 1 + (a + 1) * cos),
      a * (a + 1 + (a - 1) * cos - root),
      a + 1 - (a - 1) * cos + root,
      2 * (a - 1 - (a + 1) * cos),
      a + 1 - (a - 1) * cos - root,
    ],
  }[kind];
  return [b0 / a0, b1 / a0, b2 / a0, a1 / a0, a2 / a0];
}

/** `q` is how narrow the filter is (0.7 is neutral); `decibels` is for peak and shelves. Frequency and q may change over time. */
export function filtered(sound: Sound, kind: FilterKind, hertz: Curve, q: Curve = 0.7, decibels = 0): Sound {
  const moves = typeof hertz !== 'number' || typeof q !== 'number';
  return eachChannel(sound, (channel) => {
    const [hertzAt, qAt] = [interpolator(hertz), interpolator(q)];
    const result = new Float32Array(channel.length);
    let [b0, b1, b2, a1, a2] = [0, 0, 0, 0, 0];
    let [s1, s2] = [0, 0];
    for (let i = 0; i < channel.length; i++) {
      if (i === 0 || (moves && i % 32 === 0)) {
        [b0, b1, b2, a1, a2] = biquad(kind, hertzAt(i / sound.rate), qAt(i / sound.rate), decibels, sound.rate);
      }
      const x = channel[i];
      const y = b0 * x + s1;
      s1 = b1 * x - a1 * y + s2;
      s2 = b2 * x - a2 * y;
      result[i] = y;
    }
    return result;
  });
}

export type Formant = [hertz: Curve, width: number, volume: number];

/** Formant filter: band-pass resonances in parallel (width in hertz) that give a buzz or a breath the timbre of a mouth. */
export function formants(sound: Sound, resonances: Formant[]): Sound {
  return mix(
    ...resonances.map(([hertz, width, volume]) => {
      const at = interpolator(hertz);
      return { sound: filtered(sound, 'bandpass', hertz, (t) => at(t) / width), volume };
    }),
  );
}

/** An adult's formant frequencies; times 1.2 to 1.5 for a child, less than 1 for a big animal. */
export const vowels = {
  ah: [800, 1200, 2500],
  eh: [550, 1800, 2550],
  ee: [300, 2250, 3000],
  oh: [480, 850, 2450],
  oo: [330, 750, 2300],
} as const;

export function vowel(sound: Sound, name: keyof typeof vowels, size = 1): Sound {
  const [first, second, third] = vowels[name];
  return formants(sound, [
    [first * size, 90 * size, 1],
    [second * size, 110 * size, 0.6],
    [third * size, 160 * size, 0.25],
  ]);
}

/** A small room's reverb: four comb filters, two all-pass filters. The tail runs past the end: wrapped() folds it back for a loop. */
export function withReverb(sound: Sound, { wet = 0.15, size = 1, seconds = 0.35, bright = 4000 } = {}): Sound {
  const tail = silence(seconds * 1.3, sound.channels.length);
  const dry = mix(sound, { sound: tail, at: secondsOf(sound) });
  const reverb = eachChannel(filtered(dry, 'lowpass', bright), (channel, side) => {
    const echoes = new Float32Array(channel.length);
    for (const delay of [0.0297, 0.0371, 0.0411, 0.0437]) {
      const length = Math.round((delay * size + side * 0.0005) * sound.rate);
      const feedback = 10 ** ((-3 * delay * size) / seconds);
      const delayLine = new Float32Array(length);
      for (let i = 0; i < channel.length; i++) {
        const echo = delayLine[i % length];
        delayLine[i % length] = channel[i] + echo * feedback;
        echoes[i] += echo / 4;
      }
    }
    for (const delay of [0.005, 0.0017]) {
      const length = Math.round(delay * sound.rate);
      const delayLine = new Float32Array(length);
      for (let i = 0; i < echoes.length; i++) {
        const old = delayLine[i % length];
        const now = echoes[i] + old * 0.7;
        delayLine[i % length] = now;
        echoes[i] = old - now * 0.7;
      }
    }
    return echoes;
  });
  return mix(dry, { sound: filtered(reverb, 'highpass', 200), volume: wet * 2 });
}
