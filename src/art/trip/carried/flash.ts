import { centred, clip, gone, rectangle, shape, smooth, standStill } from '../../../library/index.ts';

const sparkle = () => centred('Bitmap77_1', 0, 0, { scale: 0.05 });

/** A small star that flies out of the large one, and dies away. */
const flying = (x: number, y: number) => ({
  0: gone,
  8: {},
  11: { x: 0.8 * x, y: 0.8 * y, scale: 0.16, turn: 40 },
  16: { x, y, scale: 0.02, turn: 70 },
  17: gone,
});

/** A photo is taken at the origin: a star swells, and the whole stage turns pale once, never quite white. */
clip('Baby_take_flash_01', {
  frames: 21,
  layers: {
    left: smooth(sparkle(), flying(-62, -40)),
    right: smooth(sparkle(), flying(56, -52)),
    below: smooth(sparkle(), flying(50, 44)),
    star: smooth(sparkle(), {
      0: gone,
      // it waits for the camera to come up
      6: { turn: -40 },
      7: { scale: 0.16, turn: -24 },
      10: { scale: 0.54, turn: 4, alpha: 1 },
      15: { scale: 0.2, turn: 30, alpha: 0 },
      16: gone,
    }),
    light: smooth(shape(rectangle(-800, -480, 1600, 960), '#FFFDF4', 0, 0, { alpha: 0 }), {
      0: gone,
      7: {},
      11: { alpha: 0.75 },
      19: { alpha: 0.03 },
      20: gone,
    }),
  },
  scripts: { 0: standStill, 20: standStill },
});
