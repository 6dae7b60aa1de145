/** Poses that come in several of Rilou's clips in the quizzes. */
import { handStills } from '../../cast/rilou-side/rig.ts';
import type { Pose } from './figure.ts';

/** She gathers herself, her hands on their way up. */
export const dip: Pose = { lean: 1, stretch: 0.965, chin: -3, duck: 2, near: [60, 104, -50], far: [-76, 100, 60] };

/** Her hands on their way down. */
export const settling: Pose = { stretch: 0.99, chin: 1, near: [62, 108, -40], far: [-78, 104, 50] };

/** "Who knows?" Both palms up, her head to one side (−1 to 1), her shoulders drawn up (0 to 1). */
export const wondering = (side: number, up: number): Pose => ({
  lean: -1.2 * side,
  stretch: 0.98 + 0.05 * up,
  chin: 7 * side,
  duck: 3 * up,
  facing: 0.8,
  shoulders: [7 * up, 7 * up],
  near: [78, 88 - 22 * up, -98 - 28 * up, handStills.spread],
  far: [-84, 86 - 22 * up, 98 + 28 * up, handStills.spread],
});

/** Her open hand towards the cards, from the lowest (0) to the highest (1). */
export const showing = (high: number, facing: number): Pose => ({
  lean: 2,
  stretch: 0.99 + 0.04 * high,
  chin: -2 + 7 * high + 3 * facing,
  facing,
  far: [-98 - 14 * high * (1 - high), 80 - 54 * high, 88 + 42 * high, handStills.spread],
  near: [58, 108, -10],
});

/** Her hands at her cheeks. */
export const handsAtCheeks: Pose = { near: [64, 48, -200, handStills.spread], far: [-76, 44, 174, handStills.spread] };
