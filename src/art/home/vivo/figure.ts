/** What Vivo is put together from, and how she stands and sits. Her clips are changes from these two poses. */
import { clip, figure, type Keys, moving, part, pictures, rest, shape, still } from '../../../library/index.ts';

pictures({
  catbodystand: ['_35', -45, -36, { scale: 0.42 }],
  catlegstand: ['_36', -23, -25.2, { scale: 0.44 }],
  catbackleg: ['_37', -11, -22.5, { scale: 0.46 }],
  cattealstan: ['_38', -0.2, -75.1, { scale: 0.3 }],
  Symbol30: ['_79', -51.1, -108, { scale: 0.74 }],
  Symbol32: ['_79', -51.1, -108, { scale: 0.74 }],
  legfront: ['_81', -25, -27.3, { scale: 0.36 }],
  Symbol24: ['Bitmap2', -69.8, -130.8, { scale: 0.41 }],
  Symbol25: ['Bitmap3_1', -75.7, -123.4, { scale: 0.296 }],
  shadowcat: ['_7', -70, -14, { scale: [0.39, 0.37] }],
  shodow111111: ['_7', -84, -17, { scale: [0.47, 0.45] }],
});

const earFur = [
  [0, '#FFFFFF'],
  [0.3, '#F6F3FC'],
  [1, '#CCC4E3'],
] as const;
const pink = [
  [0, '#FFC2CE'],
  [1, '#FF8BA7'],
] as const;

const ears = {
  leftInside: shape(
    'M-8.2 1.2C-12.9-11.5-14.1-23.1-13.3-32.7-12.7-36.2-10-36.6-8.1-35.2-1.8-31.1 3.5-25.2 8.1-16.9Z',
    { linear: [-5.4, -36.2, 0, 0], stops: pink },
    -24,
    9,
  ),
  left: shape(
    'M-11.3 10.7C-19.2-8.3-21.7-29.2-18.7-42.6-17.7-47.2-13.3-47.9-10.2-46.1-1-40.7 7-31.9 13.4-19.4Z',
    { linear: [-18, -46, -2, 4], stops: earFur },
    -24,
    9,
  ),
  rightInside: shape(
    'M-10.2-8C-8.1-16.7-4.7-23.9-.5-29.6 .9-31.5 3.6-31.9 4.7-28.7 8.3-19.2 10-8.2 9.2 5.3Z',
    { linear: [-4.4, -29.6, 0.5, 3.3], stops: pink },
    18.9,
    -4.2,
  ),
  right: shape(
    'M-16.9-8.1C-14.6-22.5-8.9-33.4-1.1-41.3 1.3-43.9 5.2-43.9 7.4-40.3 14.2-28.5 18-7.2 16.5 13.2Z',
    { linear: [-2, -42, 10, 10], stops: earFur },
    18.9,
    -4.2,
  ),
};
const twitch = (start: number, way: number): Keys => ({
  [start]: still,
  [start + 2]: { turn: 13 * way },
  [start + 4]: { turn: -5 * way },
  [start + 6]: { turn: 5 * way },
  [start + 9]: rest,
});

/** Her head without eyes and mouth. Now and then an ear twitches. */
clip('catface', {
  frames: 131,
  layers: [
    part('_33', -54.7, -49.6, { scale: 0.554 }),
    moving(ears, { leftInside: twitch(34, -1), left: twitch(34, -1), rightInside: twitch(88, 1), right: twitch(88, 1) }),
  ],
});

/** Her tail: at rest, stretched out in a leap, none. */
clip('cattealstancopy', {
  pages: [['', part('_38', -0.1, -75.5, { scale: 0.3 })], ['', part('_39', -1.2, -88.5, { scale: 0.446 })], ['']],
});

/** Her mouth: closed, half open, wide open, none. */
clip('catlip', {
  pages: [
    ['', part('_34', -7.9, -7.9, { scale: 0.2 })],
    ['', part('_85', -7.7, -7.4, { scale: 0.2 })],
    ['', part('_84', -8.8, -8.5, { scale: 0.2 })],
    [''],
    [''],
    [''],
    [''],
  ],
});

/** The legs on her far side are a little darker. */
export const farSide = { multiply: [0.9, 0.88, 0.94] } as const;

export const standing = figure(
  {
    mouth: part('catlip', -25.6, 20.3, { scale: [0.974, 1.003], skew: [0.1, -179.9], pose: 0 }),
    eyes: part('cateye', -23.5, -6.2, { turn: 7.2 }),
    face: part('catface', -21.5, -17.5, { turn: 7.2 }),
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

export const seated = figure(
  {
    mouth: part('catlip', -33.4, 12.1, { scale: [1.137, 1.17], skew: [-1.3, 178.7], pose: 0 }),
    eyes: part('mirseleye_cat', -31.8, -18.9, { scale: 1.167, turn: 5.8 }),
    face: part('catface', -30, -32.6, { scale: 1.167, turn: 5.8, about: [-0.1, -0.1] }),
    body: part('Symbol30', -11.1, 84.7),
    tail: part('cattealstancopy', 0.3, 66.6, { scale: 1.323, turn: 15.2, pose: 0 }),
  },
  { mouth: 'face', eyes: 'face' },
);
