/** The blue tit, and the feeder from which its seeds spill. */
import { clip, figure, gone, part, pictures, poses, rest, shape, still } from '../../../library/index.ts';
import { again, inTurn } from '../../shared/motions.ts';
import { stopEffect } from '../../shared/scripts.ts';
import { actScripts } from '../animal/act.ts';
import { cut, jointed, piece } from '../animal/pieces.ts';
import { shadow } from '../animal/shadow.ts';
import { ahead, blink, eyes, GROUND, onFood } from './drawing.ts';
import { crumbs, PASSES } from './eating.ts';

pictures({
  fdf3: cut('_268', -49.5, -48.5), // head
  birdbody_12: cut('_270', -40.5, -17.5),
  Mc_Cock_Wings_12: cut('_269', 1, 1.5),
  fdf: cut('_271', 23.5, -21.5), // tail
  Symbol117: cut('Bitmap72', -44.5, -6), // the feeder, which hangs from its origin
  Symbol120: cut('_404', -23.5, -12), // a heap of seeds
});

eyes('birdEyes', 'brown', [-10, -18], [-36, -20], 0.28, 0.72);

const [beakShut, beakOpen] = [part('_273', -53.5, -52, { scale: 0.5 }), part('_274', -55.5, -52, { scale: 0.5 })];

/** The head while it pecks. */
poses('fdf3copy', 4, { 0: beakShut, 1: beakShut, 2: beakOpen, 3: beakOpen });

const seed = (stripe: string, husk: string) => [
  shape('M0-2.8C.7-1.4 .7 1.4 0 2.6C-.7 1.4-.7-1.4 0-2.8Z', stripe),
  shape('M0-4C3.2-1.8 3.8 3.6 0 3.8S-3.2-1.8 0-4Z', husk),
];

/** A light seed and a dark one. */
clip('fdfdferfecopy', { layers: seed('#D9A45E', '#FFE9A0') });
clip('fdfdferfe', { layers: seed('#FFF6D8', '#54465A') });

/** Seeds lie around the heap as in a sunflower, evenly and without rows; every third is dark. */
const strewn = Array.from({ length: 54 }, (_, index) => {
  const [angle, distance] = [index * 2.4, Math.sqrt((index + 26) / 80)];
  const [x, y] = [36 * distance * Math.cos(angle), 6.5 * distance * Math.sin(angle)];
  return part(index % 3 === 2 ? 'fdfdferfe' : 'fdfdferfecopy', x, y + 1, { scale: 0.38, turn: index * 67 });
});

clip('spiltSeeds', { layers: [part('Symbol120'), strewn] });

const wing = () => jointed(part('Mc_Cock_Wings_12'), 8, 9);

/** The crest carries the head, whose drawings take turns. */
const bird = figure(
  {
    seed: part('fdfdferfe', -46, -3, { scale: 1.1, turn: 20 }),
    eyes: part('birdEyes', 0, 0, ahead),
    head: part('fdf3').on([0, 4], [37, 51]),
    peckingHead: part('fdf3copy', 0, 0, { inStep: 0 }).on([5, 36]),
    crest: jointed(piece('birdCrest', -25, -59), -10, 2),
    nearWing: wing(),
    body: jointed(part('birdbody_12'), 0, 36),
    farWing: wing().at(2, 5),
    tail: jointed(part('fdf'), 29, 19),
    feet: piece('_272', -22, 32.5),
    shadow: shadow(-2, GROUND - 1, 78),
  },
  {
    seed: 'crest',
    eyes: 'crest',
    head: 'crest',
    peckingHead: 'crest',
    crest: 'body',
    nearWing: 'body',
    farWing: 'body',
    tail: 'body',
  },
);

const FRAMES = 52;
const PECKS = [10, 17, 22, 29];

const flap = (lift: number) => ({ 37: still, ...inTurn(37, 4, 3, { turn: lift }, { turn: -8 }), 51: rest }) as const;

/** It tips forward and pecks, comes up with a seed, swallows it and flutters. On a card it is held at frame 0. */
clip('birdcopy', {
  frames: FRAMES,
  layers: [
    [10, 22].map((frame) => crumbs('#F2C66E', -68, 44, frame)),
    bird.smooth({
      body: {
        3: { turn: 5 },
        ...again(PECKS, { 0: { turn: -47 }, 2: { turn: -33 } }),
        36: { turn: 6 },
        40: { y: 36, turn: 2, scale: [1.03, 0.96] },
        44: { y: 33, turn: 0, scale: [0.98, 1.04] },
        51: rest,
      },
      crest: { 4: still, 10: { turn: -6 }, 29: still, 37: { turn: 12 }, 42: { turn: -3 }, 51: rest },
      seed: { 0: gone, 29: { alpha: 1 }, 36: still, 39: { x: -38, y: -5, scale: 0.5 }, 40: gone },
      eyes: { 2: onFood, 33: ahead, ...blink(39) },
      nearWing: flap(-76),
      farWing: flap(-100),
      tail: { ...again(PECKS, { 0: { turn: 4 }, 2: { turn: -10 } }), 38: { turn: 7 }, 46: { turn: 9 }, 51: rest },
    }),
  ],
  // the question has started the sound of pecking
  scripts: { ...actScripts(FRAMES, PASSES), 37: (_, game) => stopEffect(game, 'birdEat') },
});
