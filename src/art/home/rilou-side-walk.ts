/** Rilou runs in at the door with little steps. */
import { clip, cut, figure, gone, type Keys, masked, moving, part, rest, shape } from '../../library/index.ts';
import { acting } from './rilou-side.ts';

/** Her dress without the legs: her standing body down to its scalloped hem. */
clip('rilouSideDress', {
  layers: masked(
    cut(
      'M-83-257H83V-100H-83ZM-64.6-107.9c35.5 14.2 89.5 14.2 129.2 0 3.6.7 3.6 7.1 4.3 12.8 2.1 13.5-8.5 21.3-19.9 19.9-7.1 4.3-17 5.7-25.6 2.1-7.8 5-19.2 5-24.1 0-5.7 5-17 5-24.1 0-8.5 3.6-17 2.1-22.7-2.1-11.4 1.4-22-6.4-20.6-19.9.7-5.7.7-12.1 3.5-12.8z',
    ),
    part('Symbol23'),
  ),
});

/** One of her legs, from the hip. */
clip('rilouSideLeg', {
  layers: [
    shape('M-18 82c10 7 26 7 36 0', { stroke: { colour: '#FFDC5E', width: 8, caps: 'round' } }),
    shape('M-18-14c0 40 4 64 5 98 1 14 25 14 26 0 1-34 5-58 5-98z', {
      linear: [16, 0, -20, 0],
      stops: [
        [0, '#FEE0CF'],
        [1, '#F4B39C'],
      ],
    }),
    shape('M-32 85c8-14 48-20 55-5 6 18 4 33-21 33h-28c-28 0-22-18-6-28z', {
      radial: [6, 80, 0, 6, 80, 52],
      stops: [
        [0, '#FFE27A'],
        [0.55, '#FFD23F'],
        [1, '#F2AE2E'],
      ],
    }),
  ],
});

const { farHand, farForearm, farArm, ...front } = acting.parts;
const walking = figure(
  {
    ...front,
    body: part('rilouSideDress', 0, 251),
    nearLeg: part('rilouSideLeg', 17.8, 170.8, { scale: 0.71 }),
    farLeg: part('rilouSideLeg', -17.8, 170.1, { scale: 0.71 }),
    farHand,
    farForearm,
    farArm,
  },
  { ...acting.glue, nearLeg: 'body', farLeg: 'body' },
);

const STEPS = 14;
/** Keys for every frame of the walk. `stride` swings between −1 and 1 with her legs, `pace` falls from 1 to 0 until she stands. */
const walk = (change: (stride: number, pace: number) => Exclude<Keys[number], string>): Keys => ({
  ...Object.fromEntries(
    Array.from({ length: STEPS }, (_, frame) => [frame, change(Math.sin((frame / 7) * 2 * Math.PI), 1 - frame / STEPS)]),
  ),
  [STEPS]: rest,
});

/** Her little steps, in step with her way into the room. */
clip('Babystnd34normalidcopy2', {
  frames: STEPS + 1,
  layers: walking.moving({
    face: walk((stride, pace) => ({ x: -7.3 - 8 * pace, y: -94.3 - 9 * Math.abs(stride), turn: 3 * stride - 3 * pace })),
    body: walk((stride, pace) => ({ y: 251 - 8 * Math.abs(stride), turn: -4 * pace })),
    nearLeg: walk((stride) => ({ turn: 34 * stride })),
    farLeg: walk((stride) => ({ turn: -34 * stride })),
    nearArm: walk((stride) => ({ turn: -20 - 36 * stride })),
    nearForearm: walk((_, pace) => ({ turn: -8 + 60 * pace })),
    farArm: walk((stride) => ({ turn: 34 + 36 * stride })),
    farForearm: walk((_, pace) => ({ turn: 30 + 40 * pace })),
  }),
});

/** She comes in from the left of the room, quick at first; on the last frame she has arrived. */
clip('roomin', {
  frames: 16,
  layers: masked(
    cut('M-300-300H422V300H-300Z'),
    moving(
      {
        her: part('Babystnd34normalidcopy2', 570.8, -37.2, { about: [0, -0.3], scale: 0.965, inStep: 0, once: true }),
        wind: part('ssss', 636.8, 2.1, { scale: [0.728, 0.928], flip: true }),
        shadow: part('shadow000', 548.4, 186.4, { scale: [0.943, 1.223] }),
      },
      {
        her: { 14: { x: 3.8, y: -21.6, scale: 1, ease: 1 }, 15: gone },
        wind: { 14: { x: 66.5, y: 19.4, scale: [0.48, 0.98], alpha: 0, ease: 1 }, 15: gone },
        shadow: { 14: { x: -8.6, y: 208.1, scale: [1.02, 1.32], ease: 1 }, 15: gone },
      },
    ),
  ),
  scripts: {
    15: (clip, game) => {
      clip.stop();
      game.baby1Came();
    },
  },
});
