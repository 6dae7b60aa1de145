/** The hamster, and its dish of nuts before the wheel. */
import { centred, clip, figure, gone, named, part, pictures, rest, still } from '../../../library/index.ts';
import { inTurn } from '../../shared/motions.ts';
import { cut, jointed, piece, squashed } from '../animal/pieces.ts';
import { shadow } from '../animal/shadow.ts';
import { ahead, closing, eyes, GROUND, onFood, shut } from './drawing.ts';
import { crumbs, dwindling, eater } from './eating.ts';

pictures({
  fdff: cut('_267', -57.5, -48.5), // head
  fdffcopy: cut('_395', -62.5, -48.5), // with full cheeks
});

eyes('hamsterEyes', 'brown', [3, -18], [-29, -18], 0.29, 0.88);

const paw = () => jointed(piece('hamsterPaw', -6.5, -7), 0, 0);

/** The ears carry the head, whose drawings take turns. */
const hamster = figure(
  {
    nearPaw: paw().at(-1, 30, { turn: -12 }),
    farPaw: paw().at(-22, 30, { scale: squashed(0.75, 1), turn: 12, flip: true }),
    eyes: part('hamsterEyes', 0, 0, ahead),
    head: part('fdff'),
    ears: jointed(piece('hamsterEars', -46.5, -51.5), -8, 14),
    body: jointed(piece('_266', -40, -20), 0, GROUND),
    shadow: shadow(4, GROUND - 1, 108),
  },
  { nearPaw: 'body', farPaw: 'body', eyes: 'ears', head: 'ears' },
);

clip('hamster', { layers: hamster.parts });

const dish = piece('_394', -24.5, -20.5);

dwindling(
  'hamsterFood',
  [piece('_396', -21.5, -42), piece('_397', -21.5, -35), piece('lastNuts', -21.5, -27)].map((heap) => [dish, heap]),
  shadow(0, 0, 54),
);

const wheel = () => jointed(piece('hamsterWheel', -44, -90.5), 0, 0);

/** The hamster's food as the question shows it. */
clip('Symbol119', { layers: [part('hamsterFood', 20, 0, { scale: 1.1, pose: 0 }), wheel().at(-18, -7, { scale: 0.185 })] });

const BITE = 9;

const { nearPaw, farPaw, eyes: pairOfEyes, head, ...behind } = hamster.parts;

const nibbler = figure(
  {
    nearPaw,
    farPaw,
    nut: centred('hazelnut', -14, 10, { scale: 0.3 }),
    eyes: pairOfEyes,
    head: head.on([0, 19], [38, 39]),
    fullHead: jointed(part('fdffcopy'), -10, -20).on([20, 37]),
    ...behind,
  },
  { ...hamster.glue, nut: 'ears', fullHead: 'ears' },
);

const nibbling = nibbler.smooth({
  ears: {
    3: { x: -6, y: 12, turn: 5 },
    8: { x: -42, y: 20, turn: -22 },
    10: { y: 22 },
    15: { x: -7, y: 13, turn: 3 },
    ...inTurn(15, 6, 2, { y: 15.5, turn: 0 }, { y: 13.5 }),
    31: { y: 12, turn: 7 },
    35: { y: 14, turn: -5 },
    39: rest,
  },
  nut: { 0: gone, [BITE]: { turn: 20 }, 17: { turn: -10 }, 22: { y: 8, scale: 0.22 }, 27: { y: 4, scale: 0.1 }, 28: gone },
  fullHead: {
    20: { scale: [0.93, 1] },
    28: { scale: [1.07, 1] },
    ...inTurn(28, 3, 2, { scale: [1.02, 1.03] }, { scale: [1.08, 0.98] }),
    37: { scale: [0.94, 1] },
  },
  eyes: { 2: onFood, 14: ahead, 26: closing, 27: shut, 36: closing, 37: ahead },
  nearPaw: { 10: still, 15: { x: -4, y: 14, turn: 40 }, 27: { x: -6, y: 11 }, 32: rest },
  farPaw: { 10: still, 15: { x: -23, y: 14, turn: -40 }, 27: { x: -21, y: 11 }, 32: rest },
  body: {
    3: { skew: [2, 0] },
    9: { scale: squashed(1.03, 0.92), skew: [-22, 0] },
    15: { scale: squashed(0.99, 1.02), skew: [1, 0] },
    20: rest,
  },
});

/** It takes a nut from the dish, holds it in both paws and stuffs it into its cheeks. */
eater('hamstercopy', {
  frames: 40,
  bite: BITE,
  munching: 'catEat',
  layers: [
    crumbs('#C98548', -14, 8, 18),
    named({ food: part('hamsterFood', -66, GROUND + 4) }),
    nibbling,
    wheel().at(-86, GROUND - 12),
  ],
});
