/** Rilou in the level-up panel. */

import { clip, part, rest, smooth } from '../../../library/index.ts';
import { type Pose, rilou } from '../../cast/rilou/at-home.ts';

/** Her hands with the turtle, lifted and tipped. */
const holding = (up = 0, tips = 0): Pose => ({
  left: [55, 84 - up - tips, -32, 'cupped'],
  right: [53, 80 - up + tips, -14],
});

/** She holds her clay turtle up, proud of it, and laughs till her eyes close. */
clip('rilouWithTurtle', {
  frames: 48,
  layers: rilou({
    poses: {
      0: { tilt: -3, ...holding() },
      12: holding(8, 4),
      24: { tilt: 3, ...holding() },
      36: holding(8, -4),
      47: { tilt: -3, ...holding() },
    },
    eyes: { 0: 'merry' },
    mouth: { 0: 'laughing' },
    things: { turtle: { shows: part('brownclay_1', 1, -9, { scale: 1.435, pose: 11 }), on: 'hands', behind: 'rightHand' } },
    loops: true,
  }),
});
/** She hops for joy. */
clip('levelUpRilou', {
  frames: 48,
  layers: smooth(part('rilouWithTurtle', 0, 255, { about: [0, 255] }), {
    3: { scale: [1.02, 0.97] },
    10: { y: 238, scale: 1 },
    17: { y: 255, scale: [1.02, 0.97] },
    22: rest,
    47: rest,
  }),
});
