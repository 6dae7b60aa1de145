/** "No": Rilou doesn't know. */
import { part } from '../../../library/index.ts';
import { handStills, mouthStills } from '../../cast/rilou-side/rig.ts';
import { type Pose, seated } from '../../cast/rilou-side/seated.ts';
import { playedOnce, timedLoop } from '../../shared/gestures.ts';
import { phrases } from '../../shared/lip-sync.ts';
import { passes } from '../../shared/scripts.ts';
import { voices } from '../../shared/voices.ts';
import { atTeacher } from './looks.ts';
import { bubble, readable } from './talking.ts';

/** She shrugs and shakes her head, twice. The game plays her voice. */
const shrug = (side: number): Pose => ({
  lean: 1.5 * side,
  chin: -7 * side,
  duck: 6,
  shoulders: [11 + 3 * side, 11 - 3 * side],
  near: [72, 66 - 7 * side, -128, handStills.spread],
  far: [-100, 48 + 7 * side, 118, handStills.spread],
});
timedLoop(
  'baby34sitting_no',
  20,
  playedOnce('rilouShrugs', 40, [
    bubble(7, readable),
    seated(
      { 0: {}, 5: shrug(1), 12: shrug(-1), 19: shrug(1), 26: shrug(-1), 32: shrug(0.5), 39: {} },
      {
        eyes: atTeacher,
        mouth: mouthStills.pouting,
        speech: ['rilouSmallVoice', phrases(voices.rilou.rilouNoSound)],
        face: 'baby_facecopy',
        mark: part('Symbol13_1', 38, -12),
      },
    ),
  ]),
  passes(2, 'rilouSaidNo'),
);
