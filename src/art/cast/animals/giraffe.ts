/** The giraffe, facing left: her parts, and how she stands. */
import { clip, figure, type Layers, masked, maskShape, part, pictures, switching } from '../../../library/index.ts';

pictures({
  girabody: ['_338', -77.4, -122.6, { scale: 0.676 }],
  mhjjer: ['_339', -18.3, -15.4, { scale: 0.3 }],
  girahair: ['_336', -16.3, -24.3, { scale: 0.3 }],
  giraew: ['_335', -16.4, -21, { scale: 0.3 }],
  dfwe_1: ['_334', -20.1, -19, { scale: 0.3 }],
  giranes: ['_337', -51.1, -105.4, { scale: 0.61 }],
  Symbol45_1: ['Bitmap55', -27, -8.7, { scale: 0.5 }],
  Symbol46_1: ['Bitmap56', -27, -9.5, { scale: 0.5 }],
  Symbol47_1: ['Bitmap57', -26.5, -10, { scale: 0.5 }],
  Symbol48: ['Bitmap54', -22, -7.7, { scale: 0.5 }],
});

const openings = maskShape('M-21 0.9a6.3 7 0 1 0 12.6 0a6.3 7 0 1 0 -12.6 0M4 0.9a8.3 7.1 0 1 0 16.6 0a8.3 7.1 0 1 0 -16.6 0');

/** Her eyes, blinking. */
clip('eyejiraf', {
  frames: 29,
  layers: [
    switching({
      0: part('Symbol45_1', -0.1, 0.9, { inStep: 0 }),
      3: part('Symbol46_1', 0, -0.1, { inStep: 0 }),
      5: part('Symbol47_1', -0.4, 0.5, { inStep: 0 }),
      9: part('Symbol46_1', 0, -0.1, { inStep: 0 }),
      11: part('Symbol45_1', -0.1, 0.9, { inStep: 0 }),
    }),
    masked(openings, part('Symbol48', -1.3, 0.8, { inStep: 0 })),
    part('Bitmap58', -23.7, -6.4, { scale: 0.5 }),
  ],
});

/** Her head, its eyes held at a frame of their blink. They are drawn low and wide; on her head they stand tall. */
export const giraffeHead = (pose: number): Layers => [
  part('eyejiraf', -3.4, -7.5, { scale: [1.2, 1.6], pose }),
  part('_333', -39.9, -62.4, { scale: 0.445 }),
];

/** Her head with its eyes wide open. */
clip('girahead_ON', { layers: giraffeHead(0) });

/** Upright, front to back: the ground lies at y 235. */
export const standingGiraffe = figure({
  body: part('girabody', 1.9, 112.1),
  tail: part('mhjjer', 43.6, 6.8, { about: [-16, -10.7] }),
  tuft: part('girahair', -26.4, -212.8, { about: [12, -4] }),
  head: part('girahead_ON', 4.7, -160.7, { about: [34.5, 10.7] }),
  leftEar: part('giraew', -46.4, -194.6, { about: [14.6, 9.3] }),
  rightEar: part('dfwe_1', -4.6, -196.1, { about: [-16, 11.9] }),
  neck: part('giranes', -21.8, 4.1, { about: [-2.7, 91.7] }),
  shadow: part('_7', -60.7, 201.4, { scale: [0.393, 0.644], turn: -12.6 }),
});
