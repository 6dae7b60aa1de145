/**
 * Rilou from the front, making her clay turtle: nine pieces, a clip each. Table and turtle are drawn here, exactly over
 * the room's own, so that her hands reach over the table.
 */
import { clip, gone, type Keys, moving, type Part, part, rest, still, switching } from '../../library/index.ts';
import { eyes, hand, handling, hanging, mouth, withArms } from '../shared/rilou-figure.ts';
import { bowed, fromTheRoom } from './rilou-front.ts';

type Piece =
  | 'Babyclayanicopy'
  | 'Babyclayani'
  | 'Babyclayanicopy2'
  | 'Babyclayanicopy3'
  | 'Babyclayanicopy5'
  | 'Babyclayanicopy6'
  | 'Babyclayanicopy7'
  | 'Babyclayanicopy8'
  | 'Babyclayanicopy9';
type Her = ReturnType<typeof withArms>;

const table = fromTheRoom('Symbol27_1', 347.4, 479.7, { scale: [1.142, 0.788], about: [417.7, 54.8] });
const turtle = fromTheRoom('brownclay_1', 364.7, 419.4, { scale: [1.057, 1.057], pose: 0 });
/** The turtle with so many pieces, lifted and tipped. */
const made = (stage: number, lift = 0, turn = 0): Part => turtle.by(0, -lift, { pose: stage, turn });

/** Her hands on the table, and above its edge on their way there. */
const leftHand = hand(-56, 118, 0, { flip: true });
const rightHand = hand(56, 118, 0);
const lifted = { leftHand: leftHand.at(-63, 62, { turn: 24 }), rightHand: rightHand.at(63, 62, { turn: -24 }) };
const lookingDown = eyes('Rilou4st4rtabledo');

/** The frames after which her hands have come up from behind the table, and reach over it. */
const UP = 6;
const OVER = 8;
/** Her hands come up from behind the table and reach over its edge … */
const reaching = (name: 'leftHand' | 'rightHand'): Keys => ({ 0: hanging[name], [UP]: lifted[name], [OVER]: still });
/** … and go back the same way. */
const leaving = (name: 'leftHand' | 'rightHand', end: number): Keys => ({
  [end - 9]: still,
  [end - 4]: lifted[name],
  [end]: hanging[name],
});

/** What lies behind the turtle is named; everything else of her that is before her body is before the table, too. */
function work(name: Piece, end: number, her: Her, growing: Keys, ...behind: string[]): void {
  const { rightUpperArm, leftUpperArm, body, ...over } = her;
  const layers = Object.entries(over);
  const { turtle: work } = moving({ turtle }, { turtle: growing });
  const behindTable = [work, table, her];
  clip(name, {
    frames: end + 1,
    layers: switching({
      0: behindTable,
      [UP]: [
        layers.filter(([part]) => !behind.includes(part)).map(([, layer]) => layer),
        work,
        layers.filter(([part]) => behind.includes(part)).map(([, layer]) => layer),
        table,
        rightUpperArm,
        leftUpperArm,
        body,
      ],
      [end - 4]: behindTable,
    }),
    scripts: {
      [end]: (clip, game) => {
        clip.stop();
        game.clayDone();
      },
    },
  });
}

const bent = { x: 0, y: -69, turn: 0 };

/** Her head and body while she bends over the table and works with four strokes; `side` is where her head leans. */
const strokes = (side: 1 | -1) => {
  const leaning = { x: 5 * side, y: -67.5, turn: 4 * side };
  return {
    mouth: { 17: { pose: 3, jump: true }, 54: { pose: 1, jump: true } },
    face: { 9: { x: 4, turn: 2 }, 17: bent, 24: leaning, 31: bent, 38: leaning, 45: bent, 54: rest },
    body: { 9: still, 17: bowed, 45: still, 54: rest },
  };
};

