/** What Jas says on the trip, and how her hands say it too. */
import { type ClipName, clip } from '../../../library/index.ts';
import { type Hand, worn } from '../../cast/jas/person.ts';
import type { HeadPose } from '../../cast/rig/pose.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { lips } from '../../shared/lips.ts';
import { inTurn } from '../../shared/motions.ts';
import { type Ending, lineScripts } from '../../shared/scripts.ts';
import { captionAt, type friendsSay } from '../friends/captions.ts';
import { byTheElephant, car, onStage, riders } from '../jeep/layout.ts';
import { longLine } from '../park/long-line.ts';
import { type Acting, jas, speaking } from './looks.ts';
import { goesOn } from './place.ts';
import { backOnCamera, claspedHand, onCamera, raised } from './poses.ts';

/** Her voice starts as her caption is full. */
const starts = 8;

/** Her caption in the jeep: above her head and Liam's, clear of the giraffe and the elephant. */
const overhead = (line: keyof typeof friendsSay, goes: number, end: number, x = 30) =>
  captionAt(localSpace(car, riders.jas1), line, onStage(riders.jas1, x, -124), 'right', [0, starts, goes, end]);

/**
 * The voices that `says` can take. One name serves twice, as the key into `lips` for the mouth and
 * as the sound that the script starts, so a new voice needs its lips before it can be added here.
 * The two lines without a voice do not go through `says`, and spell out their mouth shapes
 * themselves.
 */
type Voice = 'eagleJSound' | 'monkeyJSound' | 'byeJasSound';

/**
 * Puts a voiced line together from its caption, her acting and the script that starts the sound
 * and carries the ending. The acting's keys are written for a fixed length: with `frames` at 50
 * the last one stands at 49, so a new length means moving keys as well. Without an `x` the caption
 * falls back to the 30 of `overhead`, as for the eagle and the monkey; the farewells pass 0.
 */
function says(
  name: ClipName,
  frames: number,
  [voice, line, x]: readonly [Voice, keyof typeof friendsSay, number?],
  ending: Ending,
  { mouth, ...acting }: Acting,
): void {
  // Caption, lips and sound all count from `starts`, so moving only one of them puts her mouth out
  // of step with her voice. The caption's times depend on the length: 50 frames give 0, 8, 41 and
  // 48, and 68 give 0, 8, 59 and 66. The spoken shapes are spread last and win where both have a
  // key on the same frame; the acting's own mouth, such as 'gasping' at 0, fills the time before
  // she speaks.
  clip(name, {
    frames,
    layers: [
      overhead(line, frames - 9, frames - 2, x),
      jas({ ...acting, mouth: { ...mouth, ...speaking(lips[voice], starts) } }),
    ],
    scripts: lineScripts(frames, [voice, starts], ending),
  });
}

/**
 * Keeps the shape and the last number the same for every pointing key, so that the keys differ
 * only in place and turn. Small differences make the jabs: on the eagle line the hand reaches 68
 * outwards at frame 9, draws back to 64 at 12, and after the look at the player reaches 68 again
 * at 32. A larger `y` is lower down.
 */
const pointing = (outwards: number, y: number, turn: number): Hand => [outwards, y, turn, 'tapping', 1.45];

/** She starts back, points down at the bonnet on "Look", turns to the player, and points again on "eagle". */
says('mc_jasminesayheylookeagle_step3', 50, ['eagleJSound', 'eagle'], 'jasEagle', {
  eyes: { 0: 'down', 17: 'atUs', 29: 'down' },
  mouth: { 0: 'gasping' },
  head: {
    0: { turn: 1.5, nod: 0.4 },
    4: { tilt: -6, turn: 1.6 },
    9: { tilt: 2, turn: 2, nod: 0.9 },
    15: { tilt: 1, turn: 2, nod: 0.8 },
    20: { tilt: -5, turn: 0.4, nod: -0.2 },
    27: { tilt: -6, turn: 0.4, nod: -0.2 },
    32: { tilt: 2, turn: 2, nod: 0.9 },
    42: { tilt: 1, turn: 2, nod: 0.8 },
    49: { turn: 1 },
  },
  body: {
    0: {},
    4: { lean: -7, dip: -5 },
    9: { lean: 3, dip: -4, swing: -4 },
    15: { lean: 2, dip: -5 },
    27: { lean: -3, dip: -7, swing: 2 },
    32: { lean: 3, dip: -4, swing: -3 },
    42: { lean: 2, dip: -4 },
    49: {},
  },
  right: {
    0: [30, 30, 130, 'tapping'],
    4: pointing(40, 2, 150),
    9: pointing(68, 20, 62),
    12: pointing(64, 18, 68),
    22: pointing(64, 17, 68),
    27: pointing(52, 8, 104),
    32: pointing(68, 20, 60),
    35: pointing(63, 17, 68),
    38: pointing(68, 20, 62),
    43: pointing(64, 19, 64),
    49: [34, 46, 0],
  },
  left: { 0: claspedHand, 4: [34, 6, 178, 'offering', 1.1], 42: [34, 8, 182, 'offering'], 49: claspedHand },
  things: worn('Tween29'),
});

