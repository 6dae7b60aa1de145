import { clip, rectangle, shape, standStill } from '../../../library/index.ts';

/** A photo is taken. */
clip('Baby_take_flash_01', {
  frames: 21,
  layers: shape(rectangle(-460, -235, 910, 550), '#FFFFFF').on([11, 12]),
  scripts: { 0: standStill, 20: standStill },
});
