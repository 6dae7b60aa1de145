/** "No": Rilou doesn't know. */
import { blushing } from '../../cast/rilou-side/person.ts';
import { playedOnce, timedLoop } from '../../shared/gestures.ts';
import { lips } from '../../shared/lips.ts';
import { passes } from '../../shared/scripts.ts';
import { type Pose, rilou, speakingSadly } from './figure.ts';
import { bubble, readable } from './talking.ts';

/** She shrugs and shakes her head, twice. The game plays her voice. */
const shrug = (side: number): Pose => ({
  lean: -1.5 * side,
  tilt: -7 * side,
  duck: 6,
  shoulders: [11 - 3 * side, 11 + 3 * side],
  right: [72, 66 - 7 * side, 128, 'open'],
  left: [100, 48 + 7 * side, 118, 'open'],
});
// The body clip runs for 40 frames while the loop around it is only 20 long, so the two counted
// passes make up one showing: 2 × 20 = 40. The message then falls at tick 39, where the last pose
// brings her back to rest. Change one length and the others must follow.
timedLoop(
  'baby34sitting_no',
  20,
  playedOnce('rilouShrugs', 40, [
    bubble('no', readable),
    rilou({
      poses: { 0: {}, 5: shrug(1), 12: shrug(-1), 19: shrug(1), 26: shrug(-1), 32: shrug(0.5), 39: {} },
      eyes: { 0: 'atTeacher' },
      mouth: speakingSadly(lips.rilouNoSound, 0, 'pouting'),
      things: blushing,
    }),
  ]),
  passes(2, 'rilouSaidNo'),
);
