/** Liam laughs, claps and cheers, puts up his hand, thinks and prays. */
import { type Keys, type Layer, part, switching } from '../../../library/index.ts';
import { palm } from '../../cast/liam/arms.ts';
import { eyes, mouth } from '../../cast/liam/head.ts';
import { standingWithFreeArms } from '../../cast/liam/poses.ts';
import { loopWithLeadIn, playedOnce } from '../../shared/gestures.ts';
import { phrases } from '../../shared/lip-sync.ts';
import { inTurn, thereAndBack } from '../../shared/motions.ts';
import { voices } from '../../shared/voices.ts';
import { leftPalm, lifted, withFreeArms, withLeftArmFree } from './figure.ts';

/** The right hand's keyframes, doing what the left one does. */
const mirrored = (keys: Readonly<Record<number, { x: number; y: number; turn: number }>>): Keys =>
  Object.fromEntries(Object.entries(keys).map(([frame, { x, y, turn }]) => [frame, { x: 8 - x, y, turn: -turn }]));

/** Hands that he holds up before his chest hide his cuffs. */
const handsInFront = ({ leftHand, rightHand, ...behind }: Record<'leftHand' | 'rightHand', Layer>) => [
  leftHand,
  rightHand,
  behind,
];

const quick = thereAndBack(3, 7, 12);

const onBelly = quick({ x: -20, y: 32, turn: -250 }, { x: -20, y: 29, turn: -256 });
/** He holds his belly and shakes. */
loopWithLeadIn(
  'Mc_Liamlaughcopy2',
  13,
  3,
  withFreeArms.acting({
    eyes: eyes('liamLaughingEyes'),
    mouth: mouth('laughing'),
    face: quick({ y: -17, turn: 2 }, { y: -19, turn: 7 }),
    body: quick({ scale: [1, 0.98], skew: [0.5, 0] }, { scale: [1, 1.025], skew: [2, 0] }),
    left: { keys: onBelly },
    right: { keys: mirrored(onBelly) },
  }),
);

/** He claps: his palms meet at frame 8. */
const clapping = thereAndBack(3, 8, 12)({ x: -12, y: 16, turn: -26 }, { x: -1.5, y: 15, turn: 8 });
loopWithLeadIn(
  'Mc_Liamclapcopy',
  13,
  3,
  handsInFront(
    withFreeArms.acting({
      eyes: eyes('Boy_eyew'),
      mouth: mouth('open'),
      face: quick({ turn: 0.5 }, { turn: 4 }),
      body: quick({ scale: [1, 1.02] }, { scale: [1, 0.995] }),
      left: { keys: clapping, shows: lifted(palm('edgeOn'), 2), arm: ['Boy_arm1copy3', 'Boy_handcopy'] },
      right: {
        keys: mirrored(clapping),
        shows: { 0: part('Boy_pam_Rcopy2', 0, 0, { pose: 0 }), 2: palm('edgeOn') },
        arm: ['Boy_armlcopy3', 'Boy_handl'],
      },
    }),
  ),
);

const bouncing = thereAndBack(4, 8, 12);
const pumping = { 2: { x: -48, y: 18, turn: -85 }, ...bouncing({ x: -48, y: -14, turn: -18 }, { x: -54, y: -36, turn: -34 }) };
/** Hurray! Both arms go up. */
loopWithLeadIn(
  'Mc_Liamyeahhcopy',
  13,
  4,
  withFreeArms.acting({
    eyes: eyes('liamLaughingEyes'),
    mouth: mouth('laughing'),
    face: bouncing({ turn: -1 }, { turn: 2.5 }),
    body: bouncing({ scale: [1, 0.98] }, { scale: [1, 1.06] }),
    left: { keys: pumping, shows: lifted(palm('open'), 2), arm: ['Boy_arm1copy3', 'Boy_hand'] },
    right: {
      keys: { ...mirrored(pumping), ...bouncing({ x: 63, y: -12, turn: 24 }, { x: 66, y: -29, turn: 38 }) },
      shows: lifted(palm('open'), 2),
      arm: ['Boy_armlcopy3', 'Boy_handl'],
    },
  }),
);

const slow = thereAndBack(6, 16, 26);

/** "I know!" He leans aside to get his finger higher. */
loopWithLeadIn(
  'Mc_Liamnomalsetcopy2',
  27,
  6,
  withLeftArmFree.oneArmed({
    eyes: eyes('Boy_eyenteacher'),
    gaze: { 6: [-1, -1] },
    face: slow({ turn: 7 }, { turn: 10 }),
    body: slow({ scale: [1, 1.02], skew: [2, 0] }, { scale: [1, 1.05], skew: [3, 0] }),
    left: {
      keys: { 3: { x: -49, y: 6, turn: -60 }, ...slow({ x: -44, y: -35, turn: -16 }, { x: -39, y: -47, turn: -8 }) },
      shows: lifted(leftPalm('pointing'), 2),
    },
  }),
);

/** He taps his chin. */
loopWithLeadIn(
  'Mc_Liam_thinkinganime',
  27,
  6,
  withLeftArmFree.oneArmed({
    eyes: eyes('Boy_eyenfront_1'),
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
  0: { x: -30, y: 66, turn: -176 },
  3: { x: -16, y: 32, turn: -60 },
  5: { x: -2, y: 19, turn: 4 },
  ...slow({ x: 4, y: 18, turn: 0 }, { x: 4, y: 17, turn: 0 }),
};
const joining = () => ({ ...lifted(palm('edgeOn'), 3), 6: palm('praying') });
const praying = standingWithFreeArms.acting({
  eyes: { 0: eyes('Boy_eyenfront', { pose: 0 }), 3: eyes('Boy_eyenfront', { pose: 4 }), 5: eyes('Boy_eyenfront', { pose: 6 }) },
  mouth: part('liamPrayingMouth'),
  gaze: { 6: [0, 1.5] },
  face: slow({ y: -16.5, turn: -1.5 }, { y: -16, turn: 3 }),
  body: { 0: { scale: [1.1, 0.76] }, 4: { scale: [0.99, 1.02] }, ...slow({ scale: 1 }, { scale: [1, 1.008] }) },
  left: { keys: folding, shows: joining(), arm: ['Boy_arm1copy3', 'Boy_hand'] },
  right: { keys: mirrored(folding), shows: joining(), arm: ['Boy_armlcopy3', 'Boy_handl'] },
});
/** He gets up, shuts his eyes and lays his palms together. */
loopWithLeadIn('Mc_Liamprayeranime', 27, 6, handsInFront(praying));
