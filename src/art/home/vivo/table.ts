/** What Vivo does sitting down, and how she gets onto the front table and off the back table. */

import {
  type Change,
  clip,
  figure,
  gone,
  type Keys,
  moving,
  type Pair,
  type Part,
  part,
  rest,
  shape,
  stepOf,
  still,
} from '../../../library/index.ts';
import { breathing, seated } from '../../cast/vivo/sitting.ts';
import { caring } from '../../shared/concern.ts';
import { crumbs } from '../../shared/crumbs.ts';
import { pointIn } from '../../shared/geometry.ts';
import { again, inTurn, toAndFro } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';

/** She watches something. */
clip('cattablewatch', {
  frames: 30,
  layers: seated
    .with({
      mouth: seated.parts.mouth.by(0, 0, { pose: 2 }),
      eyes: part('cateyewatch', -31.8, -18.9, { scale: 1.167, turn: 5.8 }),
    })
    .moving({ face: toAndFro(30, (amount) => ({ y: -32.6 - amount })), body: breathing.body }),
});

/** She looks up at Rilou, who cries. */
clip('vivoSitsConcerned', {
  frames: 30,
  layers: seated
    .with({
      mouth: seated.parts.mouth.by(0, 0, { pose: 4 }),
      eyes: part('vivoConcernedEyes', -31.8, -18.9, { scale: 1.167, turn: 5.8 }),
    })
    .moving({ ...breathing, face: toAndFro(30, (amount) => ({ y: -34.6, turn: 11 + 1.5 * amount })) }),
});
caring('vivoSits', 'cattablenormal', 'vivoSitsConcerned');

const fur = (x: number, y: number, radius: number) =>
  ({
    radial: [x, y, 0, x, y, radius],
    stops: [
      [0, '#FFFFFF'],
      [0.4, '#F6F3FC'],
      [0.72, '#DBD5EB'],
      [1, '#B3A9D1'],
    ],
  }) as const;

/** Her back leg as she sits up. */
clip('catlegback', {
  layers: [
    shape('M-13 19C-21 19-21 8.5-13 7.7-4 7 5 7.3 10 10 14 13 13 19 6.5 19Z', '#F6F3FC'),
    shape('M-16 0C-17-16-5-26 9-25 25-24 35-13 35 1 35 13 26 20 13 20H-5C-12 16-15.5 8-16 0Z', fur(3, -10, 35)),
  ],
});

/** Her body as she sits up, with collar and bell. */
clip('body', {
  layers: [
    shape('M-29.8-9.8A6.3 6.3 0 1 0-17.2-9.8A6.3 6.3 0 1 0-29.8-9.8Z', '#FFC94A'),
    shape('M-42.5-30C-33.5-17 3.5-17 16.5-36L22-30C9.5-8-34.5-8-45-22Z', '#E5485C'),
    shape(
      'M-40-33C-47-19-49 1-45 17-42 32-30 37-10 37H25C41 37 48 29 47 15 46-5 33-19 17-35 5-49-32-49-40-33Z',
      fur(-13, -11, 58),
    ),
  ],
});

const upright = figure(
  {
    mouth: seated.parts.mouth,
    eyes: seated.parts.eyes,
    face: seated.parts.face,
    nearFront: part('legfront', -17.8, 61.9),
    nearBack: part('catlegback', 6.6, 66.4, { scale: 0.9 }),
    farFront: part('legfront', -40, 60.3),
    body: part('body', -11.5, 44.8),
    tail: seated.parts.tail,
    farBack: part('catlegback', -7.3, 61.6, { scale: 0.9, turn: 6.7 }),
    shadow: part('shodow111111', -8, 83),
  },
  seated.glue,
);

/** She sits up straight, just landed. */
clip('cattablenormalup', {
  frames: 30,
  layers: upright.moving({ ...breathing, body: toAndFro(30, (amount) => ({ y: 44.8 - 0.4 * amount })) }),
});

/** The fish cookie, as large as on the plate, with a point of it at a place. */
function fish([x, y]: Pair, point: Pair, turn: number): Part {
  const turned = part('fishcoockiecopy', 0, 0, { scale: 1.4, turn, pose: 0 });
  const [across, down] = pointIn(turned.transform.matrix, point);
  return turned.at(x - across, y - down);
}
/** Beside her collar, its tail up at her cheek: the less is left, the closer. */
const heldFish = (bites: number): Part => fish([5 * bites - 70, 30 - 2 * bites], [0, 0], -62).by(0, 0, { pose: bites });

