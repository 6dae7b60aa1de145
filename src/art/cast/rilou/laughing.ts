import { clip } from '../../../library/index.ts';
import { actor } from '../rig/actor.ts';
import { both } from '../rig/pose.ts';
import { type Pose, rilou } from './person.ts';

const shaken = (up: number, side: number): Pose => ({
  stretch: 0.975 + 0.04 * up,
  tilt: 1 + 4 * side,
  duck: 4 - 4 * up,
  nod: -0.4 - 0.5 * up,
  ...both([62, 104 - 5 * up, -50, 'open']),
});

/** Rilou laughs, her camera round her neck: she holds her tummy, and shakes. */
clip('Babylaugh', {
  frames: 11,
  layers: actor(rilou)({
    loops: true,
    poses: { 0: shaken(0, 0), 3: shaken(1, 0.6), 5: shaken(0.3, 1), 7: shaken(0.9, 0.6), 10: shaken(0, 0) },
    eyes: { 0: 'merry' },
    mouth: { 0: 'laughing' },
  }),
});
