/** A wrong answer: Jas feels with the player, and offers the cards again. */

import { down } from '../../cast/jas/posture.ts';
import { inTurn } from '../../shared/motions.ts';
import { reply } from '../child/lines.ts';
import { actsFor, captioned } from './figure.ts';
import { atTummy, halfway, palmUp, showing } from './poses.ts';

/** "No": she shakes her head and one hand waves it away; then she smiles, and the other shows the cards. */
reply('J_test_no_01', {
  frames: 40,
  says: ['jasNoSound', 6],
  layers: [
    captioned('no', [0, 6, 34, 38]),
    actsFor(40, {
      eyes: { 0: 'kind', 27: 'atPlayer' },
      mouth: { 0: 'sorry', 6: 'speaking', 15: 'sorry', 27: 'smiling' },
      head: { ...inTurn(0, 4, 6, [-4, -5, 1], [5, 12, 1]), 29: [6, 4], 33: [6, 4, 2] },
      body: { 6: { dip: 2, lean: 2 }, 18: { dip: 1, lean: 1, sway: 1 }, 28: { dip: -1, lean: -4, sway: -2, swing: 3 } },
      near: {
        3: [52, 43, 60, 'offering'],
        ...inTurn(2, 4, 5, [58, 20, 130], [50, 14, 166]),
        28: [55, 39, 76, 'resting'],
        36: down,
      },
      far: { 15: down, 21: [53, 42, 60, 'offering'], 26: showing, 31: [62, 7, 120], 36: halfway },
    }),
  ],
});

/** "Uh-oh": she peers at the card, her hand goes to her cheek, and she shakes her head; then she shrugs it off, and smiles. */
reply('J_test_talkwrong_step22222222', {
  frames: 73,
  says: ['wrongJSound', 19],
  layers: [
    captioned('wrong', [0, 10, 62, 71]),
    actsFor(73, {
      eyes: { 0: 'atCards', 14: 'kind', 51: 'atCards', 59: 'atPlayer' },
      mouth: { 0: 'sorry', 19: 'speaking', 34: 'sorry', 45: 'smiling' },
      head: {
        9: [-4, -2, 1],
        14: [-4, -2, 1],
        20: [3, 4, -2],
        ...inTurn(21, 4, 4, [5, 9, 2], [0, -4, 2]),
        44: [-6, 4],
        54: [-2, -2],
        63: [7, 4, 2],
      },
      body: {
        9: { sway: 2, lean: -6 },
        14: { sway: 2, lean: -7, dip: 1 },
        21: { dip: -3, lean: 2 },
        30: { dip: 5, lean: 2, sway: -2, flare: 0.04 },
        36: { dip: 4, lean: 1, sway: -1 },
        43: { dip: -3, sway: 2, lean: -1, swing: -3 },
        49: { dip: 2, sway: 1 },
        56: { dip: -1, sway: -3, lean: -5, swing: 4 },
        64: { sway: -2, lean: -3 },
      },
      shoulders: { 14: 0, 21: 3, 32: 0, 37: 0, 43: 6, 50: 0 },
      near: {
        10: down,
        14: [53, 42, 66, 'offering'],
        17: [53, 18, 130],
        21: [35, 2, 176],
        35: [35, 3, 178],
        43: [55, 21, 116],
        49: palmUp,
        56: halfway,
        64: down,
      },
      far: {
        12: down,
        17: atTummy,
        22: [8, 32, -118],
        31: [8, 33, -114],
        35: atTummy,
        39: halfway,
        41: palmUp,
        44: [55, 21, 116],
        49: palmUp,
        56: showing,
        63: [62, 7, 120],
        68: halfway,
      },
    }),
  ],
});
