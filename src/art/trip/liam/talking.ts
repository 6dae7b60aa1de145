/** What Liam says on the trip, and how his hands say it too. */
import { type ClipName, clip, type Layer } from '../../../library/index.ts';
import { type Hand, handsInFront, hanging, onHip } from '../../cast/liam/hands.ts';
import type { HeadPose } from '../../cast/rig/pose.ts';
import type { Cue } from '../../shared/lip-sync.ts';
import { lips } from '../../shared/lips.ts';
import { type CaptionTiming, inTurn } from '../../shared/motions.ts';
import { type Ending, lineScripts } from '../../shared/scripts.ts';
import { captionAt, type friendsSay } from '../friends/captions.ts';
import { onStage, riders } from '../jeep/layout.ts';
import { longLine } from '../park/long-line.ts';
import { type Acting, liam, speaking } from './looks.ts';
import { goesOn, inJeep } from './place.ts';

/** His caption, above his head and Jas's, between the link buttons. */
const overhead = (line: keyof typeof friendsSay, timing: CaptionTiming) =>
  captionAt(inJeep, line, onStage(riders.liam1, -26, -112), 'left', timing);

/**
 * Makes one clip of a spoken line. The cue pairs a voice with the frame it starts on, and that one
 * pair feeds both the mouth keys and the sound script, so moving the start moves lips and voice
 * together. The mouth is left out of `acting` by its type because it is built here from the
 * voice's own timing; callers give eyes, head, body and hands, whose keys they must fit to the
 * start by hand.
 */
function says(
  name: ClipName,
  frames: number,
  [voice, start]: Cue,
  text: Layer,
  ending: Ending,
  acting: Omit<Acting, 'mouth'>,
): void {
  // The length of the timing tells where the talking ends. A voice that starts at frame 24 gets
  // its closing smile at 24 plus that length, so start and length together must stay below
  // `frames` for the smile to be seen. The smile is written after the spread, and so wins if the
  // spoken keys have an entry on the same frame.
  const timing = lips[voice];
  clip(name, {
    frames,
    layers: [text, liam({ ...acting, mouth: { ...speaking(timing, start), [start + timing.length]: 'smiling' } })],
    scripts: lineScripts(frames, [voice, start], ending),
  });
}

/**
 * Fixes the pointing shape and the last number, so that the keys give just place and turn. In the
 * elephant line his right hand uses it from frame 18 to 37, where y goes -20, -11, -18, -14: the
 * finger bobs while he speaks instead of standing still. The leopard line uses it for the left
 * hand.
 */
const finger = (out: number, y: number, turn: number): Hand => [out, y, turn, 'pointing', 1.35];
/**
 * The arm as a trunk: from frame 45 to 54 y climbs from 20 to -22 while the turn goes from 30 to
 * 164, and then 144 and 160 make it waggle. The head tilts back to 10 and the body stretches to
 * 1.05 at frame 53, so a change of timing here has to be made there too.
 */
const trunk = (out: number, y: number, turn: number): Hand => [out, y, turn, 'cupped', 1.3];

/** He thinks, and has it: up goes his finger. Then his arm is a trunk that swings and trumpets. */
says('Mc_LiamsayElephant', 74, ['elephantLSound', 24], overhead('elephant', [12, 18, 64, 69]), 'liamAnimalName', {
  eyes: { 0: 'up', 14: 'thrilled', 24: 'down', 42: 'laughing', 62: 'across' },
  head: {
    0: { turn: -1 },
    6: { tilt: -6, turn: 1, nod: -0.7 },
    12: { tilt: -7, turn: 1, nod: -0.7 },
    18: { tilt: 6, turn: -0.8, nod: -0.5 },
    27: { tilt: -4, turn: -1.4, nod: 0.8 },
    37: { tilt: -2, turn: -1.4, nod: 0.6 },
    45: { tilt: -4, turn: -1.8, nod: 0.4 },
    53: { tilt: 10, turn: -1.8, nod: -1 },
    61: { tilt: 9, turn: -1.8, nod: -0.9 },
    73: { tilt: 4, turn: -2, nod: -0.4 },
  },
  body: {
    6: { lean: 1 },
    13: { lean: 1, stretch: 0.96 },
    18: { lean: -8, stretch: 1.05, hop: 4 },
    23: { lean: -8 },
    27: { lean: -9, stretch: 1.02 },
    37: { lean: -8, stretch: 1.01 },
    45: { lean: -7, stretch: 0.97 },
    53: { lean: -9, stretch: 1.05 },
    61: { lean: -9, stretch: 1.04 },
    73: { lean: -2 },
  },
  left: {
    0: onHip,
    37: onHip,
    45: trunk(60, 20, 30),
    49: trunk(68, -6, 80),
    54: trunk(67, -22, 164),
    57: trunk(68, -19, 144),
    61: trunk(67, -22, 160),
    73: [25, 34, 244],
  },
  right: {
    0: [32, 24, 160],
    6: [14, -2, 208, 'pointing'],
    12: [14, 0, 204, 'pointing'],
    18: finger(66, -20, 154),
    22: finger(66, -11, 150),
    27: finger(67, -18, 156),
    37: finger(66, -14, 152),
    47: onHip,
  },
});

