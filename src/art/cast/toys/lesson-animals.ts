/** The toy animals of the farm and wild lessons. All stand upright and look to the left. */
import { pictures } from '../../../library/index.ts';

// On the farm: cow, pig and sheep. They are 60, 50 and 50 wide at scales of 0.133, 0.204 and 0.287.
pictures({
  cow1: ['_69pngcopy', -239.3, -212.3, { scale: 1.506 }],
  pigacopy: ['_182', -124.4, -106, { scale: 0.772 }],
  sheepcopy: ['_152', -93.8, -83.3, { scale: 0.5 }],
});

// In the wild: lion, tiger and elephant, 45, 37 and 60 wide.
pictures({
  loinpuzz: ['_68pngcopy', -22.1, -18.9, { scale: 0.198 }],
  tigerpuzz: ['_156', -19.4, -14.7, { scale: 0.2 }],
  Elephantpuzz: ['_124', -34.8, -32.7, { scale: 0.294 }],
});
