/** A wrong answer: Jas feels with the player, and offers the cards again. */

import { down } from '../../cast/jas/person.ts';
import { inTurn } from '../../shared/motions.ts';
import { reply } from '../child/lines.ts';
import { saying } from '../child/speech.ts';
import { captioned, jasFor } from './figure.ts';
import { atTummy, halfway, palmUp, showing } from './poses.ts';

/** "No": she shakes her head and one hand waves it away; then she smiles, and the other shows the cards. */
reply('J_test_no_01', {
  frames: 40,
  says: ['jasNoSound', 6],
  layers: [
    captioned('no', [0, 6, 34, 38]),
    jasFor(40, {
      eyes: { 0: 'kind', 27: 'atPlayer' },
      mouth: saying(['jasNoSound', 6], { 0: 'sorry', 27: 'smiling' }),
      head: {
        ...inTurn(0, 4, 6, { tilt: -4, turn: -1, nod: 0.1 }, { tilt: 5, turn: 2.4, nod: 0.1 }),
        29: { tilt: 6, turn: 0.8 },
        33: { tilt: 6, turn: 0.8, nod: 0.25 },
      },
      body: { 6: { dip: 2, lean: 2 }, 18: { dip: 1, lean: 1, sway: 1 }, 28: { dip: -1, lean: -4, sway: -2, swing: 3 } },
      right: {
        3: [52, 43, 60, 'offering'],
        ...inTurn(2, 4, 5, [58, 20, 130, 'offering'], [50, 14, 166, 'offering']),
        28: [55, 39, 76],
        36: down,
      },
      left: { 15: down, 21: [53, 42, 60, 'offering'], 26: showing, 31: [62, 7, 120, 'offering'], 36: halfway },
    }),
  ],
});

/** "Uh-oh": she peers at the card, her hand goes to her cheek, and she shakes her head; then she shrugs it off, and smiles. */
reply('J_test_talkwrong_step22222222', {
  frames: 73,
  says: ['wrongJSound', 19],
  layers: [
    captioned('wrong', [0, 10, 62, 71]),
    jasFor(73, {
      eyes: { 0: 'atCards', 14: 'kind', 51: 'atCards', 59: 'atPlayer' },
      mouth: saying(['wrongJSound', 19], { 0: 'sorry', 45: 'smiling' }),
      head: {
        9: { tilt: -4, turn: -0.4, nod: 0.1 },
        14: { tilt: -4, turn: -0.4, nod: 0.1 },
        20: { tilt: 3, turn: 0.8, nod: -0.25 },
        ...inTurn(21, 4, 4, { tilt: 5, turn: 1.8, nod: 0.25 }, { turn: -0.8, nod: 0.25 }),
        44: { tilt: -6, turn: 0.8 },
        54: { tilt: -2, turn: -0.4 },
        63: { tilt: 7, turn: 0.8, nod: 0.25 },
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
      right: {
        10: down,
        14: [53, 42, 66, 'offering'],
        17: [53, 18, 130, 'offering'],
        21: [35, 2, 176, 'offering'],
        35: [35, 3, 178, 'offering'],
        43: [55, 21, 116, 'offering'],
        49: palmUp,
        56: halfway,
        64: down,
      },
      left: {
        12: down,
        17: atTummy,
        22: [8, 32, -118, 'cupped'],
        31: [8, 33, -114, 'cupped'],
        35: atTummy,
        39: halfway,
        41: palmUp,
        44: [55, 21, 116, 'offering'],
        49: palmUp,
        56: showing,
        63: [62, 7, 120, 'offering'],
        68: halfway,
      },
    }),
  ],
});
