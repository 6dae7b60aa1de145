/** The monkey picks up the banana, peels it, eats it and makes a hat of its skin. */
import {
  clip,
  type Game,
  gone,
  type Keys,
  type Layer,
  moving,
  type PictureId,
  part,
  poses,
  stepOf,
  transformed,
} from '../../../library/index.ts';
import { driven, transformAt } from '../../shared/driven.ts';
import { finish } from '../../shared/scripts.ts';
import { thrownBanana } from '../park/hand-over.ts';
import { posing, squatting } from './poses.ts';
import { monkeyActing, type Pose } from './rig.ts';
import { onBonnet, shadow } from './seats.ts';

/** `Mc_Banana_1` is held at this point, and stands on end when it is turned so far. */
const gripPoint = { x: 18.9, y: 27.3 };
/**
 * It is used twice, and the two uses cancel out: the whole banana is drawn turned by 58, and the
 * key at the pick-up takes 58 off the lying turn, so the banana in his fist starts at just the
 * turn it had on the bonnet.
 */
const upright = 58;

/**
 * In the order of eating. The numbers are the poses of `monkeysBanana`, so a new stage also needs
 * a picture there and a higher count than 5.
 */
const stages = { whole: 0, opened: 1, peeled: 2, bitten: 3, skin: 4 };
/**
 * The four opened pictures share one scale and one point to turn about, so the banana stays put in
 * the fist when one gives way to the next.
 */
const picture = (id: PictureId) => part(id, 0, 0, { scale: 0.5, about: [108, 180] });

/** The banana on end, about the point where he holds it. */
poses('monkeysBanana', 5, {
  [stages.whole]: part('Mc_Banana_1', 0, 0, { about: [gripPoint.x, gripPoint.y], turn: upright }),
  [stages.opened]: picture('monkey_banana_opened'),
  [stages.peeled]: picture('monkey_banana_peeled'),
  [stages.bitten]: picture('monkey_banana_bitten'),
  [stages.skin]: picture('monkey_banana_skin'),
});

/**
 * Where the thrown banana came to rest, with its stage point and scale converted to the monkey's
 * own measure. Just the transform is kept; it is there to be matched, not shown.
 */
const lying = part('Mc_Banana_1', ...onBonnet.point(thrownBanana.x, thrownBanana.y), {
  scale: onBonnet.size(thrownBanana.scale),
  turn: thrownBanana.turn,
}).transform;
/**
 * The grip point carried through that transform: where his fist must close. His hand reaches it at
 * a turn of 90, which swings the middle of the fist from 5 below the wrist to 5 left of it, so the
 * keys put the wrist at `grip.x + fistDistance`.
 */
const grip = transformed(lying.matrix, gripPoint);

/** How far from his wrist the middle of his fist is. */
const fistDistance = 5;

/** A banana that keeps to the middle of a fist; its own keys turn it and say how much of it is left. */
const held = (keys: Keys) => (hand: Layer) => {
  // The banana's own keys are played on a copy at the origin, and only scale, turn and pose are
  // read from it; its place comes from the hand on the same frame. An x or y in the keys would
  // therefore do nothing. When either of the two is absent on a frame there is no banana, which is
  // how `gone` takes it out of the fist.
  const banana = part('monkeysBanana', 0, 0, { pose: stages.whole });
  const own = moving(banana, keys);
  return driven(banana, [hand, own], (frame) => {
    const [fist, placed] = [transformAt(hand, frame), own.list(frame)[0]];
    if (!fist || !placed) return undefined;
    const { x, y } = transformed(fist.matrix, { x: 0, y: fistDistance });
    return banana.at(x, y, { scale: placed.transform.scaleX, turn: placed.transform.skewX, pose: placed.frame });
  });
};

/**
 * Gives undefined when there is no such step, so callers chain on with `?.` and then nothing is
 * sent.
 */
const monkeyOf = (game: Game) => stepOf<'Level9'>(game)?.child('monkey');

/**
 * On this frame the hand closes, the held banana appears and the thrown one is hidden. All three
 * use this constant, since a frame's difference would show two bananas or none.
 */
const pickedUp = 9;

/** He holds it up beside his face. */
const admiring: Pose = {
  ...squatting,
  body: [1, -2, 4, 1.04],
  head: -6,
  look: [-1, 0.2],
  farHand: [-36, -30, 180, 'closed'],
  nearHand: [31, -13, -25],
  face: 'grinning',
};
/**
 * Ends the picking up and begins the eating, as `admiring` does for the body, so the two clips
 * join without a jerk. At frame 15 the turn overshoots to -16 before it settles at -8.
 */
const raised = { scale: 0.4, turn: -8 };

// He reaches down until his open hand is at the grip on frame 8, closes it on 9, swings the banana
// up past its final place by 15 and comes to rest in `admiring` on 19, when he is sent on to eat.
clip('monkey_takebananan', {
  frames: 20,
  layers: [
    monkeyActing(
      {
        0: { ...squatting, face: 'cheeky' },
        3: { body: [2, -3, 6, 1.06], look: [-1, 1], ears: 3, farHand: [-28, -38, 110], tail: [25, 1.05] },
        8: {
          body: [0, -6, -24, 0.95],
          head: 6,
          farHand: [grip.x + fistDistance, grip.y, 90],
          nearHand: [30, -34, -110],
          tail: [30, 0.7],
        },
        [pickedUp]: { farHand: [grip.x + fistDistance, grip.y, 90, 'closed'], look: [-1, 1], ears: -2 },
        10: { body: [0, -6, -23, 0.95], face: 'grinning' },
        15: { body: [2, -5, 8, 1.09], head: -9, look: [-1, -0.3], ears: 4, farHand: [-39, -43, 180, 'closed'], tail: [10, 1.12] },
        19: admiring,
      },
      {
        holding: held({
          0: gone,
          [pickedUp]: { scale: lying.scaleX, turn: lying.skewX - upright, jump: true },
          15: { ...raised, turn: -16 },
          19: raised,
        }),
      },
    ),
    shadow(),
  ],
  scripts: {
    // From here the banana in his fist stands in for the one on the car, at the same place, size
    // and turn.
    [pickedUp]: (_, game) => {
      const thrown = stepOf<'Level9'>(game)?.child('car').child('banana1');
      if (thrown) thrown.visible = false;
    },
    19: finish((game) => monkeyOf(game)?.goTo('eat_banana')),
  },
});

