import { filtered, mix, rate, type Sound, samples, saw, seededRandom, tone, withGain, withReverb } from '../workshop/index.ts';
import { type Envelope, type Keyframes, pointsOf, smooth } from './envelope.ts';
import { coloured } from './things.ts';

/** The formants of an adult's mouth for each shape, and how far it is open. `size` makes an animal's out of them. */
const mouths = {
  mm: { resonances: [240, 1050, 2200, 3300], open: 0.12 },
  nn: { resonances: [270, 1500, 2500, 3500], open: 0.25 },
  oo: { resonances: [320, 780, 2250, 3300], open: 0.55 },
  oh: { resonances: [480, 880, 2450, 3400], open: 0.8 },
  uh: { resonances: [600, 1200, 2450, 3500], open: 0.85 },
  ah: { resonances: [790, 1250, 2550, 3500], open: 1 },
  aa: { resonances: [720, 1750, 2550, 3600], open: 1 },
  eh: { resonances: [540, 1850, 2600, 3600], open: 0.9 },
  ee: { resonances: [300, 2300, 3000, 3700], open: 0.7 },
};

type Mouth = keyof typeof mouths;

export type Call = {
  seconds: number;
  /** hertz */
  pitch: Envelope;
  volume: Envelope;
  /** mouth shapes, one gliding into the next: { 0: 'mm', 0.3: 'oo' } */
  says: Mouth | Keyframes<Mouth>;
  /** 1 is an adult's mouth, 0.8 a big animal's, 1.5 a cat's (the resonances' factor) */
  size: number;
  /** low-pass cutoff in hertz */
  bright?: Envelope;
  /** decibels that a raised voice gives to the overtones */
  shout?: number;
  /** air in the voice, 0 to 1 */
  breath?: Envelope;
  /** hoarseness: every cycle of the vocal cords differs a little, 0 to 1 */
  rough?: Envelope;
  /** how much weaker every second cycle is, which adds the octave below, 0 to 1 */
  subharmonic?: Envelope;
  /** the trembling of a bleat or a whinny: `volume` 0 to 1, `bend` in semitones */
  trill?: { hertz: Envelope; volume?: Envelope; bend?: Envelope };
  /** the slow, uneven rattle of a growl */
  growl?: { hertz: Envelope; depth: Envelope };
  seed?: number;
};

/** Smooth random values between -1 and 1 that change about `hertz` times a second. */
function smoothNoise(hertz: number, seed: number): (seconds: number) => number {
  const random = seededRandom(seed);
  const values: number[] = [];
  return (seconds) => {
    const place = seconds * hertz;
    const i = Math.floor(place);
    while (values.length < i + 2) values.push(random() * 2 - 1);
    const t = place - i;
    return values[i] + (values[i + 1] - values[i]) * t * t * (3 - 2 * t);
  };
}

/** The vocal cords' signal with its irregularities, before the mouth filters it. */
function glottalSource({ seconds, pitch, breath = 0, rough = 0, subharmonic = 0, trill, growl, seed = 1 }: Call): Sound {
  const [pitchAt, breathAt, roughAt, subharmonicAt] = [pitch, breath, rough, subharmonic].map(smooth);
  const [trillAt, trillVolume, trillBend] = [trill?.hertz ?? 0, trill?.volume ?? 0, trill?.bend ?? 0].map(smooth);
  const [growlAt, growlDepth] = [growl?.hertz ?? 0, growl?.depth ?? 0].map(smooth);
  const random = seededRandom(seed);
  const drift = smoothNoise(7, seed + 100);
  let [phase, parity, jitter, strength, trillPhase, rattle, rattleLength, turbulence] = [0, 0, 0, 1, 0, 0, 1, 0];
  return samples(seconds, (t) => {
    trillPhase += trillAt(t) / rate;
    rattle += growlAt(t) / rate / rattleLength;
    if (rattle >= 1) {
      rattle -= 1;
      rattleLength = 0.75 + random() * 0.5;
    }
    const hoarse = roughAt(t);
    turbulence += ((random() * 2 - 1) * 0.6 - turbulence * 0.09) * hoarse;
    const tremble = Math.sin(2 * Math.PI * trillPhase);
    const bend = trillBend(t) * tremble + drift(t) * 0.25;
    const step = Math.min(
      0.4,
      Math.max(1e-4, (pitchAt(t) * 2 ** (bend / 12) * (1 + jitter) * (1 + turbulence * hoarse * 0.35)) / rate),
    );
    phase += step;
    if (phase >= 1) {
      phase -= 1;
      parity = 1 - parity;
      jitter = (random() - 0.5) * 0.16 * hoarse + (parity - 0.5) * 0.12 * subharmonicAt(t);
      strength = (1 - random() * 0.7 * hoarse) * (1 - parity * subharmonicAt(t) * 0.8);
    }
    const voice = saw(phase, step) * strength;
    const air = (random() * 2 - 1) * breathAt(t) * (0.4 + 0.6 * phase) * 1.4;
    const trembled = 1 - trillVolume(t) * (0.5 - 0.5 * tremble);
    const growled = 1 - growlDepth(t) * (1 - Math.exp(-5 * rattle) * Math.min(1, rattle * 7) * 1.9);
    return (voice * (1 - breathAt(t) * 0.7) + air) * trembled * growled;
  });
}

