/*
 * Draws the clay as loose pieces, as a plate that empties and as a turtle that is built up from
 * it. Plate and turtle are rows of still pictures, chosen by frame, and their labels are one frame
 * apart. On the plate clay3 is frame 3, with two pieces gone and the third next to go; on the
 * turtle it is frame 4, with three parts in place.
 */
import { clip, part, pictures, shape, standStill, switching } from '../../library/index.ts';

/** A black bead, an eye of the turtle. */
pictures({ blackclay: ['_99', 0, 0, { scale: 0.089, about: [25, 15] }] });

/** A small piece of clay; in Rilou's hand it has no shadow. */
clip('Gclay', {
  frames: 2,
  layers: [part('_61', -8, -5.3, { scale: 0.2 }), part('_7', -8.8, 0.6, { scale: [0.05, 0.058] }).on([0, 0])],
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

/**
 * Pieces leave the plate in the order of these constants, from the lump to the last bead. The lump
 * is the turtle's own clip at frame 0, before it has a shell.
 */
const lump = part('brownclay_1', 32.6, -15.5, { pose: 0 });
const first = part('Gclay', -9.2, -18.3, { scale: 1.282, pose: 0 });
const second = part('Gclay', -1.2, -7.2, { pose: 0 });
/**
 * Once the second piece is gone this one moves to its place, (-1.2, -7.2). The fifth follows the
 * fourth in the same way, and the last bead the first one.
 */
const third = part('Gclay', 13.1, 1, { pose: 0 });
const fourth = part('Gclay', -33.6, -13.1, { scale: 1.111, pose: 0 });
const fifth = part('Gclay', -21.6, -2.9, { scale: 1.111, pose: 0 });
const sixth = part('Gclay', -43.5, -0.5, { scale: 1.098, pose: 0 });
const bead = part('blackclay', 9.2, 11.7, { scale: 3, pose: 0 });
const lastBead = part('blackclay', -5.2, 5, { scale: 3, pose: 0 });

/** The plate with the nine pieces of clay; a frame a piece taken. */
clip('clayp21', {
  frames: 11,
  labels: { clay1: 1, clay2: 2, clay3: 3, clay4: 4, clay5: 5, clay6: 6, clay7: 7, clay8: 8, clay9: 9 },
  layers: [
    switching({
      0: [sixth, lastBead, bead, fifth, fourth, third, second, first, lump],
      2: [sixth, lastBead, bead, fifth, fourth, third, second, first],
      3: [sixth, lastBead, bead, fifth, fourth, third, second],
      4: [sixth, lastBead, bead, fifth, fourth, third.at(-1.2, -7.2)],
      5: [sixth, lastBead, bead, fifth, fourth],
      6: [sixth, lastBead, bead, fifth.at(-33.6, -13.1)],
      7: [sixth, lastBead, bead],
      8: [lastBead, bead],
      9: lastBead.at(9.2, 11.7),
      10: [],
    }),
    part('Plate000', 1.8, -1.1, { scale: 0.519 }),
    part('_98', -67.1, -30.3, { scale: 0.443 }),
  ],
  scripts: { 0: standStill, 1: standStill },
});

const shell = part('Bitmap5', -26.8, -16.8, { scale: 0.5 });
const head = part('Bitmap6', -41.5, -16.3, { scale: 0.5 });
const frontFoot = part('Bitmap7_1', -8.6, 7.6, { scale: 0.25 });
const backFoot = part('Bitmap7_1', 16.8, 5.5, { scale: 0.241 });
const farFoot = part('Bitmap8', -31.5, 2.2, { scale: 0.25 });
/** the sixth piece */
const farBackFoot = part('Bitmap8', 2.4, 3.2, { scale: 0.22 });
const tail = part('Bitmap9', 22.7, -3.5, { scale: 0.25 });
const eye = part('Bitmap10', -28.8, -13.6, { scale: 0.25 });
/**
 * It starts exactly where the first eye was. In frame 10 that one moves to (-37.8, -14), narrowed
 * and turned, so the two don't cover each other.
 */
const secondEye = part('Bitmap10', -28.8, -13.6, { scale: 0.25 });
const shadow = part('_7', -26.8, 5.5, { scale: 0.153 });
const wideShadow = shadow.at(-27.6, 6.4, { scale: [0.157, 0.134], skew: [7.5, 7.2] });
const lowShadow = shadow.at(-28.6, 13.4, { scale: [0.157, 0.134], skew: [-1.2, -0.3] });

/**
 * The front comes first: two feet lie over the shell, the far one behind it.
 */
const footed = [backFoot, frontFoot, head, shell, farFoot];
/**
 * The shadow is left out here, so that frame 10 can add it and frame 11 can show the turtle off
 * the ground.
 */
const whole = [secondEye, eye.at(-37.8, -14, { scale: [0.135, 0.267], turn: 12 }), ...footed, tail, farBackFoot];

/** The clay turtle, piece by piece. */
clip('brownclay_1', {
  frames: 13,
  labels: { clay1: 2, clay2: 3, clay3: 4, clay4: 5, clay5: 6, clay6: 7, clay7: 8, clay8: 9, clay9: 10, b1: 11 },
  layers: switching({
    0: [part('Bitmap4', -26.3, -17.8, { scale: 0.5 }), shadow],
    2: [shell, shadow],
    3: [head, shell, shadow],
    4: [frontFoot, head, shell, shadow],
    5: [backFoot, frontFoot, head, shell, wideShadow],
    6: [...footed, lowShadow],
    7: [...footed, farBackFoot, lowShadow],
    8: [...footed, tail, farBackFoot, lowShadow],
    9: [eye, ...footed, tail, farBackFoot, lowShadow],
    10: [...whole, lowShadow],
    11: whole,
  }),
  scripts: { 0: standStill, 1: standStill },
});
