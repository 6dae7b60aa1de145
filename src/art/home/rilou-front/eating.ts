/** Rilou from the front, eating her cookie: several bites, each chewed with full cheeks and her mouth shut. */

import {
  type Change,
  clip,
  figure,
  type Game,
  gone,
  type Keys,
  named,
  type Pair,
  part,
  rest,
  type ScriptOf,
  shape,
  still,
} from '../../../library/index.ts';
import { BLINK } from '../../cast/rilou/eyes.ts';
import { eyes, hand, handling, hanging, withArms } from '../../cast/rilou/figure.ts';
import { crumbs } from '../../shared/crumbs.ts';
import { pointIn } from '../../shared/geometry.ts';
import { inTurn } from '../../shared/motions.ts';
import { playEffect, stopEffect } from '../../shared/scripts.ts';

const CHEEK = { x: 55.3, y: -11.8 };
/** A cheek full of cookie, about its red spot: it stands out from her face, and is shaded as the picture of her head is. */
function cheek(side: 1 | -1) {
  const [light, height] = [-18.3 - side * CHEEK.x, -95.8 - CHEEK.y];
  return {
    spot: shape(
      'M-20 0a20 20 0 1 0 40 0a20 20 0 1 0 -40 0Z',
      {
        radial: [0, 0, 0, 0, 0, 20],
        stops: [
          [0, 'rgba(255,127,122,0.6)'],
          [1, 'rgba(255,127,122,0)'],
        ],
      },
      side * CHEEK.x,
    ),
    skin: shape(
      `M${side * 3 - 27} 2a27 23 0 1 0 54 0a27 23 0 1 0 -54 0Z`,
      {
        radial: [light, height, 0, light, height, 132],
        stops: [
          [0, '#FDE7DA'],
          [0.6, '#FBCDB4'],
          [1, '#F0A68F'],
        ],
      },
      side * CHEEK.x,
    ),
  };
}

/** Frames of her cheeks: they have filled, and she chews on and on from there; she swallows, and they sink. */
const CHEEKS = { chew: 3, swallow: 17 };
const bulging = (side: 1 | -1, first: number, second: number) =>
  figure(cheek(side), { spot: 'skin' }).smooth({
    skin: {
      0: { scale: 0.7 },
      [CHEEKS.chew]: { scale: first },
      [CHEEKS.chew + 7]: { scale: second },
      [CHEEKS.swallow - 1]: { scale: first },
      [CHEEKS.swallow + 4]: { scale: 0.7 },
    },
  });

/** She has her mouth full, and chews from one cheek into the other. */
clip('fullCheeks', {
  frames: CHEEKS.swallow + 5,
  layers: [bulging(-1, 1.12, 0.92), bulging(1, 0.92, 1.12)],
  scripts: { [CHEEKS.swallow - 1]: (cheeks) => cheeks.playFrom(CHEEKS.chew) },
});

/** The frames at which she bites, when the sound of eating crunches; the last piece goes in whole. */
const BITES = [10, 34, 53, 76, 100];
/** She swallows when that sound stops. */
const SWALLOWS = [62, 119];
const atEach = (frames: readonly number[], keys: (frame: number, index: number) => Keys): Keys =>
  Object.assign({}, ...frames.map(keys));

/** Where each bite is taken, from the cookie's middle: its right end is eaten first. */
const bitten: readonly Pair[] = [
  [30, 0],
  [14, 0],
  [0, 0],
  [-16, 4],
  [-34, 14],
];
/** The cookie with a point of it in her mouth, its right end up. */
function inMouth([x, y]: Pair): Change {
  const turn = -24;
  const point = pointIn(part('cookiescopy', 0, 0, { turn }).transform.matrix, [x, y]);
  return { x: -2 - point[0], y: 2 - point[1], turn };
}

/** Keyframes that take turns while she chews: from each bite until she opens her mouth again, or swallows. */
const chewing = (...changes: readonly Change[]): Keys =>
  atEach(BITES, (bite) => {
    const ends = Math.min(...[...BITES.map((next) => next - 7), ...SWALLOWS].filter((frame) => frame > bite));
    return inTurn(bite - 4, Math.floor((ends - bite + 3) / 7), 7, ...changes);
  });