/**
 * The skin leaves his fist and the flying hat appears on the same frame, close to his raised hand.
 * Keep it below 58, the next key of the flight.
 */
const tossed = 54;
/**
 * The flying hat has its last key one frame earlier, at the scale of 0.16 that the figure's own
 * hat has; from this frame `hatFrom` shows that one instead.
 */
const crowned = 62;

// He peels with his near hand, then bites twice. Each bite changes the banana on the very frame
// the face turns to chewing, 19 and 50, so the shut mouth covers the change.
clip('monkey_jumpcopy', {
  frames: 67,
  layers: [
    moving(part('monkey_banana_hat', -38, -66, { scale: 0.14, about: [130, 120], turn: -215 }), {
      0: gone,
      [tossed]: { jump: true },
      58: { x: -16, y: -114, turn: -80, ease: 1 },
      [crowned - 1]: { x: 1, y: -93, scale: 0.16, turn: -5, ease: -1 },
      [crowned]: gone,
    }),
    monkeyActing(
      {
        0: admiring,
        3: {
          body: [0, -1, -7, 1.04],
          head: 3,
          farHand: [-28, -12, 165, 'closed'],
          nearHand: [-24, -38, 115, 'closed'],
          look: [-1, 0.7],
        },
        6: { nearHand: [-27, -25, 70, 'closed'] },
        9: { nearHand: [-23, -37, 115, 'closed'], farHand: [-28, -12, 165, 'closed'] },
        12: { nearHand: [0, -30, 80], head: -4 },
        14: { body: [2, -2, 6, 1.06], head: 8, ears: 3, farHand: [-31, -19, 190, 'closed'], face: 'biting', look: [-0.8, 0.2] },
        18: { body: [0, -1, -3, 0.98], head: -4, farHand: [-25, -21, 205, 'closed'], nearHand: [29, -14, -20] },
        19: { face: 'chewing', eyes: 'shut', ears: -3, farHand: [-23, -22, 205, 'closed'] },
        21: { body: [0, -1, -3, 0.92], nearHand: [30, -17, -10] },
        24: { body: [1, -1, 5, 1.02], head: 9, look: [-0.1, -0.2], ears: 2, farHand: [-36, -22, 175, 'closed'], eyes: 'happy' },
        27: { nearHand: [15, -30, 100], tail: [10, 1.12] },
        30: { body: [0, -1, -3, 0.98], head: -8, ears: -1, nearHand: [8, -26, 95] },
        33: { nearHand: [15, -24, 90], tail: [30, 0.92] },
        36: { body: [1, -1, 4, 1.02], head: 7, look: [0, 0], ears: 2, nearHand: [14, -31, 100] },
        39: { eyes: 'open', nearHand: [8, -26, 95] },
        41: { look: [-1, 0.6], head: -3, farHand: [-33, -24, 180, 'closed'] },
        44: { face: 'biting' },
        45: { body: [2, -2, 6, 1.06], head: 8, ears: 3, farHand: [-27, -29, 190, 'closed'], nearHand: [31, -14, -25] },
        49: { body: [0, -1, -4, 0.98], head: -5, look: [-0.8, 0.3], farHand: [-20, -28, 215, 'closed'] },
        50: { face: 'chewing', eyes: 'shut', ears: -3 },
        52: { body: [0, -1, -2, 0.92], farHand: [-29, -28, 180, 'closed'] },
        54: { eyes: 'open', farHand: [-36, -56, 190] },
        57: { body: [0, -3, 0, 1.06], head: 0, look: [-0.3, -1], ears: 3, farHand: [-42, -50, 150] },
        61: { body: [0, -2, 0, 1.03], look: [0, -1], nearHand: [32, -16, -25] },
        [crowned]: { eyes: 'happy' },
        63: { body: [0, -1, 1, 0.9], ears: -4 },
        65: { face: 'grinning' },
        66: { ...posing, eyes: 'happy' },
      },
      {
        hatFrom: crowned,
        holding: held({
          0: raised,
          3: { turn: -16 },
          5: { turn: -26, pose: stages.opened },
          11: { turn: -12, pose: stages.peeled },
          14: { turn: 0 },
          18: { turn: 20 },
          19: { pose: stages.bitten },
          24: { turn: -10 },
          45: { turn: 6 },
          49: { turn: 40 },
          50: { pose: stages.skin },
          52: { turn: 0 },
          53: { turn: -25 },
          [tossed]: gone,
        }),
      },
    ),
    shadow(),
  ],
  scripts: {
    66: finish((game) => {
      // The game is told even if the monkey can't be found. The page "fed" starts from `posing`
      // with the hat on, which is how this clip ends.
      game.ateBanana();
      monkeyOf(game)?.child('sitting').goTo('fed');
    }),
  },
});
