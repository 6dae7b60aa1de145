import { clip, gone, moving, part, pictures, standStill, still } from '../../../library/index.ts';

pictures({ tran_patch: ['Bitmap42', 0, 0] });

/** Hides the stage between class and quiz: from frame 1 it fades in and stays, from ani1 it fades out. */
clip('tran_anime', {
  frames: 20,
  labels: { ani1: 9 },
  layers: moving(part('tran_patch', 39.8, 23.7, { scale: 3.807, about: [136.6, 82.5] }), {
    0: gone,
    1: { alpha: 0 },
    7: { alpha: 1 },
    11: still,
    17: { alpha: 0 },
    18: gone,
  }),
  scripts: { 0: standStill, 8: (self) => self.stop(), 19: (self) => self.goTo(0) },
});
