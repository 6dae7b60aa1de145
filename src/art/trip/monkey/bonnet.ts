/** The monkey waits on the bonnet. */
import { clip, part, pressLayer, standStill } from '../../../library/index.ts';
import { posing, squatting } from './poses.ts';
import { monkeyActing } from './rig.ts';
import { shadow } from './seats.ts';

/** He can hardly sit still for the banana: he chatters, begs and rubs his tummy. */
clip('monkey_normal_step3_uq2e4', {
  frames: 20,
  layers: [
    monkeyActing({
      0: squatting,
      5: { farHand: [-35, -29, 130], nearHand: [7, -19, 70] },
      10: { body: [-1, -3, -6, 1.04], head: -1, ears: 1.5, farHand: [-40, -26, 90], nearHand: [12, -22, 70], tail: [20, 1.07] },
      13: { face: 'grinning' },
      15: { farHand: [-35, -29, 130], nearHand: [15, -18, 55] },
      19: squatting,
    }),
    shadow(),
    pressLayer('M-38-70a38 30 0 0 1 76 0L54 8H-54Z'),
  ],
});

/** Fed, he poses for his photo. */
clip('monkeyPosing', {
  frames: 40,
  layers: [
    monkeyActing(
      {
        0: posing,
        10: { farHand: [-43, -49, 150] },
        20: { body: [0, -2, 1, 0.99], head: -5, ears: 1.5, farHand: posing.farHand, tail: [12, 1.08] },
        30: { farHand: [-43, -49, 150] },
        39: posing,
      },
      { hatFrom: 0 },
    ),
    shadow(),
  ],
});

/** On the bonnet he is hungry, until his meal sends him on to "fed". */
clip('monkeyOnBonnet', {
  pages: [
    ['', part('monkey_normal_step3_uq2e4')],
    ['fed', part('monkeyPosing')],
  ],
  scripts: { 0: standStill },
});
