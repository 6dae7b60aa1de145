import { clip, moving, shape } from '../../../library/index.ts';

/** A puff of the train's smoke rises, spreads and is gone. */
clip('trainSmoke', {
  frames: 20,
  layers: moving(
    shape(
      'M-10 0a10 10 0 1 0 20 0a10 10 0 1 0 -20 0Z',
      {
        radial: [-3, -4, 0, 0, 0, 10],
        stops: [
          [0, '#FFFFFF'],
          [0.7, '#F1EDFB'],
          [1, '#DCD5F2'],
        ],
      },
      0,
      0,
      { scale: 0.8 },
    ),
    { 7: { x: 8, y: -26, scale: 2.2, alpha: 0.95, ease: 1 }, 19: { x: 34, y: -54, scale: 3.4, alpha: 0 } },
  ),
});
