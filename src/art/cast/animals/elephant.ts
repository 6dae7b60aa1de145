/** The grown-up elephant, facing right: her parts, and how they stand while she walks. */
import { clip, figure, masked, maskShape, part, pictures, rest, switching } from '../../../library/index.ts';

pictures({
  elephantbody: ['_494', -136.3, -89, { scale: 0.91 }],
  elephantface: ['_490', -77.6, -72.7, { scale: 0.669 }],
  elephantear: ['_491', -80, -104.1],
  elephantleg1: ['_506', -41.7, -44.4, { scale: 0.667 }],
  elephantleg2: ['_505', -41.4, -42.3, { scale: 0.665 }],
  elephantleg5: ['_504', -38.9, -64.6, { scale: 0.672 }],
  SDFSDFGDF: ['Bitmap59_1', -24, -22, { scale: 0.5 }],
  SDFGD: ['Bitmap60_1', -11.2, -7.3, { scale: 0.34 }],
  elepiball: ['_499', -10.1, -10.9, { scale: 0.3 }],
  Symbol52: ['_496', -50.7, -17.7, { scale: 0.5 }],
  Symbol53: ['_497', -50, -17.2, { scale: 0.5 }],
  Symbol54: ['_498', -49.5, -18, { scale: 0.5 }],
  Symbol63: ['Bitmap61_1', -12.2, -6, { scale: 0.5 }],
  Symbol64: ['Bitmap62_1', -15.7, -7.7, { scale: 0.5 }],
  Symbol65: ['_500', -48.2, -16.7, { scale: 0.5 }],
});

/** Her mouth shows beside the root of the trunk, and is turned back by as much as each trunk is usually turned. */
const mouth = part('_493', -8, -32, { scale: 0.25, about: [160, 66] });
const eating = { scale: 0.25, about: [160, 66], flip: true, turn: 34 } as const;
const curled = part('_502', -91.1, -67.8, { scale: 0.678 });

/** Her trunk, a still a frame: hanging, raised, curled to her mouth, curled while she chews. */
clip('elephantnose', {
  pages: [
    ['', part('_492', -40.5, -79.7, { scale: 0.666 }), mouth],
    ['', part('_501', -123.4, -78.9, { scale: 0.664 }), mouth.at(-6, -36, { flip: true, turn: -10 })],
    ['', curled, mouth.at(-4, -34, eating)],
    ['', curled, part('_503', -4, -34, eating)],
  ],
});

const openings = maskShape('M-39 14.5a13.8 16 0 1 0 27.6 0a13.8 16 0 1 0 -27.6 0M22 14a11 15 0 1 0 22 0a11 15 0 1 0 -22 0');

/** Her eyes blink every two and a half seconds. */
clip('elephanteyes', {
  frames: 59,
  layers: [
    part('Symbol64', -29, -22.9, { inStep: 0 }),
    part('Symbol63', 33.6, -18.3, { inStep: 0 }),
    switching({
      0: part('Symbol52', -2, 11.8, { inStep: 0 }),
      4: part('Symbol53', -1.5, 12.2, { inStep: 0 }),
      7: part('Symbol54', -2.6, 14.2, { inStep: 0 }),
      10: part('Symbol53', -1.5, 12.2, { inStep: 0 }),
      13: part('Symbol52', -2, 11.8, { inStep: 0 }),
    }),
    masked(
      openings,
      part('elepiball', 33, 14.2, { scale: [0.92, 1.22] }),
      part('elepiball', -24.6, 14.6, { scale: [1.15, 1.28] }),
    ),
    part('Symbol65', -2.2, 14, { inStep: 0 }),
  ],
});

/** An ear flaps gently about its root. */
clip('eliearm', {
  frames: 20,
  layers: figure({ ear: part('elephantear', -61.7, -6.4, { about: [-61.7, -6.4] }) }).smooth({
    ear: { 10: { y: -6.3, scale: [0.94, 1], skew: [0, 7.2] }, 19: rest },
  }),
});

/** Her tail swings out and back. */
clip('elephantteal', {
  frames: 30,
  layers: figure({ root: part('SDFSDFGDF', 8.8, -0.6), tuft: part('SDFGD', -21.6, 12.9, { turn: 10.7 }) }).smooth({
    root: { 14: { x: 11, y: 1.6, turn: -5.7 }, 29: rest },
    tuft: { 14: { x: -18.8, y: 24.5, turn: -34.6 }, 29: rest },
  }),
});

const darker = { multiply: [0.84, 0.84, 0.92] } as const;

/** Walking, front to back: the ground lies at y 105. */
export const walkingElephant = figure({
  frontLeg: part('elephantleg1', -12.9, 36.9, { about: [0, -25] }),
  trunk: part('elephantnose', 82.5, 19, { pose: 0 }),
  eyes: part('elephanteyes', 78.8, -70.6),
  nearEar: part('eliearm', -44.4, -71.8, { scale: 0.623, flip: true }),
  head: part('elephantface', 60.3, -64.8),
  body: part('elephantbody', -5.8, -6.8),
  tail: part('elephantteal', -147, -44.1),
  backLeg: part('elephantleg5', -121.5, -22.4, { about: [-20, -62] }),
  farFrontLeg: part('elephantleg2', 44.6, 30.5, { about: [0, -30] }),
  farBackLeg: part('elephantleg2', -49, 19.9, { about: [0, -44], scale: [0.9, 0.913] }),
  farEar: part('eliearm', 134.6, -71.8, { scale: 0.56, tint: darker }),
  shadow: part('shadow000', -17.6, 105.4, { scale: [1.752, 1.75], skew: [0, 2.5] }),
});
