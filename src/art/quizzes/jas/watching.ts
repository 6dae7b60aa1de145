/** Jas while the cards wait, or an answer is acted out beside her. */

import type { Hand, Head, Stance } from '../../cast/jas/posture.ts';
import { loopWithLeadIn } from '../../shared/gestures.ts';
import { acts } from './figure.ts';

/** The loop is as long as three of her blinks. */
const [settled, last] = [16, 238];

const curious: Head = [-4, -4];
const leaning: Stance = { sway: -1, lean: -3, swing: 1 };
const clasped: Hand = [9, 50, -42, 'cupped'];

/** Her hands together before her skirt, she leans towards the middle of the stage; now and then she turns to the player. */
loopWithLeadIn(
  'jasWatching',
  last + 1,
  settled,
  acts({
    eyes: { 0: 'atPlayer', 3: 'watching', 120: 'atPlayer', 152: 'watching' },
    mouth: { 0: 'smiling' },
    head: {
      [settled]: curious,
      48: [-1, -4, -1],
      82: [-6, -4, 1],
      116: [-3, -4],
      127: [6, 4],
      136: [6, 4, 2],
      150: [5, 4],
      162: [-5, -4],
      200: [-1, -4, -1],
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
    near: { [settled]: clasped },
    far: { [settled]: clasped },
  }),
);
