/** Liam on the drive: he leans out after the trees, points at one, and laughs with Jas. */
import { lips, sightseeing } from '../../cast/liam/sightseeing.ts';
import { stance } from '../../cast/liam/standing.ts';
import type { Look } from '../../shared/turning-head.ts';
import { alongRide, rider } from '../jeep/ride.ts';
import { does } from './place.ts';
import { hands, onBinoculars } from './poses.ts';

const sides = { 0: -0.8, 12: -0.8, 19: -1.6, 50: -2, 58: -1, 64: 1.6, 78: 1.8, 86: -0.8 };

rider(
  'liamOnTheRoad',
  'liamEnjoysTheRide',
  does,
  sightseeing({
    head: alongRide(sides, (side, jolt): Look => [-1.5 * side - 4 * jolt, side, 0.7 * jolt - 0.2]),
    body: alongRide(sides, (side, jolt) => stance(Math.min(0, 1.8 * side), 1.01 - 0.015 * jolt)),
    eyes: { 0: 'liamWideEyes', 13: 'Boy_eyenteacher_1', 70: 'liamLaughingEyes', 86: 'liamWideEyes' },
    mouth: { 0: lips('laughing'), 16: lips('open'), 40: lips('laughing') },
    ...hands(
      {
        0: onBinoculars,
        18: onBinoculars,
        23: [-42, 8, -400, 'pointing', 1.1],
        28: [-62, -14, -420, 'pointing', 1.3],
        46: [-58, -18, -400, 'pointing', 1.3],
        51: [-40, 10, -370, 'relaxed'],
        57: onBinoculars,
      },
      { 0: onBinoculars },
    ),
  }),
);
