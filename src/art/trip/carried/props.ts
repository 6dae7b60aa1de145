import { part } from '../../../library/index.ts';
import { carried } from '../../shared/carried.ts';

const apple = part('apple1', 0, 0, { scale: 0.6 });

/** A thing out of the bag or out of somebody's hands, at the pointer. */
carried(
  'drag_object_3rd_step',
  ['maskE', part('elephantmask', 0, 0, { scale: 0.5 }), 0.8, -10],
  ['maskG', part('giraffe_mask', 0, 0, { scale: 0.5 }), 0.8, 10],
  ['apple', apple, 1.2],
  ['apple1', apple, 1.2],
  ['banana', part('Mc_Banana_1', 0, 0, { scale: 0.15 }), 0.32],
  ['bino1', part('binocular', 0, 0, { scale: 0.7 }), 1.1],
  ['camera', part('Symbol154', 0, 0, { scale: 0.6 }), 1],
  ['frog', part('Symbol159'), 1],
  ['blank1', part('Symbol149'), 1],
);
