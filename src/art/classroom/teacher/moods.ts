/** The teacher's loops: she waits, grows impatient, laughs; with empty hands or with what she holds. */
import { type ClipName, clip, type Layer, type Part } from '../../../library/index.ts';
import { mouths } from '../../cast/teacher/head.ts';
import type { Bearing, Hand, Performance } from '../../cast/teacher/rig.ts';
import { moved, onHerHeart } from '../../cast/teacher/rig.ts';
import { sitting, sittingQuietly } from '../../cast/teacher/seated.ts';
import { thereAndBack } from '../../shared/motions.ts';

interface Holding {
  left?: Hand;
  right?: Hand;
  held?: Part;
  shade?: Part;
  /** while she is calm her eyes rest on the child whose turn it is */
  look?: Bearing['look'];
}

type Mood = readonly [frames: number, from: Bearing, to: Bearing, mouth: () => Part];

export const moods = {
  calm: [25, {}, { rise: 0.9, tilt: 1.6 }, mouths.closed],
  tense: [25, { look: 'tense', tilt: -1 }, { look: 'tense', tilt: -4, rise: 1.2, nod: 0.2 }, mouths.pursed],
  laughing: [13, { look: 'laughing', nod: 0.5, rise: -2 }, { look: 'laughing', nod: -1.1, tilt: 5, rise: 4 }, mouths.laughing],
} as const satisfies Record<string, Mood>;

export function inMood([frames, from, to, mouth]: Mood, { left, right, held, shade, look }: Holding = {}): Performance {
  const swaying = thereAndBack(0, (frames - 1) / 2, frames - 1);
  const bobbing = (hand?: Hand) => hand && swaying(hand, moved(hand, 0, -1, 1.5));
  return {
    head: swaying({ look, ...from }, { look, ...to }),
    mouth: { 0: mouth() },
    left: bobbing(left),
    right: bobbing(right),
    held,
    shade,
  };
}

export const loop = (mood: Mood, holding?: Holding, sits = sitting): { frames: number; layers: Layer[] } => ({
  frames: mood[0],
  layers: sits(mood[0], inMood(mood, holding)),
});

/** It only ever follows her calm loop. */
const impatient = (holding?: Holding) => loop(moods.tense, holding, sittingQuietly);

/** Her calm loop and her impatient one with the same thing. */
export function waits(calm: ClipName, tense: ClipName, holding?: Holding): void {
  clip(calm, loop(moods.calm, holding));
  clip(tense, impatient(holding));
}

clip('Tchr_tense', impatient());
clip('Tchr_laugh', loop(moods.laughing, { left: onHerHeart }));
