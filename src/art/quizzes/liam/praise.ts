/** A right answer: Liam praises it, each time with another joy. */
import { type Hand, hanging, onHip, raisedArms } from '../../cast/liam/hands.ts';
import { onLegs } from '../../cast/liam/person.ts';
import { actor } from '../../cast/rig/actor.ts';
import { both, type Leg } from '../../cast/rig/pose.ts';
import type { Track } from '../../shared/motions.ts';
import { praise } from '../child/lines.ts';
import { saying } from '../child/speech.ts';
import { type Acting, captioned, inQuiz, liam } from './figure.ts';

/** When the word is said, he beams. */
const mouth: Acting['mouth'] = { 0: 'smiling', 30: 'laughing', 53: 'open', 55: 'smiling' };

/**
 * The mouth is left out because all three praises share one: the loop below fits `mouth` to each
 * voice and adds it to the acting.
 */
type Joy = Omit<Acting, 'mouth'>;

/**
 * The key at 48 repeats the pose of 9, so that the fist stays on the hip while the other arm acts.
 * By 57, the last of the 58 frames, the arm hangs again.
 */
const fistOnHip: Track<Hand> = { 9: onHip, 48: onHip, 57: hanging };

/** "Superb": he winds up, holds out his thumb on the second syllable, and winks. */
const thumbUp: Joy = {
  eyes: { 0: 'atPlayer', 9: 'eager', 29: 'winking', 43: 'atPlayer' },
  head: {
    12: { tilt: -4, turn: 0.4 },
    20: { tilt: 6, turn: 0.4 },
    26: { tilt: 4, turn: 0.4 },
    32: { tilt: 11, turn: 0.4 },
    44: { tilt: 9, turn: 0.4 },
    57: {},
  },
  body: {
    12: { lean: 2.5, stretch: 0.955 },
    19: { lean: -3.5, stretch: 1.04 },
    25: { lean: -2.5 },
    32: { lean: -3.5, stretch: 1.02 },
    46: { lean: -2.5, stretch: 1.01 },
    57: {},
  },
  left: {
    7: [46, 24, 70, 'thumbUp'],
    13: [46, 8, 122, 'thumbUp', 1.1],
    19: [60, -10, 98, 'thumbUp', 1.3],
    25: [57, -2, 90, 'thumbUp', 1.2],
    32: [60, -9, 100, 'thumbUp', 1.3],
    47: [58, -4, 94, 'thumbUp', 1.2],
    57: hanging,
  },
  right: fistOnHip,
  pieces: raisedArms,
};

/**
 * The two ends of the pump, up at 28 and 39 and down at 33 and 44. The type is needed: without it
 * TypeScript would widen each list to an array of strings and numbers, which doesn't fit a tuple
 * such as `Hand`.
 */
const [fistUp, fistDown]: readonly [Hand, Hand] = [
  [56, -26, 166, 'fist', 1.25],
  [46, 8, 170, 'fist', 1.25],
];
/**
 * The head goes with the fist, but its second drop lands at 45, one frame after fist and body.
 * Neither pose has the turn of -0.9 that the keys at 10 and 17 use for looking at the card.
 */
const [headUp, headDown] = [
  { tilt: 8, nod: -0.5 },
  { tilt: -2, nod: 0.8 },
];
/**
 * These fall on the same frames as `fistUp` and `fistDown`, so the whole body drives the pump:
 * stretched to 1.04 as the fist rises, squashed to 0.94 as it comes down. Shift the keys of one
 * track and the others must follow.
 */
const [tall, crouched] = [
  { lean: 0.5, stretch: 1.04 },
  { lean: -1.5, stretch: 0.94 },
];

