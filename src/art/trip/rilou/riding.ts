/** Rilou loves the drive: she looks after the trees, and throws up her arms at a bump. */
import { part } from '../../../library/index.ts';
import { AHEAD, blink, MOUTH, squeezed } from '../../cast/rilou/expression.ts';
import { acting, both, HAND, type Pose } from '../../cast/rilou/rig.ts';
import { lerp } from '../../shared/geometry.ts';
import { alongRide, rider } from '../jeep/ride.ts';
import { LOOK } from './face.ts';
import { BODY } from './layout.ts';

const arms = alongRide({ 0: 0, 44: 0, 52: 1, 66: 1, 76: 0 }, (up, jolt) =>
  both([lerp(14, 112, up), lerp(78, 4, up) + 10 * jolt, lerp(-196, -150, up), up > 0.3 ? HAND.open : HAND.flat]),
);
const turns = alongRide(
  { 0: 0, 6: 0, 14: -0.7, 38: -1, 46: 0, 68: 0, 76: 0.8, 88: 1 },
  (side, jolt): Pose => ({
    lean: 2.5 * side,
    stretch: 1.01 - 0.03 * jolt,
    tilt: -5 * side + 4 * jolt,
    duck: 5 * jolt,
    facing: side,
    chin: 0.4,
  }),
);

rider(
  'rilouOnTheRoad',
  'rilouEnjoysTheRide',
  (loop) => part(loop, ...BODY),
  acting({
    loops: true,
    poses: Object.fromEntries(Object.values(turns).map((pose, frame) => [frame, { ...pose, ...arms[frame] }])),
    eyes: { 0: AHEAD, 7: LOOK.upLeft, ...blink(38, AHEAD), 50: squeezed, 66: AHEAD, 70: LOOK.across, 91: AHEAD },
    mouth: { 0: MOUTH.eager, 4: MOUTH.laughing, 20: MOUTH.round, 32: MOUTH.eager, 46: MOUTH.laughing, 84: MOUTH.eager },
  }),
);
