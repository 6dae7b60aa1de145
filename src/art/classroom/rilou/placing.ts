/** Rilou is given an animal, bends over and sets it on its board. */
import { type Change, type ClipName, clip, gone, pictures, smooth } from '../../../library/index.ts';
import { both } from '../../cast/rig/pose.ts';
import { localSpace } from '../../shared/coordinates.ts';
import type { Track } from '../../shared/motions.ts';
import { finish, type Script } from '../../shared/scripts.ts';
import { type Animal, handOvers, riderOf } from '../room/hand-over.ts';
import { seats } from '../room/layout.ts';
import { bending, does, type Pose } from './figure.ts';

/** All her clips stand alike. */
const space = localSpace(seats.rilou, does('baby34sitting_normal'));
const placeOf = (kind: Animal) => handOvers[kind].placed(space).transform;

/** A pose, and where she has the animal: her hands have their places as if she didn't move. */
interface Handling extends Pose {
  animal?: Change;
}

interface Placing {
  kind: Animal;
  /** the frame from which its board shows it instead */
  letsGo: number;
  poses: Track<Handling>;
  /** the piece that it is behind, as it is before its board, too; or it is before both her hands */
  behind?: 'rightForearm' | 'leftHand';
  /** in place of the plain hand-over */
  scripts?: Track<Script>;
}

function setsDown(name: ClipName, { kind, letsGo, poses, behind, scripts }: Placing): void {
  const places = Object.entries(poses).flatMap(([frame, { animal }]) => (animal ? [[frame, animal]] : []));
  const animal = smooth(handOvers[kind].placed(space), { ...Object.fromEntries(places), [letsGo]: gone });
  const her = bending({
    poses: { ...poses, 40: {} },
    on: both('ground'),
    things: behind && { animal: { shows: animal, on: 'ground', behind } },
    eyes: { 0: 'down', 34: 'ahead' },
    mouth: { 0: 'smiling', 5: 'overjoyed', 16: 'eager', 34: 'smiling' },
  });
  clip(name, {
    frames: 41,
    layers: behind ? her : [animal, her],
    scripts: { [letsGo]: (_, game) => handOvers[kind].show(game), ...scripts, 40: finish('rilouDroppedAnim') },
  });
}

/** An animal in both hands; its back is so far from its middle. */
const carrying = (x: number, y: number, back: number, turn = 0): Handling => ({
  animal: { x, y, turn },
  right: [x + back + 24, y + 10, -95, 'gripping'],
  left: [20 - x - back, y - 4, 80],
});

const inStable = placeOf('cow');

setsDown('baby34sitting_normalcopy2', {
  kind: 'cow',
  letsGo: 27,
  behind: 'rightForearm',
  poses: {
    0: { ...carrying(-78, 84, 56), tilt: -3 },
    9: { ...carrying(-92, 68, 56, 7), lean: -2, stretch: 1.03, tilt: 3 },
    19: { ...carrying(-126, 104, 56, -3), lean: -30, tilt: 18, duck: 3, sway: -10 },
    24: { ...carrying(inStable.x, inStable.y - 16, 66), lean: -35, tilt: 21, duck: 4, sway: -12 },
    26: {
      animal: { x: inStable.x, y: inStable.y, turn: 0 },
      right: [-44, 122, -70],
      left: [92, 122, 60],
      lean: -36,
      tilt: 22,
      duck: 4,
      sway: -12,
    },
    28: { right: [-50, 104, -55], left: [108, 116, 40], lean: -34, tilt: 22, duck: 4, sway: -12 },
    35: { lean: 3, tilt: 1 },
  },
});

const inPuzzle = placeOf('elephant');
const farOut: Pose = { lean: -40, tilt: 20, duck: 4, sway: -24, dip: 6, right: [-60, 126, -20] };

setsDown('baby34sitting_normalcopy4', {
  kind: 'elephant',
  letsGo: 24,
  behind: 'leftHand',
  poses: {
    0: { ...carrying(-108, 90, 66), left: [52, 60, 60], tilt: -3 },
    8: { ...carrying(-118, 78, 66, 6), left: [66, 54, 65], lean: -3, stretch: 1.03, tilt: 3 },
    16: {
      animal: { x: -168, y: 146, turn: -4 },
      right: [-82, 112, -55],
      left: [112, 110, 45],
      lean: -34,
      tilt: 22,
      duck: 3,
      sway: -20,
    },
    23: { ...farOut, animal: { x: inPuzzle.x, y: inPuzzle.y, turn: 0 }, left: [134, 168, 38] },
    26: { ...farOut, left: [136, 156, 50] },
    35: { lean: 3, tilt: 1 },
  },
});

/**
 * The wheel is drawn before her, and would hide a dog that she lowered onto it. So the wheel's own dog takes over above his seat,
 * and goes down between her hands: his height in the wheel's units on each frame from then on.
 */
const lowered = [36, 32, 24, 14, 6, 1.5, 0] as const;
const takesOver = 24;
const dogSeat = placeOf('dog');

const lowering = lowered.map(
  (height, index): Script =>
    (_, game) => {
      handOvers.dog.show(game);
      const dog = riderOf(game, 'dog1');
      if (dog) dog.y += (lowered[index - 1] ?? 0) - height;
    },
);

/** The dog, about the middle of his seat. */
pictures({ dog_001: ['_126', 0, 5, { scale: 0.38, about: [82.7, 158] }] });

/** Her hands are behind him, at his back and his chest. */
const withDog = (x: number, y: number, turn = 0): Handling => ({
  animal: { x, y, turn },
  right: [x + 70, y - 52, -80, 'flat'],
  left: [34 - x, y - 44, 75, 'flat'],
});

/** She bends as far as it takes to hold him at a height. */
const overSeat = (height: number): Pose => ({
  // her hands slide up to his shoulders, to stay above the rim
  right: [dogSeat.x + 54 + 0.4 * height, dogSeat.y - 84 - 1.3 * height, -32 - height, 'flat'],
  left: [56 - dogSeat.x - 0.3 * height, dogSeat.y - 92 - 1.1 * height, 4 + height, 'flat'],
  lean: 0.7 * height - 35,
  tilt: 18 - 0.45 * height,
  duck: 10 - 0.2 * height,
  dip: 5 - 0.15 * height,
});

setsDown('baby34sitting_normaldog', {
  kind: 'dog',
  letsGo: takesOver,
  poses: {
    0: { ...withDog(-66, 146), tilt: -3 },
    8: { ...withDog(-74, 134, 7), lean: 2, stretch: 1.03, tilt: -8, duck: 2 },
    15: { ...withDog(-70, 140, -5), lean: -3, tilt: -2 },
    [takesOver - 1]: { ...withDog(dogSeat.x, dogSeat.y - lowered[0] * dogSeat.scaleY), ...overSeat(lowered[0]) },
    ...Object.fromEntries(lowered.map((height, index) => [takesOver + index, overSeat(height)])),
    32: { ...overSeat(0), right: [10, 140, -10, 'flat'], left: [124, 136, 24, 'flat'] },
  },
  scripts: Object.fromEntries(lowering.map((script, index) => [takesOver + index, script])),
});
