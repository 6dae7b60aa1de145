import { clip, part, pictures, standStill } from '../../../library/index.ts';

/** The shadow under a toy's feet, by its middle. */
const shadow = (x: number, y: number, width: number) =>
  part('_7', x, y, { scale: [width / 356, width / 290], about: [178, 37.5] });
const scripts = { 0: standStill };

/** The toy bird, and as Rilou holds it. */
clip('dds', { layers: [part('_64', -13.5, -31.9, { scale: 0.3 }), shadow(11, 17, 40)], scripts });
pictures({ dds_01: ['_64', -13.7, -31.7, { scale: 0.3 }] });

/** The toy horse, and as Rilou holds it. */
clip('dsdee', {
  layers: [part('_66', -18.9, -8.7, { scale: 0.168 }), shadow(-5, 37, 40)],
  scripts,
});
pictures({ horse1: ['_66', 0, 0, { scale: 0.5 }] });

/** The toy hen, and as Rilou holds it. */
clip('hen', { layers: [part('_67_1', 16.1, -27.8, { scale: 0.3, flip: true }), shadow(2, 13, 30)], scripts });
pictures({ hen_01: ['_67_1', -12.6, -27.8, { scale: 0.3 }] });

const lion = part('loinpuzz_01', 10.3, -9.7, { scale: 1.2 });

/** The toy lion; held, it has no shadow. */
clip('dw', {
  frames: 2,
  layers: [lion, shadow(8, 12, 48).on([0, 0])],
  scripts,
});
pictures({ loinpuzz_01: ['_68_1', 0, 0, { scale: 0.2, about: [112.5, 95.5] }] });

/** The toy cow. */
clip('dsde', {
  layers: [
    part('cow1_1', 16.4, -12.2, { scale: 0.14, turn: 1.5, flip: true }),
    part('Bitmap13_1', 15, 15, { scale: [0.72, 0.56], about: [37.5, 16] }),
  ],
  scripts,
});
pictures({ cow1_1: ['_69_1', -243, -210, { scale: 1.5 }] });

/** The toy dog; held, it has no shadow. */
clip('fdw', {
  frames: 2,
  layers: [part('_70___png', -23.3, -13.4, { scale: 0.2 }), shadow(-4, 26.5, 38).on([0, 0])],
  scripts,
});
