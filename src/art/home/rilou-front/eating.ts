/** Rilou from the front, eating her cookie: several bites, each chewed with full cheeks and her mouth shut. */

import {
  type Change,
  clip,
  gone,
  type Keys,
  named,
  type Pair,
  type Part,
  part,
  poses,
  rest,
  type ScriptOf,
  shape,
  still,
} from '../../../library/index.ts';
import { blinkFrames } from '../../cast/rilou/eyes.ts';
import { eyes, hand, handling, hanging, withArms } from '../../cast/rilou/figure.ts';
import { crumbs } from '../../shared/crumbs.ts';
import { pointIn } from '../../shared/geometry.ts';
import { inTurn } from '../../shared/motions.ts';

const cheekAt = { x: 64, y: -26 };
/** A cheek full of cookie, about its red spot: it stands out from her face, and is shaded as the picture of her head is. */
function cheek(side: 1 | -1) {
  const [light, height] = [-18.3 - side * cheekAt.x, -95.8 - cheekAt.y];
  return [
    shape('M-18-8a15 15 0 1 0 30 0a15 15 0 1 0 -30 0Z', {
      radial: [-3, -8, 0, -3, -8, 15],
      stops: [
        [0, 'rgba(255,246,238,0.45)'],
        [1, 'rgba(255,246,238,0)'],
      ],
    }),
    shape('M-20 0a20 20 0 1 0 40 0a20 20 0 1 0 -40 0Z', {
      radial: [0, 0, 0, 0, 0, 20],
      stops: [
        [0, 'rgba(255,127,122,0.6)'],
        [1, 'rgba(255,127,122,0)'],
      ],
    }),
    shape('M-25 0a25 25 0 1 0 50 0a25 25 0 1 0 -50 0Z', {
      radial: [light, height, 0, light, height, 132],
      stops: [
        [0, '#FDE7DA'],
        [0.6, '#FBCDB4'],
        [1, '#F0A68F'],
      ],
    }),
  ];
}

/** One full cheek: the left one, the right one. */
poses('fullCheeks', 2, { 0: cheek(-1), 1: cheek(1) });

/** The frames at which she bites, when the sound of eating crunches; the last piece goes in whole. */
const bites = [10, 34, 53, 76, 100];
/** She swallows when that sound stops. */
const swallows = [62, 119];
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

/** When she is done with a bite: she opens her mouth again, or swallows. */
const chewed = (bite: number): number =>
  Math.min(...[...bites.map((next) => next - 7), ...swallows].filter((frame) => frame > bite));
/** Keyframes that take turns while she chews a bite, or each of them. */
const chewingOn = (bite: number, ...changes: readonly Change[]): Keys =>
  inTurn(bite - 1, Math.floor((chewed(bite) - bite) / 5), 5, ...changes);
const chewing = (...changes: readonly Change[]): Keys => atEach(bites, (bite) => chewingOn(bite, ...changes));

