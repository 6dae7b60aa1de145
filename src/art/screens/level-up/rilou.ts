/** Rilou in the level-up panel. */

import { clip, figure, part, rest } from '../../../library/index.ts';
import { eyes, hand, handling, mouth, withArms } from '../../cast/rilou/figure.ts';

/** She holds her clay turtle up, proud of it, and laughs till her eyes close. */
clip('rilouWithTurtle', {
  frames: 48,
  layers: withArms(
    handling({
      rightHand: hand(53, 80, 0, { turn: 14.5 }),
      turtle: part('brownclay_1', 0, 72, { scale: 1.55, pose: 11 }),
      leftHand: hand(-55, 84, 3, { turn: -32.5, flip: true }),
    })
      .with({ ...mouth(7), ...eyes('rilouLaughingEyes') })
      .smooth({
        face: { 0: { turn: -3 }, 24: { x: 1.5, turn: 3 }, 47: { x: 0, turn: -3 } },
        rightHand: { 12: { y: 72 }, 24: rest, 36: { y: 72 }, 47: rest },
        turtle: { 12: { y: 63, turn: -4 }, 24: rest, 36: { y: 63, turn: 4 }, 47: rest },
        leftHand: { 12: { y: 76 }, 24: rest, 36: { y: 76 }, 47: rest },
      }),
  ),
});
/** She hops for joy. */
clip('levelUpRilou', {
  frames: 48,
  layers: figure({ her: part('rilouWithTurtle', 0, 255, { about: [0, 255] }) }).smooth({
    her: { 3: { scale: [1.02, 0.97] }, 10: { y: 238, scale: 1 }, 17: { y: 255, scale: [1.02, 0.97] }, 22: rest, 47: rest },
  }),
});
