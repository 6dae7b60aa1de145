/** Horse, hen and cow on the back table. Bird, lion and dog are in cast/toys/: a screen shows them, too. */

import { clip, part, pressLayer, rectangle, standStill } from '../../../library/index.ts';
import { toyShadow } from '../../cast/toys/animals.ts';

/** The toy horse. */
clip('dsdee', {
  layers: [pressLayer(rectangle(-39, -32, 56, 90)), part('_66', -18.9, -8.7, { scale: 0.168 }), toyShadow(-5, 37, 40)],
  scripts: { 0: standStill },
});

/** The toy hen. */
clip('hen', {
  layers: [pressLayer(rectangle(-32, -55, 55, 91)), part('_67_1', 16.1, -27.8, { scale: 0.3, flip: true }), toyShadow(2, 13, 30)],
  scripts: { 0: standStill },
});

/** The toy cow. */
clip('dsde', {
  layers: [
    // the dog stands below
    pressLayer('M-39-70H59V6H1V36H-39Z'),
    part('cow1_1', 16.4, -12.2, { scale: 0.14, turn: 1.5, flip: true }),
    part('Bitmap13_1', 15, 12, { scale: [0.72, 0.36], about: [37.5, 16] }),
  ],
  scripts: { 0: standStill },
});
