/** What Rilou does with the things that she is given: she puts an animal in its place, waves the elephant stick, twirls the book. */
import {
  type ClipName,
  clip,
  type Game,
  gone,
  type Part,
  part,
  pictures,
  type ScriptOf,
  stepOf,
} from '../../../library/index.ts';
import { idleEyes } from '../../cast/rilou-side/expression.ts';
import { type Pose, seated } from '../../cast/rilou-side/seated.ts';
import { toyAnimal } from '../../cast/toys/lesson-animals.ts';
import { book, HAND, ledInto, MOUTH, SPOT, withBook } from './figure.ts';
import { ashamed, down, glad, sideways } from './looks.ts';

/** Where the room puts her, mirrored. */
const ROOM = { x: 263.6, y: 309.3, scale: 0.804 };
/** The size of her clips on the stage. */
const SIZE = ROOM.scale * SPOT.scale;

/** A point of the stage in her clips. */
const onStage = (x: number, y: number) => ({
  x: (ROOM.x - x) / SIZE - SPOT.x / SPOT.scale,
  y: (y - ROOM.y) / SIZE - SPOT.y / SPOT.scale,
});

const thenTell =
  (done: (game: Game) => void): ScriptOf<ClipName> =>
  (self, game) => {
    self.stop();
    done(game);
  };

interface Putting {
  /** as large as it is in its place */
  animal: Part;
  /** the frame from which its board shows it instead */
  letsGo: number;
  poses: Readonly<Record<number, Pose>>;
  /** her far hand is before the animal; only where she is before its board, too */
  gripped?: boolean;
  scripts: Readonly<Record<number, ScriptOf<ClipName>>>;
}

function putsDown(name: ClipName, { animal, letsGo, poses, gripped, scripts }: Putting): void {
  clip(name, {
    frames: 41,
    layers: seated(
      { ...poses, 40: {} },
      {
        body: 'ID',
        thing: animal,
        thingKeys: { [letsGo]: gone },
        gripped,
        eyes: { 0: down, 34: idleEyes },
        mouth: { 0: MOUTH.resting, 5: MOUTH.overjoyed, 16: MOUTH.eager, 34: MOUTH.resting },
      },
    ),
    scripts: { ...scripts, 40: thenTell((game) => game.rilouDroppedAnim()) },
  });
}

/** An animal in both hands; its back is so far from its middle. */
const carrying = (x: number, y: number, back: number, turn = 0): Pose => ({
  thing: { x, y, turn },
  near: [x + back + 12, y + 10, 95, HAND.gripping],
  far: [x + back - 28, y - 4, 80],
});

const inStable = onStage(332, 362);

