/**
 * Rilou from the front, making her clay turtle: nine pieces, a clip each. Table and turtle are drawn here, exactly over
 * the room's own, so that her hands reach over the table.
 */

import { type ClipName, clip, gone, type Keys, moving, type Part, part, rest, still, switching } from '../../../library/index.ts';
import { eyes, hand, handling, hanging, mouth, type WithArms, withArms } from '../../cast/rilou/figure.ts';
import { inTurn } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { bowed, fromTheRoom, table } from './figure.ts';

const turtle = fromTheRoom('brownclay_1', 320.3, 410.3, { scale: [0.862, 0.862], pose: 0 });
/** The turtle with so many pieces, lifted and tipped. */
const made = (stage: number, lift = 0, turn = 0): Part => turtle.by(0, -lift, { pose: stage, turn });

/** Her hands on the table, and together above its edge, where they hold a piece or pass on their way. */
const leftHand = hand(-66, 112, 0, { flip: true, scale: 1.15 });
const rightHand = hand(66, 112, 0, { scale: 1.15 });
const lifted = { leftHand: leftHand.at(-42, 70, { turn: -66 }), rightHand: rightHand.at(42, 70, { turn: 66 }) };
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
function work(name: ClipName, end: number, her: WithArms, growing: Keys, ...behind: string[]): void {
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
      [end]: finish('clayDone'),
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

/** One hand kneads: in turn it presses the lump flat from above and squeezes it from the side. */
function kneading(name: 'leftHand' | 'rightHand', side: 1 | -1): Keys {
  const pressing = { x: 27 * side, y: 119, turn: 12 * side };
  const squeezing = { x: 35 * side, y: 128, turn: 14 * side };
  return { ...reaching(name), ...inTurn(10, 5, 7, pressing, squeezing), ...leaving(name, 54) };
}
const swollen = (pose: number): Part => turtle.by(0, -6, { scale: [0.96, 1.5], pose });

/** The lump: she kneads it with both hands. */
work(
  'Babyclayanicopy',
  54,
  withArms(
    handling({ leftHand, rightHand })
      .with(lookingDown)
      .smooth({ ...strokes(1), leftHand: kneading('leftHand', -1), rightHand: kneading('rightHand', 1) }),
  ),
  { 17: still, 24: swollen(0), 31: turtle.by(0, 3, { scale: [1.36, 0.95], pose: 1 }), 38: swollen(1), 45: made(2) },
);

const clay = (x: number, y: number, scale = 1.8): Part => part('Gclay', x, y, { scale, pose: 1 });

/** The head: her left hand presses it on and smooths the join. */
work(
  'Babyclayani',
  54,
  withArms(
    handling({ leftHand, piece: clay(-12, 80), rightHand })
      .with(lookingDown)
      .smooth({
        ...strokes(-1),
        leftHand: {
          ...reaching('leftHand'),
          0: lifted.leftHand,
          17: { x: -60, y: 114, turn: -8 },
          24: { x: -50, y: 114, turn: -14 },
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
function roll(name: ClipName, { x, y, by, stage, shows = 38, tips = 0 }: Spot): void {
  const side = by === 'leftHand' ? -1 : 1;
  const other = by === 'leftHand' ? 'rightHand' : 'leftHand';
  const carried = { x: x + 13 * side, y: y - 25, turn: 18 * side };
  const resting = other === 'leftHand' ? leftHand : rightHand;
  /** her hands squeeze the piece and pull it long, one going up while the other goes down */
  const rubbing = (hand: 1 | -1): Keys => ({
    9: { x: 47 * hand, y: 70 },
    17: { x: 40 * hand, y: 70 },
    24: { x: 48 * hand, y: 68 + 8 * hand },
    31: { x: 40 * hand, y: 70 },
  });
  work(
    name,
    54,
    withArms(
      handling({ ...lifted, piece: clay(0, 79, 2.2) })
        .with(lookingDown)
        .smooth({
          [other]: { ...rubbing(side === 1 ? -1 : 1), 37: resting, ...leaving(other, 54) },
          [by]: {
            ...rubbing(side),
            37: carried,
            41: { y: carried.y + 4 },
            45: { y: carried.y },
            ...leaving(by, 54),
          },
          piece: {
            9: { scale: [2.9, 1.9], skew: [14, 0] },
            17: { scale: 2.2, skew: [0, 0] },
            24: { scale: [3.3, 1.6], turn: 18 },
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
    handling({ leftHand: lifted.leftHand.by(3, 0), rightHand: lifted.rightHand.by(-3, 0), piece: clay(0, 80, 1.3) })
      .with(lookingDown)
      .smooth({
        leftHand: { 4: still, 9: { x: -28, y: 94 }, 16: leftHand, ...leaving('leftHand', 32) },
        rightHand: {
          4: still,
          9: { x: 46, y: 90, turn: 44 },
          15: { x: 52, y: 116, turn: 12 },
          19: { x: 47 },
          23: { x: 50 },
          ...leaving('rightHand', 32),
        },
        piece: { 4: still, 9: { x: 15, y: 107 }, 15: { x: 34, y: 147 }, 16: gone },
        mouth: { 16: { pose: 3, jump: true }, 32: { pose: 1, jump: true } },
        face: { 9: { x: 6, y: -80, turn: 4 }, 16: { x: -4, y: -69, turn: -4 }, 23: bent, 24: still, 32: rest },
        body: { 9: still, 16: bowed, 23: still, 32: rest },
      }),
  ),
  { 0: made(7), 16: still, 19: made(8, 3, -7), 23: made(8) },
  'piece',
);

/** An eye: she brings a black bead between her fingers; `x` and `y` are where it goes. */
function bead(name: ClipName, stage: number, placed: number, x: number, y: number): void {
  work(
    name,
    33,
    withArms(
      handling({ leftHand: hand(-80, 106, 15, { flip: true, scale: 1.15 }), rightHand })
        .with({ ...lookingDown, ...mouth(3), bead: part('fwe', -66, 138, { scale: 1.9 }) }, { bead: 'leftHand' })
        .smooth({
          leftHand: {
            0: { x: -44, y: 70, turn: -60 },
            [OVER]: still,
            17: { x: x - 14, y: y - 32, turn: 0 },
            ...leaving('leftHand', 33),
            29: lifted.leftHand.by(0, 0, { pose: 15 }),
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
