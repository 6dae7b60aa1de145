/** Jas on the drive: she follows the trees on one side and the other, and waves to them. */
import { part } from '../../../library/index.ts';
import { sightseeing } from '../../cast/jas/sightseeing.ts';
import { inTurn } from '../../shared/motions.ts';
import type { Look } from '../../shared/turning-head.ts';
import { alongRide, ride, rider } from '../jeep/ride.ts';
import { mouthStills } from './looks.ts';
import { onCamera } from './poses.ts';

const sides = { 0: -0.7, 8: -1.5, 36: -2, 44: -1, 58: -0.7, 65: 1.5, 84: 2, 92: -0.7 };

rider(
  'jasOnTheRoad',
  'jasEnjoysTheRide',
  part,
  sightseeing({
    seated: true,
    head: alongRide(sides, (side, jolt): Look => [-1.5 * side + 6 * jolt, side, 0.7 * jolt - 0.2]),
    body: alongRide(sides, (side, jolt) => ({ lean: Math.min(0, 2.5 * side), dip: 2 * jolt, swing: 5 * jolt })),
    eyes: { 0: 'jaseye01_giraf', 42: 'jasLaughingEyes', 57: 'jaseye_lookelephant' },
    mouth: { 0: mouthStills.open, 66: mouthStills.round, 80: mouthStills.open },
    near: { 0: onCamera },
    far: {
      0: onCamera,
      6: [48, 16, 140, 'open'],
      ...inTurn(7, 7, 4, [60, -20, 172, 'open', 1.3], [66, -10, 124, 'open', 1.3]),
      42: [46, 18, 170, 'open'],
      48: onCamera,
      [ride - 1]: onCamera,
    },
  }),
);