/** Closed lips let only the low part of a voice out. */
function throughLips(source: Float32Array, openAt: (t: number) => number, brightAt: (t: number) => number, size: number) {
  let [low, lower, coefficient, volume] = [0, 0, 0, 1];
  return source.map((sample, i) => {
    if (i % 32 === 0) {
      const open = openAt(i / rate);
      const hertz = Math.min(brightAt(i / rate), 600 * size + 9000 * open * open * Math.max(1, size));
      coefficient = 1 - Math.exp((-2 * Math.PI * hertz) / rate);
      volume = open ** 0.6;
    }
    low += (sample - low) * coefficient;
    lower += (low - lower) * Math.min(1, coefficient * 2.5);
    return lower * volume;
  });
}

/** One formant resonator; they are chained in series, so that neighbours reinforce each other as in a real mouth. */
function resonating(source: Float32Array, hertzAt: (t: number) => number, size: number) {
  let [a, b, c, last, beforeLast] = [0, 0, 0, 0, 0];
  return source.map((sample, i) => {
    if (i % 32 === 0) {
      const hertz = Math.min(hertzAt(i / rate), rate * 0.45);
      const radius = Math.exp((-Math.PI * (50 * size + hertz * 0.07)) / rate);
      c = -radius * radius;
      b = 2 * radius * Math.cos((2 * Math.PI * hertz) / rate);
      a = 1 - b - c;
    }
    const now = a * sample + b * last + c * beforeLast;
    beforeLast = last;
    last = now;
    return now;
  });
}

/** What an animal's throat and mouth make of a pitch, a volume and mouth shapes. */
export function call(wanted: Call): Sound {
  const { says, size, bright = 5000, shout = 4, volume } = wanted;
  const path = pointsOf(typeof says === 'string' ? { 0: says } : says);
  const along = (value: (mouth: (typeof mouths)[Mouth]) => number) =>
    smooth(Object.fromEntries(path.map(([at, mouth]) => [at, value(mouths[mouth])])));
  const resonances = [0, 1, 2, 3].map((i) => along((mouth) => mouth.resonances[i] * size));
  for (let hertz = 4600 * size; hertz < 11000 && resonances.length < 9; hertz += 1050 * size) resonances.push(() => hertz);
  let signal = throughLips(
    glottalSource(wanted).channels[0],
    along((mouth) => mouth.open),
    smooth(bright),
    size,
  );
  for (const hertzAt of resonances) signal = resonating(signal, hertzAt, size);
  const voice = filtered({ rate: rate, channels: [signal] }, 'highshelf', 850, 0.6, shout);
  return withGain(compressed(voice), smooth(volume));
}

/** Equally loud all along, however the mouth colours it, so that a volume curve means what it says. Trembling stays. */
function compressed(sound: Sound): Sound {
  const [signal] = filtered(sound, 'highpass', 250).channels;
  const around = Math.round(0.11 * rate);
  const sums = new Float64Array(signal.length + 1);
  signal.forEach((sample, i) => {
    sums[i + 1] = sums[i] + sample * sample;
  });
  const power = (i: number) => {
    const [from, to] = [Math.max(0, i - around), Math.min(signal.length, i + around)];
    return (sums[to] - sums[from]) / (to - from);
  };
  let loudest = 1e-12;
  for (let i = 0; i < signal.length; i += 64) loudest = Math.max(loudest, power(i));
  return withGain(sound, (t) => 0.2 / Math.sqrt(power(Math.round(t * rate)) + loudest * 0.003));
}

/** An animal that stands close by. */
export const near = (sound: Sound) => withReverb(sound, { wet: 0.08, seconds: 0.25 });

/** A whistle or a songbird's note: hardly more than its pitch. */
export function whistle(seconds: number, pitch: Envelope, volume: Envelope, overtone = 0.08): Sound {
  const [at, volumeAt] = [smooth(pitch), smooth(volume)];
  return mix(
    tone({ seconds, pitch: at, volume: volumeAt }),
    tone({ seconds, pitch: (t) => at(t) * 2, volume: (t) => volumeAt(t) * overtone }),
  );
}

/** Air through loose lips or a wet nose: breath that flaps `hertz` times a second. */
export function snort(seconds: number, hertz: Envelope, volume: Envelope, colour: Keyframes, seed = 1): Sound {
  const [hertzAt, volumeAt] = [smooth(hertz), smooth(volume)];
  const random = seededRandom(seed);
  let [flap, length] = [0, 1];
  const flaps = samples(seconds, (t) => {
    flap += hertzAt(t) / rate / length;
    if (flap >= 1) {
      flap -= 1;
      length = 0.8 + random() * 0.4;
    }
    return (random() * 2 - 1) * Math.min(1, flap * 10) * Math.exp(-3.5 * flap);
  });
  return withGain(compressed(coloured(flaps, colour)), volumeAt);
}
