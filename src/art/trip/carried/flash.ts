import { centred, clip, figure, gone, rectangle, shape, standStill } from '../../../library/index.ts';

const sparkle = () => centred('Bitmap77_1', 0, 0, { scale: 0.05 });

/** A small star that flies out of the large one, and dies away. */
const flying = (x: number, y: number) => ({
  0: gone,
  2: {},
  8: { x: 0.8 * x, y: 0.8 * y, scale: 0.16, turn: 40 },
  13: { x, y, scale: 0.02, turn: 70 },
  14: gone,
});

/** A photo is taken at the origin: a star swells, and the whole stage turns pale just once, never quite white, and slowly back. */
clip('Baby_take_flash_01', {
  frames: 21,
  layers: figure({
    left: sparkle(),
    right: sparkle(),
    below: sparkle(),
    star: sparkle(),
    light: shape(rectangle(-800, -480, 1600, 960), '#FFFDF4', 0, 0, { alpha: 0 }),
  }).smooth({
    left: flying(-62, -40),
    right: flying(56, -52),
    below: flying(50, 44),
    star: {
      0: gone,
      1: { scale: 0.16, turn: -30 },
      4: { scale: 0.4, turn: -8 },
      9: { scale: 0.62, turn: 12, alpha: 1 },
      14: { scale: 0.3, turn: 30, alpha: 0 },
      15: gone,
    },
    light: { 0: gone, 5: {}, 10: { alpha: 0.78 }, 11: { alpha: 0.78 }, 19: { alpha: 0.03 }, 20: gone },
  }),
  scripts: { 0: standStill, 20: standStill },
});
