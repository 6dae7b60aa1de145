import { clip, part, pictures, standStill } from '../../library/index.ts';

const shadow = (x: number, y: number, scale: [number, number], skew: [number, number] = [0, 0]) =>
  part('_7', x, y, { scale, skew });
const scripts = { 0: standStill };

/** The toy bird, and as Rilou holds it. */
clip('dds', { layers: [part('_64', -13.5, -31.9, { scale: 0.3 }), shadow(-11.1, 7.9, [0.079, 0.169])], scripts });
pictures({ dds_01: ['_64', -13.7, -31.7, { scale: 0.3 }] });

/** The toy horse. */
clip('dsdee', {
  layers: [part('_66', 15.7, -8.7, { scale: 0.168, flip: true }), shadow(-16.5, 31.1, [0.091, 0.181], [-14.7, -13.7])],
  scripts,
});
pictures({ horse1: ['Bitmap11_1', 0, 0, { scale: 0.5 }] });

/** The toy hen, and as Rilou holds it. */
clip('hen', { layers: [part('_67_1', -12.7, -27.8, { scale: 0.3 }), shadow(-6.8, 8, [0.045, 0.097])], scripts });
pictures({ hen_01: ['_67_1', -12.6, -27.8, { scale: 0.3 }] });

const lion = part('loinpuzz_01', 10.3, -9.7, { scale: 1.2 });

/** The toy lion; held, it has no shadow. */
clip('dw', {
  frames: 2,
  layers: [lion, shadow(-10.2, 4.8, [0.092, 0.183], [-13.7, -12.9]).on([0, 0])],
  scripts,
});
pictures({ loinpuzz_01: ['_68_1', 0, 0, { scale: 0.2, about: [112.5, 95.5] }] });

/** The toy cow. */
clip('dsde', {
  layers: [part('cow1_1', 21.6, -12.2, { scale: 0.14, turn: 1.5 }), part('Bitmap13_1', 3.9, 2.7, { scale: 0.5 })],
  scripts,
});
pictures({ cow1_1: ['_69_1', -243, -210, { scale: 1.5 }] });

/** The toy dog; held, it has no shadow. */
clip('fdw', {
  frames: 2,
  layers: [part('_70___png', -23.3, -13.4, { scale: 0.2 }), shadow(-17.9, 21.9, [0.068, 0.105], [-24.9, -14.2]).on([0, 0])],
  scripts,
});
