/** Rilou is given an animal, bends over and sets it on its board. */
import { type ClipName, clip, gone, pictures } from '../../../library/index.ts';
import { idleEyes } from '../../cast/rilou-side/expression.ts';
import { type Pose, seated } from '../../cast/rilou-side/seated.ts';
import { localSpace } from '../../shared/coordinates.ts';
import type { Track } from '../../shared/motions.ts';
import { finish, type Script } from '../../shared/scripts.ts';
import { type Animal, handOvers, riderOf } from '../room/hand-over.ts';
import { seats } from '../room/layout.ts';
import { does, HAND, MOUTH } from './figure.ts';
import { down } from './looks.ts';

/** All her clips stand alike. */
const space = localSpace(seats.rilou, does('baby34sitting_normal'));
const placeOf = (kind: Animal) => handOvers[kind].placed(space).transform;

interface Placing {
  kind: Animal;
  /** the frame from which its board shows it instead */
  letsGo: number;
  poses: Track<Pose>;
  /** her far hand is before the animal; only where she is before its board, too */
  gripped?: boolean;
  /** in place of the plain hand-over */
  scripts?: Track<Script>;
}

function setsDown(name: ClipName, { kind, letsGo, poses, gripped, scripts }: Placing): void {
  clip(name, {
    frames: 41,
    layers: seated(
      { ...poses, 40: {} },
      {
        body: 'ID',
        thing: handOvers[kind].placed(space),
        thingKeys: { [letsGo]: gone },
        gripped,
        eyes: { 0: down, 34: idleEyes },
        mouth: { 0: MOUTH.resting, 5: MOUTH.overjoyed, 16: MOUTH.eager, 34: MOUTH.resting },
      },
    ),
    scripts: { [letsGo]: (_, game) => handOvers[kind].show(game), ...scripts, 40: finish('rilouDroppedAnim') },
  });
}

/** An animal in both hands; its back is so far from its middle. */
const carrying = (x: number, y: number, back: number, turn = 0): Pose => ({
  thing: { x, y, turn },
  near: [x + back + 12, y + 10, 95, HAND.gripping],
  far: [x + back - 28, y - 4, 80],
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
      near: [-54, 126, 70],
      far: [-98, 128, 60],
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
const farOut: Pose = { lean: 47, chin: -18, duck: 5, shuffle: [-22, 4], near: [-64, 122, 20] };

setsDown('baby34sitting_normalcopy4', {
  kind: 'elephant',
  letsGo: 24,
  gripped: true,
  poses: {
    0: { ...carrying(-108, 90, 66), far: [-58, 62, 60], chin: -3 },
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
    23: { ...farOut, thing: { x: inPuzzle.x, y: inPuzzle.y, turn: 0 }, far: [-140, 178, 38] },
    26: { ...farOut, far: [-140, 168, 50] },
    35: { lean: -3, chin: 4 },
  },
});

/**
 * The wheel is drawn before her, and would hide a dog that she lowered onto it. So she holds him above his seat, and he hops
 * down: his height in the wheel's units on each frame from the one on which he leaves her hands.
 */
const HOP = [40, 41, 36, 25, 10, 0, 4, 0] as const;
const dogSeat = placeOf('dog');

const hopping = HOP.map(
  (height, index): Script =>
    (_, game) => {
      handOvers.dog.show(game);
      const dog = riderOf(game, 'dog1');
      if (dog) dog.y += (HOP[index - 1] ?? 0) - height;
    },
);

/** The dog, about the middle of his seat. */
pictures({ dog_001: ['_126', 0, 5, { scale: 0.38, about: [82.7, 158] }] });

const withDog = (x: number, y: number, turn = 0): Pose => ({
  thing: { x, y, turn },
  near: [x + 56, y - 32, 85, HAND.gripping],
  far: [x + 4, y - 44, 60],
});

setsDown('baby34sitting_normaldog', {
  kind: 'dog',
  letsGo: 24,
  poses: {
    0: { ...withDog(-66, 134), chin: -3 },
    8: { ...withDog(-72, 118, 9), lean: -2, stretch: 1.03, chin: -6, duck: 2 },
    14: { ...withDog(-72, 124, -5), lean: 6, chin: -5 },
    23: { ...withDog(dogSeat.x, dogSeat.y - HOP[0] * dogSeat.scaleY), lean: 24, chin: -14, duck: 4 },
    28: { near: [-6, 96, 125, HAND.open], far: [-108, 100, 105, HAND.open], lean: 20, chin: -14, duck: 3 },
    35: { lean: -2, chin: 2 },
  },
  scripts: Object.fromEntries(hopping.map((script, index) => [24 + index, script])),
});
