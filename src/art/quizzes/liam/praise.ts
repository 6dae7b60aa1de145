/** A right answer: Liam praises it, each time with another joy. */
import { part, rest } from '../../../library/index.ts';
import { leftPalm, lifted, mirrored, palm } from '../../cast/liam/arms.ts';
import { eyes, mouth } from '../../cast/liam/head.ts';
import type { Acting } from '../../cast/liam/poses.ts';
import { acts, hand, stance, straddles } from '../../cast/liam/standing.ts';
import { praise } from '../child/lines.ts';
import { speakingMouth } from './face.ts';
import { captioned } from './figure.ts';
import { leftArm, onHip, rightArm } from './poses.ts';

/** When the word is said, he beams. */
const beaming = () => ({ 0: speakingMouth(), 30: mouth('laughing'), 53: mouth('open'), 55: mouth('calm') });

const fistOnHip = (): Acting['right'] => ({
  keys: { ...mirrored({ 9: onHip, 48: onHip }), 57: rest },
  shows: lifted(part('liamFist'), 5, 53),
  arm: rightArm,
});

/** "Superb": he winds up, holds out his thumb on the second syllable, and winks. */
const thumbUp: Acting = {
  mouth: beaming(),
  eyes: { 0: eyes('Boy_eyenfront'), 9: eyes('liamEagerEyes'), 29: eyes('liamWinkingEyes'), 43: eyes('Boy_eyenfront') },
  gaze: { 8: [1.5, 0], 48: [1.5, 0], 57: [0, 0] },
  face: { 12: { turn: -4 }, 20: { turn: 6 }, 26: { turn: 4 }, 32: { turn: 11 }, 44: { turn: 9 }, 57: rest },
  body: {
    12: stance(2.5, 0.955),
    19: stance(-3.5, 1.04),
    25: stance(-2.5),
    32: stance(-3.5, 1.02),
    46: stance(-2.5, 1.01),
    57: rest,
  },
  left: {
    keys: {
      7: hand(-42, 24, -110),
      13: hand(-42, 8, -58, 1.1),
      19: hand(-56, -10, -82, 1.3),
      25: hand(-53, -2, -90, 1.2),
      32: hand(-56, -9, -80, 1.28),
      47: hand(-54, -4, -86, 1.2),
      57: rest,
    },
    tucked: true,
    shows: lifted(part('liamThumbUp'), 5, 55),
    arm: leftArm,
  },
  right: fistOnHip(),
};

const [fistUp, fistDown] = [hand(-52, -26, -14, 1.25), hand(-42, 8, -10, 1.25)];

/** "Correct": he points at the card with a big nod, and pumps his fist twice. */
const fistPump: Acting = {
  mouth: beaming(),
  eyes: { 0: eyes('liamSidewaysEyes'), 24: eyes('liamEagerEyes'), 30: eyes('liamLaughingEyes'), 50: eyes('Boy_eyenfront') },
  gaze: { 10: [-3, -2], 17: [-3, 3], 26: [1, -1], 33: [0, 2], 39: [0, -1], 45: [0, 2], 57: [0, 0] },
  face: {
    10: { y: -20, turn: 5 },
    17: { y: -15, turn: -6 },
    28: { y: -19, turn: 8 },
    33: { y: -15, turn: -2 },
    39: { y: -19, turn: 8 },
    45: { y: -15, turn: -2 },
    57: rest,
  },
  body: {
    10: stance(1.5, 1.025),
    16: stance(-4, 0.985),
    22: stance(-3),
    28: stance(0.5, 1.04),
    33: stance(-1.5, 0.94),
    39: stance(0.5, 1.04),
    44: stance(-1.5, 0.94),
    51: stance(0, 1.01),
    57: rest,
  },
  left: {
    keys: {
      5: hand(-42, 20, -90),
      10: hand(-46, -8, -26, 1.1),
      16: hand(-63, -6, -92, 1.25),
      22: hand(-62, -8, -86, 1.2),
      28: fistUp,
      33: fistDown,
      39: fistUp,
      44: fistDown,
      49: hand(-42, 12, -30, 1.15),
      57: rest,
    },
    tucked: true,
    shows: { ...lifted(leftPalm('pointing'), 4, 54), 25: part('liamFist') },
    arm: leftArm,
  },
  right: fistOnHip(),
};

const flung = {
  5: hand(-33, 34, -150),
  10: hand(-38, 16, -50),
  16: hand(-56, -30, -36, 1.2),
  21: hand(-57, -27, -42, 1.2),
  28: hand(-46, 4, -36, 1.1),
  35: hand(-56, -30, -36, 1.2),
  43: hand(-54, -12, -50, 1.1),
  50: hand(-50, 14, -100),
};
const legsApart = { 12: 0, 18: 22, 24: 1, 30: 1, 35: 18, 40: 0 };
const armsUp = { 10: [0, 0], 16: [0, -5], 28: [0, 0], 35: [0, -5], 46: [0, 0] } as const;

/** "Awesome": he crouches and jumps for joy, twice, like the star on his jumper. */
const jumping: Acting = {
  mouth: beaming(),
  eyes: { 0: eyes('liamEagerEyes'), 27: eyes('liamLaughingEyes'), 50: eyes('Boy_eyenfront') },
  gaze: { 10: [0, 2], 17: [1, -2], 27: [0, 2], 35: [1, -2], 43: [0, 1.5], 57: [0, 0] },
  face: {
    10: { y: -14 },
    18: { y: -19, turn: 4 },
    28: { y: -14, turn: 0 },
    36: { y: -19, turn: -4 },
    45: { y: -15, turn: 0 },
    57: rest,
  },
  body: {
    10: stance(0, 0.9),
    12: stance(0, 1),
    14: stance(0, 1.06, 12),
    18: stance(1, 1.01, 22),
    22: stance(0.5, 1.03, 12),
    24: stance(0, 1),
    27: stance(0, 0.9),
    30: stance(0, 1),
    32: stance(0, 1.05, 10),
    35: stance(-1, 1.01, 17),
    38: stance(-0.5, 1.03, 10),
    40: stance(0, 1),
    43: stance(0, 0.93),
    50: stance(0, 1.015),
    57: rest,
  },
  left: {
    keys: { ...flung, 57: rest },
    shoulder: armsUp,
    shows: lifted(palm('spread'), 7, 54),
    arm: leftArm,
  },
  right: {
    keys: { ...mirrored(flung), 57: rest },
    shoulder: armsUp,
    shows: lifted(palm('spread'), 7, 54),
    arm: rightArm,
  },
};

// The last column is how high the caption stands: he needs room to jump.
for (const [name, voice, line, acted, y] of [
  ['Mc_Liamsuperb_step2_01', 'superbLSound', 'superb', acts(thumbUp), -154],
  ['Mc_Liamsaycorrect_step2_01', 'correctLSound', 'correct', acts(fistPump), -154],
  ['Mc_Liamsuperb_step2_01copy', 'awesomeLSound', 'awesome', straddles(jumping, legsApart), -176],
] as const) {
  praise(name, {
    frames: 58,
    says: [voice, 12],
    layers: [captioned(line, [0, 8, 49, 56], { y }), acted],
  });
}
