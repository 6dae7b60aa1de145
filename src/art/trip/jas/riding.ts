/** Jas on the drive: she follows the trees on one side and the other, and waves to them. */
import { part } from '../../../library/index.ts';
import type { HeadPose } from '../../cast/rig/pose.ts';
import { inTurn } from '../../shared/motions.ts';
import { alongRide, ride, rider } from '../jeep/ride.ts';
import { jas } from './looks.ts';
import { onCamera } from './poses.ts';

const sides = { 0: -0.7, 8: -1.5, 36: -2, 44: -1, 58: -0.7, 65: 1.5, 84: 2, 92: -0.7 };

/** The jeep hides her legs. */
const { leftLeg, rightLeg, ...seated } = jas({
  head: alongRide(sides, (side, jolt): HeadPose => ({ tilt: -1.5 * side + 6 * jolt, turn: side, nod: 0.7 * jolt - 0.2 })),
  body: alongRide(sides, (side, jolt) => ({ lean: Math.min(0, 2.5 * side), dip: 2 * jolt, swing: 5 * jolt })),
  eyes: { 0: 'higher', 42: 'laughing', 57: 'across' },
  mouth: { 0: 'open', 66: 'round', 80: 'open' },
  right: { 0: onCamera },
  left: {
    0: onCamera,
    6: [48, 16, 140, 'open'],
    ...inTurn(7, 7, 4, [60, -20, 172, 'open', 1.3], [66, -10, 124, 'open', 1.3]),
    42: [46, 18, 170, 'open'],
    48: onCamera,
    [ride - 1]: onCamera,
  },
});

rider('jasOnTheRoad', 'jasEnjoysTheRide', part, seated);
