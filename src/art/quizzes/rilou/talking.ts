/** Rilou asks a question, and tells what the second quiz is about. */
import { both } from '../../cast/rig/pose.ts';
import { playedOnce } from '../../shared/gestures.ts';
import { introduction, question } from '../child/lines.ts';
import { captioned, type Pose, rilou } from './figure.ts';
import { dip, settling, showing, wondering } from './poses.ts';

/**
 * She asks the player, with a bounce on each of the first two words; holds her hand out to where the question's picture comes
 * at 46; sweeps it over the cards as they come at 80, resting on none, which would look like a hint; and looks back at the player,
 * whose turn it is.
 */
playedOnce(
  'rilouAsking',
  124,
  rilou({
    poses: {
      0: {},
      6: dip,
      14: wondering(-0.6, 0.8),
      22: wondering(0, 0),
      30: wondering(0.8, 0.9),
      38: wondering(0.3, 0.1),
      43: { ...wondering(0.2, 0.4), right: [76, 94, 80, 'open'] },
      50: showing(0.6, 0.6),
      56: showing(0.42, 0.8),
      63: { ...showing(0.6, 1), tilt: 9 },
      72: { ...showing(0.5, 1), tilt: 8 },
      79: { lean: 1.5, stretch: 0.97, tilt: 2, left: [86, 62, 150, 'open'], right: [58, 114, 16] },
      87: { ...showing(1, -1), lean: -3 },
      92: { ...showing(0.9, -1), lean: -3 },
      102: { ...showing(0, -1), left: [86, 96, 66, 'open'], right: [64, 104, 50, 'open'] },
      110: wondering(1, 0.9),
      115: wondering(0.9, 0.7),
      119: { ...settling, tilt: 3, turn: 0.4 },
      123: {},
    },
    eyes: { 0: 'ahead', 7: 'atUs', 79: 'aside', 106: 'atUs' },
    mouth: { 0: 'speaking', 123: 'smiling' },
  }),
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
  lean: 1.5 - 0.06 * x,
  stretch: 1.01 - 0.0012 * y,
  tilt: 5 - 0.2 * x,
  turn: 0.6,
  right: [16 + x, 108 + y, -74],
  left: [76, 108, 36],
});

const inviting = (up: number): Pose => ({
  stretch: 1 + 0.05 * up,
  tilt: 4 + 4 * up,
  turn: 0.6,
  shoulders: 5 * up,
  ...both([104, 44 - 26 * up, 122 + 14 * up, 'open']),
});

/** She rubs her tummy at "feed", opens her arms to all the animals, and wonders who eats what. */
playedOnce(
  'rilouIntroducing',
  88,
  rilou({
    poses: {
      0: {},
      5: { stretch: 0.975, tilt: -2, right: [40, 110, -40] },
      10: rubbing(0, -10),
      13: rubbing(-12, 0),
      16: rubbing(0, 9),
      19: rubbing(11, 0),
      22: rubbing(0, -10),
      25: rubbing(-12, 0),
      29: { ...dip, stretch: 0.95, right: [48, 100, -10, 'open'], left: [80, 92, 70, 'open'] },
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
    eyes: { 0: 'atUs', 11: 'laughing', 31: 'atUs' },
    mouth: { 0: 'speaking', 87: 'smiling' },
  }),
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
