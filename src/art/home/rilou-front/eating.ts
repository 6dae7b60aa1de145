/** Rilou from the front, eating her cookie: several bites, each chewed with full cheeks and her mouth shut. */

import {
  type Change,
  clip,
  gone,
  type Keys,
  named,
  type Pair,
  part,
  poses,
  type ScriptOf,
  shape,
  smooth,
  still,
} from '../../../library/index.ts';
import type { Thing } from '../../cast/rig/person.ts';
import { type Hand, hanging, type Pose, rilou } from '../../cast/rilou/at-home.ts';
import { eyesOf } from '../../cast/rilou/expression.ts';
import { crumbs } from '../../shared/crumbs.ts';
import { matrixAbout, pointIn } from '../../shared/geometry.ts';
import { inTurn, type Track } from '../../shared/motions.ts';
import { received } from '../../shared/receiving.ts';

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
const atEach = <Key>(frames: readonly number[], keys: (frame: number, index: number) => Track<Key>): Track<Key> =>
  Object.assign({}, ...frames.map(keys));

/** When she is done with a bite: she opens her mouth again, or swallows. */
const chewed = (bite: number): number =>
  Math.min(...[...bites.map((next) => next - 7), ...swallows].filter((frame) => frame > bite));
/** Keyframes that take turns while she chews a bite, or each of them. */
const chewingOn = <Key>(bite: number, ...keys: readonly Key[]): Track<Key> =>
  inTurn(bite - 1, Math.floor((chewed(bite) - bite) / 5), 5, ...keys);
const chewing = <Key>(...keys: readonly Key[]): Track<Key> => atEach(bites, (bite) => chewingOn(bite, ...keys));

/** A full cheek on one side. She chews each bite in one cheek, and the next one in the other. */
function filled(side: 1 | -1): Thing {
  const cheek = part('fullCheeks', side * cheekAt.x, cheekAt.y, { pose: (side + 1) / 2 });
  const keys: Keys = {
    0: gone,
    ...atEach<Keys[number]>(
      bites.filter((_, index) => index % 2 === (side + 1) / 2),
      (bite) => ({
        [bite]: { x: 50 * side, scale: 0.8, alpha: 0 },
        ...chewingOn<Change>(bite, { x: cheekAt.x * side, scale: [1.12, 1.06], alpha: 1 }, { scale: [1, 1.12] }),
        [chewed(bite)]: still,
        [chewed(bite) + 5]: { x: 50 * side, scale: 0.8, alpha: 0 },
        [chewed(bite) + 6]: gone,
      }),
    ),
  };
  return { shows: smooth(cheek, keys), on: 'head', behind: 'eyes' };
}

const mouth = smooth(part('Babymouth01_1', -1.9, -4.3, { scale: 0.966, pose: 1 }), {
  ...chewing<Change>({ x: -6, y: -2, scale: [0.4, 0.9] }, { x: 2, y: -5, scale: [0.62, 0.45] }),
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
});

/** Where each bite is taken, from the cookie's middle: its right end is eaten first. */
const bitten: readonly Pair[] = [
  [30, 0],
  [14, 0],
  [0, 0],
  [-16, 4],
  [-34, 14],
];
/** Her hand, from the cookie's middle, and how it is turned while the cookie is upright. */
const [atCookie, upright] = [[-38, 45], -170] as const;
/** It holds a point of the cookie somewhere. */
function holding(point: Pair, at: Pair, turn = 0): Hand {
  const [x, y] = pointIn(matrixAbout(point, at, [turn, turn]), atCookie);
  return [-x, y, upright + turn, 'holding'];
}

/** After so many bites. */
const held = (bites: number) => holding([0, 0], [6 * bites - 20, 54 - 3 * bites]);

/** She looks at it with open eyes. */
const atIt = eyesOf('Rilou4st4rtabledo', 0);
const her = rilou({
  poses: {
    ...chewing<Pose>({ tilt: -1, duck: 1 }, { tilt: 1, duck: 2 }),
    ...atEach<Pose>(bites, (bite) => ({ [bite - 4]: { tilt: 1, duck: -2 }, [bite]: { tilt: -3, duck: 5 } })),
    ...atEach<Pose>(swallows, (swallow) => ({ [swallow]: { duck: 4 }, [swallow + 5]: { duck: -2 } })),
    130: {},
  },
  // it goes on like that when nothing is left
  left: {
    0: held(0),
    ...atEach(bites, (bite, index) => {
      const inMouth = holding(bitten[index] as Pair, [-2, 2], -24);
      return {
        [bite - 7]: held(index),
        [bite - 1]: inMouth,
        [bite + 2]: inMouth,
        [bite + 8]: held(index + 1),
      };
    }),
    118: holding([0, 0], [-20, 68]),
  },
  right: { 0: hanging },
  on: { left: 'ground' },
  eyes: {
    0: atIt,
    ...atEach(bites, (bite) => ({ [bite - 7]: atIt, [bite + 2]: 'squeezed' as const })),
    ...atEach(swallows, (swallow) => ({ [swallow]: 'shut' as const, [swallow + 5]: atIt })),
  },
  mouth: { 0: mouth },
  inFront: ['leftHand'],
  things: {
    cookie: {
      shows: named({ cookie: part('cookiescopy', -atCookie[0], -atCookie[1], { scale: 0.5 }).on([received, 130]) }),
      on: 'leftHand',
      turned: upright,
      behind: 'leftHand',
    },
    leftCheek: filled(-1),
    rightCheek: filled(1),
  },
});

/** At each bite the cookie is a frame further, and smaller. */
const bite: ScriptOf<'Babycookieseat'> = (clip) => {
  const cookie = clip.child('cookie');
  cookie.goTo(cookie.currentFrame + 1);
};

/** She eats her cookie bite by bite. */
clip('Babycookieseat', {
  frames: 131,
  layers: [bites.map((bite) => crumbs('#E9A85C', -2, 16, bite)), her],
  scripts: {
    [received]: (clip, { state }) => {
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
