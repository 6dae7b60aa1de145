/** Rilou loves the drive: she looks after the trees, and throws up her arms at a bump. */
import { part } from '../../../library/index.ts';
import { both } from '../../cast/rig/pose.ts';
import { blink } from '../../cast/rilou/expression.ts';
import type { Pose } from '../../cast/rilou/person.ts';
import { lerp } from '../../shared/geometry.ts';
import { alongRide, rider } from '../jeep/ride.ts';
import { rilou } from './face.ts';
import { bodyAt } from './layout.ts';

/**
 * At half height the hand is at 63, 41 with an angle of 173, and a full jolt adds 10 to the 41.
 * The hand changes from flat to open as soon as `up` passes 0.3.
 */
const arms = alongRide({ 0: 0, 44: 0, 52: 1, 66: 1, 76: 0 }, (up, jolt) =>
  both([lerp(14, 112, up), lerp(78, 4, up) + 10 * jolt, -lerp(-196, -150, up), up > 0.3 ? 'open' : 'flat']),
);
/**
 * Sway and jolt add up: side -1 with a jolt of 1 gives a tilt of 5 + 4 = 9.
 */
const turns = alongRide(
  { 0: 0, 6: 0, 14: -0.7, 38: -1, 46: 0, 68: 0, 76: 0.8, 88: 1 },
  (side, jolt): Pose => ({
    lean: 2.5 * side,
    stretch: 1.01 - 0.03 * jolt,
    tilt: -5 * side + 4 * jolt,
    duck: 5 * jolt,
    turn: side,
    nod: -0.4,
  }),
);

// Turns and arms are joined by position, so both must have an entry for the same frames, counted
// from 0 without gaps.
rider(
  'rilouOnTheRoad',
  'rilouEnjoysTheRide',
  (loop) => part(loop, ...bodyAt),
  rilou({
    loops: true,
    poses: Object.fromEntries(Object.values(turns).map((pose, frame) => [frame, { ...pose, ...arms[frame] }])),
    eyes: { 0: 'ahead', 7: 'upLeft', ...blink(38, 'ahead'), 50: 'squeezed', 66: 'ahead', 70: 'across', 91: 'ahead' },
    mouth: { 0: 'eager', 4: 'laughing', 20: 'round', 32: 'eager', 46: 'laughing', 84: 'eager' },
  }),
);
