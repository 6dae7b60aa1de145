/** Liam asks a question, and tells what the second quiz is about. */
import { type Hand, hanging, onHip, raisedArms } from '../../cast/liam/hands.ts';
import { playedOnce } from '../../shared/gestures.ts';
import { inTurn, type Track } from '../../shared/motions.ts';
import { introduction, question } from '../child/lines.ts';
import { captioned, liam } from './figure.ts';

/** "What …?" Both hands open towards the player, and give a beat to the words. */
const wondering: Track<Hand> = {
  5: [42, 30, 50],
  12: [50, 6, 118, 'spread', 1.1],
  18: [51, 14, 96, 'spread', 1.1],
  27: [49, 8, 112, 'spread', 1.1],
  33: [53, 15, 92, 'spread', 1.1],
  41: [52, 4, 116, 'spread', 1.15],
};
const leaningIn = {
  5: { lean: 0.5, stretch: 0.98 },
  12: { lean: -1, stretch: 1.02 },
  18: { lean: -1.5 },
  27: { stretch: 1.015 },
  33: { lean: 1, stretch: 0.99 },
  41: { lean: 1, stretch: 1.025 },
};
/** His face is turned to the player. */
const tilting = {
  5: { tilt: 2, turn: 0.4 },
  12: { tilt: -3, turn: 0.4 },
  18: { tilt: -6, turn: 0.4 },
  27: { turn: 0.4 },
  33: { tilt: 5, turn: 0.4 },
  41: { tilt: 9, turn: 0.4 },
};

/**
 * He asks the player; looks where the question's picture comes at 50, and taps his chin; sweeps his hand over the cards as they
 * come at 87, resting on none of them; and looks back at the player, whose turn it is.
 */
playedOnce(
  'liamAsking',
  131,
  liam({
    eyes: { 0: 'atPlayer', 8: 'eager', 56: 'atQuestion', 84: 'atCards', 109: 'eager' },
    mouth: { 0: 'speaking' },
    head: {
      ...tilting,
      52: { tilt: 8, turn: 0.4 },
      62: { tilt: -4, turn: -0.4, nod: -0.3 },
      82: { tilt: -4, turn: -0.4, nod: -0.3 },
      92: { tilt: -5, turn: -0.9 },
      105: { tilt: -3, turn: -0.9 },
      115: { tilt: 8, turn: 0.4 },
      122: { tilt: 7, turn: 0.4 },
      130: {},
    },
    body: {
      ...leaningIn,
      52: { lean: 1, stretch: 1.015 },
      62: { lean: -0.5 },
      76: { lean: 0.5, stretch: 1.01 },
      83: { lean: 2, stretch: 0.975 },
      91: { lean: -2.5, stretch: 1.025 },
      103: { lean: -1 },
      116: { lean: 0.5, stretch: 1.015 },
      130: {},
    },
    left: {
      ...wondering,
      52: [51, 6, 112, 'spread', 1.1],
      58: [36, 10, 166, 'pointing'],
      ...inTurn(60, 4, 4, [11, 2, 188, 'pointing', 1.1], [12, 5, 198, 'pointing', 1.1]),
      83: [40, 8, 160, 'spread'],
      91: [54, -26, 144, 'spread', 1.15],
      103: [49, 12, 88, 'spread', 1.1],
      112: [50, 0, 126, 'spread', 1.15],
      121: [50, 3, 120, 'spread', 1.15],
      130: hanging,
    },
    right: { ...wondering, 52: [51, 6, 112, 'spread', 1.1], 63: onHip, 120: onHip, 130: hanging },
    pieces: raisedArms,
  }),
);

question('Mc_Liamaskquestion_test', {
  child: 'Liam',
  frames: 56,
  labels: { playA: 12, b1: 13 },
  voiceStarts: 11,
  passEnds: 49,
  gesture: 'liamAsking',
});

/** He wonders; at "Let's" his finger goes up, and at "out" he hops and points to where the quiz will be. */
playedOnce(
  'liamIntroducing',
  96,
  liam({
    eyes: { 0: 'atPlayer', 8: 'kind', 49: 'eager', 67: 'atCards', 84: 'eager' },
    mouth: { 0: 'speaking' },
    head: {
      ...tilting,
      47: { tilt: 6, turn: 0.4 },
      54: { tilt: 7, turn: 0.4 },
      65: { tilt: 3, turn: 0.4 },
      72: { tilt: -4, turn: -0.9 },
      81: { tilt: 2, turn: -0.9 },
      88: { tilt: 3, turn: 0.3 },
      95: {},
    },
    body: {
      ...leaningIn,
      48: { lean: 0.5, stretch: 0.975 },
      54: { stretch: 1.035 },
      60: { lean: 0.5, stretch: 1.02 },
      66: { lean: 2, stretch: 0.945 },
      71: { lean: -3, stretch: 1.04, hop: 7 },
      76: { lean: -4, stretch: 0.975 },
      82: { lean: -3, stretch: 1.01 },
      95: {},
    },
    left: {
      ...wondering,
      48: [48, 12, 130, 'pointing'],
      54: [56, -24, 166, 'pointing', 1.25],
      60: [56, -21, 162, 'pointing', 1.2],
      66: [48, -2, 156, 'pointing', 1.1],
      71: [66, -16, 100, 'pointing', 1.25],
      86: [66, -11, 96, 'pointing', 1.2],
      95: hanging,
    },
    right: { ...wondering, 54: onHip, 86: onHip, 95: hanging },
    pieces: raisedArms,
  }),
);

introduction('Mc_Liamintrooftest2_step_02', {
  child: 'Liam',
  frames: 58,
  labels: { playA: 12 },
  voiceStarts: 11,
  passEnds: 49,
  gesture: 'liamIntroducing',
  caption: captioned('products', [0, 8, 49, 56], { x: -2, y: -172, scale: 0.6 }),
});
