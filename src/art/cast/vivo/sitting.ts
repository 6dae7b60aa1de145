/** Vivo sits. Her other sitting clips are changes from this rest pose. */

import { bone, clip, figure, part, pictures } from '../../../library/index.ts';
import { toAndFro } from '../../shared/motions.ts';

pictures({
  Symbol30: ['_79', -51.1, -108, { scale: 0.74 }],
});

/** Her tail: at rest, stretched out in a leap, none. */
clip('cattealstancopy', {
  pages: [['', part('_38', -0.1, -75.5, { scale: 0.3 })], ['', part('_39', -1.2, -88.5, { scale: 0.446 })], ['']],
});

/** Seated, front to back. */
export const seated = figure(
  {
    mouth: part('catlip', -33.4, 12.1, { scale: [1.137, 1.17], skew: [-1.3, 178.7], pose: 0 }),
    eyes: part('mirseleye_cat', -31.8, -18.9, { scale: 1.167, turn: 5.8 }),
    // not the head of her standing clips: her collar doesn't travel, so it would come off
    face: bone('vivoSeatedHead', part('catface', -30, -32.6, { scale: 1.167, turn: 5.8, about: [-0.1, -0.1] })),
    body: part('Symbol30', -11.1, 84.7),
    tail: part('cattealstancopy', 0.3, 66.6, { scale: 1.323, turn: 15.2, pose: 0 }),
  },
  { mouth: 'face', eyes: 'face' },
);

export const breathing = {
  face: toAndFro(30, (amount) => ({ x: -30 + 1.7 * amount, y: -32.6 - 0.3 * amount, turn: 5.8 + 1.9 * amount })),
  body: toAndFro(30, (amount) => ({ scale: [1 + 0.01 * amount, 1 + 0.014 * amount] })),
  tail: toAndFro(30, (amount) => ({ skew: [15.2 - 5 * amount, 15.2 - 0.9 * amount] })),
};

/** She sits and breathes. */
clip('cattablenormal', { frames: 30, layers: seated.moving(breathing) });
