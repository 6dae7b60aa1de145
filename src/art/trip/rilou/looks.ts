/** Rilou watches somebody. Each clip goes round until she is sent on, but for her first sight of the monkey. */
import type { ClipName } from '../../../library/index.ts';
import { blink } from '../../cast/rilou/expression.ts';
import type { Pose } from '../../cast/rilou/person.ts';
import { caring } from '../../shared/concern.ts';
import { loopWithLeadIn, playedOnce, timedLoop } from '../../shared/gestures.ts';
import { inTurn } from '../../shared/motions.ts';
import { passes } from '../../shared/scripts.ts';
import { type Acting, type Look, rilou } from './face.ts';
import { breathing, dip, folded, settling, turned } from './figure.ts';

/** Her first surprise plays once; the frames from `settled` to `last` loop. */
const [settled, last] = [22, 172];

/** The face that she first makes melts into a smile, unless she is concerned. She nods, and lays her head on one side. */
function watching(name: ClipName, pose: Pose, look: Look, atFirst?: Acting['mouth'][number]): ClipName {
  const tilted = (by: number): Pose => ({ ...pose, tilt: (pose.tilt ?? 0) + by });
  const nodding: Pose = { ...pose, duck: 5, nod: (pose.nod ?? 0) + 0.5 };
  const layers = rilou({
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
    eyes: { 0: look, ...(atFirst && { ...blink(66, look), ...blink(136, look) }) },
    mouth: atFirst ? { 0: atFirst, 10: 'eager', [settled]: 'smiling', 100: 'parted', 128: 'smiling' } : { 0: 'soft' },
  });
  return loopWithLeadIn(name, last + 1, settled, layers);
}

const atBabyElephant: Pose = { ...turned.across, tilt: 7, nod: -0.5, ...folded() };
const atGiraffe: Pose = { ...turned.giraffe, ...folded() };

// the back row is above her, and seen from outside at her left
const concern = {
  jas1: watching('rilouCaresForJas', { ...turned.up, turn: 0.5 }, 'concernedRight'),
  liam1: watching('rilouCaresForLiam', turned.up, 'concernedRight'),
};
const fromOutside = watching('rilouCaresFromOutside', atGiraffe, 'concernedLeft');

caring('Babynormal_lookelephant', watching('rilouWatchesTeacher', turned.across, 'across', 'eager'), concern);
caring('Babynormal_lookgiraffestep3', watching('rilouWatchesGiraffe', atGiraffe, 'upLeft', 'round'), concern);
caring('Babynormal_lookegle', watching('rilouWatchesEagle', turned.down, 'downRight', 'round'), concern);
caring('Babynormal_lookliaminjeep_step3', watching('rilouWatchesLiam', turned.up, 'upRight', 'smiling'), concern);
caring(
  'Babynormal_lookbabyelephantinjeep_step3',
  watching('rilouWatchesBabyElephant', atBabyElephant, 'across', 'eager'),
  fromOutside,
);

const pointing = (far: number): Pose => ({
  ...turned.monkey,
  lean: 1 + 2 * far,
  stretch: 1.01 + 0.025 * far,
  right: [104 + 20 * far, 30 - 10 * far, 106, 'pointing'],
});

/** She finds the monkey in its tree, points, and looks whether we have seen it too. */
timedLoop(
  'Babynormal_lookelephantcopy',
  25,
  playedOnce(
    'rilouSpotsMonkey',
    75,
    rilou({
      poses: {
        0: turned.across,
        8: turned.monkey,
        14: { ...dip, ...turned.monkey, stretch: 0.97 },
        21: pointing(1),
        27: pointing(0.3),
        33: pointing(1),
        42: { ...pointing(0.6), turn: 0, nod: 0, tilt: -4 },
        52: { ...pointing(0.8), turn: 0.1, nod: 0, tilt: -6 },
        60: pointing(0.7),
        68: { ...turned.monkey, ...settling },
        74: turned.across,
      },
      eyes: { 0: 'across', ...blink(36, 'ahead'), 54: 'across' },
      mouth: { 0: 'smiling', 7: 'round', 20: 'laughing', 64: 'eager', 70: 'smiling' },
    }),
  ),
  passes(3, 'lookMonkeyDone'),
);
