/** Jas asks a question, and tells what the second quiz is about. */

import { down } from '../../cast/jas/posture.ts';
import { playedOnce } from '../../shared/gestures.ts';
import { inTurn } from '../../shared/motions.ts';
import { introduction, question } from '../child/lines.ts';
import { actsFor, captioned } from './figure.ts';
import { atTummy, folded, halfway, onHip, palmUp, showing } from './poses.ts';

const wondering = {
  8: down,
  15: halfway,
  19: [57, 30, 100, 'offering'],
  24: [55, 21, 120],
  33: palmUp,
  42: [54, 22, 116],
} as const;

/**
 * She asks the player from 22 on; ponders with a finger at her cheek when the question's picture comes at 54; sweeps her hand over
 * the cards as they come at 84; and turns back to the player, whose turn it is.
 */
playedOnce(
  'jasAsking',
  134,
  actsFor(134, {
    eyes: { 0: 'atPlayer', 57: 'pondering', 82: 'atCards', 108: 'atPlayer' },
    mouth: { 0: 'speaking' },
    head: {
      12: [-3, 3, 2],
      23: [5, 5, -2],
      32: [2, 5, 2],
      43: [-5, 5, -1],
      52: [-4, 4],
      62: [7, 0, -3],
      76: [9, 0, -3],
      82: [5, -1],
      91: [-3, -2, -1],
      104: [-1, -2, 1],
      113: [9, 5, -1],
      118: [7, 5, 3],
      124: [7, 4],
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
      90: { dip: -2, sway: -5, lean: -6, swing: 5, nearKick: 9 },
      103: { sway: -4, lean: -5, swing: -1, nearKick: 6 },
      114: { dip: 2, sway: -1, lean: -4 },
      123: { lean: -2 },
    },
    shoulders: { 14: 0, 24: 2, 33: 0, 43: 4, 56: 0 },
    near: {
      ...wondering,
      51: [55, 23, 114],
      56: [46, 12, 160, 'tapping'],
      ...inTurn(58, 4, 5, [30, 2, 204], [31, 3, 194]),
      83: [52, 17, 130, 'resting'],
      87: [53, 41, 60],
      91: [36, 51, 0, 'fist'],
      96: onHip,
      124: onHip,
      128: [31, 51, -20, 'resting'],
    },
    far: {
      ...wondering,
      50: [55, 23, 114],
      55: halfway,
      59: [28, 53, -14],
      65: [7, 42, -78],
      75: [7, 41, -82],
      80: [30, 54, 0],
      83: [54, 40, 70, 'offering'],
      87: [62, 10, 118],
      91: [62, -10, 138],
      102: [63, 14, 110],
      111: showing,
      122: [62, 7, 120],
      129: halfway,
    },
  }),
);

question('J_test_talk', {
  child: 'Jas',
  frames: 73,
  labels: { playA: 23, b1: 24 },
  voiceStarts: 22,
  passEnds: 53,
  gesture: 'jasAsking',
});

const telling = {
  6: down,
  13: atTummy,
  17: atTummy,
  21: [36, 54, 14],
  24: [56, 38, 80, 'offering'],
  30: [60, 4, 132],
  36: [65, 12, 116],
  41: [50, 46, 46, 'cupped'],
  46: atTummy,
  51: folded,
  61: folded,
  66: atTummy,
  71: halfway,
  75: palmUp,
  81: [54, 18, 118],
  95: [54, 22, 110],
  105: halfway,
} as const;

/** Her arms open wide at "every animal", she snuggles up to her folded hands at "home", and she shrugs at "where?" */
playedOnce(
  'jasIntroducing',
  113,
  actsFor(113, {
    eyes: { 0: 'atPlayer', 47: 'laughing', 61: 'atPlayer', 66: 'atCards', 78: 'atPlayer' },
    mouth: { 0: 'speaking' },
    head: {
      16: [0, 3, 3],
      28: [4, 5, -3],
      39: [2, 5, -1],
      51: [-9, 3, 2],
      59: [-8, 3, 2],
      71: [-2, -2],
      82: [9, 5, -1],
      96: [8, 5],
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
    near: telling,
    far: telling,
  }),
);

introduction('J_test_talkgivetest2intro_step222', {
  child: 'Jas',
  frames: 84,
  labels: { playA: 23, b1: 24 },
  voiceStarts: 22,
  passEnds: 51,
  gesture: 'jasIntroducing',
  caption: captioned('homes', [0, 10, 72, 82], { y: -188, scale: 0.68 }),
});
