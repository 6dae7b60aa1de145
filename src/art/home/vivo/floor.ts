/** What Vivo does on the floor: she stands, plays with her ball, leaps away. */

import {
  type Change,
  clip,
  endBone,
  figure,
  type Game,
  gone,
  moving,
  part,
  rest,
  still,
  switching,
} from '../../../library/index.ts';
import { caring } from '../../shared/concern.ts';
import { inTurn, toAndFro } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { farSide, standing } from './figure.ts';

/** She stands and breathes. */
clip('standnormal', {
  frames: 30,
  layers: standing.moving({
    face: toAndFro(30, (amount) => ({ x: -21.5 + 1.2 * amount, y: -17.5 + 0.1 * amount, turn: 7.2 + 1.3 * amount })),
    tail: toAndFro(30, (amount) => ({ skew: [-5 * amount, -2.2 * amount] })),
  }),
});

/**
 * Five parts are taken out to be placed one by one among the ball and the wool; `behind` keeps the
 * hind legs, the body and the tail in their order.
 */
const { mouth, eyes, face, nearFront, farFront, ...behind } = standing.parts;
/**
 * `body` replaces the one from `behind` but keeps its place in the order, as a repeated key does.
 * `reaching` has the same picture, place and tint as `farFront`, so they can change places unseen:
 * `farFront` is gone from frame 2 to 14, while `reaching` fades in from 1 to 3 and is out by 16.
 */
const atPlay = figure(
  {
    mouth,
    /** they blink between the strikes */
    eyes: part('cateyecopy', -23.5, -6.2, { turn: 7.2, inStep: 30 }),
    face,
    /** the far paw while it reaches over the ball */
    reaching: part('catlegstand', -20.1, 56.5, { tint: farSide }),
    // when she stops, it rolls out to where it lies at rest
    wool: endBone('wool', part('gfge', -61.7, 41.7, { about: [-15, -19.6], pose: 0 })),
    ball: endBone('ball', part('sball01copy', -67, 51.5, { scale: 2.1, about: [-4.7, -3.7] })),
    nearFront,
    ...behind,
    body: part('catbodystand', -0.4, 37.4, { scale: [1, 1.002], skew: [-3.7, 0] }),
    farFront,
    ballShadow: endBone('ballShadow', part('ballshadow', -68.5, 72, { scale: 1.15 })),
  },
  { mouth: 'face', eyes: 'face' },
);

/** Back and forth before the leap, from a frame on: every cat does it. */
const wiggle = (start: number, one: Change, other: Change) => inTurn(start - 2, 6, 2, one, other);

/** A paw on the ball; hardly heard while she plays for herself and Rilou names her toys. */
function pat(_: unknown, game: Game): void {
  // The sound has to be started first, because its volume is set on what `playEffect` returns. For
  // any other cat, or with no current cat, the volume stays as it is.
  const patted = game.playEffect('ball');
  if (game.state.currentCat?.instanceName === 'cat4') patted.volume = 0.3;
}

