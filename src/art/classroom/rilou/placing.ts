/** Rilou is given an animal, bends over and sets it on its board. */
import { type ClipName, clip, gone, pictures } from '../../../library/index.ts';
import { idleEyes } from '../../cast/rilou-side/expression.ts';
import { handStills, mouthStills } from '../../cast/rilou-side/rig.ts';
import { type Acting, type Pose, seated } from '../../cast/rilou-side/seated.ts';
import { localSpace } from '../../shared/coordinates.ts';
import type { Track } from '../../shared/motions.ts';
import { finish, type Script } from '../../shared/scripts.ts';
import { type Animal, handOvers, riderOf } from '../room/hand-over.ts';
import { seats } from '../room/layout.ts';
import { does } from './figure.ts';
import { down } from './looks.ts';

/** All her clips stand alike. */
const space = localSpace(seats.rilou, does('baby34sitting_normal'));
const placeOf = (kind: Animal) => handOvers[kind].placed(space).transform;

interface Placing {
  kind: Animal;
  /** the frame from which its board shows it instead */
  letsGo: number;
  poses: Track<Pose>;
  /** both only where she is before its board, too */
  handsBefore?: Acting['handsBefore'];
  /** in place of the plain hand-over */
  scripts?: Track<Script>;
}

function setsDown(name: ClipName, { kind, letsGo, poses, handsBefore, scripts }: Placing): void {
  clip(name, {
    frames: 41,
    layers: seated(
      { ...poses, 40: {} },
      {
        body: 'ID',
        thing: handOvers[kind].placed(space),
        thingKeys: { [letsGo]: gone },
        handsBefore,
        eyes: { 0: down, 34: idleEyes },
        mouth: { 0: mouthStills.resting, 5: mouthStills.overjoyed, 16: mouthStills.eager, 34: mouthStills.resting },
      },
    ),
    scripts: { [letsGo]: (_, game) => handOvers[kind].show(game), ...scripts, 40: finish('rilouDroppedAnim') },
  });
}

/** An animal in both hands; its back is so far from its middle. */
const carrying = (x: number, y: number, back: number, turn = 0): Pose => ({
  thing: { x, y, turn },
  near: [x + back + 24, y + 10, 95, handStills.gripping],
  far: [x + back - 20, y - 4, 80],
});

const inStable = placeOf('cow');

setsDown('baby34sitting_normalcopy2', {
  kind: 'cow',
  letsGo: 27,
  poses: {
    0: { ...carrying(-78, 84, 56), chin: -3 },
    9: { ...carrying(-92, 68, 56, 7), lean: 2, stretch: 1.03, chin: 1 },
    19: { ...carrying(-126, 104, 56, -3), lean: 30, chin: -12, duck: 3, shuffle: [-10, 0] },
    24: { ...carrying(inStable.x, inStable.y - 16, 66), lean: 35, chin: -14, duck: 4, shuffle: [-12, 0] },
    26: {
      thing: { x: inStable.x, y: inStable.y, turn: 0 },
      near: [-44, 122, 70],
      far: [-92, 122, 60],
      lean: 36,
      chin: -14,
      duck: 4,
      shuffle: [-12, 0],
    },
    28: { near: [-50, 104, 55], far: [-108, 116, 40], lean: 34, chin: -12, duck: 4, shuffle: [-12, 0] },
    35: { lean: -3, chin: 4 },
  },
});

const inPuzzle = placeOf('elephant');
const farOut: Pose = { lean: 40, chin: -20, duck: 4, shuffle: [-24, 6], near: [-60, 126, 20] };

setsDown('baby34sitting_normalcopy4', {
  kind: 'elephant',
  letsGo: 24,
  handsBefore: 2,
  poses: {
    0: { ...carrying(-108, 90, 66), far: [-52, 60, 60], chin: -3 },
    8: { ...carrying(-118, 78, 66, 6), far: [-66, 54, 65], lean: 3, stretch: 1.03 },
    16: {
      thing: { x: -168, y: 146, turn: -4 },
      near: [-82, 112, 55],
      far: [-112, 110, 45],
      lean: 34,
      chin: -12,
      duck: 3,
      shuffle: [-20, 0],
    },
    23: { ...farOut, thing: { x: inPuzzle.x, y: inPuzzle.y, turn: 0 }, far: [-134, 168, 38] },
    26: { ...farOut, far: [-136, 156, 50] },
    35: { lean: -3, chin: 4 },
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
const withDog = (x: number, y: number, turn = 0): Pose => ({
  thing: { x, y, turn },
  near: [x + 70, y - 52, 80, handStills.open],
  far: [x - 34, y - 44, 75, handStills.open],
});

/** She bends as far as it takes to hold him at a height. */
const overSeat = (height: number): Pose => ({
  // her hands slide up to his shoulders, to stay above the rim
  near: [dogSeat.x + 54 + 0.4 * height, dogSeat.y - 84 - 1.3 * height, 32 + height, handStills.open],
  far: [dogSeat.x - 56 + 0.3 * height, dogSeat.y - 92 - 1.1 * height, 4 + height, handStills.open],
  lean: 30 - 0.6 * height,
  chin: -17 + 0.25 * height,
  duck: 4,
  shuffle: [0, 14 - 0.35 * height],
});

setsDown('baby34sitting_normaldog', {
  kind: 'dog',
  letsGo: takesOver,
  handsBefore: 0,
  poses: {
    0: { ...withDog(-66, 146), chin: -3 },
    8: { ...withDog(-74, 134, 7), lean: -2, stretch: 1.03, chin: -6, duck: 2 },
    15: { ...withDog(-70, 140, -5), lean: 3, chin: -5 },
    [takesOver - 1]: { ...withDog(dogSeat.x, dogSeat.y - lowered[0] * dogSeat.scaleY), ...overSeat(lowered[0]) },
    ...Object.fromEntries(lowered.map((height, index) => [takesOver + index, overSeat(height)])),
    32: { ...overSeat(0), near: [10, 140, 10, handStills.open], far: [-124, 136, 24, handStills.open] },
  },
  scripts: Object.fromEntries(lowering.map((script, index) => [takesOver + index, script])),
});
