import { clip, part, pictures, shape, standStill, switching } from '../../../library/index.ts';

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

/** The plate with the nine pieces of clay; a frame a piece taken. */
clip('clayp21', {
  frames: 11,
  labels: { clay1: 1, clay2: 2, clay3: 3, clay4: 4, clay5: 5, clay6: 6, clay7: 7, clay8: 8, clay9: 9 },
  layers: [
    switching({
      0: [sixth, lastBead, bead, fifth, fourth, third, second, first, lump],
      2: [sixth, lastBead, bead, fifth, fourth, third, second, first],
      3: [sixth, lastBead, bead, fifth, fourth, third, second],
      4: [sixth, lastBead, bead, fifth, fourth, third.at(-1.2, -5.5)],
      5: [sixth, lastBead, bead, fifth, fourth],
      6: [sixth, lastBead, bead, fifth.at(-38, -14.5)],
      7: [sixth, lastBead, bead],
      8: [lastBead, bead],
      9: lastBead.at(5.5, 13),
      10: [],
    }),
    part('Plate000', 1.8, -1.1, { scale: 0.519, tint: pink }),
    part('_98', -67.1, -30.3, { scale: 0.443 }),
  ],
  scripts: { 0: standStill, 1: standStill },
});

const shell = part('Bitmap5', -26.8, -16.8, { scale: 0.5 });
const head = part('Bitmap6', -41.5, -16.3, { scale: 0.5 });
const frontFoot = part('Bitmap7_1', -8.6, 7.6, { scale: 0.25 });
const backFoot = part('Bitmap7_1', 19.5, 5, { scale: 0.241 });
const farFoot = part('Bitmap8', -31.5, 2.2, { scale: 0.25 });
/** the sixth piece */
const farBackFoot = part('Bitmap8', 5.8, 4.6, { scale: 0.25 });
const tail = part('Bitmap9', 21.5, -6, { scale: 0.38 });
const eye = part('Bitmap10', -28.8, -13.6, { scale: 0.25 });
const secondEye = part('Bitmap10', -28.8, -13.6, { scale: 0.25 });
const shadow = part('_7', -34, 8.5, { scale: [0.19, 0.17] });
const lowShadow = shadow.at(-36.5, 15, { scale: [0.208, 0.2] });

const footed = [backFoot, frontFoot, head, shell, farFoot];
const whole = [secondEye, eye.at(-37.8, -14, { scale: [0.135, 0.267], turn: 12 }), ...footed, tail, farBackFoot];

/** The clay turtle, piece by piece. */
clip('brownclay_1', {
  frames: 13,
  labels: { clay1: 2, clay2: 3, clay3: 4, clay4: 5, clay5: 6, clay6: 7, clay7: 8, clay8: 9, clay9: 10, b1: 11 },
  layers: switching({
    0: [part('Bitmap4', -26.3, -17.8, { scale: 0.5 }), shadow],
    2: [shell, shadow],
    3: [head, shell, shadow],
    4: [frontFoot, head, shell, lowShadow],
    5: [backFoot, frontFoot, head, shell, lowShadow],
    6: [...footed, lowShadow],
    7: [...footed, farBackFoot, lowShadow],
    8: [...footed, tail, farBackFoot, lowShadow],
    9: [eye, ...footed, tail, farBackFoot, lowShadow],
    10: [...whole, lowShadow],
    11: whole,
  }),
  scripts: { 0: standStill, 1: standStill },
});