/**
 * A hand as a paw, with its fingers spread; only place and turn differ from one use to the next.
 */
const paw = (out: number, y: number, turn: number): Hand => [out, y, turn, 'spread', 1.2];
/**
 * The two ends of a prowling step. The left hand takes them in this order and the right hand in
 * the opposite one, so one paw reaches out to 48 while the other is drawn in to 30. Head, body and
 * both hands pass the same 44, 4, 6 to `inTurn`; change those numbers in all four places or the
 * step falls apart.
 */
const [reaching, drawnIn] = [paw(48, 0, 140), paw(30, 20, 172)];

/** He points to where he saw it, and prowls on the spot with his hands for paws. */
says('Mc_Liamsay_isawleopard', 74, ['leopardLSound', 19], overhead('leopard', [14, 19, 66, 71]), 'liamSaidLeopard', {
  eyes: { 0: 'across', 20: 'low', 46: 'thrilled' },
  head: {
    0: { tilt: 2, turn: -1.6 },
    10: { tilt: 4, turn: -2, nod: -0.2 },
    17: { tilt: 3, turn: -2, nod: -0.2 },
    24: { tilt: 2, turn: 1.7, nod: 0.5 },
    42: { tilt: 4, turn: 1.7, nod: 0.6 },
    ...inTurn(44, 4, 6, { tilt: -5, turn: -0.6, nod: 0.7 }, { tilt: 4, turn: -0.6, nod: 0.7 }),
    73: { turn: -0.8 },
  },
  body: {
    0: { lean: -3 },
    5: { stretch: 0.97 },
    11: { lean: -5, stretch: 1.03 },
    24: { lean: -2, stretch: 1.02 },
    33: { lean: -3.5, stretch: 1.04 },
    42: { lean: -2, stretch: 1.01 },
    ...inTurn(44, 4, 6, { lean: -3, stretch: 0.95 }, { lean: 0.5, stretch: 0.97 }),
    73: {},
  },
  left: {
    0: [40, 0, 170],
    5: finger(36, 4, 150),
    11: finger(68, -12, 102),
    15: finger(63, -10, 106),
    28: finger(56, -8, 120),
    33: finger(68, -12, 102),
    42: finger(63, -10, 106),
    ...inTurn(44, 4, 6, reaching, drawnIn),
    73: [32, 30, 70],
  },
  right: {
    0: [25, 34, 244],
    42: [25, 34, 244],
    ...inTurn(44, 4, 6, drawnIn, reaching),
    73: [32, 30, 70],
  },
});

/** He waves with his whole arm, slowly and wide. */
function waves(
  name: ClipName,
  line: keyof typeof friendsSay,
  start: number,
  eyes: Acting['eyes'][number],
  { tilt = 0, turn, nod }: HeadPose,
  ending: Ending,
) {
  // The four caption frames rise and end at 48, inside the 50 frames of the clip. `tilt` has a
  // default of 0 because the wave adds to it below, and adding to a missing value would give NaN;
  // `turn` and `nod` are passed on as they come.
  const text = captionAt(inJeep, line, onStage(riders.liam1, -26, -108), 'right', [0, 8, 42, 48]);
  says(name, 50, ['byeLiamSound', start], text, ending, {
    eyes: { 0: eyes },
    head: {
      0: { tilt, turn, nod },
      ...inTurn(3, 6, 6, { tilt: tilt + 5, turn, nod }, { tilt: tilt + 1, turn, nod }),
      49: { tilt, turn, nod },
    },
    body: {
      3: { stretch: 0.97 },
      ...inTurn(3, 6, 6, { lean: -1, stretch: 1.04 }, { lean: -4.5, stretch: 1.01 }),
      49: { lean: -1 },
    },
    left: {
      0: [40, 20, 120],
      ...inTurn(3, 6, 6, [58, -35, 172, 'flat', 1.45], [68, -10, 114, 'flat', 1.45]),
      49: [34, 20, 160],
    },
    right: { 0: onHip },
    inFront: handsInFront,
  });
}

