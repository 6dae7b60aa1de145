/** The hamster, and before its wheel the dish of nuts with its face on it. */
import { centred, clip, figure, gone, named, part, pictures, rest, still } from '../../../library/index.ts';
import { crumbs } from '../../shared/crumbs.ts';
import { inTurn } from '../../shared/motions.ts';
import { cut, jointed, piece, squashed } from '../animal/pieces.ts';
import { shadow } from '../animal/shadow.ts';
import { ahead, closing, eyes, ground, onFood, shut } from './drawing.ts';
import { dwindling, eater } from './eating.ts';

pictures({
  fdff: cut('_267', -57.5, -48.5), // head
  fdffcopy: cut('_395', -62.5, -48.5), // with full cheeks
});

eyes('hamsterEyes', 'brown', [3, -18], [-29, -18], 0.29, 0.88);

/** An arm turns about its shoulder. */
const paw = () => jointed(piece('hamsterPaw', -6.5, -7), 16, -1);

/** The ears carry the head, whose drawings take turns. */
const hamster = figure(
  {
    nearPaw: paw().at(14.5, 25.7, { turn: -12 }),
    farPaw: paw().at(-33.5, 26.5, { scale: squashed(0.75, 1), turn: 12, flip: true }),
    eyes: part('hamsterEyes', 0, 0, ahead),
    head: part('fdff'),
    ears: jointed(piece('hamsterEars', -46.5, -51.5), -8, 14),
    body: jointed(piece('_266', -40, -20), 0, ground),
    shadow: shadow(4, ground - 1, 108),
  },
  { nearPaw: 'body', farPaw: 'body', eyes: 'ears', head: 'ears' },
);

clip('hamster', { layers: hamster.parts });

const dish = piece('_394', -26.5, -31);

dwindling(
  'hamsterFood',
  [piece('_396', -21.5, -51.5), piece('_397', -21.5, -45.5), piece('lastNuts', -21.5, -37.5)].map((heap) => [dish, heap]),
  shadow(0, 0, 54),
);

const food = part('hamsterFood', -80, ground + 5, { scale: 1.5 });
const wheel = jointed(piece('hamsterWheel', -44, -90.5), 0, 0).at(-103, ground - 10, { scale: 0.21 });

/** The hamster's food as the question shows it, where it will find it. */
clip('Symbol119', { layers: [food, wheel] });

const bite = 9;

const { nearPaw, farPaw, eyes: pairOfEyes, head, ...behind } = hamster.parts;

const nibbler = figure(
  {
    nearPaw,
    farPaw,
    nut: centred('hazelnut', -14, 10, { scale: 0.3 }),
    ...named({ food }),
    eyes: pairOfEyes,
    head: head.on([0, 19], [38, 39]),
    fullHead: jointed(part('fdffcopy'), -10, -20).on([20, 37]),
    ...behind,
  },
  { ...hamster.glue, nut: 'body', fullHead: 'ears' },
);

const nibbling = nibbler.smooth({
  ears: {
    3: { x: -6, y: 12, turn: 5 },
    8: { x: -15, y: 14, turn: -7 },
    10: still,
    17: { x: -7, y: 13, turn: 3 },
    ...inTurn(17, 5, 2, { y: 15.5, turn: 0 }, { y: 13.5 }),
    31: { y: 12, turn: 7 },
    35: { y: 14, turn: -5 },
    39: rest,
  },
  nut: {
    0: gone,
    [bite]: { x: -58, y: 17, scale: 0.25, turn: 14 },
    11: { x: -54, y: 10 },
    14: { x: -31, y: 5 },
    17: { x: -14, y: 9, scale: 0.28, turn: -10 },
    22: { y: 7, scale: 0.22 },
    27: { y: 4, scale: 0.1 },
    28: gone,
  },
  fullHead: {
    20: { scale: [0.93, 1] },
    28: { scale: [1.07, 1] },
    ...inTurn(28, 3, 2, { scale: [1.02, 1.03] }, { scale: [1.08, 0.98] }),
    37: { scale: [0.94, 1] },
  },
  eyes: { 2: onFood, 14: ahead, 26: closing, 27: shut, 36: closing, 37: ahead },
  nearPaw: { 3: still, 9: { x: 6, y: 27, turn: 6 }, 17: { x: 8, y: 23, turn: 36 }, 27: { x: 6, y: 21, turn: 42 }, 33: rest },
  // one round scoop: down, out to the dish, up to the mouth and back to the belly
  farPaw: {
    1: still,
    8: { x: -33, y: 29, scale: squashed(1.15, 1), turn: 190 },
    [bite]: { turn: 198 },
    11: { turn: 222 },
    14: { y: 27, scale: squashed(0.9, 1), turn: 275 },
    17: { x: -32, y: 23, turn: 326 },
    27: { x: -31, y: 21, turn: 320 },
    33: { x: -33.5, y: 26.5, scale: squashed(0.75, 1), turn: 372 },
  },
  body: {
    3: { skew: [2, 0] },
    9: { scale: squashed(1.01, 0.98), skew: [-8, 0] },
    17: { scale: squashed(0.99, 1.02), skew: [1, 0] },
    22: rest,
  },
});

/** It takes a nut from the dish, holds it in both paws and stuffs it into its cheeks. */
eater('hamstercopy', {
  frames: 40,
  bite: bite,
  munching: 'catEat',
  layers: [crumbs('#C98548', -14, 8, 18), nibbling, wheel],
});
