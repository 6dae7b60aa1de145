/** Liam asks a question, and tells what the second quiz is about. */
import { part, rest } from '../../../library/index.ts';
import { leftPalm, lifted, mirrored, palm, relaxedHand } from '../../cast/liam/arms.ts';
import { acts, hand, stance } from '../../cast/liam/standing.ts';
import { playedOnce } from '../../shared/gestures.ts';
import { inTurn } from '../../shared/motions.ts';
import { introduction, question } from '../child/lines.ts';
import { looking, speakingMouth } from './face.ts';
import { captioned } from './figure.ts';
import { leftArm, onHip, rightArm } from './poses.ts';

/** "What …?" Both hands open towards the player, and give a beat to the words. */
const wondering = {
  5: hand(-38, 30, -130),
  12: hand(-46, 6, -62, 1.1),
  18: hand(-47, 14, -84, 1.1),
  27: hand(-45, 8, -68, 1.1),
  33: hand(-49, 15, -88, 1.1),
  41: hand(-48, 4, -64, 1.15),
};
const leaningIn = {
  5: stance(0.5, 0.98),
  12: stance(-1, 1.02),
  18: stance(-1.5, 0.995),
  27: stance(0, 1.015),
  33: stance(1, 0.99),
  41: stance(1, 1.025),
};
const tilting = { 5: { turn: 2 }, 12: { turn: -3 }, 18: { turn: -6 }, 27: { turn: 0 }, 33: { turn: 5 }, 41: { turn: 9 } };

/**
 * He asks the player; looks where the question's picture comes at 50, and taps his chin; sweeps his hand over the cards as they
 * come at 87, resting on none of them; and looks back at the player, whose turn it is.
 */
playedOnce(
  'liamAsking',
  131,
  acts({
    eyes: {
      0: looking('Boy_eyenfront'),
      8: looking('liamEagerEyes'),
      56: looking('Boy_eyenteacher_lookatrilou'),
      84: looking('liamSidewaysEyes'),
      109: looking('liamEagerEyes'),
    },
    mouth: speakingMouth(),
    gaze: {
      6: [1.5, 0],
      53: [1.5, 0],
      60: [-1.5, -1],
      82: [-1.5, -1],
      90: [-3, 0],
      105: [-3, 0.5],
      113: [1.5, 0],
      122: [1.5, 0],
      130: [0, 0],
    },
    face: {
      ...tilting,
      52: { turn: 8 },
      62: { turn: -4 },
      78: { turn: -6 },
      84: { turn: 3 },
      92: { turn: -5 },
      105: { turn: -3 },
      115: { turn: 8 },
      122: { turn: 7 },
      130: rest,
    },
    body: {
      ...leaningIn,
      52: stance(1, 1.015),
      62: stance(-0.5),
      76: stance(0.5, 1.01),
      83: stance(2, 0.975),
      91: stance(-2.5, 1.025),
      103: stance(-1, 1.005),
      116: stance(0.5, 1.015),
      130: rest,
    },
    left: {
      keys: {
        ...wondering,
        52: hand(-47, 6, -68, 1.1),
        58: hand(-32, 10, -14),
        ...inTurn(60, 4, 4, hand(-7, 2, 8, 1.1), hand(-8, 5, 18, 1.1)),
        83: hand(-36, 8, -20),
        91: hand(-50, -26, -36, 1.15),
        103: hand(-45, 12, -92, 1.1),
        112: hand(-46, 0, -54, 1.15),
        121: hand(-46, 3, -60, 1.15),
        130: rest,
      },
      shows: { ...lifted(palm('spread'), 4, 128), 56: leftPalm('pointing'), 84: palm('spread') },
      arm: leftArm,
    },
    right: {
      keys: {
        ...mirrored({ ...wondering, 52: hand(-47, 6, -68, 1.1), 63: onHip, 120: onHip }),
        130: rest,
      },
      shows: { ...lifted(palm('spread'), 4), 59: part('liamFist'), 126: relaxedHand() },
      arm: rightArm,
    },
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
  acts({
    eyes: {
      0: looking('Boy_eyenfront'),
      8: looking('liamKindEyes'),
      49: looking('liamEagerEyes'),
      67: looking('liamSidewaysEyes'),
      84: looking('liamEagerEyes'),
    },
    mouth: speakingMouth(),
    gaze: { 6: [1.5, 0], 63: [1.5, 0], 71: [-3, 0], 81: [-3, 0], 88: [1, 0], 95: [0, 0] },
    face: { ...tilting, 47: { turn: 6 }, 54: { turn: 7 }, 65: { turn: 3 }, 72: { turn: -4 }, 84: { turn: 3 }, 95: rest },
    body: {
      ...leaningIn,
      48: stance(0.5, 0.975),
      54: stance(0, 1.035),
      60: stance(0.5, 1.02),
      66: stance(2, 0.945),
      71: stance(-3, 1.04, 7),
      76: stance(-4, 0.975),
      82: stance(-3, 1.01),
      95: rest,
    },
    left: {
      keys: {
        ...wondering,
        48: hand(-44, 12, -50),
        54: hand(-52, -24, -14, 1.25),
        60: hand(-52, -21, -18, 1.2),
        66: hand(-44, -2, -24, 1.1),
        71: hand(-62, -16, -80, 1.25),
        86: hand(-62, -11, -84, 1.2),
        95: rest,
      },
      shows: { ...lifted(palm('spread'), 4, 93), 48: leftPalm('pointing') },
      arm: leftArm,
    },
    right: {
      keys: { ...mirrored({ ...wondering, 54: onHip, 86: onHip }), 95: rest },
      shows: { ...lifted(palm('spread'), 4), 50: part('liamFist'), 91: relaxedHand() },
      arm: rightArm,
    },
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
