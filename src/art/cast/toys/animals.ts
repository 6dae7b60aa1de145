/**
 * Rilou's toy animals, as they ride in her train and stand on the page before school. On the back table they are taken from left
 * to right, so each one's press layer reaches up the wall and to where the one before it stood.
 */
import { clip, part, pictures, pressLayer, rectangle, standStill } from '../../../library/index.ts';

/** The shadow under a toy's feet, by its middle. */
export const toyShadow = (x: number, y: number, width: number) =>
  part('_7', x, y, { scale: [width / 356, width / 290], about: [178, 37.5] });
const scripts = { 0: standStill };

/** The toy bird, and as Rilou holds it. */
clip('dds', {
  layers: [pressLayer(rectangle(-21, -68, 62, 118)), part('_64', -13.5, -31.9, { scale: 0.3 }), toyShadow(11, 17, 40)],
  scripts,
});
pictures({ dds_01: ['_64', -13.7, -31.7, { scale: 0.3 }] });

/** The toy horse, as Rilou holds it. */
pictures({ horse1: ['_66', 0, 0, { scale: 0.5 }] });

/** The toy hen, as Rilou holds it. */
pictures({ hen_01: ['_67_1', -12.6, -27.8, { scale: 0.3 }] });

const lion = part('loinpuzz_01', 10.3, -9.7, { scale: 1.2 });

/** The toy lion; held, it has no shadow. */
clip('dw', {
  frames: 2,
  layers: [pressLayer(rectangle(-33, -53, 60, 82)).on([0, 0]), lion, toyShadow(8, 12, 48).on([0, 0])],
  scripts,
});
pictures({ loinpuzz_01: ['_68_1', 0, 0, { scale: 0.2, about: [112.5, 95.5] }] });

/** The toy cow, without its shadow. */
pictures({ cow1_1: ['_69_1', -243, -210, { scale: 1.5 }] });

/** The toy dog; held, it has no shadow. */
clip('fdw', {
  frames: 2,
  layers: [
    pressLayer(rectangle(-40, -38, 83, 79)).on([0, 0]),
    part('_70___png', -23.3, -13.4, { scale: 0.2 }),
    toyShadow(-4, 26.5, 38).on([0, 0]),
  ],
  scripts,
});