/** She pats the ball in under her chest with one paw, wiggles, and pats it out again with the other. */
clip('standnormalcopy', {
  frames: 76,
  layers: atPlay.moving({
    face: {
      3: { x: -20, y: -19, turn: 9, ease: 1 },
      7: { x: -30, y: -10, turn: 0 },
      12: { x: -33, y: -8, turn: -3, ease: 1 },
      17: { x: -26, y: -15, turn: 6 },
      21: { x: -21, y: -16, turn: 14, ease: 1 },
      26: still,
      30: { x: -26, y: -7, turn: 5, ease: 1 },
      40: { x: -25, y: -5, turn: 4 },
      43: { x: -16, y: -13, turn: 13 },
      49: { x: -13, y: -14, turn: 14.7, ease: 1 },
      54: { x: -26, y: -19, turn: 2, ease: 1 },
      58: rest,
      62: { x: -23, y: -18, turn: -2, ease: 1 },
      70: still,
      75: rest,
    },
    reaching: {
      0: gone,
      1: { x: -21, y: 55.5, turn: 10, alpha: 0.5 },
      3: { x: -28, y: 51, turn: 40, alpha: 1 },
      5: { x: -42, y: 43, turn: 80, scale: [1, 1.15] },
      7: { x: -46, y: 47, turn: 66, scale: [1, 1.3] },
      9: { x: -38, y: 50, turn: 50, scale: [1, 1.25] },
      12: { x: -25, y: 54, turn: 24, scale: [1, 1.15] },
      14: { x: -18, y: 56, turn: 6, scale: 1 },
      16: { x: -17, alpha: 0 },
      17: gone,
    },
    farFront: { 1: { x: -21, y: 55.5, turn: 10 }, 2: gone, 14: rest },
    nearFront: {
      38: rest,
      41: { x: 3, y: 57, turn: -24, ease: 1 },
      43: { x: -11, y: 54, turn: 52, scale: [1, 1.15] },
      46: { x: -20, y: 51, turn: 70, scale: [1, 1.4] },
      49: { x: -17, y: 45, turn: 86, scale: [1, 1.2], ease: 1 },
      53: { x: -7, y: 55, turn: 30, scale: 1 },
      56: { x: -1.4, y: 59, turn: 0, scale: [1, 0.94] },
      58: rest,
    },
    ball: {
      7: rest,
      9: { x: -55, y: 54, turn: 33 },
      12: { x: -40, y: 60, turn: 78 },
      17: { x: -35, y: 62, turn: 92, ease: 1 },
      21: { x: -36.8, y: 62, turn: 87, ease: 1 },
      43: still,
      46: { x: -55, y: 54.5, turn: 32 },
      50: { x: -71, y: 51, turn: -14, ease: 1 },
      55: rest,
    },
    ballShadow: {
      7: rest,
      9: { x: -55.5, y: 74.5 },
      12: { x: -39.5, y: 81.5 },
      17: { x: -34.5, y: 83.5, ease: 1 },
      21: { x: -36.3, y: 83.5, ease: 1 },
      43: still,
      46: { x: -55.5, y: 75.5 },
      50: { x: -71.5, y: 71.5, ease: 1 },
      55: rest,
    },
    wool: {
      7: rest,
      9: { x: -50.5, y: 45, turn: 16 },
      12: { x: -34, y: 51.5, turn: 24 },
      17: { x: -29, y: 53.2, turn: 4, ease: 1 },
      21: { x: -30.9, y: 53.2, turn: 0 },
      43: still,
      46: { x: -50, y: 45, turn: -18 },
      50: { x: -66, y: 41.2, turn: -12, ease: 1 },
      55: rest,
    },
    body: {
      3: { skew: [-5, 0], y: 38 },
      7: { skew: [2, -3], y: 38.5 },
      14: rest,
      26: still,
      ...wiggle(29, { x: 0.6, y: 38.6, skew: [-7, -4] }, { x: -1.2, y: 38.6, skew: [1, -4] }),
      41: { x: 1.5, y: 38.4, skew: [-8, -3] },
      46: { x: -2.4, y: 37, skew: [6.2, 2], ease: 1 },
      52: { skew: [4, 1] },
      58: rest,
    },
    nearBack: {
      26: rest,
      ...wiggle(29, { x: 31.2, scale: [1, 0.95] }, { x: 29, scale: [1, 1.02] }),
      41: { x: 31.5, scale: [1, 0.95] },
      46: { x: 29, skew: [5.2, 0], scale: 1 },
      58: rest,
    },
    farBack: {
      26: rest,
      ...wiggle(29, { x: 13.8, scale: [1, 1.02] }, { x: 11.8, scale: [1, 0.95] }),
      41: { x: 14, scale: 1 },
      46: { x: 12, skew: [5.2, 0] },
      58: rest,
    },
    tail: {
      7: { skew: [6, 4] },
      14: rest,
      26: still,
      ...wiggle(30, { skew: [12, 4] }, { skew: [-10, -2] }),
      43: { skew: [8, 6] },
      49: { skew: [-15, -12], ease: 1 },
      58: rest,
    },
  }),
  scripts: {
    7: pat,
    43: pat,
    // The last frame of a pass, when ball, wool and paws are back at rest.
    75: (clip, game) => {
      // The label has to be exactly `ball`: a cat at `ball1` goes through the same strokes without
      // calling. The clip repeats, so over 300 ticks this frame comes round at 75, 151 and 227,
      // and `pass` lets the first one through alone.
      if (game.state.currentCat?.currentLabel === 'ball' && clip.pass === 1) game.babyComing();
    },
  },
});

/** While Rilou cries, she looks up at her, and her ball lies still. */
const lookingUp = { face: toAndFro(30, (amount) => ({ x: -21 + amount, y: -19.5, turn: 13 + 1.5 * amount })) };
/**
 * `by(0, 0, …)` leaves the mouth where it is and changes its pose alone. The eyes take the place
 * and turn they have in `standing`, so they stay in her face as it looks up.
 */
