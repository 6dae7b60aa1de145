import {
  type Curve,
  cut,
  fade,
  filtered,
  formants,
  interpolator,
  mix,
  noise,
  peakOf,
  type Sound,
  secondsOf,
  seededRandom,
  spread,
  tone,
  vowel,
  withGain,
} from '../workshop/index.ts';
import { onMelody } from '../workshop/melody.ts';
import { say, type Voice, voices } from './speaker.ts';

/** Sounds that can be held: how they are spoken, and the vowel of their breath. */
const heldSounds = {
  ah: ['hˈɑː', 'ah'],
  ee: ['hˈiː', 'ee'],
  oh: ['ˈOː', 'oh'],
  hm: ['hˈmː', 'oo'],
} as const;
export type Held = keyof typeof heldSounds;

/** Small, irregular changes of pitch: a living voice is never steady, and a regular wobble would sound like a ghost. */
function unsteady(pitch: Curve, depth: number, seed: number): (seconds: number) => number {
  const [at, random] = [interpolator(pitch), seededRandom(seed)];
  const waves = [3.1, 7.3, 11.9].map((hertz) => ({ hertz: hertz * (0.9 + 0.2 * random()), start: random() * 6 }));
  return (t) =>
    at(t) * (1 + (depth / 2) * waves.reduce((sum, { hertz, start }) => sum + Math.sin(2 * Math.PI * hertz * t + start), 0));
}

/** One sound held on a melody in hertz. It comes softly and dies away. */
export async function sung(voice: Voice, held: Held, seconds: number, pitch: Curve, tremble = 0.008, seed = 1): Promise<Sound> {
  const at = interpolator(pitch);
  const [{ sound, heard }] = await say(voice, `${heldSounds[held][0]}.`, { hertz: Math.min(at(seconds / 2), 1.4 * voices[voice].hertz), melody: 0.3 });
  const { from, to } = heard[2];
  const part = cut(sound, from + 0.2 * (to - from), to - 0.2 * (to - from));
  const steady = onMelody(part, unsteady(pitch, tremble, seed), seconds / secondsOf(part));
  const note = fade(withGain(steady, spread(seconds, 0.8, 1, 0.9, 0.6)), 0.03, Math.min(0.1, seconds * 0.4));
  return mix(note, { sound: breathed(voice, held, seconds, spread(seconds, 0.05, 0.03, 0)), volume: peakOf(note) });
}

/** Takes the hiss out of breath, which would sound too close to the microphone. */
export const muffled = (air: Sound) => filtered(air, 'lowpass', 3200);

/** Air let out through the mouth. */
export const breathed = (voice: Voice, held: Held, seconds: number, volume: Curve, seed = 1) =>
  withGain(muffled(vowel(noise(seconds, 1, 'pink', seed), heldSounds[held][1], voices[voice].size)), volume);

/** One ha of a laugh: it starts on a puff of air, jumps up and falls, and no two alike. */
export async function laughed(voice: Voice, held: Held, seconds: number, pitch: number, seed: number): Promise<Sound> {
  const puff = 0.06;
  const random = seededRandom(seed + 50);
  const arch = [0.9 + 0.12 * random(), 1.03 + 0.08 * random(), 0.94 + 0.06 * random(), 0.78 + 0.14 * random()];
  const call = await sung(voice, held, seconds, spread(seconds, ...arch.map((times) => times * pitch)), 0.012, seed);
  const air = breathed(voice, held, seconds + puff, spread(seconds + puff, 0, 0.5, 0.25, 0.12, 0), seed);
  return mix({ sound: withGain(call, spread(seconds, 1, 0.9, 0.6, 0.2)), at: puff }, { sound: air, volume: 0.4 });
}

/** Air drawn in through a wet little nose. */
export function sniffed(voice: Voice, seconds: number, seed: number): Sound {
  const size = voices[voice].size;
  const air = formants(noise(seconds, 1, 'pink', seed), [
    [spread(seconds, 1000 * size, 1700 * size), 500, 1],
    [3000 * size, 1200, 0.35],
  ]);
  return withGain(muffled(air), spread(seconds, 0, 0.3, 0.6, 0.9, 1, 0.2, 0));
}

/** Lips that flutter some 28 times a second, with a little spit. */
export function raspberry(seconds: number): Sound {
  const flutter = (t: number) => Math.max(0, Math.sin(2 * Math.PI * (30 - 4 * t) * t)) ** 0.6;
  const lips = tone({ seconds, pitch: spread(seconds, 190, 150), shape: 'saw', rough: 0.5, volume: flutter });
  const spit = noise(seconds, (t) => flutter(t + 0.004), 'pink', 3);
  const wet = formants(spit, [
    [1500, 900, 0.6],
    [3800, 2000, 0.5],
  ]);
  const round = formants(lips, [
    [450, 250, 1],
    [1200, 400, 0.5],
  ]);
  return fade(mix(round, { sound: wet, volume: 0.5 }), 0.015, 0.08);
}
