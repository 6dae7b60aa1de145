/** A right answer: Rilou praises it, each time with another joy. */
import { clip } from '../../../library/index.ts';
import { glad, laughing, sideways } from '../../cast/rilou-side/looks.ts';
import { handStills, mouthStills } from '../../cast/rilou-side/rig.ts';
import { finish } from '../../shared/scripts.ts';
import { praise } from '../child/lines.ts';
import { winking } from './face.ts';
import { captioned, type Pose, speaks, standing } from './figure.ts';
import { dip, handsAtCheeks, settling } from './poses.ts';

/** Like a dancer: her arms wide, and one foot in the air. */
const flourish = (far: number): Pose => ({
  lean: -1 - 2 * far,
  stretch: 1.02 + 0.02 * far,
  chin: 6 + 4 * far,
  legs: [0, 30 + 18 * far],
  near: [104, 20 - 12 * far, -128 - 10 * far, handStills.spread],
  far: [-110, 44 - 10 * far, 108 + 10 * far, handStills.spread],
});

const giggling = (up: number): Pose => ({
  ...handsAtCheeks,
  lean: -1,
  stretch: 0.97 + 0.04 * up,
  chin: -3 + 4 * up,
  duck: 4,
  shoulders: [3 + 4 * up, 3 + 4 * up],
});

/** "Superb": she curtsies, opens out on the second syllable, and giggles at herself. */
praise(
  'Babystnd34normalL_askoddmantestquestion_step_01',
  speaks({
    frames: 55,
    says: ['superbHSound', 10],
    caption: captioned('superb', [0, 9, 45, 53], { scale: 1.23 }),
    eyes: { 0: glad, 19: laughing, 50: glad },
    mouth: { 0: mouthStills.resting, 29: mouthStills.laughing, 49: mouthStills.eager, 52: mouthStills.resting },
    poses: {
      6: { stretch: 1.02, chin: 4, facing: 0.6, near: [66, 110, -40], far: [-78, 106, 46] },
      14: {
        lean: -1,
        stretch: 0.92,
        chin: -6,
        duck: 3,
        facing: 0.6,
        near: [80, 106, -76, handStills.spread],
        far: [-88, 102, 80, handStills.spread],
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
  lean: 1,
  stretch: 0.92,
  chin: -4,
  duck: 4,
  near: [66, 78, -165, handStills.clenched],
  far: [-74, 76, 165, handStills.clenched],
};

/** A star jump, from the ground (0) to its top (1). */
const jumping = (up: number): Pose => ({
  height: 30 * up,
  stretch: 1.03 - 0.01 * up,
  chin: 3 + 4 * up,
  shoulders: [8, 8],
  legs: [-28 * up, 28 * up],
  near: [98 + 6 * up, 24 - 26 * up, -140, handStills.spread],
  far: [-102 - 6 * up, 24 - 26 * up, 140, handStills.spread],
});

/** "Awesome": she jumps for joy, twice. */
praise(
  'Babystnd34normalL_babysayawesome_step_01',
  speaks({
    frames: 55,
    says: ['awesomeHSound', 10],
    caption: captioned('awesome', [0, 9, 45, 53], { scale: 1.24 }),
    eyes: { 0: glad, 25: laughing, 50: glad },
    mouth: { 0: mouthStills.resting, 25: mouthStills.overjoyed, 47: mouthStills.eager, 51: mouthStills.resting },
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
      46: { ...crouching, stretch: 1.02, chin: 5, duck: 0 },
      50: settling,
    },
  }),
);

/** Like her teacher, one finger up and one hand on her hip; her head is raised (0) or nods (1). */
const lecturing = (nod: number): Pose => ({
  lean: -1.5 + 3.5 * nod,
  stretch: 1.03 - 0.05 * nod,
  chin: 8 - 16 * nod,
  duck: 4 * nod,
  facing: 0.5,
  closer: 1.2,
  near: [58, 102, 52, handStills.clenched],
  far: [-100 + 6 * nod, 36 + 16 * nod, 166 - 16 * nod, handStills.fingerUp],
});

const proud = (side: number): Pose => ({
  lean: -2 + 1.5 * side,
  stretch: 1.04,
  chin: 9 - 2 * side,
  near: [58, 102, 52, handStills.clenched],
  far: [-64, 100, -48, handStills.clenched],
});

/** "Correct": she checks the card, nods twice like a grown-up, and is proud. */
praise(
  'Babystnd34normalL_babysaycorrect_01',
  speaks({
    frames: 55,
    says: ['correctHSound', 10],
    caption: captioned('correct', [0, 9, 45, 53], { scale: 1.23 }),
    eyes: { 0: sideways, 10: glad, 33: laughing, 50: glad },
    mouth: { 0: mouthStills.resting, 33: mouthStills.eager, 50: mouthStills.resting },
    poses: {
      5: { lean: 3, stretch: 0.98, chin: -3, facing: -1, far: [-84, 86, 100] },
      11: lecturing(0),
      17: lecturing(1),
      22: lecturing(0.1),
      27: lecturing(0.8),
      32: { ...lecturing(0.3), closer: 1, far: [-90, 76, 90, handStills.clenched] },
      38: proud(-1),
      46: proud(1),
    },
  }),
);

/** Her thumb is held out to us, clear of her face. */
const thumbUp = (push: number): Pose => ({
  lean: -1.5 + 1.5 * push,
  stretch: 1 + 0.025 * push,
  chin: 11 - 5 * push,
  facing: 1,
  closer: 1.15 + 0.08 * push,
  near: [58, 102, 52, handStills.clenched],
  far: [-86 - 4 * push, 68 - 10 * push, 96 + 6 * push, handStills.thumbUp],
});

/** Without a word: her thumb goes up, and she nods and winks. */
clip('Babystndthumbsupanime_01', {
  frames: 55,
  layers: standing(
    {
      0: {},
      6: { lean: -2, stretch: 0.95, chin: -3, far: [-70, 92, 60, handStills.thumbUp] },
      12: thumbUp(1.2),
      18: thumbUp(0),
      24: { ...thumbUp(1), chin: -3, duck: 3 },
      31: thumbUp(0),
      44: thumbUp(0.3),
      50: { far: [-80, 102, 50] },
      54: {},
    },
    {
      eyes: winking,
      mouth: { 0: mouthStills.resting, 8: mouthStills.laughing, 47: mouthStills.eager, 51: mouthStills.resting },
    },
  ),
  scripts: { 54: finish('testNextQuest') },
});
