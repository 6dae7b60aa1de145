/** What Jas does with her hands, on and on until the story moves on. */
import { type Change, clip, type Keys, moving, part } from '../../../library/index.ts';
import { SHUT } from '../../cast/jas/eyes.ts';
import { MOUTH, saying } from '../../cast/jas/head.ts';
import { acting, HAND } from '../../cast/jas/seated.ts';
import { playedOnce } from '../../shared/gestures.ts';
import { thereAndBack } from '../../shared/motions.ts';
import { attentive, eager, laughing } from './looks.ts';

const tap = thereAndBack(0, 7, 14);
/** She taps her chin. */
clip('zorvathinks', {
  frames: 15,
  layers: acting(
    { ...eager, mouthPose: MOUTH.round },
    {
      face: tap({ turn: 5 }, { turn: 7.2 }),
      nearHand: tap({ x: 17, y: 9, turn: 152, flip: true, pose: HAND.pointing }, { x: 17, y: 8, turn: 140 }),
      farHand: { 0: { x: 2, y: 51, turn: -84 } },
    },
    { nearForearm: 'zorvahand1copy' },
  ),
});

/** Her lips say the prayer with the class, once. */
playedOnce(
  'jasPrayingMouth',
  188,
  moving({ mouth: part('j_lip_diloge_1', 0, 0, { scale: 0.78, pose: MOUTH.shut }) }, { mouth: saying(['prayerSound', 0]) }),
);

const bow = thereAndBack(0, 11, 22);
const { farHand: _, ...praying } = acting(
  { ...attentive, eyesPose: SHUT, mouth: 'jasPrayingMouth' },
  {
    face: bow({ turn: -5, y: -6 }, { turn: -1.8, y: -6.5 }),
    nearHand: bow({ x: 0, y: 35, turn: 176, scale: 1.15, pose: HAND.praying }, { y: 33.8 }),
    farHand: bow({ x: -3, y: 36 }, { y: 34.8 }),
  },
  { body: 'Symbol27', nearForearm: 'zorvahand1copy2', farForearm: 'zorvahand1copy2' },
  0.6,
);
/** One picture shows both hands. */
clip('zorvaprayer', { frames: 23, layers: praying });

/** Up, held, and a little down again: the hand stays in the air. */
const stretching = (low: Change, high: Change): Keys => ({ 0: low, 7: high, 14: high, 19: low });
/** She knows the answer: she makes herself long and leans away from her raised finger. */
clip('zorvanormalsitting_lookfrient_01', {
  frames: 20,
  layers: acting(
    { ...attentive, mouth: eager.mouth, mouthPose: eager.mouthPose },
    {
      body: stretching({ turn: -2, scale: 1 }, { turn: -6, scale: [0.99, 1.05] }),
      face: stretching({ turn: -1 }, { turn: -5 }),
      nearHand: stretching({ x: 66, y: -12, turn: 192, scale: 1.1, pose: HAND.pointing }, { x: 67, y: -27, turn: 200 }),
    },
    { nearUpperArm: 'zorvahand', nearForearm: 'zorvahand1copy' },
  ),
});

const cheer = thereAndBack(0, 9, 19);
clip('zorvahurray', {
  frames: 20,
  layers: acting(laughing, {
    body: cheer({ scale: [1.01, 0.97] }, { scale: [0.99, 1.06] }),
    face: cheer({ turn: 0 }, { turn: 4 }),
    nearHand: cheer({ x: 70, y: 2, turn: 222, pose: HAND.open }, { x: 70, y: -24, turn: 200 }),
    farHand: cheer({ x: -58, y: 4, turn: -222, pose: HAND.open }, { x: -60, y: -21, turn: -204 }),
  }),
});

/** The hands speed up until they meet. */
const clapping = (apart: Change, together: Change): Keys => ({
  0: apart,
  6: { ...together, ease: -1 },
  12: { ...apart, ease: 1 },
});
const nod = thereAndBack(0, 6, 12);
const { nearHand, farHand, nearForearm, farForearm, farUpperArm, ...clapper } = acting(
  laughing,
  {
    body: nod({ turn: 0, scale: [1, 1.015] }, { turn: -1, scale: [1, 0.99] }),
    face: nod({ turn: 3 }, { turn: 0.5 }),
    nearHand: clapping({ x: 12, y: 33, turn: 178, flip: true, pose: HAND.cupped }, { x: -5, y: 32, turn: 160 }),
    farHand: clapping({ x: -38, y: 30, turn: -214, flip: false, pose: HAND.open }, { x: -14, y: 31, turn: -176 }),
  },
  { nearForearm: 'girlhandcopy', farForearm: 'girlhandcopy' },
  0.3,
);
/** Both arms are in front of her chest. */
clip('zorvaclapsitting', { frames: 13, layers: [nearHand, farHand, nearForearm, farForearm, farUpperArm, clapper] });
