/** The monkey leaps onto the jeep, and off it. */
import { type Change, clip, type Keys, type Pair, switching } from '../../../library/index.ts';
import { onArc } from '../../shared/geometry.ts';
import { swinging } from '../../shared/motions.ts';
import { finish, type Script } from '../../shared/scripts.ts';
import { monkeySeats } from '../park/hand-over.ts';
import { perched, posing, squatting } from './poses.ts';
import { monkeyActing, type Pose } from './rig.ts';
import { onBonnet, shadow } from './seats.ts';

/** He is at a point of the stage. */
function at(point: Pair): Change {
  const [x, y] = onBonnet.point(...point);
  return { x, y };
}

/** A parabola between two points of the stage, that rises by `height` over the straight way. */
function flight(from: Pair, to: Pair, height: number, takesOff: number, lands: number): Keys {
  const keys: Record<number, Change> = {};
  for (let frame = takesOff; frame <= lands; frame++) {
    keys[frame] = at(onArc(from, to, height, (frame - takesOff) / (lands - takesOff)));
  }
  return keys;
}

const { branch, bonnet, leftMudguard, rightMudguard, leftBranch } = monkeySeats;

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

/** Flat out, low enough to pass under the riders' chins. */
const diving: Partial<Pose> = {
  body: [14, -14, -80, 1.1],
  head: 58,
  farHand: [-52, -4, 80],
  nearHand: [-42, -3, 70],
  farFoot: [30, -6, -85],
  nearFoot: [34, -24, -20],
  tail: [115, 0.3],
};

const whoosh: Script = (_, game) => game.playEffect('monkeyJump');

const lands = 27;

/** From the branch by the mudguard onto the bonnet, where he takes a bow and then spots the banana. */
clip('monkey_jump', {
  frames: 77,
  layers: [
    monkeyActing(
      {
        0: { ...perched, face: 'grinning' },
        5: { ...crouched, face: 'cheeky' },
        7: { ...crouched, body: [7, -1, -23, 0.72] },
        9: { ...stretched, face: 'grinning' },
        11: stretched,
        14: tucked,
        18: dropping,
        20: crouched,
        22: diving,
        [lands - 1]: diving,
        28: { eyes: 'shut', face: 'smiling', farFoot: squatting.farFoot, nearFoot: squatting.nearFoot },
        30: { body: [-2, 0, -10, 0.66], head: 4, ears: -6, farHand: [-35, -6, 60], nearHand: [29, -6, -60], tail: [25, 0.6] },
        33: { eyes: 'open', face: 'grinning', look: [-0.2, 0] },
        36: { body: [0, -9, 2, 1.1], head: 3, ears: 4, farHand: [-42, -56, 135], nearHand: [43, -56, -135], tail: [10, 1.15] },
        38: { eyes: 'happy' },
        41: { body: [0, -4, 0, 1], head: -8, ears: 0, farHand: [-44, -44, 120], nearHand: [44, -46, -120], tail: [28, 0.95] },
        48: { body: [0, -4, 1, 1.02], head: 6, look: [0, 0], farHand: [-43, -47, 130], nearHand: [43, -44, -125] },
        50: { eyes: 'open' },
        55: { body: [-1, -1, -7, 1], head: -4, look: [-1, -0.8], farHand: [-38, -27, 100], nearHand: squatting.nearHand },
        56: { face: 'chattering' },
        60: { farHand: [-33, -29, 135], tail: [14, 1.08] },
        64: { farHand: [-40, -27, 95] },
        68: { body: [-1, -1, -8, 1.02], look: [-1, -0.8], farHand: [-33, -29, 135] },
        76: { ...squatting, look: [-1, -0.6] },
      },
      {
        travel: {
          0: at(branch),
          ...flight(branch, rightMudguard, 100, 7, 19),
          ...flight(rightMudguard, bonnet, 4, 21, lands + 1),
        },
      },
    ),
    shadow({ 0: { alpha: 0 }, 22: { x: 110, alpha: 0 }, [lands + 1]: { x: 0, alpha: 1 } }),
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

/** From the far branch he looks back at the jeep. */
const waving = (side: number): Partial<Pose> => ({
  body: [0, 0, 2 + 3 * side, 1.04],
  head: -8 + 4 * side,
  nearHand: [41 + 6 * side, -54 + 8 * side, -155 + 32 * side],
  farFoot: [-14, 16 + 2 * side, -20],
  nearFoot: [12, 15 - 2 * side, 25],
});

/** Still in his hat, he bounds onto the mudguard and up into the tree at the left, waves, and is off. */
const leaving = monkeyActing(
  {
    0: posing,
    3: { ...crouched, body: [7, -1, -30, 0.74] },
    5: diving,
    9: diving,
    12: { ...crouched, body: [5, -1, -23, 0.7] },
    15: stretched,
    17: stretched,
    21: tucked,
    25: dropping,
    27: {
      body: [-2, 0, -8, 0.72],
      head: 4,
      look: [0, 0.4],
      ears: -5,
      farHand: perched.farHand,
      nearHand: [29, -8, -60],
      farFoot: perched.farFoot,
      nearFoot: perched.nearFoot,
      tail: [60, 0.7],
    },
    ...swinging(31, 47, 4, waving(-1), waving(1)),
    32: { look: [1, 0.1], ears: 2, tail: [70, 0.9] },
    38: { eyes: 'happy' },
    45: { eyes: 'open' },
    46: { look: [1, 0.1], farHand: perched.farHand },
    51: crouched,
    54: stretched,
  },
  {
    travel: {
      ...flight(bonnet, leftMudguard, 4, 3, 11),
      ...flight(leftMudguard, leftBranch, 90, 13, 25),
      ...flight(leftBranch, [-125, 210], 30, 51, 58),
    },
    hatFrom: 0,
  },
);

clip('monkey_jumpcopy2', {
  frames: 79,
  layers: switching({ 0: [leaving, shadow({ 3: 'still', 7: { x: -70 }, 9: { x: -110, alpha: 0 } })], 59: [] }),
  scripts: { 12: whoosh, 59: finish('monkeyGone') },
});