/** She points at it, and giggles. */
says('mc_jasminesays_itsmonkey_step3', 68, ['monkeyJSound', 'monkey'], 'jasSaidMonkey', {
  eyes: { 0: 'across', 32: 'laughing', 58: 'aside' },
  mouth: { 0: 'gasping' },
  head: {
    0: { tilt: -2, turn: 1.6 },
    9: { tilt: -5, turn: 2, nod: -0.3 },
    28: { tilt: -4, turn: 2, nod: -0.3 },
    ...inTurn(30, 6, 4, { tilt: -7, turn: 1, nod: -0.6 }, { tilt: -2, turn: 1, nod: 0.2 }),
    67: { turn: 1 },
  },
  body: { 0: {}, 4: { lean: -5 }, 9: { lean: 2, dip: -4 }, ...inTurn(30, 6, 4, { dip: -4 }, { dip: 2 }), 67: {} },
  right: { 0: claspedHand, 9: pointing(66, 14, 100), 12: pointing(62, 15, 96), 56: pointing(60, 18, 92), 67: claspedHand },
  left: { 0: claspedHand },
  things: worn('Tween29'),
});

/** She waves from her wrist, quick and high, and rocks from side to side. */
const waving = (eyes: Acting['eyes'][number], { tilt = 0, turn, nod }: HeadPose): Acting => ({
  eyes: { 0: eyes, 9: 'laughing', 24: eyes },
  mouth: { 0: 'smiling' },
  head: {
    0: { tilt, turn, nod },
    ...inTurn(2, 4, 9, { tilt: tilt + 5, turn, nod }, { tilt: tilt + 1, turn, nod }),
    49: { tilt, turn, nod },
  },
  body: {
    0: {},
    3: { dip: 4 },
    ...inTurn(1, 4, 9, { lean: -7, dip: -6, swing: 3 }, { lean: -3, dip: -4, swing: -2 }),
    49: {},
  },
  shoulders: { 8: 5, 41: 5, 49: 0 },
  right: { 0: onCamera },
  left: {
    0: [30, 40, 150],
    3: [52, 16, 130, 'open'],
    ...inTurn(4, 9, 4, [62, -22, 172, 'open', 1.4], [68, -11, 118, 'open', 1.4]),
    45: [52, 18, 160, 'cupped'],
    49: backOnCamera,
  },
  things: worn('Tween30'),
});

// The head given here is where she starts and ends, and it lies close to the one in
// `jasWatchesLiam`, which the page look_elephant shows next: tilt -2 and turn 1.8 against -3 and
// 2, with the same eyes. So she hardly jumps when the line gives way. In between, the tilt rocks
// between 3 and -1, which is 5 and 1 more than the -2 passed in.
says(
  'mc_jasminesaybye',
  50,
  ['byeJasSound', 'bye', 0],
  goesOn('look_elephant'),
  waving('across', { tilt: -2, turn: 1.8, nod: -0.1 }),
);
// Differs from the farewell above only in where she looks and in the page that follows; caption,
// voice and wave are the same, so a change to `waving` shows in both. Eyes and head again suit the
// next page, where she looks 'higher' with tilt 5 and turn -2. From a tilt of 6 the rocking runs
// between 11 and 7.
says(
  'mc_jasminesaybye_giraffestep3',
  50,
  ['byeJasSound', 'bye', 0],
  goesOn('look_giraffe'),
  waving('higher', { tilt: 6, turn: -1.8, nod: -0.8 }),
);

/**
 * The camera at the end of her outstretched arm. It has keys of its own and does not take them
 * from her hand, so `things` and `left` below use the same frames: 0, 4, 11, 15, 57 and 67. At 11
 * both are 5 higher than at 15, the camera at -3 before 2 and the hand at 22 before 27. The last
 * key sets scale 1 and turn 0 to undo what this one brought in.
 */
const heldOut = { x: -62, y: 2, scale: 1.45, turn: -6 };

