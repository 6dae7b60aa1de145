/** Jas asks a question, and tells what the second quiz is about. */

import { down } from '../../cast/jas/person.ts';
import { both } from '../../cast/rig/pose.ts';
import { playedOnce } from '../../shared/gestures.ts';
import { inTurn } from '../../shared/motions.ts';
import { introduction, question } from '../child/lines.ts';
import { captioned, jasFor } from './figure.ts';
import { atTummy, folded, halfway, onHip, palmUp, showing } from './poses.ts';

/**
 * Both hands share these keys while she puts the question. It is spread first into right and left,
 * whose own keys go on at 51 and 50: there the hands part, the right one rising to her cheek while
 * the left one crosses low in front of her. A key added here after 50 would mix with those.
 */
const wondering = {
  8: down,
  15: halfway,
  19: [57, 30, 100, 'offering'],
  24: [55, 21, 120, 'offering'],
  33: palmUp,
  42: [54, 22, 116, 'offering'],
} as const;

/**
 * She asks the player from 22 on; ponders with a finger at her cheek when the question's picture comes at 54; sweeps her hand over
 * the cards as they come at 84; and turns back to the player, whose turn it is.
 */
playedOnce(
  'jasAsking',
  134,
  jasFor(134, {
    eyes: { 0: 'atPlayer', 57: 'pondering', 82: 'atCards', 108: 'atPlayer' },
    mouth: { 0: 'speaking' },
    head: {
      12: { tilt: -3, turn: 0.6, nod: 0.25 },
      23: { tilt: 5, turn: 1, nod: -0.25 },
      32: { tilt: 2, turn: 1, nod: 0.25 },
      43: { tilt: -5, turn: 1, nod: -0.1 },
      52: { tilt: -4, turn: 0.8 },
      62: { tilt: 7, nod: -0.35 },
      76: { tilt: 9, nod: -0.35 },
      82: { tilt: 5, turn: -0.2 },
      91: { tilt: -3, turn: -0.4, nod: -0.1 },
      104: { tilt: -1, turn: -0.4, nod: 0.1 },
      113: { tilt: 9, turn: 1, nod: -0.1 },
      118: { tilt: 7, turn: 1, nod: 0.35 },
      124: { tilt: 7, turn: 0.8 },
    },
    body: {
      12: { dip: 4, lean: -1, flare: 0.03 },
      23: { dip: -2, sway: -3, lean: 3, swing: 3 },
      32: { dip: 2, sway: -1, lean: 1 },
      43: { dip: -2, sway: 3, lean: -3, swing: -3 },
      52: { sway: 3, lean: -3, swing: -1 },
      63: { dip: 1, sway: -3, lean: 2, swing: 3 },
      74: { sway: -3, lean: 3, swing: 1 },
      81: { dip: 5, sway: 2, lean: 4, flare: 0.04 },
      90: { dip: -2, sway: -5, lean: -6, swing: 5, rightLeg: [9] },
      103: { sway: -4, lean: -5, swing: -1, rightLeg: [6] },
      114: { dip: 2, sway: -1, lean: -4 },
      123: { lean: -2 },
    },
    shoulders: { 14: 0, 24: 2, 33: 0, 43: 4, 56: 0 },
    right: {
      ...wondering,
      51: [55, 23, 114],
      56: [46, 12, 160, 'tapping'],
      ...inTurn(58, 4, 5, [30, 2, 204, 'tapping'], [31, 3, 194, 'tapping']),
      83: [52, 17, 130],
      87: [53, 41, 60],
      91: [36, 51, 0, 'fist'],
      96: onHip,
      124: onHip,
      128: [31, 51, -20],
    },
    left: {
      ...wondering,
      50: [55, 23, 114],
      55: halfway,
      59: [28, 53, -14],
      65: [7, 42, -78],
      75: [7, 41, -82],
      80: [30, 54, 0],
      83: [54, 40, 70, 'offering'],
      87: [62, 10, 118, 'offering'],
      91: [62, -10, 138, 'offering'],
      102: [63, 14, 110, 'offering'],
      111: showing,
      122: [62, 7, 120, 'offering'],
      129: halfway,
    },
  }),
);

