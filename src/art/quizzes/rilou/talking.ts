/** Rilou asks a question, and tells what the second quiz is about. */
import { idleEyes } from '../../cast/rilou-side/expression.ts';
import { glad, laughing, sideways } from '../../cast/rilou-side/looks.ts';
import { handStills } from '../../cast/rilou-side/rig.ts';
import { playedOnce } from '../../shared/gestures.ts';
import { introduction, question } from '../child/lines.ts';
import { speaking } from './face.ts';
import { captioned, type Pose, standing } from './figure.ts';
import { dip, settling, showing, wondering } from './poses.ts';

/**
 * She asks the player, with a bounce on each of the first two words; holds her hand out to where the question's picture comes
 * at 46; sweeps it over the cards as they come at 80, resting on none, which would look like a hint; and looks back at the player,
 * whose turn it is.
 */
playedOnce(
  'rilouAsking',
  124,
  standing(
    {
      0: {},
      6: dip,
      14: wondering(-0.6, 0.8),
      22: wondering(0, 0),
      30: wondering(0.8, 0.9),
      38: wondering(0.3, 0.1),
      43: { ...wondering(0.2, 0.4), near: [76, 94, -80, handStills.spread] },
      50: showing(0.6, 0.6),
      56: showing(0.42, 0.8),
      63: { ...showing(0.6, 1), chin: 9 },
      72: { ...showing(0.5, 1), chin: 8 },
      79: { lean: -1.5, stretch: 0.97, chin: 2, far: [-86, 62, 150, handStills.spread], near: [58, 114, -16] },
      87: { ...showing(1, -1), lean: 3 },
      92: { ...showing(0.9, -1), lean: 3 },
      102: { ...showing(0, -1), far: [-86, 96, 66, handStills.spread], near: [64, 104, -50, handStills.spread] },
      110: wondering(1, 0.9),
      115: wondering(0.9, 0.7),
      119: { ...settling, chin: 3, facing: 0.4 },
      123: {},
    },
    { eyes: { 0: idleEyes, 7: glad, 79: sideways, 106: glad }, speech: speaking(0, 123) },
  ),
);

question('Babystnd34normalL_askoddmantestquestion_step2_01', {
  child: 'Rilou',
  frames: 56,
  labels: { playA: 12, b1: 13 },
  voiceStarts: 11,
  passEnds: 46,
  gesture: 'rilouAsking',
});

/** Her hand at a place on her tummy, which she sticks out. */
const rubbing = (x: number, y: number): Pose => ({
  lean: -1.5 + 0.06 * x,
  stretch: 1.01 - 0.0012 * y,
  chin: 5 - 0.2 * x,
  facing: 0.6,
  near: [16 + x, 108 + y, 74],
  far: [-76, 108, 36],
});

const inviting = (up: number): Pose => ({
  stretch: 1 + 0.05 * up,
  chin: 4 + 4 * up,
  facing: 0.6,
  shoulders: [5 * up, 5 * up],
  near: [102, 44 - 26 * up, -122 - 14 * up, handStills.spread],
  far: [-106, 44 - 26 * up, 122 + 14 * up, handStills.spread],
});

/** She rubs her tummy at "feed", opens her arms to all the animals, and wonders who eats what. */
playedOnce(
  'rilouIntroducing',
  88,
  standing(
    {
      0: {},
      5: { stretch: 0.975, chin: -2, near: [40, 110, 40] },
      10: rubbing(0, -10),
      13: rubbing(-12, 0),
      16: rubbing(0, 9),
      19: rubbing(11, 0),
      22: rubbing(0, -10),
      25: rubbing(-12, 0),
      29: { ...dip, stretch: 0.95, near: [48, 100, 10, handStills.spread], far: [-80, 92, 70, handStills.spread] },
      35: inviting(1),
      44: inviting(0.6),
      50: wondering(0, 0),
      56: wondering(-0.8, 0.8),
      62: wondering(0, 0.1),
      68: wondering(1.1, 1),
      77: wondering(1, 0.8),
      83: settling,
      87: {},
    },
    { eyes: { 0: glad, 11: laughing, 31: glad }, speech: speaking(0, 87) },
  ),
);

introduction('Babystnd34normalL_giveintrofortest2_step222', {
  child: 'Rilou',
  frames: 55,
  labels: { playA: 12 },
  voiceStarts: 11,
  passEnds: 45,
  gesture: 'rilouIntroducing',
  caption: captioned('food', [0, 9, 45, 53], { scale: 0.92 }),
});
