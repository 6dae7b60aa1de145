/** Rilou watches somebody. Each clip goes round until she is sent on, but for her first sight of the monkey. */
import type { ClipName, Part } from '../../../library/index.ts';
import { ahead, blink, type Look, mouth } from '../../cast/rilou/expression.ts';
import { acting, handStills, type Pose } from '../../cast/rilou/rig.ts';
import { loopWithLeadIn, playedOnce, timedLoop } from '../../shared/gestures.ts';
import { inTurn } from '../../shared/motions.ts';
import { passes } from '../../shared/scripts.ts';
import { look } from './face.ts';
import { breathing, dip, folded, settling, turned } from './figure.ts';

/** Her first surprise plays once; the frames from `settled` to `last` loop. */
const [settled, last] = [22, 172];

/** The face that she first makes melts into a smile. She nods, and lays her head on one side. A friend may be crying. */
function watching(name: ClipName, pose: Pose, look: Look, atFirst: Part): ClipName {
  const tilted = (by: number): Pose => ({ ...pose, tilt: (pose.tilt ?? 0) + by });
  const nodding: Pose = { ...pose, duck: 5, chin: (pose.chin ?? 0) - 0.5 };
  const layers = acting({
    poses: {
      0: pose,
      7: { ...pose, stretch: 1.035 },
      [settled]: pose,
      40: breathing(pose, 1),
      54: pose,
      ...inTurn(58, 4, 7, nodding, pose),
      118: breathing(tilted(-8), 1),
      146: tilted(-5),
      [last]: pose,
    },
    eyes: { 0: look, ...blink(66, look), ...blink(136, look) },
    mouth: { 0: atFirst, 10: mouth.eager, [settled]: mouth.smiling, 100: mouth.parted, 128: mouth.smiling },
  });
  return loopWithLeadIn(name, last + 1, settled, layers);
}

const atBabyElephant: Pose = { ...turned.across, tilt: 7, chin: 0.5, ...folded() };
const atGiraffe: Pose = { ...turned.giraffe, ...folded() };

timedLoop('Babynormal_lookelephant', 25, watching('rilouWatchesTeacher', turned.across, look.across, mouth.smiling));
timedLoop('Babynormal_lookgiraffestep3', 25, watching('rilouWatchesGiraffe', atGiraffe, look.upLeft, mouth.round));
timedLoop('Babynormal_lookegle', 25, watching('rilouWatchesEagle', turned.down, look.downRight, mouth.round));
timedLoop('Babynormal_lookliaminjeep_step3', 49, watching('rilouWatchesLiam', turned.up, look.upRight, mouth.smiling));
timedLoop(
  'Babynormal_lookbabyelephantinjeep_step3',
  49,
  watching('rilouWatchesBabyElephant', atBabyElephant, look.across, mouth.eager),
);

const pointing = (far: number): Pose => ({
  ...turned.monkey,
  lean: 1 + 2 * far,
  stretch: 1.01 + 0.025 * far,
  right: [104 + 20 * far, 30 - 10 * far, -106, handStills.pointing],
});

/** She finds the monkey in its tree, points, and looks whether we have seen it too. */
timedLoop(
  'Babynormal_lookelephantcopy',
  25,
  playedOnce(
    'rilouSpotsMonkey',
    75,
    acting({
      poses: {
        0: turned.across,
        8: turned.monkey,
        14: { ...dip, ...turned.monkey, stretch: 0.97 },
        21: pointing(1),
        27: pointing(0.3),
        33: pointing(1),
        42: { ...pointing(0.6), facing: 0, chin: 0, tilt: -4 },
        52: { ...pointing(0.8), facing: 0.1, chin: 0, tilt: -6 },
        60: pointing(0.7),
        68: { ...turned.monkey, ...settling },
        74: turned.across,
      },
      eyes: { 0: look.across, ...blink(36, ahead), 54: look.across },
      mouth: { 0: mouth.smiling, 7: mouth.round, 20: mouth.laughing, 64: mouth.eager, 70: mouth.smiling },
    }),
  ),
  passes(3, 'lookMonkeyDone'),
);
