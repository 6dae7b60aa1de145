import { part } from '../../../library/index.ts';
import { carried } from '../../shared/carried.ts';
import { thrownBanana } from '../park/hand-over.ts';

const apple = part('apple1', 0, 0, { scale: 0.82 });

/** A thing out of the bag or out of somebody's hands. It grows from its size there, and rises above the finger, or hangs beside it. */
carried(
  'drag_object_3rd_step',
  ['maskE', part('elephantmask', 0, 0, { scale: 0.52 }), 0.95, 0, 44],
  ['maskG', part('giraffe_mask', 0, 0, { scale: 0.52 }), 0.95, 0, 44],
  ['apple', apple, 1.9, -8, 38],
  ['apple1', apple, 1.9, -8, 38],
  // upright, as Rilou takes it
  ['banana', part('Mc_Banana_1', 0, 0, { scale: 0.24 }), thrownBanana.scale, 78, 38],
  ['bino1', part('binocular', 0, 0, { scale: 0.75 }), 1.65, -8, 10, 50],
  ['camera', part('Symbol154', 0, 0, { scale: 0.5 }), 1.1, 0, -10, -45],
  ['frog', part('Symbol159', 0, 0, { scale: 1.3 }), 1.3, 0, 26],
  ['blank1', part('Symbol149'), 1],
);
