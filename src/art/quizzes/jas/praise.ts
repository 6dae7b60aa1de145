/** A right answer: Jas praises it, each time with another joy. */

import type { Hand } from '../../cast/jas/person.ts';
import { type BodyPose, both } from '../../cast/rig/pose.ts';
import { inTurn } from '../../shared/motions.ts';
import { praise } from '../child/lines.ts';
import { saying } from '../child/speech.ts';
import { type Acting, captioned, jasFor } from './figure.ts';
import { atTummy, folded, halfway, onHip } from './poses.ts';

/** When the word is said, she beams. */
const beaming = (from: number) => ({ 0: 'smiling', [from]: 'laughing', 63: 'grinning', 69: 'smiling' }) as const;

/**
 * The folded hands are held from 13 to 19 and go back through atTummy at 22 before they open, as
 * the way out from her chest has to swing low. The open arms at 31 go with the body's rise at 30,
 * and the low hands from 51 to 58 go with the deepest dip, 13 at 51. Move these keys together with
 * the body's.
 */
const curtsying = {
  7: atTummy,
  13: folded,
  19: folded,
  22: atTummy,
  24: [34, 55, 10, 'cupped'],
  26: [56, 38, 80, 'offering'],
  31: [62, 6, 124, 'offering'],
  37: [65, 14, 108, 'offering'],
  43: [50, 48, 40, 'cupped'],
  51: [47, 52, 24, 'cupped'],
  58: [46, 52, 24, 'cupped'],
  66: [37, 56, 10],
} as const;

/** "Superb": her folded hands fly open as she rises on one foot, and she drops a curtsy. */
const curtsy: Acting = {
  eyes: { 0: 'atCards', 12: 'atPlayer', 42: 'laughing', 63: 'atPlayer' },
  mouth: beaming(37),
  head: {
    8: { tilt: -3, turn: -0.4 },
    20: { tilt: -5, turn: 0.6, nod: 0.35 },
    30: { tilt: 8, turn: 1, nod: -0.35 },
    39: { tilt: 6, turn: 1, nod: -0.25 },
    50: { tilt: -8, turn: 0.6, nod: 0.6 },
    57: { tilt: -9, turn: 0.6, nod: 0.6 },
    66: { tilt: 3, turn: 0.4, nod: -0.1 },
  },
  body: {
    9: { dip: -1, lean: -2 },
    22: { dip: 6, lean: -2, flare: 0.05 },
    30: { dip: -4, sway: -4, lean: -3, swing: -5, rightLeg: [22] },
    38: { dip: -3, sway: -4, lean: -2, swing: -3, rightLeg: [18] },
    43: { flare: 0.06 },
    51: { dip: 13, sway: 2, lean: -4, flare: 0.26, rightLeg: [-14] },
    57: { dip: 12, sway: 2, lean: -5, flare: 0.24, rightLeg: [-14] },
    66: { dip: -2 },
  },
  ...both(curtsying),
};

/**
 * The type is needed: without it, these would be inferred as arrays of mixed numbers and strings,
 * which don't fit Hand. In the dance the right hand takes them as down, up and the left as up,
 * down, so that one fist is at -8 while the other is at 21.
 */
const [fistUp, fistDown]: [Hand, Hand] = [
  [59, -8, 156, 'fist'],
  [54, 21, 132, 'fist'],
];
/**
 * The side is 1 or -1 and mirrors sway, lean and swing: hips(1) gives 6, -5 and -8, and hips(-1)
 * gives -6, 5 and 8. Dip and flare are the same on both sides. The dips of -2 that are spread in
 * after these poses lift her between the beats.
 */
const hips = (side: number): BodyPose => ({ dip: 3, sway: 6 * side, lean: -5 * side, swing: -8 * side, flare: 0.06 });

