/** A right answer: Rilou praises it, each time with another joy. */
import { clip } from '../../../library/index.ts';
import { both } from '../../cast/rig/pose.ts';
import { finish } from '../../shared/scripts.ts';
import { praise } from '../child/lines.ts';
import { captioned, onLooseLegs, type Pose, rilou, speaks } from './figure.ts';
import { dip, handsAtCheeks, settling } from './poses.ts';

/** Like a dancer: her arms wide, and one foot in the air. */
const flourish = (far: number): Pose => ({
  lean: 1 + 2 * far,
  stretch: 1.02 + 0.02 * far,
  tilt: 6 + 4 * far,
  leftLeg: [30 + 18 * far],
  right: [104, 20 - 12 * far, 128 + 10 * far, 'open'],
  left: [110, 44 - 10 * far, 108 + 10 * far, 'open'],
});

const giggling = (up: number): Pose => ({
  ...handsAtCheeks,
  lean: 1,
  stretch: 0.97 + 0.04 * up,
  tilt: -3 + 4 * up,
  duck: 4,
  shoulders: 3 + 4 * up,
});

/** "Superb": she curtsies, opens out on the second syllable, and giggles at herself. */
praise(
  'Babystnd34normalL_askoddmantestquestion_step_01',
  speaks({
    frames: 55,
    says: ['superbHSound', 10],
    her: onLooseLegs,
    caption: captioned('superb', [0, 9, 45, 53], { scale: 1.23 }),
    eyes: { 0: 'atUs', 19: 'laughing', 50: 'atUs' },
    mouth: { 0: 'smiling', 29: 'open', 49: 'eager', 52: 'smiling' },
    poses: {
      6: { stretch: 1.02, tilt: 4, turn: 0.6, right: [66, 110, 40], left: [78, 106, 46] },
      14: {
        lean: 1,
        stretch: 0.92,
        tilt: -6,
        duck: 3,
        turn: 0.6,
        right: [80, 106, 76, 'open'],
        left: [88, 102, 80, 'open'],
      },
      21: flourish(1),
      30: flourish(0.6),
      36: giggling(0),
      39: giggling(1),
      42: giggling(0),
      45: giggling(1),
      50: settling,
    },
  }),
);

const crouching: Pose = {
  lean: -1,
  stretch: 0.92,
  tilt: -4,
  duck: 4,
  ...both([70, 77, 165, 'fist']),
};

/** A star jump, from the ground (0) to its top (1). */
const jumping = (up: number): Pose => ({
  hop: 30 * up,
  stretch: 1.03 - 0.01 * up,
  tilt: 3 + 4 * up,
  shoulders: 8,
  leftLeg: [28 * up],
  rightLeg: [28 * up],
  ...both([100 + 6 * up, 24 - 26 * up, 140, 'open']),
});

/** "Awesome": she jumps for joy, twice. */
praise(
  'Babystnd34normalL_babysayawesome_step_01',
  speaks({
    frames: 55,
    says: ['awesomeHSound', 10],
    her: onLooseLegs,
    caption: captioned('awesome', [0, 9, 45, 53], { scale: 1.24 }),
    eyes: { 0: 'atUs', 25: 'laughing', 50: 'atUs' },
    mouth: { 0: 'smiling', 25: 'overjoyed', 47: 'eager', 51: 'smiling' },
    poses: {
      3: dip,
      7: crouching,
      11: jumping(0.25),
      15: jumping(1),
      19: jumping(0.3),
      23: crouching,
      24: crouching,
      28: jumping(0.25),
      32: jumping(1),
      36: jumping(0.3),
      40: crouching,
      46: { ...crouching, stretch: 1.02, tilt: 5, duck: 0 },
      50: settling,
    },
  }),
);

/** Like her teacher, one finger up and one hand on her hip; her head is raised (0) or nods (1). */
const lecturing = (nod: number): Pose => ({
  lean: 1.5 - 3.5 * nod,
  stretch: 1.03 - 0.05 * nod,
  tilt: 8 - 16 * nod,
  duck: 4 * nod,
  turn: 0.5,
  right: [58, 102, -52, 'fist'],
  left: [100 - 6 * nod, 36 + 16 * nod, 166 - 16 * nod, 'fingerUp', 1.2],
});

const proud = (side: number): Pose => ({
  lean: 2 - 1.5 * side,
  stretch: 1.04,
  tilt: 9 - 2 * side,
  right: [58, 102, -52, 'fist'],
  left: [64, 100, -48, 'fist'],
});

/** "Correct": she checks the card, nods twice like a grown-up, and is proud. */
praise(
  'Babystnd34normalL_babysaycorrect_01',
  speaks({
    frames: 55,
    says: ['correctHSound', 10],
    caption: captioned('correct', [0, 9, 45, 53], { scale: 1.23 }),
    eyes: { 0: 'aside', 10: 'atUs', 33: 'laughing', 50: 'atUs' },
    mouth: { 0: 'smiling', 33: 'eager', 50: 'smiling' },
    poses: {
      5: { lean: -3, stretch: 0.98, tilt: -3, turn: -1, left: [84, 86, 100] },
      11: lecturing(0),
      17: lecturing(1),
      22: lecturing(0.1),
      27: lecturing(0.8),
      32: { ...lecturing(0.3), left: [90, 76, 90, 'fist'] },
      38: proud(-1),
      46: proud(1),
    },
  }),
);

/** Her thumb is held out to us, clear of her face. */
const thumbUp = (push: number): Pose => ({
  lean: 1.5 - 1.5 * push,
  stretch: 1 + 0.025 * push,
  tilt: 11 - 5 * push,
  turn: 1,
  right: [58, 102, -52, 'fist'],
  left: [86 + 4 * push, 68 - 10 * push, 96 + 6 * push, 'thumbUp', 1.15 + 0.08 * push],
});

/** Without a word: her thumb goes up, and she nods and winks. */
clip('Babystndthumbsupanime_01', {
  frames: 55,
  layers: rilou({
    poses: {
      0: {},
      6: { lean: 2, stretch: 0.95, tilt: -3, left: [70, 92, 60, 'thumbUp'] },
      12: thumbUp(1.2),
      18: thumbUp(0),
      24: { ...thumbUp(1), tilt: -3, duck: 3 },
      31: thumbUp(0),
      44: thumbUp(0.3),
      50: { left: [80, 102, 50] },
      54: {},
    },
    eyes: { 0: 'winking' },
    mouth: { 0: 'smiling', 8: 'open', 47: 'eager', 51: 'smiling' },
  }),
  scripts: { 54: finish('testNextQuest') },
});