/** Her front paw from her shoulder to where it holds the fish, below its head. */
function holding(fish: Part): Part {
  const [shoulderX, shoulderY] = [-28, 50];
  const [x, y] = pointIn(fish.transform.matrix, [-12, 11]);
  const [across, down] = [x - shoulderX, y - shoulderY];
  return part('legfront', shoulderX, shoulderY, {
    turn: (Math.atan2(-across, down) * 180) / Math.PI,
    scale: [1, Math.max(0.8, Math.hypot(across, down) / 33)],
    about: [-5, -17.3],
  });
}

const eating = figure(
  {
    paw: holding(heldFish(0)),
    cookie: heldFish(0),
    ...seated.parts,
    body: part('_80', -62.2, -23.3, { scale: 0.74 }),
  },
  seated.glue,
);

/** The frames at which she bites; the last piece goes in whole. Then she chews, her eyes shut, until she bites again. */
const bites = [11, 42, 76, 106];
/** The fish at each bite: where her teeth meet is in her mouth. */
const bitten = [13, 4, -5, -8].map((x) => fish([-43, 22], [x, 0], -34));
const atEachBite = (keys: (bite: number, chewed: number, index: number) => Keys): Keys =>
  Object.assign({}, ...bites.map((bite, index) => keys(bite, (bites[index + 1] ?? 140) - 11, index)));
/** Keyframes that take turns while she chews. */
const chewing = (bite: number, chewed: number, ...changes: readonly Change[]): Keys =>
  inTurn(bite + 2, Math.floor((chewed - bite - 3) / 5), 5, ...changes);

/** She eats the fish cookie out of one paw, from its tail to its head. */
clip('cattableeat', {
  frames: 130,
  layers: [
    bites.map((bite) => crumbs('#F2A65A', -44, 33, bite)),
    eating.moving({
      face: {
        ...atEachBite((bite, chewed) => ({
          [bite - 11]: rest,
          [bite - 5]: { x: -25.8, y: -35.3, turn: 9.2, ease: 1 },
          [bite]: { x: -42.2, y: -23.9, turn: -0.2, ease: -1 },
          [bite + 2]: still,
          ...chewing(bite, chewed, { x: -30, y: -31.4, turn: 5 }, { x: -30, y: -33.2, turn: 6.6 }),
        })),
        129: rest,
      },
      eyes: { ...atEachBite((bite) => ({ [bite - 11]: { pose: 0 }, [bite + 3]: { pose: 8 } })), 124: { pose: 0 } },
      mouth: {
        ...atEachBite((bite, chewed) => ({
          [bite - 6]: { pose: 2, scale: [1.137, 1.17], jump: true },
          [bite]: { pose: 0, jump: true },
          ...chewing(bite, chewed, { scale: [1.28, 1.02] }, { scale: [1, 1.3] }),
        })),
        129: rest,
      },
      paw: {
        ...atEachBite((bite, _, index) => ({
          [bite - 7]: still,
          [bite]: holding(bitten[index] as Part),
          [bite + 2]: still,
          [bite + 8]: holding(heldFish(index + 1)),
        })),
        // nothing is left: she stands on it again
        114: { x: -23, y: 44.6, turn: 0, scale: 1, ease: 1 },
      },
      tail: again([0, 65], { 0: rest, 8: { turn: 12, ease: 1 }, 16: rest }),
      cookie: atEachBite((bite, _, index) => ({
        [bite - 7]: still,
        [bite]: (bitten[index] as Part).by(0, 0, { pose: index + 1 }),
        [bite + 2]: still,
        [bite + 8]: heldFish(index + 1),
      })),
    }),
  ],
  scripts: {
    9: (_, game) => game.playEffect('catEat', true),
    64: (_, game) => {
      game.stopEffect('catEat');
    },
    74: (_, game) => game.playEffect('catEat', true),
    129: (clip, game) => {
      clip.stop();
      game.stopEffect('catEat');
      game.catAteCookie();
    },
  },
});