const her = withArms(
  handling(
    {
      leftHand: hand(-58, 99, 0, { turn: -170, scale: 1.15 }),
      ...named({ cookie: part('cookiescopy', -20, 54, { scale: 0.5 }) }),
      rightHand: hanging.rightHand,
    },
    { leftHand: 'cookie' },
  )
    .with(
      {
        ...eyes('Rilou4st4rtabledo', { pose: 0 }),
        glad: eyes('rilouLaughingEyes', { pose: BLINK.shut }).eyes,
        cheeks: part('fullCheeks', 0, CHEEK.y),
      },
      { glad: 'face', cheeks: 'face' },
    )
    .smooth({
      // her hand goes with it, also when nothing is left
      cookie: {
        ...atEach(BITES, (bite, index) => ({
          [bite - 7]: still,
          [bite - 1]: inMouth(bitten[index] as Pair),
          [bite + 2]: still,
          [bite + 8]: { x: 6 * index - 14, y: 51 - 3 * index, turn: 0 },
        })),
        118: { x: -20, y: 68 },
      },
      eyes: {
        ...atEach(BITES, (bite) => ({ [bite - 7]: { pose: 0 }, [bite + 2]: gone })),
        ...atEach(SWALLOWS, (swallow) => ({ [swallow]: { pose: BLINK.shut }, [swallow + 5]: { pose: 0 } })),
      },
      glad: {
        0: gone,
        ...atEach(BITES, (bite) => ({ [bite - 7]: gone, [bite + 2]: still })),
        ...atEach(SWALLOWS, (swallow) => ({ [swallow]: gone })),
      },
      cheeks: {
        0: gone,
        10: { alone: true },
        76: { alone: true },
        ...atEach(SWALLOWS, (swallow) => ({ [swallow]: { inStep: CHEEKS.swallow, once: true }, [swallow + 5]: gone })),
      },
      mouth: {
        ...chewing({ x: -6, y: -3, scale: [0.5, 0.8] }, { x: 2, y: -3, scale: [0.5, 0.8] }),
        ...atEach(BITES, (bite) => ({
          [bite - 6]: { x: -1.9, y: -4.3, pose: 8, scale: [0.6, 0.4], jump: true },
          [bite - 2]: { scale: 1.1 },
          [bite]: { pose: 1, scale: [0.5, 0.8], jump: true },
        })),
        ...atEach(SWALLOWS, (swallow) => ({
          [swallow]: { x: -1.9, y: -4.3, scale: [0.4, 0.6] },
          [swallow + 3]: still,
          [swallow + 7]: { scale: 1.1 },
        })),
        130: { scale: 0.966 },
      },
      face: {
        ...chewing({ x: 0, y: -80.6, turn: -1.2 }, { x: 0, y: -79, turn: 1.2 }),
        ...atEach(BITES, (bite) => ({ [bite - 4]: { x: 0, y: -83, turn: 1 }, [bite]: { x: -2, y: -76, turn: -3 } })),
        ...atEach(SWALLOWS, (swallow) => ({ [swallow]: { y: -77, turn: 0 }, [swallow + 5]: { y: -83 } })),
        130: rest,
      },
    }),
);
const { leftHand, cookie, rightHand, leftForearm, rightForearm, glad, eyes: looking, ...behind } = her;

function stopEating(game: Game): void {
  if (!game.state.eatSND) return;
  stopEffect(game, 'eat');
}

/** At each bite the cookie is a frame further, and smaller. */
const bite: ScriptOf<'Babycookieseat'> = (clip) => {
  const cookie = clip.child('cookie');
  cookie.goTo(cookie.currentFrame + 1);
};

/** She eats her cookie bite by bite. */
clip('Babycookieseat', {
  frames: 131,
  layers: [
    BITES.map((bite) => [crumbs('#E9A85C', -4, 8, bite, 1.7), crumbs('#FFDDA3', 3, 8, bite + 2, 1.4)]),
    [leftHand, cookie, rightHand, leftForearm, rightForearm, glad, looking],
    behind,
  ],
  scripts: {
    0: (clip, { state }) => {
      const wanted = state.currentBaby?.currentLabel;
      if (wanted === 'cookieE') clip.child('cookie').goTo('cookieE1');
      else if (wanted === 'cookieD') clip.child('cookie').goTo('cookieD1');
    },
    ...Object.fromEntries(BITES.map((frame) => [frame, bite])),
    10: (clip, game) => {
      bite(clip, game);
      playEffect(game, 'eat', true);
    },
    62: (_, game) => stopEating(game),
    76: (clip, game) => {
      bite(clip, game);
      playEffect(game, 'eat', true);
    },
    120: (_, game) => stopEating(game),
    130: (clip, game) => {
      clip.stop();
      stopEating(game);
      game.randomHint_Inside();
    },
  },
});
