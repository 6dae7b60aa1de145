/** The monkey leaps onto the jeep, and off it. */
import { type Change, clip, type Keys, type Pair, switching } from '../../../library/index.ts';
import { onArc } from '../../shared/geometry.ts';
import { finish, playEffect, type Script } from '../../shared/scripts.ts';
import { monkeySeats } from '../park/hand-over.ts';
import { perched, posing, squatting } from './poses.ts';
import { monkeyActing, type Pose } from './rig.ts';
import { onBonnet, shadow } from './seats.ts';

const TAKE_OFF = 13;

/** A parabola that rises by `height` over the straight way. */
function flight(from: Pair, to: Pair, height: number, lands: number): Keys {
  const keys: Record<number, Change> = { 0: { x: from[0], y: from[1] } };
  for (let frame = TAKE_OFF; frame <= lands; frame++) {
    const [x, y] = onArc(from, to, height, (frame - TAKE_OFF) / (lands - TAKE_OFF));
    keys[frame] = { x, y };
  }
  return keys;
}

const crouched: Partial<Pose> = {
  body: [5, -1, -20, 0.76],
  head: 14,
  look: [-1, 0],
  ears: -2,
  farHand: [-6, -5, -30],
  nearHand: [33, -20, -95],
  farFoot: [-13, -3, 0],
  nearFoot: [15, -3, 0],
  tail: [48, 1.05],
};

/** Long from fingers to toes. */
const stretched: Partial<Pose> = {
  body: [0, -8, -38, 1.22],
  head: 24,
  ears: -5,
  farHand: [-71, -43, 115],
  nearHand: [-50, -32, 100],
  farFoot: [5, 15, -85],
  nearFoot: [22, 2, 40],
  tail: [85, 0.2],
};

/** At the top he hangs for a moment, with his knees drawn up and his arms flung wide. */
const tucked: Partial<Pose> = {
  body: [0, -8, -16, 0.97],
  head: 6,
  ears: 1,
  farHand: [-52, -58, 140],
  nearHand: [34, -66, -140],
  farFoot: [-22, -8, 15],
  nearFoot: [12, -4, 20],
  tail: [35, 0.45],
};

/** Feet first. */
const dropping: Partial<Pose> = {
  body: [6, -20, 14, 1.18],
  head: -16,
  look: [-0.7, 0.8],
  ears: 6,
  farHand: [-25, -88, 165],
  nearHand: [50, -86, -160],
  farFoot: [-15, -2, 15],
  nearFoot: [13, -2, -10],
  tail: [-20, 0.45],
};

const whoosh: Script = (_, game) => playEffect(game, 'monkeyJump');

const LANDS = 27;

/** From the branch onto the bonnet, where he takes a bow and then spots the banana. */
clip('monkey_jump', {
  frames: 77,
  layers: [
    monkeyActing(
      {
        0: { ...perched, face: 'grinning' },
        3: { body: [0, -3, 3, 1.07], ears: 3, farHand: [-30, -24, 80], nearHand: [24, -22, -30] },
        9: { ...crouched, face: 'cheeky' },
        12: { ...crouched, body: [7, -1, -23, 0.72] },
        15: { ...stretched, face: 'grinning' },
        17: stretched,
        21: tucked,
        [LANDS]: dropping,
        28: { eyes: 'shut', face: 'smiling', farFoot: squatting.farFoot, nearFoot: squatting.nearFoot },
        30: { body: [-2, 0, -10, 0.66], head: 4, ears: -6, farHand: [-35, -6, 60], nearHand: [29, -6, -60], tail: [25, 0.6] },
        33: { eyes: 'open', face: 'grinning', look: [-0.2, 0] },
        36: { body: [0, -9, 2, 1.1], head: 3, ears: 4, farHand: [-42, -56, 135], nearHand: [43, -56, -135], tail: [10, 1.15] },
        38: { eyes: 'happy' },
        41: { body: [0, -4, 0, 1], head: -8, ears: 0, farHand: [-44, -44, 120], nearHand: [44, -46, -120], tail: [28, 0.95] },
        48: { body: [0, -4, 1, 1.02], head: 6, look: [0, 0], farHand: [-43, -47, 130], nearHand: [43, -44, -125] },
        50: { eyes: 'open' },
        55: { body: [-1, -1, -7, 1], head: -4, look: [-1, -0.4], farHand: [-38, -27, 100], nearHand: [14, -16, 50] },
        56: { face: 'chattering' },
        60: { farHand: [-33, -29, 135], tail: [14, 1.08] },
        64: { farHand: [-40, -27, 95] },
        68: { body: [-1, -1, -8, 1.02], look: [-1, -0.4], farHand: [-33, -29, 135] },
        76: squatting,
      },
      { travel: flight(onBonnet.point(...monkeySeats.branch), [0, 0], 138, LANDS) },
    ),
    shadow({ 0: { alpha: 0 }, 22: { x: 60, alpha: 0 }, [LANDS]: { x: 0, alpha: 1 } }),
  ],
  scripts: {
    1: whoosh,
    35: (_, { state }) => {
      state.currentBaby?.goTo('banana1');
      for (const friend of [state.currentJas, state.currentLiam]) friend?.goTo('look_monkey');
      state.currentTeacher?.goTo('look_eagle');
    },
    76: finish('monkeyOnCar'),
  },
});

/** Off the bonnet and out to the left, still in his hat. */
const leaving = monkeyActing(
  {
    0: posing,
    4: { body: [0, -5, 6, 1.08], farHand: [-42, -56, 150], look: [-1, 0] },
    9: { ...crouched, farFoot: posing.farFoot, nearFoot: posing.nearFoot, face: 'cheeky' },
    12: { ...crouched, farFoot: posing.farFoot, nearFoot: posing.nearFoot, body: [7, -1, -23, 0.72] },
    15: { ...stretched, face: 'grinning' },
    18: stretched,
    22: { ...tucked, look: [0.6, 0.2], eyes: 'happy' },
    25: { nearHand: [40, -52, -105] },
    28: { nearHand: [36, -80, -175] },
    32: dropping,
  },
  { travel: flight([0, 0], onBonnet.point(-110, 390), 190, 32), hatFrom: 0 },
);

clip('monkey_jumpcopy2', {
  frames: 79,
  layers: switching({ 0: [leaving, shadow({ [TAKE_OFF]: 'still', 17: { x: -60, alpha: 0 } })], 33: [] }),
  scripts: { 12: whoosh, 59: finish('monkeyGone') },
});
