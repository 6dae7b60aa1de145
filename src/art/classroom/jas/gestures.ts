/** What Jas does with her hands, on and on until the story moves on. */
import { type Change, clip, type Keys, moving, part } from '../../../library/index.ts';
import { shut } from '../../cast/jas/eyes.ts';
import { mouthStills, saying } from '../../cast/jas/head.ts';
import { hand } from '../../cast/jas/rig.ts';
import { acting } from '../../cast/jas/seated.ts';
import { playedOnce } from '../../shared/gestures.ts';
import { thereAndBack } from '../../shared/motions.ts';
import { attentive, delighted, eager, laughing } from './looks.ts';

const tap = thereAndBack(0, 7, 14);
/** She taps her chin. */
clip('zorvathinks', {
  frames: 15,
  layers: acting(
    { ...eager, mouthPose: mouthStills.round },
    {
      face: tap({ turn: 5 }, { turn: 7.2 }),
      nearHand: tap({ x: 17, y: 9, turn: 152, pose: hand.tapping }, { x: 17, y: 8, turn: 140 }),
      farHand: { 0: { x: 2, y: 51, turn: -84 } },
    },
    { nearForearm: 'zorvahand1copy' },
  ),
});

/** Her lips say the prayer with the class, once. */
playedOnce(
  'jasPrayingMouth',
  188,
  moving({ mouth: part('j_lip_diloge_1', 0, 0, { scale: 0.78, pose: mouthStills.shut }) }, { mouth: saying(['prayerSound', 0]) }),
);

const bow = thereAndBack(0, 11, 22);
const praying = acting(
  { ...attentive, eyesPose: shut, mouth: 'jasPrayingMouth' },
  {
    face: bow({ turn: -5, y: -6 }, { turn: -1.8, y: -6.5 }),
    nearHand: bow({ x: 0, y: 35, turn: 176, scale: 1.15, pose: hand.praying }, { y: 33.8 }),
    farHand: bow({ x: -1.5, y: 34, turn: -182, scale: 0.85 }, { y: 32.8 }),
  },
  { body: 'Symbol27', nearForearm: 'zorvahand1copy2', farForearm: 'zorvahand1copy2' },
  0.6,
);
/** One picture shows both hands, and hides the far one once it has arrived. */
clip('zorvaprayer', { frames: 23, layers: praying });

/** Up, held, and a little down again: the hand stays in the air. */
const stretching = (low: Change, high: Change): Keys => ({ 0: low, 7: high, 14: high, 19: low });
/** She knows the answer: she makes herself long, and leans after her raised finger, away from Rilou. */
clip('zorvanormalsitting_lookfrient_01', {
  frames: 20,
  layers: acting(
    eager,
    {
      body: stretching({ turn: 2, scale: [1, 1.02] }, { turn: 4, scale: [0.99, 1.09] }),
      face: stretching({ turn: -4 }, { turn: -8 }),
      nearUpperArm: stretching({ x: 30, y: 8 }, { x: 31, y: 5 }),
      nearHand: stretching({ x: 79, y: -27, turn: 200, scale: 1.3, pose: hand.pointing }, { x: 76, y: -46, turn: 194 }),
    },
    { nearUpperArm: 'zorvahand', nearForearm: 'zorvahand1copy' },
  ),
});

const cheer = thereAndBack(0, 9, 19);
/** Both arms fly up in a wide V. */
clip('zorvahurray', {
  frames: 20,
  layers: acting(laughing, {
    body: cheer({ turn: 2, scale: [1.01, 0.97] }, { turn: 3, scale: [0.99, 1.08] }),
    face: cheer({ turn: -1 }, { turn: 1 }),
    nearUpperArm: cheer({ x: 31, y: 11 }, { x: 33, y: 5 }),
    farUpperArm: cheer({ x: -18, y: 11 }, { x: -20, y: 6 }),
    nearHand: cheer({ x: 82, y: -4, turn: 222, scale: 1.15, pose: hand.open }, { x: 85, y: -36, turn: 212 }),
    farHand: cheer({ x: -66, y: 8, turn: -226, scale: 1.15, pose: hand.open }, { x: -74, y: -18, turn: -222 }),
  }),
});

/** The hands speed up until they meet. */
const clapping = (apart: Change, together: Change): Keys => ({
  0: apart,
  6: { ...together, ease: -1 },
  12: { ...apart, ease: 1 },
});
const nod = thereAndBack(0, 6, 12);
const { farForearm, farUpperArm, skirt, nearLeg, farLeg, backHair, ...clapper } = acting(
  delighted,
  {
    body: nod({ turn: 1, scale: [1, 1.03] }, { turn: -1, scale: [1, 0.99] }),
    face: nod({ turn: 4 }, { turn: 1.5 }),
    nearUpperArm: nod({ x: 26 }, { x: 21 }),
    nearHand: clapping({ x: -3, y: 39, turn: 172, scale: 1.15, pose: hand.open }, { x: -31, y: 37, turn: 150 }),
    farHand: clapping({ x: -52, y: 33, turn: -226, scale: 1.15, pose: hand.open }, { x: -35, y: 36, turn: -208 }),
  },
  { nearForearm: 'girlhandcopy', farForearm: 'girlhandcopy' },
  0,
);
/** She claps well before her chest; the far arm comes from behind it. */
clip('zorvaclapsitting', { frames: 13, layers: [clapper, farForearm, farUpperArm, skirt, nearLeg, farLeg, backHair] });