// The gesture is a clip of its own with 134 frames, longer than the 73 here, and is found by the
// name given to playedOnce above. The voice starts at 22, the same frame at which the gesture
// begins to ask, so a change to one has to be made in the other. Both labels lie just after that
// start, at 23 and 24.
question('J_test_talk', {
  child: 'Jas',
  frames: 73,
  labels: { playA: 23, b1: 24 },
  voiceStarts: 22,
  passEnds: 53,
  gesture: 'jasAsking',
});

/**
 * Both hands follow these keys, so her gestures here are symmetrical. They pass atTummy at 46 on
 * the way in to folded and again at 66 on the way out, which keeps the arms from folding up across
 * her shoulders. The folded hands last from 51 to 61, while her head is tilted by -9 and -8, and
 * the palms are out from 75 on, in time for the shoulders' rise to 5 at 81.
 */
const telling = {
  6: down,
  13: atTummy,
  17: atTummy,
  21: [36, 54, 14, 'cupped'],
  24: [56, 38, 80, 'offering'],
  30: [60, 4, 132, 'offering'],
  36: [65, 12, 116, 'offering'],
  41: [50, 46, 46, 'cupped'],
  46: atTummy,
  51: folded,
  61: folded,
  66: atTummy,
  71: halfway,
  75: palmUp,
  81: [54, 18, 118, 'offering'],
  95: [54, 22, 110, 'offering'],
  105: halfway,
} as const;

/** Her arms open wide at "every animal", she snuggles up to her folded hands at "home", and she shrugs at "where?" */
playedOnce(
  'jasIntroducing',
  113,
  jasFor(113, {
    eyes: { 0: 'atPlayer', 47: 'laughing', 61: 'atPlayer', 66: 'atCards', 78: 'atPlayer' },
    mouth: { 0: 'speaking' },
    head: {
      16: { turn: 0.6, nod: 0.35 },
      28: { tilt: 4, turn: 1, nod: -0.35 },
      39: { tilt: 2, turn: 1, nod: -0.1 },
      51: { tilt: -9, turn: 0.6, nod: 0.25 },
      59: { tilt: -8, turn: 0.6, nod: 0.25 },
      71: { tilt: -2, turn: -0.4 },
      82: { tilt: 9, turn: 1, nod: -0.1 },
      96: { tilt: 8, turn: 1 },
    },
    body: {
      17: { dip: 6, flare: 0.05 },
      28: { dip: -3, lean: 2 },
      38: { dip: -2, lean: 1 },
      50: { dip: 4, sway: 3, lean: -3, swing: -3 },
      59: { dip: 3, sway: 3, lean: -3, swing: -1 },
      71: { sway: -1, lean: -5, swing: 2 },
      81: { dip: -3, sway: -4, lean: 4, swing: 4 },
      95: { sway: -3, lean: 3 },
    },
    shoulders: { 18: 0, 29: 3, 44: 0, 72: 0, 81: 5, 94: 4, 104: 0 },
    ...both(telling),
  }),
);

// As with the question, the gesture outlasts this clip, with 113 frames against 84, and the voice
// starts at 22. The caption's times belong to this clip and not to the gesture: the last, 82, has
// to stay below 84. A pass ends at 51 here, two frames sooner than in the question.
introduction('J_test_talkgivetest2intro_step222', {
  child: 'Jas',
  frames: 84,
  labels: { playA: 23, b1: 24 },
  voiceStarts: 22,
  passEnds: 51,
  gesture: 'jasIntroducing',
  caption: captioned('homes', [0, 10, 72, 82], { y: -188, scale: 0.68 }),
});