/** The lump: she kneads it with both hands. */
work(
  'Babyclayanicopy',
  54,
  withArms(
    handling({ leftHand, rightHand })
      .with(lookingDown)
      .flowing({
        ...strokes(1),
        leftHand: {
          ...reaching('leftHand'),
          17: { x: -34, y: 118, turn: -22 },
          24: { x: -26, y: 126, turn: -30 },
          31: { x: -34, y: 115, turn: -18 },
          38: { x: -26, y: 126, turn: -30 },
          45: { x: -34, y: 115, turn: -18 },
          ...leaving('leftHand', 54),
        },
        rightHand: {
          ...reaching('rightHand'),
          17: { x: 34, y: 118, turn: 22 },
          24: { x: 30, y: 112, turn: 18 },
          31: { x: 28, y: 126, turn: 30 },
          38: { x: 30, y: 112, turn: 18 },
          45: { x: 28, y: 126, turn: 30 },
          ...leaving('rightHand', 54),
        },
      }),
  ),
  {
    17: still,
    24: turtle.by(0, -3, { scale: [1.09, 1.3] }),
    31: made(1),
    38: turtle.by(0, -3, { scale: [1.09, 1.3], pose: 1 }),
    45: made(2),
  },
);

const clay = (x: number, y: number, scale = 1.8): Part => part('Gclay', x, y, { scale, pose: 1 });

/** The head: her left hand presses it on and smooths the join. */
work(
  'Babyclayani',
  54,
  withArms(
    handling({ leftHand, piece: clay(-56, 82), rightHand })
      .with(lookingDown)
      .flowing({
        ...strokes(-1),
        leftHand: {
          ...reaching('leftHand'),
          0: lifted.leftHand.by(0, 28),
          17: { x: -60, y: 114, turn: -8 },
          24: { x: -50, y: 112, turn: -14 },
          31: { x: -48, y: 115, turn: -22 },
          38: { x: -54, y: 108, turn: -8 },
          45: { x: -48, y: 115, turn: -22 },
          ...leaving('leftHand', 54),
        },
        rightHand: { ...reaching('rightHand'), 17: rightHand, ...leaving('rightHand', 54) },
        piece: { [OVER]: still, 17: { x: -52, y: 142 }, 24: { x: -40, y: 142 }, 31: { x: -38, turn: 20, scale: 2.1 }, 32: gone },
      }),
  ),
  { 0: made(2), 31: made(3) },
);

const together = {
  leftHand: hand(-33, 64, 0, { flip: true, turn: -72 }),
  rightHand: hand(33, 62, 0, { turn: 72 }),
};

interface Spot {
  /** where the piece goes */
  x: number;
  y: number;
  by: 'leftHand' | 'rightHand';
  /** the turtle before it */
  stage: number;
  /** the frame that shows it on the turtle */
  shows?: number;
  /** it is put on from behind, and the turtle tips by so many degrees */
  tips?: number;
}

/** She rolls a piece between her hands, and one of them puts it on the turtle. */
function roll(name: Piece, { x, y, by, stage, shows = 38, tips = 0 }: Spot): void {
  const side = by === 'leftHand' ? -1 : 1;
  const other = by === 'leftHand' ? 'rightHand' : 'leftHand';
  const carried = { x: x + 17 * side, y: y - 30, turn: 28 * side };
  const resting = other === 'leftHand' ? leftHand : rightHand;
  const rubbing = (up: number): Keys => ({
    0: { y: 96 },
    4: { y: 63 },
    9: { y: 63 + up },
    17: { y: 63 - up },
    24: { y: 63 + up },
    31: { y: 63 },
  });
  work(
    name,
    54,
    withArms(
      handling({ leftHand: together.leftHand, piece: clay(1, 68, 2.2), rightHand: together.rightHand })
        .with(lookingDown)
        .flowing({
          [other]: { ...rubbing(-5), 37: resting, ...leaving(other, 54) },
          [by]: {
            ...rubbing(5),
            37: carried,
            41: { y: carried.y + 4 },
            45: { y: carried.y },
            ...leaving(by, 54),
          },
          piece: {
            9: { scale: [2.9, 1.9], skew: [14, 0] },
            17: { scale: 2.2, skew: [0, 0] },
            24: { scale: [3.1, 1.6], turn: 24 },
            31: { scale: [2.5, 1.8], turn: 0 },
            37: { x, y, scale: 1.7 },
            38: gone,
          },
          mouth: { 38: { pose: 3, jump: true }, 54: { pose: 1, jump: true } },
          face: {
            9: { x: -6, y: -79, turn: -4 },
            17: { x: -1, y: -81, turn: -1 },
            24: { x: 6, y: -81, turn: 4 },
            31: { x: 0, y: -81.5, turn: 0 },
            38: { x: -4, y: -68, turn: -4 },
            45: bent,
            54: rest,
          },
          body: { 31: still, 38: bowed, 45: still, 54: rest },
        }),
    ),
    {
      0: made(stage),
      38: shows === 38 ? { pose: stage + 1, jump: true } : still,
      41: made(stage + 1, tips ? 3 : 0, tips),
      45: made(stage + 1),
    },
    ...(tips ? ['piece', by, by === 'leftHand' ? 'leftForearm' : 'rightForearm'] : []),
  );
}

