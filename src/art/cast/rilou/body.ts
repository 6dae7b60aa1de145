/** Rilou's body from the front, her upper arms, forearms and hands. */
import { type Pair, part, pictures, poses } from '../../../library/index.ts';

pictures({
  Symbol26: ['_46', -78.5, -257.5, { scale: 0.5 }],
  Symbol28: ['_49', -78.5, -257.5, { scale: 0.5 }],
  Babyhand01copy: ['_54', -21.2, -33.1, { scale: 0.3 }],
});

/** Her forearm, elbow at the top. */
poses('handwww', 7, {
  0: part('_436', -12.4, -24.8, { scale: 0.3 }),
  1: part('_50', -13.9, -28.2, { scale: 0.3 }),
  4: part('_434', -14.1, -28.1, { scale: 0.3 }),
});

/**
 * Her hand, wrist at the top: 0 at rest, 1 holding, 2 at the cheek, 3 cupped, 5 and 11 clapping, 13 speaking, 14 one finger out,
 * 15 pinching, 16 with a banana, 17 and 18 snapping, 19 spread.
 */
poses('c_finger', 20, {
  0: part('_26', 16, -12.3, { scale: 0.354, skew: [16, -164] }),
  1: part('_26', -3.6, -12.3, { scale: 0.354, turn: -16 }),
  2: part('_438', -15.2, -15.9, { scale: 0.3 }),
  3: part('_63', -16.4, -14.1, { scale: 0.3 }),
  5: part('_51', -15.4, -21.4, { scale: 0.3 }),
  11: part('_52', -16.3, -14.1, { scale: 0.3 }),
  13: part('_55_1', -5.5, -16.6, { scale: 0.3 }),
  14: part('_59', -2.6, -16.7, { scale: 0.3 }),
  15: part('_62', -12.9, -15.3, { scale: 0.3 }),
  16: [
    part('Mc_Banana_1', 25.2, 8.5, { scale: [0.602, 0.63], skew: [112.4, -59.7] }),
    part('_55_1', -5.4, -16.7, { scale: 0.3 }),
  ],
  17: part('_75', -17.7, -17, { scale: 0.3 }),
  18: part('_76', -20, -17, { scale: 0.3 }),
  19: part('_441', -11.5, -15.7, { scale: 0.3 }),
});

/** In that clip. */
export const wrist: Pair = [6.2, -14.2];
