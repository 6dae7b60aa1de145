/** What Liam says on the trip, and how his hands say it too. */
import { type ClipName, clip, type Layer } from '../../../library/index.ts';
import { lips, type Sightseeing, sightseeing } from '../../cast/liam/sightseeing.ts';
import { stance } from '../../cast/liam/standing.ts';
import { type CaptionTiming, inTurn } from '../../shared/motions.ts';
import { type Ending, lineScripts } from '../../shared/scripts.ts';
import type { Look } from '../../shared/turning-head.ts';
import { type Cue, voices } from '../../shared/voices.ts';
import { captionAt, sharedLines } from '../friends/captions.ts';
import { onStage, riders } from '../jeep/layout.ts';
import { longLine } from '../park/long-line.ts';
import { speaking } from './looks.ts';
import { goesOn, inJeep } from './place.ts';
import { type Hand, hands, hanging, onHip } from './poses.ts';

/** His caption, above his head and Jas's, between the link buttons. */
const overhead = (line: readonly [ClipName, number], timing: CaptionTiming) =>
  captionAt(inJeep, line, onStage(riders.liam1, -26, -112), 'left', timing);

function says(
  name: ClipName,
  frames: number,
  [voice, start]: Cue<'liam'>,
  text: Layer,
  ending: Ending,
  acting: Omit<Sightseeing, 'mouth'>,
): void {
  // His last word may ring on after the clip has ended.
  const timing = voices.liam[voice].slice(0, frames - 1 - start);
  const mouth = { ...speaking(timing, start), [start + timing.length]: lips('open') };
  clip(name, { frames, layers: [text, sightseeing({ ...acting, mouth })], scripts: lineScripts(frames, [voice, start], ending) });
}

const finger = (x: number, y: number, turn: number): Hand => [x, y, turn, 'pointing', 1.35];
const trunk = (x: number, y: number, turn: number): Hand => [x, y, turn, 'cupped', 1.3];

/** He thinks, and has it: up goes his finger. Then his arm is a trunk that swings and trumpets. */
says('Mc_LiamsayElephant', 74, ['elephantLSound', 24], overhead(['texb_liam', 0], [21, 26, 64, 69]), 'liamAnimalName', {
  eyes: { 0: 'Boy_eyewgiraf', 14: 'liamWideEyes', 24: 'Boy_eye_teacher', 42: 'liamLaughingEyes', 62: 'Boy_eyenteacher_1' },
  head: {
    0: [0, -1],
    6: [-6, 1, -0.7],
    12: [-7, 1, -0.7],
    18: [6, -0.8, -0.5],
    27: [-4, -1.4, 0.8],
    37: [-2, -1.4, 0.6],
    45: [-4, -1.8, 0.4],
    53: [10, -1.8, -1],
    61: [9, -1.8, -0.9],
    73: [4, -2, -0.4],
  },
  body: {
    6: stance(1),
    13: stance(1, 0.96),
    18: stance(-8, 1.05, 4),
    23: stance(-8, 1),
    27: stance(-9, 1.02),
    37: stance(-8, 1.01),
    45: stance(-7, 0.97),
    53: stance(-9, 1.05),
    61: stance(-9, 1.04),
    73: stance(-2),
  },
  ...hands(
    {
      0: onHip,
      37: onHip,
      45: trunk(-56, 20, -150),
      49: trunk(-64, -6, -100),
      54: trunk(-63, -22, -16),
      57: trunk(-64, -19, -36),
      61: trunk(-63, -22, -20),
      73: [-21, 34, 64, 'relaxed'],
    },
    {
      0: [-28, 24, -20, 'relaxed'],
      6: [-10, -2, 28, 'pointing'],
      12: [-10, 0, 24, 'pointing'],
      18: finger(-62, -20, -26),
      22: finger(-62, -11, -30),
      27: finger(-63, -18, -24),
      37: finger(-62, -14, -28),
      47: onHip,
    },
  ),
});

const paw = (x: number, y: number, turn: number): Hand => [x, y, turn, 'spread', 1.2];
const [reaching, drawnIn] = [paw(-44, 0, -40), paw(-26, 20, -8)];

/** He points to where he saw it, and prowls on the spot with his hands for paws. */
says('Mc_Liamsay_isawleopard', 74, ['leopardLSound', 24], overhead(['texb_liam', 1], [19, 24, 66, 71]), 'liamSaidLeopard', {
  eyes: { 0: 'Boy_eyenteacher_1', 20: 'Boy_eye_teache_rilou', 46: 'liamWideEyes' },
  head: {
    0: [2, -1.6],
    10: [4, -2, -0.2],
    17: [3, -2, -0.2],
    24: [2, 1.7, 0.5],
    42: [4, 1.7, 0.6],
    ...inTurn(44, 4, 6, [-5, -0.6, 0.7], [4, -0.6, 0.7]),
    73: [0, -0.8],
  },
  body: {
    0: stance(-3),
    5: stance(0, 0.97),
    11: stance(-5, 1.03),
    24: stance(-2, 1.02),
    33: stance(-3.5, 1.04),
    42: stance(-2, 1.01),
    ...inTurn(44, 4, 6, stance(-3, 0.95), stance(0.5, 0.97)),
    73: stance(0),
  },
  ...hands(
    {
      0: [-36, 0, -10, 'relaxed'],
      5: finger(-32, 4, -30),
      11: finger(-64, -12, -78),
      15: finger(-59, -10, -74),
      28: finger(-52, -8, -60),
      33: finger(-64, -12, -78),
      42: finger(-59, -10, -74),
      ...inTurn(44, 4, 6, reaching, drawnIn),
      73: [-28, 30, -110, 'relaxed'],
    },
    {
      0: [-21, 34, 64, 'relaxed'],
      42: [-21, 34, 64, 'relaxed'],
      ...inTurn(44, 4, 6, drawnIn, reaching),
      73: [-28, 30, -110, 'relaxed'],
    },
  ),
});

