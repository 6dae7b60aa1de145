/** The blue tit, and the feeder from which its seeds spill. */
import { centred, clip, figure, gone, part, pictures, poses, rest, shape, still } from '../../../library/index.ts';
import { crumbs } from '../../shared/crumbs.ts';
import { again, inTurn } from '../../shared/motions.ts';

import { actScripts } from '../animal/act.ts';
import { cut, jointed, piece } from '../animal/pieces.ts';
import { shadow } from '../animal/shadow.ts';
import { ahead, blink, eyes, ground, onFood } from './drawing.ts';
import { passes } from './eating.ts';

pictures({
  fdf3: cut('_268', -49.5, -48.5), // head
  birdbody_12: cut('_270', -40.5, -17.5),
  Mc_Cock_Wings_12: cut('_269', 1, 1.5),
  fdf: cut('_271', 23.5, -21.5), // tail
  Symbol117: cut('Bitmap72', -44.5, -6), // the feeder, which hangs from its origin
  Symbol120: cut('_404', -23.5, -10.5), // a heap of seeds
});

eyes('birdEyes', 'brown', [-10, -18], [-36, -20], 0.28, 0.72);

const [beakShut, beakOpen] = [part('_273', -53.5, -52, { scale: 0.5 }), part('_274', -55.5, -52, { scale: 0.5 })];

/** The head while it pecks. */
poses('fdf3copy', 4, { 0: beakShut, 1: beakShut, 2: beakOpen, 3: beakOpen });

const seed = (colour: string) => [
  shape('M-1.6-.4Q-1.4-1.8-.2-2.2Q0-.8-1.6-.4Z', '#FFFBEA'),
  shape('M0-3.2C3.4-2.6 3.4 3 0 3.2C-3.4 3-3.4-2.6 0-3.2Z', colour),
];

/** A light grain of millet and a dark one. */
clip('fdfdferfecopy', { layers: seed('#FFE9A0') });
clip('fdfdferfe', { layers: seed('#D99A3E') });

/** Seeds lie around the heap evenly and without rows; every third is dark. */
const strewn = Array.from({ length: 54 }, (_, index) => {
  const [angle, distance] = [index * 2.4, Math.sqrt((index + 26) / 80)];
  const [x, y] = [36 * distance * Math.cos(angle), 6.5 * distance * Math.sin(angle)];
  return part(index % 3 === 2 ? 'fdfdferfe' : 'fdfdferfecopy', x, y + 1, { scale: 0.28, turn: index * 67 });
});

clip('spiltSeeds', { layers: [part('Symbol120'), strewn] });

/** The bird's food as the question shows it: somebody has lost two feathers. */
clip('feederWithFeathers', {
  layers: [
    centred('feather', -61, -40, { scale: 0.23, turn: 8 }),
    centred('feather', -146, -35, { scale: 0.16, turn: -16, flip: true }),
    part('spiltSeeds', -70, 56, { scale: 1.6 }),
    part('Symbol117', -104, -80, { scale: 1.3 }),
  ],
});

const wing = () => jointed(part('Mc_Cock_Wings_12'), 8, 9);

/** The crest carries the head, whose drawings take turns. */
const bird = figure(
  {
    seed: part('fdfdferfe', -49, -3.5, { scale: 0.8, turn: 20 }),
    eyes: part('birdEyes', 0, 0, ahead),
    head: part('fdf3').on([0, 4], [37, 51]),
    peckingHead: part('fdf3copy', 0, 0, { inStep: 0 }).on([5, 36]),
    crest: jointed(piece('birdCrest', -25, -59), -10, 2),
    nearWing: wing(),
    body: jointed(part('birdbody_12'), 0, 20),
    farWing: wing().at(2, 5),
    tail: jointed(part('fdf'), 29, 19),
    feet: jointed(piece('_272', -22, 32.5), 0, ground),
    shadow: shadow(-2, ground - 1, 78),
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

const frames = 52;
const pecks = [10, 17, 22, 29];

const flap = (lift: number) => ({ 37: still, ...inTurn(37, 4, 3, { turn: lift }, { turn: -8 }), 51: rest }) as const;

/** It tips forward and pecks, comes up with a seed, swallows it and flutters. On a card it is held at frame 0. */
clip('birdcopy', {
  frames: frames,
  layers: [
    [10, 22].map((frame) => crumbs('#F2C66E', -62, 46, frame)),
    bird.smooth({
      body: {
        3: { turn: 5 },
        ...again(pecks, { 0: { x: -2, y: 22, turn: -32 }, 2: { x: -1, y: 21, turn: -24 } }),
        36: { x: 0, y: 20, turn: 6 },
        40: { y: 21, turn: 2, scale: [1.03, 0.96] },
        44: { y: 17, turn: 0, scale: [0.98, 1.04] },
        51: rest,
      },
      feet: { 3: still, 10: { skew: [-8, 0] }, 31: still, 36: rest },
      crest: {
        4: still,
        ...again(pecks, { 0: { x: -14, y: 5, turn: -16 }, 2: { x: -12, y: 3, turn: -8 } }),
        37: { x: -10, y: 2, turn: 12 },
        42: { turn: -3 },
        51: rest,
      },
      seed: { 0: gone, 29: { alpha: 1 }, 36: still, 39: { x: -38, y: -5, scale: 0.5 }, 40: gone },
      eyes: { 2: onFood, 33: ahead, ...blink(39) },
      nearWing: flap(-76),
      farWing: flap(-100),
      tail: { ...again(pecks, { 0: { turn: 4 }, 2: { turn: -10 } }), 38: { turn: 7 }, 46: { turn: 9 }, 51: rest },
    }),
  ],
  // the question has started the sound of pecking
  scripts: { ...actScripts(frames, passes), 37: (_, game) => game.stopEffect('birdEat') },
});