putsDown('baby34sitting_normalcopy2', {
  animal: toyAnimal('cow1', 0, 0, 57 / SIZE),
  letsGo: 27,
  poses: {
    0: { ...carrying(-78, 84, 56), chin: -3 },
    9: { ...carrying(-92, 68, 56, 7), lean: 2, stretch: 1.03, chin: 1 },
    19: { ...carrying(-126, 104, 56, -3), lean: 30, chin: -12, duck: 3, shuffle: [-10, 0] },
    24: { ...carrying(inStable.x, inStable.y - 16, 66), lean: 35, chin: -14, duck: 4, shuffle: [-12, 0] },
    26: {
      thing: { ...inStable, turn: 0 },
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
  scripts: {
    27: (_, game) => {
      stepOf<'Level2'>(game)?.child('toy32').goTo('cow');
      game.state.cowSND = game.playSound('cowSound');
    },
  },
});

const inPuzzle = onStage(361.3, 393.8);
const farOut: Pose = { lean: 47, chin: -18, duck: 5, shuffle: [-22, 4], near: [-64, 122, 20] };

putsDown('baby34sitting_normalcopy4', {
  animal: toyAnimal('Elephantpuzz', 0, 0, 69.8 / SIZE),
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
    23: { ...farOut, thing: { ...inPuzzle, turn: 0 }, far: [-140, 178, 38] },
    26: { ...farOut, far: [-140, 168, 50] },
    35: { lean: -3, chin: 4 },
  },
  scripts: {
    24: (_, game) => {
      const { currentAnimal } = game.state;
      if (currentAnimal) currentAnimal.visible = true;
      game.state.elephantSND = game.playSound('elephantSound');
    },
  },
});

/**
 * The wheel is drawn before her, and would hide a dog that she lowered onto it. So she holds him above his seat, and he hops
 * down: his height in the wheel's units on each frame from the one on which he leaves her hands.
 */
const HOP = [40, 41, 36, 25, 10, 0, 4, 0] as const;
const dogSeat = { x: 296.3, y: 407.3, scale: 0.956 };
const overSeat = onStage(dogSeat.x, dogSeat.y - HOP[0] * dogSeat.scale);

const hopping = HOP.map(
  (height, index): ScriptOf<ClipName> =>
    (_, game) => {
      const dog = stepOf<'Level2'>(game)?.child('toy33').child('t1').child('dog1');
      if (!dog) return;
      dog.visible = true;
      dog.y += (HOP[index - 1] ?? 0) - height;
    },
);

/** The dog, about the middle of his seat. */
pictures({ dog_001: ['_126', 0, 5, { scale: 0.38, about: [82.7, 158] }] });

const withDog = (x: number, y: number, turn = 0): Pose => ({
  thing: { x, y, turn },
  near: [x + 56, y - 32, 85, HAND.gripping],
  far: [x + 4, y - 44, 60],
});

putsDown('baby34sitting_normaldog', {
  animal: part('dog_001', 0, 0, { scale: dogSeat.scale / SIZE }),
  letsGo: 24,
  poses: {
    0: { ...withDog(-66, 134), chin: -3 },
    8: { ...withDog(-72, 118, 9), lean: -2, stretch: 1.03, chin: -6, duck: 2 },
    14: { ...withDog(-72, 124, -5), lean: 6, chin: -5 },
    23: { ...withDog(overSeat.x, overSeat.y), lean: 24, chin: -14, duck: 4 },
    28: { near: [-6, 96, 125, HAND.open], far: [-108, 100, 105, HAND.open], lean: 20, chin: -14, duck: 3 },
    35: { lean: -2, chin: 2 },
  },
  scripts: Object.fromEntries(hopping.map((script, index) => [24 + index, script])),
});

const brandishing = (swing: number): Pose => ({
  lean: -2 + 3 * swing,
  stretch: 1.03,
  chin: 7 - 5 * swing,
  far: [-92 - 6 * swing, 50 + 10 * swing, 96 - 30 * swing, HAND.withStick],
});

/** She waves the elephant stick, and it trumpets. */
clip('baby34sitting_normalcopy5', {
  frames: 41,
  layers: seated(
    {
      0: { far: [-86, 82, 84, HAND.withStick] },
      5: { lean: 3, stretch: 0.97, chin: -4, far: [-88, 88, 72, HAND.withStick] },
      11: brandishing(0),
      16: brandishing(1),
      21: brandishing(0),
      26: brandishing(1),
      31: { lean: -4, stretch: 1.06, chin: 11, far: [-98, 30, 92, HAND.withStick] },
      40: { far: [-86, 82, 84, HAND.withStick] },
    },
    { eyes: { 0: sideways, 32: glad }, mouth: { 0: MOUTH.resting, 8: MOUTH.overjoyed } },
  ),
  scripts: {
    29: (_, game) => {
      game.state.elephantSND = game.playSound('elephantSound');
    },
    40: thenTell((game) => game.stickERilou()),
  },
});

/** The book on the tip of her finger. */
const twirling = (giggle: number): Pose => ({
  thing: { x: -146, y: 10 - 6 * giggle, turn: 0 },
  lean: -2 - 2 * giggle,
  stretch: 1.01 + 0.025 * giggle,
  chin: 5 + 4 * giggle,
  far: [-92, 52 - 6 * giggle, 135, HAND.pointing],
  near: [44, 104, 20],
});

/** She twirls the book and laughs until the teacher stops her. The teacher is called on the first pass only. */
clip('baby34sitting_normalcopy6', {
  frames: 61,
  layers: seated(
    {
      0: withBook(),
      5: { ...withBook(-6), lean: 3, stretch: 0.97, chin: -6 },
      14: twirling(1),
      20: twirling(0),
      26: twirling(1),
      32: twirling(0),
      38: twirling(1),
      50: twirling(0),
      60: withBook(),
    },
    {
      thing: book,
      thingKeys: { 9: { x: -100, y: 44, inStep: 0, once: true }, 60: { ...withBook().thing, pose: 0 } },
      eyes: { 0: down, 11: sideways, 57: down },
      mouth: { 0: MOUTH.resting, 12: MOUTH.eager, 16: MOUTH.overjoyed, 39: MOUTH.eager, 56: MOUTH.resting },
    },
  ),
  scripts: {
    16: (_, game) => {
      game.state.laughSND = game.playSound('laughSound');
    },
    39: (self, game) => {
      game.stopSound(game.state.laughSND);
      game.state.laughSND = undefined;
      if (self.pass === 1) game.state.currentTeacher?.goTo('scold_baby');
    },
  },
});

const caught = (breath: number): Pose => ({
  ...withBook(1.5 * breath),
  lean: -3 + breath,
  stretch: 0.97 + 0.01 * breath,
  duck: 5,
  chin: 6 - 3 * breath,
});

/** Caught, she snatches the book out of the air and makes herself small. */
ledInto(
  ['baby34sitting_lookteacherwithbook', 21],
  ['rilouIsCaught', 26, 5],
  seated({ 0: twirling(0.7), 5: caught(0), 15: caught(1), 26: caught(0) }, { thing: book, eyes: ashamed, mouth: MOUTH.unhappy }),
);
