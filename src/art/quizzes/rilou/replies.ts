/** A wrong answer: Rilou says so kindly, and ends with a smile. */
import { both } from '../../cast/rig/pose.ts';
import { blushing } from '../../cast/rilou-side/person.ts';
import { reply } from '../child/lines.ts';
import { captioned, type Pose, speaks } from './figure.ts';
import { dip, handsAtCheeks, settling, showing, wondering } from './poses.ts';

const shaking = (side: number): Pose => ({ ...wondering(0, 0.5), lean: 1.1 * side, tilt: 5 * side, turn: 1.6 * side });

/** "No": she shakes her head, a little sorry. */
reply(
  'baby34sitting_no_test',
  speaks({
    frames: 39,
    says: ['rilouNoSound', 5],
    caption: captioned('no', [0, 5, 33, 37], { scale: 1.14 }),
    things: blushing,
    eyes: { 0: 'concerned', 24: 'atUs' },
    mouth: { 0: 'pouting', 24: 'smiling' },
    poses: {
      2: { ...dip, tilt: 0, duck: 0, stretch: 0.99 },
      6: shaking(1),
      10: shaking(-1),
      14: shaking(1),
      18: shaking(-1),
      23: wondering(0.4, 0.1),
      30: wondering(1.1, 0.8),
      35: settling,
    },
  }),
);

const startled = (side: number): Pose => ({
  ...handsAtCheeks,
  lean: 2 * side,
  stretch: 1 + 0.035 * side,
  tilt: 5 * side,
  duck: 4,
  turn: 0.6,
  shoulders: 7,
});

/** "Uh-oh": her hands fly to her cheeks, and she goes up and down with the two notes. Then she shrugs it off. */
reply(
  'Babystnd34normalL_saywrong_step2',
  speaks({
    frames: 41,
    says: ['wrongHSound', 6],
    caption: captioned('wrong', [0, 6, 34, 39], { scale: 1.2 }),
    eyes: { 0: 'concerned', 27: 'atUs' },
    mouth: { 0: 'pouting', 27: 'smiling' },
    poses: {
      3: { ...wondering(0, 0), turn: 0 },
      8: startled(1),
      13: startled(0.8),
      18: startled(-1),
      23: startled(-0.7),
      29: wondering(1, 0.9),
      33: wondering(0.8, 0.6),
      37: settling,
    },
  }),
);

const cheering = (up: number): Pose => ({
  lean: 2 * up - 2,
  stretch: 0.94 + 0.1 * up,
  tilt: -2 + 8 * up,
  turn: 0.8,
  ...both([78 + 10 * up, 77 - 35 * up, 160, 'fist']),
});

/** "Come on!": she cheers the player on with both fists, and offers the cards again. */
reply(
  'Babystnd34normalL_cammon_step_03_001',
  speaks({
    frames: 58,
    says: ['comeonSound', 10],
    caption: captioned('comeOn', [0, 9, 48, 56], { scale: 0.95 }),
    eyes: { 0: 'ahead', 5: 'atUs' },
    mouth: { 0: 'smiling', 24: 'eager', 50: 'smiling' },
    poses: {
      4: dip,
      9: cheering(0.8),
      13: cheering(0),
      18: cheering(1),
      23: cheering(0),
      28: cheering(1),
      33: { ...cheering(0.2), right: [68, 94, 90, 'fist'] },
      39: showing(1, -0.5),
      47: { ...showing(0.9, 1), tilt: 9 },
      53: settling,
    },
  }),
);
