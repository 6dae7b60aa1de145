/** The monkey waits on the bonnet. */
import { clip, part, pressLayer, standStill } from '../../../library/index.ts';
import { caring } from '../../shared/concern.ts';
import { bananaFlight } from '../park/hand-over.ts';
import { posing, squatting } from './poses.ts';
import { monkeyActing, type Pose } from './rig.ts';
import { shadow } from './seats.ts';

const { released, headed, landed } = bananaFlight;

/** He follows the thrown banana with his eyes, heads it, and leans out of its way. */
clip('monkeyHeadsBanana', {
  frames: 41,
  layers: [
    monkeyActing({
      0: { ...squatting, look: [-1, -0.6] },
      [released.frame]: { body: [1, -1, 4, 1.02], head: 10, look: [-1, -1], ears: 3, face: 'gaping' },
      [headed.frame - 4]: {
        body: [1, 0, 2, 0.84],
        head: 2,
        look: [-0.1, -1.5],
        ears: -2,
        farHand: [-36, -20, 80],
        nearHand: [33, -11, -40],
      },
      [headed.frame]: { body: [2, -5, 2, 1.06], head: -4, look: [0.2, -1.3], eyes: 'shut', face: 'grinning' },
      [headed.frame + 2]: {
        body: [2, -7, 4, 1.08],
        ears: 4,
        farHand: [-35, -42, 130],
        nearHand: [42, -42, -130],
        tail: [10, 1.12],
        eyes: 'open',
      },
      [headed.frame + 6]: { body: [3, -1, 10, 0.98], head: 8, look: [-1, -1], farHand: [-16, -27, 150], face: 'gaping' },
      [landed.frame]: {
        body: [2, -1, 7, 1],
        head: -8,
        look: [-1, 1],
        ears: -1,
        farHand: [-18, -28, 150],
        nearHand: [33, -11, -25],
      },
      [landed.frame + 3]: { look: [-1, 0.6], face: 'licking' },
      [landed.frame + 6]: { body: [-1, -1, -7, 1.02], head: -10, look: [-1, 1], ears: 2 },
      40: squatting,
    }),
    shadow(),
  ],
});

/** He can hardly sit still for the banana: he chatters, begs and drums on the bonnet. */
clip('monkey_normal_step3_uq2e4', {
  frames: 20,
  layers: [
    monkeyActing({
      0: squatting,
      5: { farHand: [-35, -29, 130], nearHand: [34, -19, -65] },
      10: { body: [-1, -3, -6, 1.04], head: -1, ears: 1.5, farHand: [-40, -26, 90], nearHand: [31, -11, -25], tail: [20, 1.07] },
      13: { face: 'grinning' },
      15: { farHand: [-35, -29, 130], nearHand: [34, -19, -65] },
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

/** He leaves off, and leans over to Rilou. */
const leaning: Pose = {
  ...squatting,
  body: [-2, -1, -8, 0.98],
  head: -6,
  look: [-1, -0.2],
  ears: -2,
  farHand: [-29, -9, 30],
  face: 'concerned',
};
clip('monkeyCaresOnBonnet', {
  frames: 50,
  layers: [monkeyActing({ 0: leaning, 25: { body: [-2, -1, -9, 1], head: -9 }, 49: leaning }, { hatFrom: 0 }), shadow()],
});
caring('monkeyFed', 'monkeyPosing', 'monkeyCaresOnBonnet');

/** On the bonnet he is hungry, until his meal sends him on to "fed". */
clip('monkeyOnBonnet', {
  pages: [
    ['', part('monkey_normal_step3_uq2e4')],
    ['fed', part('monkeyFed')],
  ],
  scripts: { 0: standStill },
});
