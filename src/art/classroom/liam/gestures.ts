/** Liam laughs, claps and cheers, puts up his hand, thinks and prays. */
import { clip, part, switching } from '../../../library/index.ts';
import { leftPalm, lifted, mirrored, palm } from '../../cast/liam/arms.ts';
import { blinksInClass } from '../../cast/liam/eyes.ts';
import { eyes, mouth } from '../../cast/liam/head.ts';
import { clapping, handsInFront, holdingBelly, quick } from '../../cast/liam/joy.ts';
import { seated, seatedBody } from '../../cast/liam/poses.ts';
import { loopWithLeadIn, playedOnce } from '../../shared/gestures.ts';
import { phrases } from '../../shared/lip-sync.ts';
import { inTurn, thereAndBack } from '../../shared/motions.ts';
import { voices } from '../../shared/voices.ts';

clip('Mc_Liamlaughcopy2', { frames: 13, layers: seated.acting(holdingBelly) });
clip('Mc_Liamclapcopy', { frames: 13, layers: handsInFront(seated.acting({ ...clapping, eyes: eyes('Boy_eyew') })) });

/** Hurray! Both arms are up. */
clip('Mc_Liamyeahhcopy', {
  frames: 13,
  layers: seated.acting({
    eyes: eyes('liamLaughingEyes'),
    mouth: mouth('laughing'),
    face: quick({ turn: -1 }, { turn: 2.5 }),
    body: quick({ scale: [1, 0.98] }, { scale: [1, 1.06] }),
    left: {
      keys: quick({ x: -48, y: -14, turn: -18 }, { x: -54, y: -36, turn: -34 }),
      shows: palm('open'),
      arm: ['Boy_arm1copy3', 'Boy_hand'],
    },
    right: {
      keys: quick({ x: 63, y: -12, turn: 24 }, { x: 66, y: -29, turn: 38 }),
      shows: palm('open'),
      arm: ['Boy_armlcopy3', 'Boy_handl'],
    },
  }),
});

const slow = thereAndBack(6, 16, 26);

/** "I know!" He stretches, lifts his shoulder and takes his head out of the way, to get his hand higher. */
loopWithLeadIn(
  'Mc_Liamnomalsetcopy2',
  27,
  6,
  seated.acting({
    eyes: eyes('Boy_eyenteacher'),
    mouth: mouth('open'),
    gaze: { 6: [-1, -1] },
    face: slow({ x: 9, y: -15, turn: 13 }, { x: 10, y: -14, turn: 16 }),
    body: slow({ scale: [0.99, 1.06], skew: [1, 0] }, { scale: [0.98, 1.1], skew: [1.5, 0] }),
    left: {
      keys: {
        3: { x: -54, y: -4, turn: -60 },
        ...slow({ x: -50, y: -65, turn: -24, scale: 1.15 }, { x: -46, y: -77, turn: -10, scale: 1.15 }),
      },
      shoulder: slow([-4, -12], [-5, -17]),
      shows: lifted(leftPalm('open'), 2),
    },
    right: { keys: slow({ y: 38 }, { y: 36 }) },
  }),
);

/** He taps his chin. */
loopWithLeadIn(
  'Mc_Liam_thinkinganime',
  27,
  6,
  seated.wearing(seatedBody('Symbol44_1'), 'right').acting({
    eyes: eyes('liamThinkingEyes'),
    gaze: { 6: [0.5, -1] },
    face: slow({ turn: -4 }, { turn: -7 }),
    left: {
      keys: {
        3: { x: -10, y: 24, turn: -280 },
        ...inTurn(1, 5, 5, { x: -14, y: 0, turn: -336 }, { x: -14.5, y: 2, turn: -328 }),
      },
      shows: lifted(leftPalm('pointing'), 2),
    },
  }),
);

const silent = part('Mc_boy1lipsync_1', 0, 0, { pose: 0 });

/** His mouth says the prayer once. */
playedOnce(
  'liamPrayingMouth',
  186,
  switching({
    0: silent,
    ...Object.fromEntries(
      phrases(voices.liam.prayerSound).flatMap(([from, until]) => [
        [from, part('Mc_boy1lipsync_1', 0, 0, { inStep: 4 })],
        [until, silent],
      ]),
    ),
  }),
);

const folding = {
  0: { x: -28, y: 41, turn: -176 },
  3: { x: -20, y: 26, turn: -60 },
  5: { x: -2, y: 19, turn: 4 },
  ...slow({ x: 4, y: 18, turn: 0 }, { x: 4, y: 17, turn: 0 }),
};
const joining = () => ({ ...lifted(palm('edgeOn'), 3), 6: palm('praying') });
const lids = (pose: number) => eyes('Boy_eyenfront', { pose });
const praying = seated.acting({
  eyes: { 0: lids(0), 3: lids(blinksInClass), 5: lids(blinksInClass + 1) },
  mouth: part('liamPrayingMouth'),
  gaze: { 6: [0, 1.5] },
  face: slow({ y: -16.5, turn: -1.5 }, { y: -16, turn: 3 }),
  body: slow({ scale: [1, 1.01] }, { scale: [1, 1.02] }),
  left: { keys: folding, shows: joining(), arm: ['Boy_arm1copy3', 'Boy_hand'] },
  right: { keys: mirrored(folding), shows: joining(), arm: ['Boy_armlcopy3', 'Boy_handl'] },
});
/** He sits up straight, shuts his eyes and lays his palms together. */
loopWithLeadIn('Mc_Liamprayeranime', 27, 6, handsInFront(praying));