/** "Correct": her finger draws a tick in the air, and she does a little dance. */
const tick: Acting = {
  eyes: { 0: 'atCards', 23: 'atPlayer', 36: 'laughing', 63: 'atPlayer' },
  mouth: beaming(29),
  head: {
    14: { tilt: 3, turn: -0.4, nod: -0.25 },
    21: { tilt: -4, turn: -0.4, nod: 0.5 },
    27: { tilt: 7, turn: 0.8, nod: -0.35 },
    34: { tilt: 5, turn: 1 },
    ...inTurn(34, 4, 7, { tilt: -6, turn: 0.6 }, { tilt: 6, turn: 0.8 }),
  },
  body: {
    14: { dip: -2, lean: 2 },
    21: { dip: 6, lean: -4, flare: 0.04 },
    26: { dip: -4, sway: -3, lean: -3, swing: 3 },
    33: { dip: -1, sway: -3, lean: -1 },
    ...inTurn(33, 4, 7, hips(1), hips(-1)),
    ...inTurn(36, 3, 7, { dip: -2 }),
  },
  right: {
    6: [31, 51, -20, 'fist'],
    12: onHip,
    29: onHip,
    33: [34, 52, 0, 'fist'],
    36: [52, 42, 66, 'fist'],
    ...inTurn(33, 4, 7, fistDown, fistUp),
    67: [51, 45, 56],
  },
  left: {
    6: [50, 44, 60, 'tapping'],
    10: [56, 24, 115, 'tapping'],
    14: [45, 10, 150, 'tapping'],
    17: [45, 10, 146, 'tapping'],
    21: [56, 26, 108, 'tapping'],
    26: [64, -10, 150, 'tapping'],
    33: [63, -8, 152, 'tapping'],
    ...inTurn(33, 4, 7, fistUp, fistDown),
    67: [49, 47, 50],
  },
};

/**
 * Used at 40 and again at 55, so that both jumps throw her hands to the same height. The hops peak
 * close by, 22 at 41 and 17 at 55.
 */
const flung: Hand = [62, -16, 142, 'offering'];
/**
 * From 16 to 28 the hands rest at her cheeks, with values just different enough that they don't
 * freeze. They are lower again at 34 and 49, about when the body crouches at 33 and 49, which
 * gives each throw a start. The first and last keys are halfway, which leads them from and back to
 * her sides.
 */
const amazed = {
  6: halfway,
  10: [54, 22, 125, 'offering'],
  16: [35, 2, 172, 'offering'],
  28: [35, 1, 170, 'offering'],
  34: [50, 16, 140, 'offering'],
  40: flung,
  45: [64, -10, 130, 'offering'],
  49: [54, 16, 130, 'offering'],
  55: flung,
  61: [62, 14, 105, 'offering'],
  67: halfway,
} as const;

/** "Awesome": stars in her eyes and her hands at her cheeks; then she jumps twice, and her skirt billows as she comes down. */
const jump: Acting = {
  eyes: { 0: 'atCards', 11: 'starry', 35: 'laughing', 64: 'atPlayer' },
  mouth: beaming(33),
  head: {
    7: { tilt: -2, turn: -0.4 },
    18: { turn: 1, nod: -0.25 },
    27: { tilt: 4, turn: 1, nod: -0.25 },
    34: { turn: 0.8, nod: 0.5 },
    41: { tilt: 5, turn: 0.8, nod: -0.35 },
    49: { turn: 0.8, nod: 0.5 },
    55: { tilt: -5, turn: 0.8, nod: -0.35 },
    63: { turn: 0.6, nod: 0.35 },
  },
  body: {
    8: { dip: 3, lean: -3 },
    18: { dip: -4, lean: 1 },
    27: { dip: -3, lean: 2 },
    33: { dip: 11, flare: 0.08 },
    36: { flare: -0.04 },
    38: { hop: 15, dip: -2, flare: -0.06, rightLeg: [6], leftLeg: [4] },
    41: { hop: 22, lean: 2, flare: 0.1, rightLeg: [26], leftLeg: [16] },
    44: { hop: 14, flare: 0.26, rightLeg: [10], leftLeg: [6] },
    46: { flare: 0.22 },
    49: { dip: 10, flare: 0.06 },
    51: { flare: -0.04 },
    55: { hop: 17, lean: -2, flare: 0.1, rightLeg: [14], leftLeg: [24] },
    59: { flare: 0.22 },
    62: { dip: 7, flare: 0.06 },
    68: { dip: -1 },
  },
  shoulders: { 8: 0, 17: 3, 33: 0, 40: 4, 49: 0, 55: 4, 63: 0 },
  ...both(amazed),
};

// The last column is how high the caption stands: she needs room to jump.
for (const [name, voice, line, acting, y] of [
  ['J_test_talk_superb_step2222', 'superbJSound', 'superb', curtsy, -178],
  ['J_test_talk_correct_step2222', 'correctJSound', 'correct', tick, -178],
  ['J_test_talk_awesome_step2222', 'awesomeJSound', 'awesome', jump, -196],
] as const) {
  // The voice and its start at 19 are given twice, to the sound and to the lips, and must stay
  // equal or her mouth runs beside the voice. The mouth has to follow the spread of acting, or the
  // plain expressions would replace the speaking ones. The caption's last time, 71, fits within
  // the 73 frames.
  praise(name, {
    frames: 73,
    says: [voice, 19],
    layers: [captioned(line, [0, 10, 61, 71], { y }), jasFor(73, { ...acting, mouth: saying([voice, 19], acting.mouth) })],
  });
}
