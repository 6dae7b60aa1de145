import {
  crossfaded,
  filtered,
  formants,
  mix,
  noise,
  rate,
  type Sound,
  seededRandom,
  silence,
  tone,
  withGain,
} from '../workshop/index.ts';
import { type Envelope, smooth } from './envelope.ts';

/** How things ring when they are struck: partials as multiples of the pitch, each one's volume and length in cycles; and the knock. */
const materials = {
  wood: { tones: [1, 2.6, 4.7], volumes: [1, 0.45, 0.2], cycles: [45, 60, 70], knock: 0.35 },
  hollow: { tones: [1, 1.62, 2.9], volumes: [1, 0.5, 0.25], cycles: [34, 34, 32], knock: 0.3 },
  skin: { tones: [1, 2.1, 3.2], volumes: [1, 0.7, 0.3], cycles: [24, 30, 28], knock: 0.3 },
  tin: { tones: [1, 2.76, 5.4], volumes: [1, 0.5, 0.2], cycles: [130, 220, 260], knock: 0.2 },
  rubber: { tones: [1, 2.3, 3.7], volumes: [1, 0.4, 0.15], cycles: [30, 38, 36], knock: 0.2 },
};

/** A thing of this material struck once; each seed strikes it a little differently. */
export function struck(pitch: number, material: keyof typeof materials, seed = 1): Sound {
  const { tones, volumes, cycles, knock } = materials[material];
  const random = seededRandom(seed);
  return mix(
    ...tones.map((times, i) => {
      const hertz = pitch * times * (0.99 + random() * 0.02);
      const seconds = cycles[i] / hertz;
      const decay = (t: number) => Math.min(1, t / 0.0015) * Math.exp((-5 * t) / seconds) * Math.min(1, (seconds - t) / 0.005);
      return { sound: tone({ seconds, pitch: hertz, volume: decay }), volume: volumes[i] };
    }),
    {
      sound: filtered(burst(0.004, seed), 'lowpass', Math.min(9000, pitch * 5)),
      volume: knock,
    },
  );
}

/** Noise as a body colours it: { hertz: volume } of its resonances. */
export const coloured = (sound: Sound, resonances: Record<number, number>): Sound =>
  formants(
    sound,
    Object.entries(resonances).map(([hertz, volume]) => [Number(hertz), Number(hertz) * 0.42, volume]),
  );

/** A puff of noise that is gone after about five times `decay`. */
export function burst(decay: number, seed = 1): Sound {
  return noise(decay * 7, (t) => Math.min(1, t / 0.0008) * Math.exp(-t / decay), 'white', seed);
}

/** One pair of hands; small hands sound higher. */
export function clap(pitch: number, seed: number): Sound {
  return mix(
    filtered(burst(0.009, seed), 'bandpass', pitch, 1.6),
    { sound: filtered(burst(0.004, seed + 50), 'bandpass', pitch * 2.3, 1), volume: 0.5 },
    { sound: filtered(burst(0.015, seed + 90), 'bandpass', pitch * 0.62, 2), volume: 0.35 },
  );
}

/** Many tiny cracks at random moments: crumbs, leaves, gravel, drops. `density` is how many a second, `decay` how long each lasts. */
export function crackle(
  { seconds, density, from, to, decay }: { seconds: number; density: Envelope; from: number; to: number; decay: number },
  seed = 1,
): Sound {
  const [densityAt, random] = [smooth(density), seededRandom(seed)];
  const sound = silence(seconds + decay * 6);
  const [samples] = sound.channels;
  for (let i = 0; i < seconds * rate; i++) {
    if (random() * rate > densityAt(i / rate)) continue;
    const angularStep = (2 * Math.PI * from * (to / from) ** random()) / rate;
    const [volume, start] = [random() ** 2 + 0.1, random() * 6];
    for (let k = 0; k < decay * 6 * rate && i + k < samples.length; k++)
      samples[i + k] += volume * Math.sin(start + angularStep * k) * Math.exp(-k / (decay * rate)) * Math.min(1, k / 8);
  }
  return sound;
}

/** A bubble, a cork, a lip that pops: a short tone that jumps up. */
export function pop(pitch: number, seconds = 0.07): Sound {
  return tone({
    seconds,
    pitch: (t) => pitch * (0.55 + 0.75 * Math.min(1, t / (seconds * 0.6))),
    volume: (t) => Math.min(1, t / 0.003) * Math.exp((-4 * t) / seconds) * Math.min(1, (seconds - t) / 0.01),
  });
}

/** Moved air: wings, a leap, the wind. */
export function gust(seconds: number, hertz: Envelope, volume: Envelope, seed = 1): Sound {
  return withGain(
    filtered(filtered(noise(seconds, 1, 'pink', seed), 'bandpass', smooth(hertz), 0.8), 'lowpass', 4000),
    smooth(volume),
  );
}

/** The steady whirr of something that rolls or turns, `swells` times a second a little louder; it loops. */
export const rolling = (seconds: number, hertz: number, swells: number): Sound =>
  crossfaded(
    filtered(
      noise(seconds + 0.3, (t) => 0.5 + 0.2 * Math.cos(2 * Math.PI * swells * t), 'pink', 2),
      'bandpass',
      hertz,
      1,
    ),
    seconds,
  );

/** A rubber band let go. */
export function boing(seconds: number, pitch: number): Sound {
  const wobble = (t: number) => 1 + 0.3 * Math.exp((-4 * t) / seconds) * Math.sin(2 * Math.PI * (15 * t + 6 * t * t));
  return filtered(
    tone({
      seconds,
      shape: 'triangle',
      pitch: (t) => pitch * (1 + (0.35 * t) / seconds) * wobble(t),
      volume: (t) => Math.min(1, t / 0.004) * Math.exp((-3.5 * t) / seconds) * Math.min(1, (seconds - t) / 0.03),
    }),
    'peak',
    (t) => pitch * (3 + 2 * Math.sin(2 * Math.PI * 15 * t)),
    2,
    12,
  );
}
