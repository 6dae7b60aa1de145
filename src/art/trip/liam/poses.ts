/** Liam's hands on the trip. In the jeep he is seen mirrored: his `left`, towards −x, is free, and his `right` is by Jas. */
import { part, poses, shape } from '../../../library/index.ts';
import { leftPalm, mirrored } from '../../cast/liam/arms.ts';
import type { Sightseeing } from '../../cast/liam/sightseeing.ts';
import { hand } from '../../cast/liam/standing.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';

const edgeOn = part('_207', -14, -21, { scale: 0.27 });

poses('Boy_pam_L_1', 12, {
  0: part('_452', -12, -21, { scale: 0.2 }),
  1: part('_212', -12, -21, { scale: 0.3 }),
  2: edgeOn,
  // the same over his brow: without its shadow it would be lost there
  3: [
    edgeOn,
    shape('M-3-4C-6.5-7-5.5-13-2.5-17.5 0-20.5 4-19.5 4.3-15.5L4.5-6C4-3-1-2.5-3-4z', '#4A2016', 2.6, 0, { alpha: 0.5 }),
  ],
  8: part('_256', -12.2, -21, { scale: 0.2 }),
});

const palm = (pose: number) => () => part('Boy_pam_L_1', 0, 0, { pose });
const shapes = {
  relaxed: () => part('Boy_pam_R_1', 0, 0, { pose: 0 }),
  flat: palm(0),
  open: palm(1),
  edgeOn: palm(2),
  shading: palm(3),
  spread: palm(8),
  fist: () => part('liamFist'),
  thumbUp: () => part('liamThumbUp'),
  pointing: () => leftPalm('pointing'),
  cupped: () => leftPalm('cupped'),
};

/** His left hand: its wrist, its turn from pointing up, its shape and its size. The right one does the same in a mirror. */
export type Hand = readonly [x: number, y: number, turn: number, shape: keyof typeof shapes, size?: number];

export const hanging: Hand = [-30, 42.5, -176, 'relaxed'];
export const onBinoculars: Hand = [-21, 34, -296, 'relaxed'];
export const onHip: Hand = [-25, 33, -235, 'fist'];

/** The keyframes of his hands. One changes its shape halfway to its next keyframe. */
export function hands(left: Track<Hand>, right: Track<Hand> = left): Pick<Sightseeing, 'left' | 'right'> {
  const keys = (track: Track<Hand>) => mapTrack(track, ([x, y, turn, , size]) => hand(x, y, turn, size));
  const shows = (track: Track<Hand>) => {
    const frames = Object.keys(track).map(Number);
    const halfway = (index: number) => Math.ceil(((frames[index - 1] ?? 0) + (frames[index] ?? 0)) / 2);
    return Object.fromEntries(Object.values(track).map(([, , , shape], index) => [halfway(index), shapes[shape]()]));
  };
  return { left: { keys: keys(left), shows: shows(left) }, right: { keys: mirrored(keys(right)), shows: shows(right) } };
}
