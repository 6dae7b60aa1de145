/** Liam's head, turned a little to the left: his face, his mouths, and where they rest. */
import {
  type ClipName,
  clip,
  figure,
  type Part,
  type PartOptions,
  part,
  pictures,
  poses,
  switching,
} from '../../../library/index.ts';
import { lipSync } from '../../shared/lip-sync.ts';
import type { Track } from '../../shared/motions.ts';
import { type Cue, voices } from '../../shared/voices.ts';

pictures({ Boy_face: ['_197', -59.5, -63.5, { scale: 0.446 }] });

export const lips = {
  calm: part('_198', -11.8, -5.1, { scale: 0.2 }),
  open: part('_200', -12.7, -6, { scale: 0.2 }),
  laughing: part('_204', -14.8, -7.4, { scale: [0.23, 0.21] }),
  sobbing: part('_202', -12.2, -4.3, { scale: [0.26, 0.3] }),
  tense: part('_201', -10, -3, { scale: 0.2 }),
  startled: part('_453', -10.4, -6, { scale: 0.2 }),
  round: part('_217', -6.4, -5.4, { scale: [0.4, 0.32] }),
};

/** The stills of his mouth in class. */
const mouths = { calm: 0, open: 2, laughing: 3, sobbing: 4, tense: 5, round: 8 };

const inEveryScene = { 0: lips.calm, 2: lips.open, 3: lips.laughing, 4: lips.sobbing, 5: lips.tense };
poses('Mc_boy1lip', 10, { ...inEveryScene, 7: lips.startled });
poses('Mc_boy1lip_1', 10, { ...inEveryScene, 8: lips.round });

/** His mouth while he speaks: shut, open, round. */
for (const name of ['Mc_boy1lipsync', 'Mc_boy1lipsync_1'] as const) {
  clip(name, { frames: 12, layers: switching({ 0: lips.calm, 4: lips.open, 8: lips.round }) });
}

/** A pair of his eyes, in their place. */
export const eyes = (look: Extract<ClipName, `Boy_eye${string}` | `liam${string}Eyes`>, options: PartOptions = {}) =>
  part(look, 5.1, -50.3, { scale: [0.808, 0.87], ...options });

/** One of his mouths, in its place. */
export const mouth = (still: keyof typeof mouths) => part('Mc_boy1lip_1', 2.9, -26.8, { scale: 0.808, pose: mouths[still] });

/** His mouth through a line. */
export function saying([voice, start]: Cue<'liam'>): Track<Part> {
  const talking = part('Mc_boy1lipsync_1');
  const shape = (pose: number) => talking.by(0, 0, { pose });
  return { 0: shape(0), ...lipSync(voices.liam[voice], start, { '.': shape(0), a: shape(4), o: shape(8) }) };
}

/** Where his head turns. */
export const neck = { x: 5, y: -18 };

/** His head at rest, front to back. */
export const head = figure(
  {
    eyes: eyes('Boy_eyenfront'),
    mouth: mouth('calm'),
    face: part('Boy_face', neck.x, neck.y, { scale: 0.808, about: [-6.9, 59] }),
  },
  { eyes: 'face', mouth: 'face' },
);
