/** Rilou's head from the front, and her mouths. */
import { clip, part, poses, shape } from '../../../library/index.ts';

/** Her two buns, where they sit on her head. */
clip('rilouBuns', {
  layers: [
    part('rilou_left_bun', -130.1, -85.5, { scale: [0.775, 0.771] }),
    part('rilou_right_bun', 71.4, -85.5, { scale: [0.775, 0.771] }),
  ],
});

/** Her head with the hair: the same on every frame, but the last leaves out the buns, for clips in which they swing. */
clip('Babyface1_1', {
  frames: 9,
  layers: [part('rilou2123k1o', -130.9, -117.1, { scale: [0.775, 0.771] }), part('rilouBuns').on([0, 7])],
});

/** Her mouths: 0 unhappy, 1 at rest, 2 intent on her work, the tip of her tongue out, 3 a little open, 7 laughing, 8 round and open. */
poses('Babymouth01_1', 16, {
  0: part('_48', -22.2, -11.9, { scale: 0.3 }),
  1: part('_45', -30.1, -13.4, { scale: 0.3 }),
  2: [
    shape('M-11-4.2C-5 3.6 6 3.6 12-4.2', { stroke: { colour: '#B0434E', width: 5 } }),
    shape('M1 1.2C.5 11.5 12.5 10.5 11.5-2.6 8.5 .3 5 1.4 1 1.2Z', '#FF7C8E'),
  ],
  3: part('_56', -28.2, -12.5, { scale: 0.3 }),
  7: part('_47', -42.2, -18.1, { scale: 0.3 }),
  8: part('_41_1', -21.2, -8.3, { scale: [0.449, 0.485], skew: [-9, -14.4] }),
});