/** Beside the elephant she waves to the teacher, holds out her camera and taps it, and begs. The line has no voice. */
clip('mc_jasminesaytakeaphoto', {
  frames: 68,
  layers: [
    captionAt(localSpace(car, byTheElephant.jas3), 'takePhoto', onStage(byTheElephant.jas3, -36, 54), 'right', [
      0,
      starts,
      59,
      66,
    ]),
    jas({
      eyes: { 0: 'aside', 44: 'laughing', 57: 'aside' },
      mouth: { 0: 'smiling', ...speaking('aaa.ooo...aaaaaa....aaa.aa.ooo.ooo..oo.aaaaaa', starts) },
      head: {
        0: { turn: -1 },
        9: { tilt: 6, turn: -2, nod: -0.4 },
        24: { tilt: 3, turn: -2 },
        39: { tilt: 4, turn: -2 },
        46: { tilt: 10, turn: -1, nod: -0.4 },
        57: { tilt: 9, turn: -1, nod: -0.4 },
        67: { turn: -1 },
      },
      body: {
        0: {},
        4: { dip: 6, lean: 3 },
        10: { lean: -6, dip: -4, swing: 4 },
        16: { lean: -4, swing: -2 },
        39: { lean: -5 },
        43: { dip: 6 },
        47: { hop: 9, flare: 0.12 },
        51: { dip: 6 },
        55: { hop: 7, flare: 0.1 },
        59: { dip: 4 },
        67: {},
      },
      things: raised({
        0: { x: -4.6, y: 30, about: [0.8, 10] },
        4: { y: 32 },
        11: { ...heldOut, y: -3 },
        15: heldOut,
        57: heldOut,
        67: { x: -4.6, y: 30, scale: 1, turn: 0 },
      }),
      left: {
        0: backOnCamera,
        4: [27, 51, 210, 'cupped'],
        11: [58, 22, 110, 'cupped', 1.15],
        15: [58, 27, 104, 'cupped'],
        57: [58, 27, 104, 'cupped'],
        67: backOnCamera,
      },
      right: {
        0: backOnCamera,
        12: [22, 36, 250, 'cupped'],
        ...inTurn(16, 5, 4, [-10, 14, 258, 'pointing', 1.25], [-1, 17, 248, 'pointing', 1.25]),
        44: [36, 5, 180, 'offering'],
        57: [36, 5, 180, 'offering'],
        67: backOnCamera,
      },
    }),
  ],
  scripts: lineScripts(68, undefined, 'canClickPic'),
});

/**
 * An open hand with shape and last number fixed, as `pointing` does for the finger. Swimming is a
 * change every six frames from 44 to 68, between a near, low place and a far, high one, with the
 * turn going from about 120 to 65. For the sand both hands and the body share the timing 74, 4, 5,
 * so change all three together. These keys run to 117, past the 68 frames of the line itself; the
 * two counts must not be mixed.
 */
const flat = (outwards: number, y: number, turn: number): Hand => [outwards, y, turn, 'open', 1.3];

/** Her finger goes up into the trees, her hand swims through the water, and both pat the sand. The line has no voice. */
longLine('Differentanimalslivesindifferentplace', {
  frames: 68,
  middle: ['playA', 9, 59],
  gesture: [
    'jasTellingOfPlaces',
    () => [
      overhead('someInTrees', 109, 116),
      jas({
        eyes: {
          0: 'down',
          12: 'up',
          41: 'down',
          74: 'low',
          98: 'laughing',
          111: 'atUs',
        },
        mouth: {
          0: 'smiling',
          ...speaking('aaa..aaa..aa..oaaaaaa............aaa..aaa..aa..oooo.aaa...........aaa..aa..aa..aaaaaaa', 9),
        },
        head: {
          0: { turn: 1, nod: 0.4 },
          8: { tilt: 2, turn: 1.5, nod: 0.6 },
          18: { tilt: 8, turn: -1.7, nod: -1 },
          36: { tilt: 7, turn: -1.7, nod: -1 },
          46: { tilt: -2, turn: -1.8, nod: 0.4 },
          57: { tilt: 2, turn: -1.8, nod: 0.4 },
          68: { tilt: -2, turn: -1.8, nod: 0.4 },
          78: { turn: -0.4, nod: 1 },
          92: { turn: -0.4, nod: 1 },
          101: { tilt: -5, turn: 1, nod: -0.3 },
          117: { turn: 0.6 },
        },
        body: {
          0: {},
          10: { dip: 4 },
          22: { lean: -4, dip: -8 },
          36: { lean: -3, dip: -7 },
          ...inTurn(39, 5, 6, { lean: -6, swing: 2 }, { lean: -2, dip: -2, swing: -2 }),
          ...inTurn(74, 4, 5, { dip: -2 }, { dip: 3 }),
          103: { dip: -4 },
          117: {},
        },
        shoulders: { 10: 0, 20: 6, 36: 6, 45: 0 },
        left: {
          0: [30, 40, 150],
          10: [42, 20, 170, 'pointing'],
          20: [60, -25, 166, 'pointing', 1.45],
          25: [60, -18, 160, 'pointing', 1.45],
          30: [60, -25, 166, 'pointing', 1.45],
          36: [60, -22, 162, 'pointing', 1.45],
          44: flat(44, 24, 120),
          50: flat(52, 10, 66),
          56: flat(58, 26, 122),
          62: flat(66, 11, 64),
          68: flat(68, 24, 116),
          ...inTurn(74, 4, 5, flat(46, 26, 116), flat(50, 44, 84)),
          104: claspedHand,
        },
        right: { 0: onCamera, 68: onCamera, ...inTurn(74, 4, 5, flat(46, 26, 116), flat(50, 44, 84)), 104: claspedHand },
        things: worn('Tween29'),
      }),
    ],
  ],
  scripts: lineScripts(68, undefined, 'diffPlaces'),
});