/** She chews each bite in one cheek, and the next one in the other. */
const filled = (side: 1 | -1): Keys => ({
  0: gone,
  ...atEach(
    bites.filter((_, index) => index % 2 === (side + 1) / 2),
    (bite) => ({
      [bite]: { x: 50 * side, scale: 0.8, alpha: 0 },
      ...chewingOn(bite, { x: cheekAt.x * side, scale: [1.12, 1.06], alpha: 1 }, { scale: [1, 1.12] }),
      [chewed(bite)]: still,
      [chewed(bite) + 5]: { x: 50 * side, scale: 0.8, alpha: 0 },
      [chewed(bite) + 6]: gone,
    }),
  ),
});
const fullCheek = (side: 1 | -1): Part => part('fullCheeks', side * cheekAt.x, cheekAt.y, { pose: (side + 1) / 2 });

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
        glad: eyes('rilouLaughingEyes', { pose: blinkFrames.shut }).eyes,
        leftCheek: fullCheek(-1),
        rightCheek: fullCheek(1),
      },
      { glad: 'face', leftCheek: 'face', rightCheek: 'face' },
    )
    .smooth({
      // her hand goes with it, also when nothing is left
      cookie: {
        ...atEach(bites, (bite, index) => ({
          [bite - 7]: still,
          [bite - 1]: inMouth(bitten[index] as Pair),
          [bite + 2]: still,
          [bite + 8]: { x: 6 * index - 14, y: 51 - 3 * index, turn: 0 },
        })),
        118: { x: -20, y: 68 },
      },
      eyes: {
        ...atEach(bites, (bite) => ({ [bite - 7]: { pose: 0 }, [bite + 2]: gone })),
        ...atEach(swallows, (swallow) => ({ [swallow]: { pose: blinkFrames.shut }, [swallow + 5]: { pose: 0 } })),
      },
      glad: {
        0: gone,
        ...atEach(bites, (bite) => ({ [bite - 7]: gone, [bite + 2]: still })),
        ...atEach(swallows, (swallow) => ({ [swallow]: gone })),
      },
      leftCheek: filled(-1),
      rightCheek: filled(1),
      mouth: {
        ...chewing({ x: -6, y: -2, scale: [0.4, 0.9] }, { x: 2, y: -5, scale: [0.62, 0.45] }),
        ...atEach(bites, (bite) => ({
          [bite - 6]: { x: -1.9, y: -4.3, pose: 8, scale: [0.6, 0.4], jump: true },
          [bite - 2]: { scale: 1.1 },
          [bite]: { pose: 1, scale: [0.5, 0.8], jump: true },
        })),
        ...atEach(swallows, (swallow) => ({
          [swallow]: { x: -1.9, y: -4.3, scale: [0.4, 0.6] },
          [swallow + 3]: still,
          [swallow + 7]: { scale: 1.1 },
        })),
        130: { scale: 0.966 },
      },
      face: {
        ...chewing({ x: 0, y: -80.6, turn: -1.2 }, { x: 0, y: -79, turn: 1.2 }),
        ...atEach(bites, (bite) => ({ [bite - 4]: { x: 0, y: -83, turn: 1 }, [bite]: { x: -2, y: -76, turn: -3 } })),
        ...atEach(swallows, (swallow) => ({ [swallow]: { y: -77, turn: 0 }, [swallow + 5]: { y: -83 } })),
        130: rest,
      },
    }),
);
const { leftHand, cookie, rightHand, leftForearm, rightForearm, glad, eyes: looking, ...behind } = her;

/** At each bite the cookie is a frame further, and smaller. */
const bite: ScriptOf<'Babycookieseat'> = (clip) => {
  const cookie = clip.child('cookie');
  cookie.goTo(cookie.currentFrame + 1);
};

/** She eats her cookie bite by bite. */
clip('Babycookieseat', {
  frames: 131,
  layers: [
    bites.map((bite) => crumbs('#E9A85C', -2, 16, bite)),
    [leftHand, cookie, rightHand, leftForearm, rightForearm, glad, looking],
    behind,
  ],
  scripts: {
    0: (clip, { state }) => {
      const wanted = state.currentBaby?.currentLabel;
      if (wanted === 'cookieE') clip.child('cookie').goTo('cookieE1');
      else if (wanted === 'cookieD') clip.child('cookie').goTo('cookieD1');
    },
    ...Object.fromEntries(bites.map((frame) => [frame, bite])),
    10: (clip, game) => {
      bite(clip, game);
      game.playEffect('eat', true);
    },
    62: (_, game) => game.stopEffect('eat'),
    76: (clip, game) => {
      bite(clip, game);
      game.playEffect('eat', true);
    },
    120: (_, game) => game.stopEffect('eat'),
    130: (clip, game) => {
      clip.stop();
      game.randomHint_Inside();
    },
  },
});
