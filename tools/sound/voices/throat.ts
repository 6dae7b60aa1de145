/** What a throat does without a voice. */
import {
  type Curve,
  fade,
  filtered,
  formants,
  mix,
  noise,
  type Sound,
  spread,
  tone,
  vowel,
  type vowels,
  withGain,
} from '../workshop/index.ts';
import { type Voice, voices } from './speaker.ts';

/** Takes the hiss out of breath, which would sound too close to the microphone. */
export const muffled = (air: Sound) => filtered(air, 'lowpass', 3200);

/** Air let out through the mouth. */
export const breathed = (voice: Voice, mouth: keyof typeof vowels, seconds: number, volume: Curve, seed = 1) =>
  withGain(muffled(vowel(noise(seconds, 1, 'pink', seed), mouth, voices[voice].size)), volume);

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
