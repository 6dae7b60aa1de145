/** Poses that come in several of Rilou's clips in the quizzes. */
import { both } from '../../cast/rig/pose.ts';
import type { Pose } from './figure.ts';

/** She gathers herself, her hands on their way up. */
export const dip: Pose = { lean: -1, stretch: 0.965, tilt: -3, duck: 2, right: [60, 104, 50], left: [76, 100, 60] };

/** Her hands on their way down. */
export const settling: Pose = { stretch: 0.99, tilt: 1, right: [62, 108, 40], left: [78, 104, 50] };

/** "Who knows?" Both palms up, her head to one side (−1 to 1), her shoulders drawn up (0 to 1). */
export const wondering = (side: number, up: number): Pose => ({
  lean: 1.2 * side,
  stretch: 0.98 + 0.05 * up,
  tilt: 7 * side,
  duck: 3 * up,
  turn: 0.8,
  shoulders: 7 * up,
  ...both([81, 87 - 22 * up, 98 + 28 * up, 'open']),
});

/** Her open hand towards the cards, from the lowest (0) to the highest (1). */
export const showing = (high: number, facing: number): Pose => ({
  lean: -2,
  stretch: 0.99 + 0.04 * high,
  tilt: -2 + 7 * high + 3 * facing,
  turn: facing,
  left: [98 + 14 * high * (1 - high), 80 - 54 * high, 88 + 42 * high, 'open'],
  right: [58, 108, 10],
});

/** Her hands at her cheeks. */
export const handsAtCheeks: Pose = { right: [64, 48, 200, 'open'], left: [76, 44, 174, 'open'] };
