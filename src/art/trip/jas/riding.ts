/** Jas on the drive: she follows the trees on one side and the other, and waves to them. */
import { part } from '../../../library/index.ts';
import type { Hand } from '../../cast/jas/posture.ts';
import { sightseeing } from '../../cast/jas/sightseeing.ts';
import { inTurn } from '../../shared/motions.ts';
import type { Look } from '../../shared/turning-head.ts';
import { alongRide, RIDE, rider } from '../jeep/ride.ts';
import { MOUTH } from './looks.ts';
import { ON_CAMERA } from './poses.ts';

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
    mouth: { 0: MOUTH.open, 66: MOUTH.round, 80: MOUTH.open },
    near: { 0: ON_CAMERA },
    far: {
      0: ON_CAMERA,
      6: [48, 16, 140, 'open'],
      ...inTurn<Hand>(7, 7, 4, [60, -20, 172, 'open', 1.3], [66, -10, 124, 'open', 1.3]),
      42: [46, 18, 170, 'open'],
      48: ON_CAMERA,
      [RIDE - 1]: ON_CAMERA,
    },
  }),
);
