/** What Vivo is put together from, and how she stands. Her clips on the floor are changes from this rest pose. */
import { bone, figure, part, pictures } from '../../../library/index.ts';

pictures({
  catbodystand: ['_35', -45, -36, { scale: 0.42 }],
  catlegstand: ['_36', -23, -25.2, { scale: 0.44 }],
  catbackleg: ['_37', -11, -22.5, { scale: 0.46 }],
  cattealstan: ['_38', -0.2, -75.1, { scale: 0.3 }],
  Symbol32: ['_79', -51.1, -108, { scale: 0.74 }],
  legfront: ['_81', -25, -27.3, { scale: 0.36 }],
  Symbol24: ['Bitmap2', -69.8, -130.8, { scale: 0.41 }],
  Symbol25: ['Bitmap3_1', -75.7, -123.4, { scale: 0.296 }],
  shadowcat: ['_7', -70, -14, { scale: [0.39, 0.37] }],
  shodow111111: ['_7', -84, -17, { scale: [0.47, 0.45] }],
});

/** The legs on her far side are a little darker. */
export const farSide = { multiply: [0.9, 0.88, 0.94] } as const;

export const standing = figure(
  {
    mouth: part('catlip', -25.6, 20.3, { scale: [0.974, 1.003], skew: [0.1, -179.9], pose: 0 }),
    eyes: part('cateye', -23.5, -6.2, { turn: 7.2 }),
    // not just "head": she also leaps within a clip of Rilou's
    face: bone('vivoHead', part('catface', -21.5, -17.5, { turn: 7.2 })),
    nearBack: part('catbackleg', 30, 46.6),
    nearFront: part('catlegstand', -1.4, 59),
    body: part('catbodystand', 0.9, 37.4),
    tail: part('cattealstan', 17.5, 26.1),
    farBack: part('catbackleg', 12.8, 45.3, { tint: farSide }),
    farFront: part('catlegstand', -20.1, 56.5, { tint: farSide }),
  },
  { mouth: 'face', eyes: 'face' },
);

/** On the floor under her paws as she stands. */
export const standingShadow = part('shadowcat', 7.8, 69);