/** He waves with his whole arm, slowly and wide. */
function waves(
  name: ClipName,
  line: number,
  start: number,
  eyes: Sightseeing['eyes'][number],
  [tilt, turn, nod]: Look,
  ending: Ending,
) {
  const text = captionAt(inJeep, [sharedLines, line], onStage(riders.liam1, -26, -108), 'right', [0, 8, 42, 48]);
  says(name, 50, ['byeLiamSound', start], text, ending, {
    eyes: { 0: eyes },
    head: { 0: [tilt, turn, nod], ...inTurn(3, 6, 6, [tilt + 5, turn, nod], [tilt + 1, turn, nod]), 49: [tilt, turn, nod] },
    body: { 3: stance(0, 0.97), ...inTurn(3, 6, 6, stance(-1, 1.04), stance(-4.5, 1.01)), 49: stance(-1) },
    ...hands(
      {
        0: [-36, 20, -60, 'relaxed'],
        ...inTurn(3, 6, 6, [-54, -35, -8, 'flat', 1.45], [-64, -10, -66, 'flat', 1.45]),
        49: [-30, 20, -20, 'relaxed'],
      },
      { 0: onHip },
    ),
  });
}

waves('Mc_LiamsayElephantbye', 6, 9, 'Boy_eyenteacher_1', [3, -2, -0.3], goesOn('look_elephant'));
waves('Mc_Liamsaygiraffebyestep3', 4, 8, 'Boy_eyewgiraf', [-7, 2, -0.9], goesOn('look_giraffe'));

const counted = (x: number, y: number): Hand => [x, y, -20, 'spread', 1.25];

/** He counts on his fingers, runs out of them, and throws his arms wide: so many! The line has no voice. */
longLine('Mc_Therearedifferentkindsofanimals', {
  frames: 69,
  middle: ['talkA', 16, 52],
  gesture: [
    'liamTellingOfKinds',
    () => [
      overhead(['Therearedifferentkindsofanimals', 0], [10, 16, 96, 103]),
      sightseeing({
        eyes: { 0: 'Boy_eye_teacher', 44: 'liamWideEyes', 72: 'liamLaughingEyes', 90: 'Boy_eyenfront_1' },
        mouth: {
          ...speaking('aaa..aa..ooo..aa..ooo..aa.......oooooooo..aaa.aaa..aaaaa..oo..aa.aa.ooo', 16),
          88: lips('open'),
          98: lips('calm'),
        },
        head: {
          0: [0, -1],
          ...inTurn(6, 9, 4, [-4, -1.2, 0.7], [-6, -1.2, 1]),
          52: [7, -0.6, -0.9],
          68: [4, -0.6, -0.5],
          80: [-4, -1, 0],
          92: [-2, -1, 0],
          104: [0, -0.8],
        },
        body: {
          10: stance(-1),
          40: stance(-1.5),
          45: stance(-1, 0.95),
          52: stance(-3, 1.06),
          58: stance(-2.5, 1.025),
          66: stance(-3, 1.045),
          80: stance(-1.5, 1.01),
          104: stance(0),
        },
        ...hands(
          {
            0: [-30, 30, -60, 'relaxed'],
            10: counted(-30, 8),
            40: counted(-30, 7),
            45: counted(-14, 12),
            52: [-60, -26, -48, 'spread', 1.4],
            58: [-59, -17, -58, 'spread', 1.35],
            66: [-60, -24, -48, 'spread', 1.4],
            88: [-56, 2, -70, 'open', 1.2],
            104: hanging,
          },
          {
            0: [-30, 30, -20, 'relaxed'],
            ...inTurn(6, 9, 4, [6, 6, 56, 'pointing', 1.15], [15, 8, 72, 'pointing', 1.15]),
            45: counted(-14, 12),
            52: [-50, -6, -40, 'spread', 1.3],
            58: [-48, 2, -50, 'spread', 1.25],
            66: [-50, -4, -42, 'spread', 1.3],
            88: [-46, 12, -64, 'open', 1.2],
            104: hanging,
          },
        ),
      }),
    ],
  ],
  scripts: lineScripts(69, undefined, 'diffKindsOfAnimals'),
});
