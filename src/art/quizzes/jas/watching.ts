/** Jas while the cards wait, or an answer is acted out beside her. */

import type { Hand } from '../../cast/jas/person.ts';
import { type BodyPose, both, type HeadPose } from '../../cast/rig/pose.ts';
import { loopWithLeadIn } from '../../shared/gestures.ts';
import { jas } from './figure.ts';

/** The loop is as long as three of her blinks. */
const [settled, last] = [16, 238];

const curious: HeadPose = { tilt: -4, turn: -0.8 };
const leaning: BodyPose = { sway: -1, lean: -3, swing: 1 };
const clasped: Hand = [9, 50, -42, 'cupped'];

/** Her hands together before her skirt, she leans towards the middle of the stage; now and then she turns to the player. */
loopWithLeadIn(
  'jasWatching',
  last + 1,
  settled,
  jas({
    eyes: { 0: 'atPlayer', 3: 'watching', 120: 'atPlayer', 152: 'watching' },
    mouth: { 0: 'smiling' },
    head: {
      [settled]: curious,
      48: { tilt: -1, turn: -0.8, nod: -0.1 },
      82: { tilt: -6, turn: -0.8, nod: 0.1 },
      116: { tilt: -3, turn: -0.8 },
      127: { tilt: 6, turn: 0.8 },
      136: { tilt: 6, turn: 0.8, nod: 0.25 },
      150: { tilt: 5, turn: 0.8 },
      162: { tilt: -5, turn: -0.8 },
      200: { tilt: -1, turn: -0.8, nod: -0.1 },
      [last]: curious,
    },
    body: {
      [settled]: leaning,
      48: { ...leaning, dip: -2, lean: -2 },
      82: { sway: -2, lean: -4.5, swing: 2, dip: 1 },
      116: { ...leaning, dip: -1 },
      132: { dip: 1, sway: 1, swing: -1 },
      150: { dip: -1, sway: 1 },
      166: { ...leaning, dip: 1, lean: -4 },
      200: { ...leaning, dip: -2, lean: -2 },
      [last]: leaning,
    },
    ...both({ [settled]: clasped }),
  }),
);
