/** The teacher drives: she steers round the holes in the road, and leans into each turn. */
import { moving } from '../../../library/index.ts';
import type { Hand } from '../../cast/teacher/person.ts';
import { radians } from '../../shared/geometry.ts';
import { alongRide, rider } from '../jeep/ride.ts';
import { atTheWheel, type Bearing, inSeat, onWheel, wheel } from './seated.ts';

/** Degrees that the wheel is turned, clockwise. */
const steering = { 0: 0, 10: 20, 16: 20, 30: -20, 36: -20, 48: 12, 58: -10, 70: 20, 84: -16 };

/** A hand goes round with the rim: the right one (1) down as the left one (−1) goes up. */
function onRim(side: 1 | -1) {
  const [out, y, turn, shape] = onWheel;
  return alongRide(steering, (by): Hand => {
    const angle = radians(side * by);
    return [out * Math.cos(angle), y + out * Math.sin(angle), turn - side * by, shape];
  });
}

rider(
  'teacherOnTheRoad',
  'teacherSteers',
  inSeat,
  atTheWheel({
    poses: alongRide(steering, (by, jolt): Bearing => ({ lean: by / 8, tilt: by / 5, turn: by / 50, nod: 0.5 * jolt - 0.2 })),
    mouth: { 0: 'smiling', 48: 'laughing', 70: 'smiling' },
    left: onRim(-1),
    right: onRim(1),
    pieces: {
      wheel: moving(
        wheel(),
        alongRide(steering, (turn) => ({ turn })),
      ),
    },
  }),
);
