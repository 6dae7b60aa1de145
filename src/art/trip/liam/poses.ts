/** Liam's hands on the trip. In the jeep he is seen mirrored: his `left`, towards −x, is free, and his `right` is by Jas. */
import { part, poses, shape } from '../../../library/index.ts';
import { leftPalm } from '../../cast/liam/arms.ts';
import type { Hand as AnyHand } from '../../cast/rig/pose.ts';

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
  4: part('Boy_pam_R_1', 0, 0, { pose: 0 }),
  5: part('liamFist'),
  6: part('liamThumbUp'),
  7: leftPalm('pointing'),
  8: part('_256', -12.2, -21, { scale: 0.2 }),
  9: leftPalm('cupped'),
});

export const shapes = {
  flat: 0,
  open: 1,
  edgeOn: 2,
  shading: 3,
  relaxed: 4,
  fist: 5,
  thumbUp: 6,
  pointing: 7,
  spread: 8,
  cupped: 9,
};

/** His left hand does what his right one does, in a mirror. */
export type Hand = AnyHand<keyof typeof shapes>;

export const hanging: Hand = [34, 42.5, 4];
export const onBinoculars: Hand = [25, 34, -116];
export const onHip: Hand = [29, 33, -55, 'fist'];