// With a tilt of 3 the head rocks between 8 and 4 while he waves, and is back at 3 on frame 49.
waves('Mc_LiamsayElephantbye', 'bye', 9, 'across', { tilt: 3, turn: -2, nod: -0.3 }, goesOn('look_elephant'));
// Here the tilt is -7, so the head rocks between -2 and -6 before it settles. He looks up and
// turns the other way, and the voice starts one frame earlier.
waves('Mc_Liamsaygiraffebyestep3', 'bye', 8, 'up', { tilt: -7, turn: 2, nod: -0.9 }, goesOn('look_giraffe'));

/**
 * The hand he counts on. The left one stays almost still from frame 10 to 40, y going from 8 to 7,
 * while the right one points at it in two places by turns. At 45 both hands are drawn in to 18,
 * which winds him up for the throw at 52, when they fly out to 64 and 54. The keys run to 104
 * although `frames` is 69: the 36 frames more are as many as lie between 16 and 52, the bounds of
 * the middle.
 */
const counted = (out: number, y: number): Hand => [out, y, 160, 'spread', 1.25];

/** He counts on his fingers, runs out of them, and throws his arms wide: so many! The line has no voice. */
longLine('Mc_Therearedifferentkindsofanimals', {
  frames: 69,
  middle: ['talkA', 16, 52],
  gesture: [
    'liamTellingOfKinds',
    () => [
      overhead('soManyKinds', [0, 8, 96, 103]),
      liam({
        eyes: { 0: 'down', 44: 'thrilled', 72: 'laughing', 90: 'atUs' },
        mouth: {
          ...speaking('aaa..aa..ooo..aa..ooo..aa.......oooooooo..aaa.aaa..aaaaa..oo..aa.aa.ooo', 16),
          88: 'open',
          98: 'smiling',
        },
        head: {
          0: { turn: -1 },
          ...inTurn(6, 9, 4, { tilt: -4, turn: -1.2, nod: 0.7 }, { tilt: -6, turn: -1.2, nod: 1 }),
          52: { tilt: 7, turn: -0.6, nod: -0.9 },
          68: { tilt: 4, turn: -0.6, nod: -0.5 },
          80: { tilt: -4, turn: -1 },
          92: { tilt: -2, turn: -1 },
          104: { turn: -0.8 },
        },
        body: {
          10: { lean: -1 },
          40: { lean: -1.5 },
          45: { lean: -1, stretch: 0.95 },
          52: { lean: -3, stretch: 1.06 },
          58: { lean: -2.5, stretch: 1.025 },
          66: { lean: -3, stretch: 1.045 },
          80: { lean: -1.5, stretch: 1.01 },
          104: {},
        },
        left: {
          0: [34, 30, 120],
          10: counted(34, 8),
          40: counted(34, 7),
          45: counted(18, 12),
          52: [64, -26, 132, 'spread', 1.4],
          58: [63, -17, 122, 'spread', 1.35],
          66: [64, -24, 132, 'spread', 1.4],
          88: [60, 2, 110, 'open', 1.2],
          104: hanging,
        },
        right: {
          0: [34, 30, 160],
          ...inTurn(6, 9, 4, [-2, 6, 236, 'pointing', 1.15], [-11, 8, 252, 'pointing', 1.15]),
          45: counted(18, 12),
          52: [54, -6, 140, 'spread', 1.3],
          58: [52, 2, 130, 'spread', 1.25],
          66: [54, -4, 138, 'spread', 1.3],
          88: [50, 12, 116, 'open', 1.2],
          104: hanging,
        },
      }),
    ],
  ],
  scripts: lineScripts(69, undefined, 'diffKindsOfAnimals'),
});
