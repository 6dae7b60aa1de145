/** A wrong answer: Liam takes it lightly, and offers the cards again. */
import { hanging } from '../../cast/liam/hands.ts';
import { shakingHisHead } from '../../cast/liam/person.ts';
import { actor } from '../../cast/rig/actor.ts';
import { both } from '../../cast/rig/pose.ts';
import { inTurn } from '../../shared/motions.ts';
import { reply } from '../child/lines.ts';
import { saying } from '../child/speech.ts';
import { captioned, inQuiz, liam } from './figure.ts';

/** "No": he shakes his head, a little sorry, and his hands stay low. Then he smiles, and shows the cards. */
reply('Mc_Liamnomalset_1', {
  frames: 31,
  says: ['noLiamSound', 5],
  layers: [
    captioned('no', [0, 5, 25, 29]),
    actor(shakingHisHead(inQuiz))({
      eyes: { 0: 'kind', 24: 'eager' },
      mouth: saying(['noLiamSound', 5], { 0: 'sorry', 23: 'smiling' }),
      head: {
        ...inTurn(-1, 4, 5, { tilt: 3, turn: 2 }, { tilt: -4, turn: -1.2 }),
        25: { tilt: 4 },
        30: {},
      },
      body: { 5: { lean: 0.5, stretch: 0.975 }, 17: { stretch: 0.98 }, 24: { lean: -1, stretch: 1.015 }, 30: {} },
      right: { 6: [44, 32, 58, 'palm'], 19: [44, 32, 58, 'palm'], 28: hanging },
      left: {
        6: [44, 32, 58, 'palm'],
        17: [44, 32, 58, 'palm'],
        23: [49, 14, 100, 'palm', 1.1],
        25: [49, 14, 96, 'palm', 1.1],
        30: hanging,
      },
      elbows: 0.15,
    }),
  ],
});

/** "Uh-oh": he sees the card, claps his hands to his cheeks, and shrugs it off with a kind smile. */
reply('Mc_Liamwrong_01', {
  frames: 41,
  says: ['wrongLSound', 12],
  layers: [
    captioned('wrong', [0, 10, 35, 39]),
    liam({
      eyes: { 0: 'atCards', 11: 'kind', 29: 'eager' },
      mouth: saying(['wrongLSound', 12], { 0: 'sorry', 34: 'smiling' }),
      head: {
        6: { tilt: -3, turn: -0.7 },
        13: { turn: 0.4, nod: -0.3 },
        20: { tilt: 1, turn: 0.4, duck: 2 },
        29: { tilt: 9, turn: 0.4, duck: 3 },
        40: {},
      },
      body: {
        6: { lean: -2, stretch: 0.985 },
        13: { stretch: 1.035 },
        19: { lean: 1, stretch: 0.955 },
        27: { lean: 1.5, stretch: 1.015 },
        40: {},
      },
      shoulders: { 6: 0, 13: 3, 20: 0, 27: 8, 32: 6, 39: 0 },
      ...both({
        6: [44, 18, 110, 'spread'],
        12: [33, -18, 157, 'spread', 1.1],
        21: [33, -16, 157, 'spread', 1.1],
        27: [50, 4, 104, 'spread', 1.15],
        33: [51, 8, 94, 'spread', 1.15],
        40: hanging,
      }),
      elbows: 0.15,
    }),
  ],
});
