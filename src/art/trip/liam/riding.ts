/** Liam on the drive: he leans out after the trees, points at one, and laughs with Jas. */
import type { HeadPose } from '../../cast/rig/pose.ts';

import { alongRide, rider } from '../jeep/ride.ts';
import { liam, onBinoculars } from './looks.ts';
import { does } from './place.ts';

/**
 * `alongRide` adds the first side again at frame 96, so he rests at −0.8 from 86 on and the loop
 * closes.
 */
const sides = { 0: -0.8, 12: -0.8, 19: -1.6, 50: -2, 58: -1, 64: 1.6, 78: 1.8, 86: -0.8 };

// He leans only outwards: side −2 gives a lean of −3.6, while 1.8, towards Jas, is cut to 0. A
// jolt of 1 tips his head by 4 and squashes him to 0.995.
rider(
  'liamOnTheRoad',
  'liamEnjoysTheRide',
  does,
  liam({
    head: alongRide(sides, (side, jolt): HeadPose => ({ tilt: -1.5 * side - 4 * jolt, turn: side, nod: 0.7 * jolt - 0.2 })),
    body: alongRide(sides, (side, jolt) => ({ lean: Math.min(0, 1.8 * side), stretch: 1.01 - 0.015 * jolt })),
    eyes: { 0: 'thrilled', 13: 'across', 70: 'laughing', 86: 'thrilled' },
    mouth: { 0: 'laughing', 16: 'open', 40: 'laughing' },
    left: {
      0: onBinoculars,
      18: onBinoculars,
      23: [46, 8, -220, 'pointing', 1.1],
      28: [66, -14, -240, 'pointing', 1.3],
      46: [62, -18, -220, 'pointing', 1.3],
      51: [44, 10, -190],
      57: onBinoculars,
    },
    right: { 0: onBinoculars },
  }),
);
