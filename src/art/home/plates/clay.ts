import { clip, part, pictures, shape, standStill } from '../../../library/index.ts';

/** The plate for clay, not for cookies. */
export const pink = { multiply: [1, 0.8, 0.84] } as const;

/** A black bead, an eye of the turtle. */
pictures({ blackclay: ['_99', 0, 0, { scale: 0.089, about: [25, 15] }] });

/** A small piece of clay; in Rilou's hand it has no shadow. */
clip('Gclay', {
  frames: 2,
  layers: [part('_61', -10, -6.4, { scale: 0.24 }), part('_7', -11.7, 1.6, { scale: [0.066, 0.064] }).on([0, 0])],
});

/** The black bead between Rilou's fingers. */
clip('fwe', {
  layers: shape(
    'M-8.4 0a8.4 8.1 0 1 0 16.8 0a8.4 8.1 0 1 0 -16.8 0Z',
    {
      radial: [-2, -2, 0, 0, 0, 9],
      stops: [
        [0.365, '#333333'],
        [1, '#101010'],
      ],
    },
    -0.1,
    -0.2,
    { scale: 0.249 },
  ),
});

const piece = (x: number, y: number, scale = 1) => part('Gclay', x, y, { scale, pose: 0 });
const lump = part('brownclay_1', 32.6, -15.5, { pose: 0 });
const first = piece(-14, -18, 1.28);
const second = piece(-1.2, -5.5, 1.1);
const third = piece(20, 4, 1.1);
const fourth = piece(-38, -14.5, 1.2);
const fifth = piece(-25, -3.5, 1.2);
const sixth = piece(-48.5, -0.5, 1.15);
const bead = part('blackclay', 5.5, 13, { scale: 4.4, pose: 0 });
const lastBead = part('blackclay', -11, 11.5, { scale: 4.4, pose: 0 });
const full = [sixth, lastBead, bead, fifth, fourth, third, second, first, lump];

/** The plate with the nine pieces of clay; a frame a piece taken. */
clip('clayp21', {
  pages: [
    ['', full],
    ['clay1', full],
    ['clay2', sixth, lastBead, bead, fifth, fourth, third, second, first],
    ['clay3', sixth, lastBead, bead, fifth, fourth, third, second],
    ['clay4', sixth, lastBead, bead, fifth, fourth, third.at(-1.2, -5.5)],
    ['clay5', sixth, lastBead, bead, fifth, fourth],
    ['clay6', sixth, lastBead, bead, fifth.at(-38, -14.5)],
    ['clay7', sixth, lastBead, bead],
    ['clay8', lastBead, bead],
    ['clay9', lastBead.at(5.5, 13)],
    [''],
  ],
  layers: [part('Plate000', 1.8, -1.1, { scale: 0.519, tint: pink }), part('_98', -67.1, -30.3, { scale: 0.443 })],
  scripts: { 0: standStill, clay1: standStill },
});