const { mouth, eyes, face, ...her } = seated.with({
  eyes: part('mirseleye', -31.8, -18.9, { scale: 1.167, turn: 5.8, inStep: 14 }),
  body: part('Symbol32', -11.3, 84.3),
}).parts;

/** She sinks down on her haunches, bends down to the left, and straightens up again. */
const bending = {
  face: { 0: { y: -28.5 }, 6: { x: -67.8, y: -15.3, turn: -5.8, ease: 1 }, 8: still, 14: rest },
  body: {
    0: { scale: [1.07, 0.9] },
    6: { x: -9.3, y: 85.8, scale: [1.02, 1.12], skew: [-17.1, -9.7], ease: 1 },
    8: still,
    14: rest,
  },
  tail: { 6: { x: -5, y: 55.4, turn: 4.1 }, 14: rest },
} satisfies Record<string, Keys>;

/** The toy monkey in her mouth. */
const held = part('monkey01copy', -32.8, 44, { scale: 2.6, skew: [95.2, -84.8] });

/** She picks up the toy monkey beside her. */
clip('cattablenormalcopy', {
  frames: 15,
  layers: figure(
    {
      mouth,
      held,
      eyes,
      face,
      toy: part('monkey01copy', -178, 26, { scale: 2.6, flip: true }),
      toyShadow: part('_7', -214, 68, { scale: [0.16, 0.206] }),
      ...her,
    },
    seated.glue,
  ).moving({
    ...bending,
    toy: { 5: still, 7: { x: -70, y: 46, skew: [50, 230] }, 8: gone },
    toyShadow: { 7: gone },
    held: { 0: gone, 8: { x: -56, y: 56, skew: [76, -104] }, 14: rest },
  }),
  scripts: {
    14: (clip, { state }) => {
      clip.stop();
      state.currentCat?.goTo('jump_down');
    },
  },
});

/** On the floor again, she puts the toy monkey down where it then stands and claps. */
clip('cattablenormalcopy2', {
  frames: 15,
  layers: figure({ mouth, held: held.by(0, 2, { scale: 2.4 }), eyes, face, ...her }, seated.glue).moving({
    ...bending,
    held: {
      6: { x: -56, y: 56, skew: [80.2, -99.8], ease: 1 },
      7: { x: -82, y: 38, skew: [60, -120] },
      8: { x: -116, y: 14, skew: [24, -156] },
      9: gone,
    },
  }),
  scripts: {
    9: (_, game) => {
      const monkey = stepOf<'Level1'>(game)?.child('monkey2');
      if (!monkey) return;
      monkey.visible = true;
      monkey.goTo(1);
      game.playEffect('monkeyToy', true);
    },
    14: finish('catDropToy'),
  },
});

/** From the floor up onto the front table, towards the viewer. */
clip('katyjumpontablecopy', {
  frames: 22,
  layers: [
    moving(part('catyjumpstill', -17.7, 4.8, { scale: 0.389, inStep: 0 }), {
      4: still,
      17: { x: -60.9, y: 37.3, scale: 0.7 },
      20: gone,
    }),
    part('cattablenormalup', -54.3, 38.4, { scale: 0.599, turn: 0.2, inStep: 0 }).on([20, 20]),
  ],
  scripts: {
    2: (_, game) => game.playEffect('jump'),
    21: finish('catOnTable'),
  },
});

/** From the back table down to the floor, with the toy monkey in her mouth. */
clip('katyjumpontablecopy3', {
  frames: 22,
  layers: moving(part('standjumpmachinecopy3', 0, 0, { scale: 0.72, inStep: 0 }), {
    // she turns to where she leaps, and back
    1: still,
    2: { scale: [0.5, 0.72] },
    3: { scale: [-0.5, 0.72], jump: true },
    4: { scale: [-0.72, 0.72] },
    6: still,
    17: { x: 85.2, y: 154, scale: [-0.763, 0.763] },
    18: { scale: [-0.53, 0.763] },
    19: { scale: [0.53, 0.763], jump: true },
    20: { scale: 0.763 },
    21: gone,
  }),
  scripts: {
    8: (_, game) => game.playSound('jumpSound'),
    21: finish('catOnFloor'),
  },
});