/** "Correct": he points at the card with a big nod, and pumps his fist twice. */
const fistPump: Joy = {
  eyes: { 0: 'atCards', 24: 'eager', 30: 'laughing', 50: 'atPlayer' },
  head: {
    10: { tilt: 5, turn: -0.9, nod: -0.6 },
    17: { tilt: -6, turn: -0.9, nod: 1 },
    28: headUp,
    33: headDown,
    39: headUp,
    45: headDown,
    57: {},
  },
  body: {
    10: { lean: 1.5, stretch: 1.025 },
    16: { lean: -4, stretch: 0.985 },
    22: { lean: -3 },
    28: tall,
    33: crouched,
    39: tall,
    44: crouched,
    51: { stretch: 1.01 },
    57: {},
  },
  left: {
    5: [46, 20, 90, 'pointing'],
    10: [50, -8, 154, 'pointing', 1.1],
    16: [67, -6, 88, 'pointing', 1.25],
    22: [66, -8, 94, 'pointing', 1.2],
    28: fistUp,
    33: fistDown,
    39: fistUp,
    44: fistDown,
    49: [46, 12, 150, 'fist', 1.15],
    57: hanging,
  },
  right: fistOnHip,
  pieces: raisedArms,
};

/**
 * Both legs get the same number: `legsApart(22)` gives `{ leftLeg: [22], rightLeg: [22] }`, to be
 * spread into a body key beside its hop. The empty keys at 12, 24, 30 and 40 frame the two jumps,
 * so that the legs are together again whenever he is on the ground.
 */
const legsApart = (out: number): Record<'leftLeg' | 'rightLeg', Leg> => ({ leftLeg: [out], rightLeg: [out] });

/** "Awesome": he crouches and jumps for joy, twice, like the star on his jumper. */
const jumping: Joy = {
  eyes: { 0: 'eager', 27: 'laughing', 50: 'atPlayer' },
  head: {
    10: { nod: 0.6, duck: 3 },
    18: { tilt: 4, turn: 0.3, nod: -0.6 },
    28: { nod: 0.6, duck: 3 },
    36: { tilt: -4, turn: 0.3, nod: -0.6 },
    45: { nod: 0.4, duck: 2 },
    57: {},
  },
  body: {
    10: { stretch: 0.9 },
    12: {},
    14: { stretch: 1.06, hop: 12, ...legsApart(8) },
    18: { lean: 1, stretch: 1.01, hop: 22, ...legsApart(22) },
    22: { stretch: 1.03, hop: 12, ...legsApart(8) },
    24: {},
    27: { stretch: 0.9 },
    30: {},
    32: { stretch: 1.05, hop: 10, ...legsApart(8) },
    35: { lean: -1, stretch: 1.01, hop: 17, ...legsApart(18) },
    38: { stretch: 1.03, hop: 10, ...legsApart(6) },
    40: {},
    43: { stretch: 0.93 },
    50: { stretch: 1.015 },
    57: {},
  },
  ...both({
    5: [37, 34, 30],
    10: [42, 16, 130, 'spread'],
    16: [60, -30, 144, 'spread', 1.2],
    21: [61, -27, 138, 'spread', 1.2],
    28: [50, 4, 144, 'spread', 1.1],
    35: [60, -30, 144, 'spread', 1.2],
    43: [58, -12, 130, 'spread', 1.1],
    50: [54, 14, 80, 'spread'],
    57: hanging,
  }),
  shoulders: { 10: 0, 16: 5, 28: 0, 35: 5, 46: 0 },
  pieces: raisedArms,
};

// The last column is how high the caption stands: he needs room to jump.
for (const [name, voice, line, acts, acting, y] of [
  ['Mc_Liamsuperb_step2_01', 'superbLSound', 'superb', liam, thumbUp, -154],
  ['Mc_Liamsaycorrect_step2_01', 'correctLSound', 'correct', liam, fistPump, -154],
  ['Mc_Liamsuperb_step2_01copy', 'awesomeLSound', 'awesome', actor(onLegs(inQuiz)), jumping, -176],
] as const) {
  // The 12 stands twice and must stay the same in both places: `says` starts the voice there, and
  // `saying` fits the mouth to it. With 58 frames the last is 57, where each of the three actings
  // comes back to its resting pose. Only "awesome" moves the legs, hence its own actor made with
  // `onLegs`; its caption stands 22 higher than the others, the same number as his highest hop.
  praise(name, {
    frames: 58,
    says: [voice, 12],
    layers: [captioned(line, [0, 8, 49, 56], { y }), acts({ ...acting, mouth: saying([voice, 12], mouth) })],
  });
}
