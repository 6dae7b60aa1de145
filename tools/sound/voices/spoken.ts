import type { Line, Take } from '../tables.ts';
import { filtered, mix, type Sound } from '../workshop/index.ts';
import { type Spoken, say, type Voice } from './speaker.ts';

/** Without what no voice has. */
export const clean = (sound: Sound) => filtered(sound, 'highpass', 90);

/** Cheeks that open and close around what is in them, some three times a second. */
const withFullMouth = (sound: Sound) =>
  filtered(sound, 'lowpass', (t) => 2600 + 1100 * Math.sin(2 * Math.PI * (3.1 * t + 0.15 * Math.sin(5 * t))), 0.9);

/** Together, the children keep the pace of one. */
const children: [voice: Voice, late: number, volume: number][] = [
  ['rilou', 0, 1],
  ['jas', 0.015, 0.8],
  ['liam', 0.03, 0.8],
];

/** One breath after the other, each part of it at its time. */
export async function recited(voice: Voice, takes: Take[]): Promise<Spoken> {
  const parts: (Spoken & { at: number })[] = [];
  for (const { phonemes, at, manner } of takes)
    for (const [i, part] of (await say(voice, phonemes, manner)).entries()) parts.push({ ...part, at: at[i] });
  return {
    sound: mix(...parts),
    heard: parts.flatMap(({ heard, at }) => heard.map(({ phoneme, from, to }) => ({ phoneme, from: from + at, to: to + at }))),
  };
}

/** A line as it is recorded, and when its phonemes are heard. */
export async function spoken({ speaker, tone, takes }: Line): Promise<Spoken> {
  if (speaker === 'all children') {
    const layers = [];
    for (const [voice, at, volume] of children) layers.push({ ...(await recited(voice, takes)), at, volume });
    return { sound: clean(mix(...layers)), heard: layers[0].heard };
  }
  const { sound, heard } = await recited(speaker.toLowerCase() as Voice, takes);
  return { sound: tone.includes('chewing') ? withFullMouth(clean(sound)) : clean(sound), heard };
}