const concerned = { mouth: mouth.by(0, 0, { pose: 4 }), eyes: part('vivoConcernedEyes', -23.5, -6.2, { turn: 7.2 }) };
clip('vivoStandsConcerned', { frames: 30, layers: standing.with(concerned).moving(lookingUp) });
// `reaching` must be hidden here: at rest it would lie exactly over `farFront`. With no keys for
// the ball, the wool and the shadow, they stay at their rest places.
clip('vivoPlaysNoMore', { frames: 30, layers: atPlay.with(concerned).moving({ ...lookingUp, reaching: { 0: gone } }) });
caring('vivoStands', 'standnormal', 'vivoStandsConcerned');
// `ballRollsToVivo` hands over to `vivoPlays` at its frame 14 and stops there. Its last keys
// repeat the rest places from `atPlay`, such as -67, 51.5 for the ball, so the change doesn't
// show. Whoever moves a rest place in `atPlay` must move that key as well.
caring('vivoPlays', 'standnormalcopy', 'vivoPlaysNoMore');

/** Put down on the floor, she waits for her ball, which rolls to her from where it lay; then she plays. */
clip('ballRollsToVivo', {
  frames: 15,
  layers: switching({
    0: atPlay.moving({
      eyes: { 0: { inStep: 31 } },
      face: { 3: rest, 9: { x: -24, y: -15, turn: 3 }, 14: rest },
      wool: { 0: { x: -335, y: 9.4, scale: [-1, 1] }, 14: { x: -61.7, y: 41.7, scale: 1, ease: 1 } },
      ball: { 0: { x: -329.5, y: 19.2, turn: -625 }, 14: { x: -67, y: 51.5, turn: 0, ease: 1 } },
      ballShadow: { 0: { x: -331, y: 39.7 }, 14: { x: -68.5, y: 72, ease: 1 } },
    }),
    14: part('vivoPlays'),
  }),
  scripts: { 14: (clip) => clip.stop() },
});

/** From the floor up onto the back table, away from the viewer. */
clip('katyjumpontablecopy2', {
  frames: 22,
  layers: moving(part('catyjumpstill', 0, 0, { scale: 0.72, inStep: 0 }), {
    5: still,
    17: { x: -81, y: -144, scale: 0.645 },
    21: gone,
  }),
  scripts: {
    // She is held in place until this frame, just after the crouch at 4 in `catyjumpstill`, and is
    // carried from here to 17, where that clip has her touch down. The leap is 21 frames long, so
    // at 21 she is hidden before it could begin again, and the same frame reports the end.
    5: (_, game) => game.playSound('jumpSound'),
    21: finish('catOnTable1'),
  },
});

/** She leaves the room to the left in three leaps. */
clip('stand_goingoutofroom', {
  frames: 59,
  layers: moving(part('catyjumpstill', 0, -0.8, { inStep: 0, once: true }), {
    5: still,
    17: { x: -272, y: 21.2, scale: 1.09 },
    18: still,
    19: { x: -278, y: 22.6, scale: 1.1, inStep: 0, once: true, jump: true },
    23: still,
    35: { x: -677, y: 37.5, scale: 1.18 },
    36: still,
    37: { x: -683, y: 39.5, scale: 1.21, inStep: 0, once: true, jump: true },
    41: still,
    58: { x: -1150, y: 46 },
  }),
  scripts: {
    // Each leap sounds one frame before she starts to move: at 4, 22 and 40, with the `still` keys
    // at 5, 23 and 41. The leap clip itself begins anew at 19 and 37, with `jump` so that she
    // doesn't slide there. If one of these frames moves, its neighbours and the test that lists
    // them must follow.
    4: (_, game) => game.playSound('jumpSound'),
    22: (_, game) => game.playSound('jumpSound'),
    40: (_, game) => game.playSound('jumpSound'),
    // Stopping comes first, and whether or not there is a current cat; otherwise the clip would
    // start over and she would leap through the room again. With a current cat, it goes to `blank`
    // and is hidden as well, so she is out of sight once she has left to the left.
    58: (clip, { state }) => {
      clip.stop();
      if (!state.currentCat) return;
      state.currentCat.goTo('blank');
      state.currentCat.visible = false;
    },
  },
});