/** A front foot, at the front middle. */
roll('Babyclayanicopy2', { x: -4, y: 163, by: 'rightHand', stage: 3 });
/** A back foot, at the front right. */
roll('Babyclayanicopy3', { x: 24, y: 161, by: 'rightHand', stage: 4 });
/** The far front foot, at the front left, from behind. */
roll('Babyclayanicopy5', { x: -29, y: 157, by: 'leftHand', stage: 5, tips: 6 });
/** The far back foot, at the right, from behind. */
roll('Babyclayanicopy6', { x: 9, y: 158, by: 'rightHand', stage: 6, shows: 41, tips: -8 });

/** The tail: a small piece, put on at the right end. */
work(
  'Babyclayanicopy7',
  32,
  withArms(
    handling({ leftHand: together.leftHand, piece: clay(1, 68, 1.3), rightHand: together.rightHand })
      .with(lookingDown)
      .flowing({
        leftHand: { 0: { y: 96 }, 4: { y: 64 }, 10: { x: -12, y: 102 }, 16: leftHand, ...leaving('leftHand', 32) },
        rightHand: {
          0: { y: 96 },
          4: { y: 62 },
          10: { x: 40, y: 98 },
          16: { x: 50, y: 118, turn: 30 },
          19: { x: 47 },
          23: { x: 50 },
          ...leaving('rightHand', 32),
        },
        piece: { 9: { x: 16, y: 106 }, 15: { x: 34, y: 147 }, 16: gone },
        mouth: { 16: { pose: 3, jump: true }, 32: { pose: 1, jump: true } },
        face: { 9: { x: 6, y: -80, turn: 4 }, 16: { x: -4, y: -69, turn: -4 }, 23: bent, 24: still, 32: rest },
        body: { 9: still, 16: bowed, 23: still, 32: rest },
      }),
  ),
  { 0: made(7), 16: still, 19: made(8, 3, -7), 23: made(8) },
  'piece',
);

/** An eye: she brings a black bead between her fingers; `x` and `y` are where it goes. */
function bead(name: Piece, stage: number, placed: number, x: number, y: number): void {
  work(
    name,
    33,
    withArms(
      handling({ leftHand: hand(-80, 106, 15, { flip: true }), rightHand })
        .with({ ...lookingDown, ...mouth(3), bead: part('fwe', -68, 134, { scale: 1.7 }) }, { bead: 'leftHand' })
        .flowing({
          leftHand: {
            0: { y: 118 },
            [UP]: { x: -72, y: 62 },
            [OVER]: still,
            17: { x: x - 12, y: y - 28 },
            ...leaving('leftHand', 33),
          },
          rightHand: { ...reaching('rightHand'), 17: rightHand, ...leaving('rightHand', 33) },
          bead: { [placed]: gone },
          face: { 9: { x: 4, turn: 2 }, 17: bent, 24: still, 33: rest },
          body: { 9: still, 17: bowed, 24: still, 33: rest },
        }),
    ),
    { 0: made(stage), [placed]: { pose: stage + 1, jump: true } },
  );
}

bead('Babyclayanicopy8', 8, 18, -29, 138);
bead('Babyclayanicopy9', 9, 24, -35, 137);
