/**
 * Rilou from the front, making her clay turtle: nine pieces, a clip each. Table and turtle are drawn here, exactly over
 * the room's own, so that her hands reach over the table.
 */

import {
  backToFront,
  type ClipName,
  clip,
  gone,
  type Keys,
  type Layer,
  moving,
  type Pair,
  type Part,
  part,
  rest,
  still,
  switching,
} from '../../../library/index.ts';
import { eyes, hand, handling, hanging, type WithArms, withArms } from '../../cast/rilou/figure.ts';
import { pointIn } from '../../shared/geometry.ts';
import { inTurn } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { bowed, table, turtleOnTable } from './figure.ts';

/** The turtle with so many pieces, lifted and tipped. */
const made = (stage: number, lift = 0, turn = 0): Part => turtleOnTable.by(0, -lift, { pose: stage, turn });
/** Where a point of the turtle is. */
const onTurtle = (x: number, y: number): Pair => pointIn(turtleOnTable.transform.matrix, [x, y]);

/** Her hands on the table, and together above its edge, where they hold a piece or pass on their way. */
const leftHand = hand(-74, 100, 0, { flip: true, scale: 1.15 });
const rightHand = hand(74, 100, 0, { scale: 1.15 });
const lifted = { leftHand: leftHand.at(-42, 70, { turn: -66 }), rightHand: rightHand.at(42, 70, { turn: 66 }) };
const lookingDown = eyes('Rilou4st4rtabledo');

/** The frames after which her hands have come up from behind the table, and reach over it. */
const up = 6;
const over = 8;
/** Her hands come up from behind the table and reach over its edge … */
const reaching = (name: 'leftHand' | 'rightHand'): Keys => ({ 0: hanging[name], [up]: lifted[name], [over]: still });
/** … and go back the same way. */
const leaving = (name: 'leftHand' | 'rightHand', end: number): Keys => ({
  [end - 9]: still,
  [end - 4]: lifted[name],
  [end]: hanging[name],
});

/** The turtle from what it is at first. */
const growing = (keys: Keys): Layer => moving({ turtle: made(0) }, { turtle: keys }).turtle;

/** What lies behind the turtle is named; everything else of her that is before her body is before the table, too. */
function work(name: ClipName, end: number, her: WithArms, turtle: Layer, ...behind: string[]): void {
  const { rightUpperArm, leftUpperArm, body, ...over } = her;
  const layers = Object.entries(over);
  const behindTable = [turtle, table, her];
  clip(name, {
    frames: end + 1,
    layers: switching({
      0: behindTable,
      [up]: [
        layers.filter(([part]) => !behind.includes(part)).map(([, layer]) => layer),
        turtle,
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

/** Her mouth while she is intent on her work; then she is pleased with it. */
const intent = (from: number, done: number, end: number): Keys => ({
  [from]: { pose: 2, jump: true },
  [done]: { pose: 3, jump: true },
  [end]: { pose: 1, jump: true },
});

/** Her eyes while her face is bent down to it. */
const lowered = (from: number, until: number, end: number): Keys => ({
  [from - 8]: still,
  [from]: { y: -51, scale: [1.387, 1.33] },
  [until]: still,
  [end]: rest,
});

const bent = { x: 0, y: -69, turn: 0 };

/** Her head and body while she bends over the table and works with four strokes; `side` is where her head leans. */
const strokes = (side: 1 | -1) => {
  const leaning = { x: 5 * side, y: -67.5, turn: 4 * side };
  return {
    mouth: intent(17, 45, 54),
    eyes: lowered(17, 45, 54),
    face: { 9: { x: 4, turn: 2 }, 17: bent, 24: leaning, 31: bent, 38: leaning, 45: bent, 54: rest },
    body: { 9: still, 17: bowed, 45: still, 54: rest },
  };
};

/** One hand kneads: in turn it presses the lump flat from above and squeezes it from the side. */
function kneading(name: 'leftHand' | 'rightHand', side: 1 | -1): Keys {
  const pressing = { x: 27 * side, y: 95, turn: 12 * side };
  const squeezing = { x: 47 * side, y: 106, turn: 24 * side };
  return { ...reaching(name), ...inTurn(10, 5, 7, pressing, squeezing), ...leaving(name, 54) };
}
const swollen = (pose: number): Part => made(pose, 4).by(0, 0, { scale: [1.25, 1.85] });
const flattened = (pose: number): Part => made(pose, -4).by(0, 0, { scale: [1.8, 1.25] });

/** The lump over the shell that comes out of it. */
const [lumpX, lumpY] = onTurtle(0, 0);
const { lump } = moving(
  { lump: part('Bitmap4', lumpX, lumpY, { about: [52.6, 35.6] }) },
  {
    lump: {
      0: gone,
      31: { y: lumpY + 4, scale: [0.9, 0.625] },
      38: { y: lumpY - 4, scale: [0.625, 0.925] },
      45: { y: lumpY, scale: 0.75, alpha: 0 },
      46: gone,
    },
  },
);

/** The lump: she kneads it with both hands. */
work(
  'Babyclayanicopy',
  54,
  withArms(
    handling({ leftHand, rightHand })
      .with(lookingDown)
      .smooth({ ...strokes(1), leftHand: kneading('leftHand', -1), rightHand: kneading('rightHand', 1) }),
  ),
  backToFront(growing({ 17: still, 24: swollen(0), 31: flattened(2), 38: swollen(2), 45: made(2) }), lump),
);

const clay = (x: number, y: number, scale: number): Part => part('Gclay', x, y, { scale, pose: 1 });

const [headX, headY] = onTurtle(-28, -4);
/** The head: her left hand presses it on and smooths the join. */
work(
  'Babyclayani',
  54,
  withArms(
    handling({ leftHand, piece: clay(-12, 76, 2.6), rightHand })
      .with(lookingDown)
      .smooth({
        ...strokes(-1),
        leftHand: {
          ...reaching('leftHand'),
          0: lifted.leftHand,
          17: { x: headX - 18, y: headY - 28, turn: -8 },
          24: { x: headX - 10, y: headY - 28, turn: -14 },
          31: { x: headX - 8, y: headY - 27, turn: -22 },
          38: { x: headX - 16, y: headY - 33, turn: -8 },
          45: { x: headX - 8, y: headY - 27, turn: -22 },
          ...leaving('leftHand', 54),
        },
        rightHand: { ...reaching('rightHand'), 17: rightHand, ...leaving('rightHand', 54) },
        piece: {
          [over]: still,
          17: { x: headX - 10, y: headY },
          24: { x: headX, y: headY },
          31: { x: headX + 2, turn: 20, scale: 2.9 },
          32: gone,
        },
      }),
  ),
  growing({ 0: made(2), 31: made(3) }),
);

interface Spot {
  /** where on the turtle the piece goes */
  to: Pair;
  by: 'leftHand' | 'rightHand';
  /** the turtle before it */
  stage: number;
  /** the frame that shows it on the turtle */
  shows?: number;
  /** it is put on from behind, and the turtle tips by so many degrees */
  tips?: number;
}

/** She rolls a piece between her hands, and one of them puts it on the turtle. */
function roll(name: ClipName, { to, by, stage, shows = 38, tips = 0 }: Spot): void {
  const [x, y] = onTurtle(...to);
  const side = by === 'leftHand' ? -1 : 1;
  const other = by === 'leftHand' ? 'rightHand' : 'leftHand';
  const carried = { x: x + 14 * side, y: y - 27, turn: 18 * side };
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
      handling({ ...lifted, piece: clay(0, 76, 2) })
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
            9: { scale: [2.5, 1.7], skew: [14, 0] },
            17: { scale: 2, skew: [0, 0] },
            24: { scale: [2.8, 1.4], turn: 18 },
            31: { scale: [2.2, 1.6], turn: 0 },
            37: { x, y, scale: 1.5 },
            38: gone,
          },
          mouth: intent(9, 45, 54),
          eyes: lowered(12, 45, 54),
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
    growing({
      0: made(stage),
      33: still,
      37: made(stage, tips ? 3 : 0, tips),
      38: shows === 38 ? { pose: stage + 1 } : still,
      41: made(stage + 1, tips ? 3 : 0, tips),
      45: made(stage + 1),
    }),
    ...(tips ? ['piece', by, by === 'leftHand' ? 'leftForearm' : 'rightForearm'] : []),
  );
}

/** A front foot, at the front middle. */
roll('Babyclayanicopy2', { to: [-1, 8], by: 'rightHand', stage: 3 });
/** A back foot, at the front right. */
roll('Babyclayanicopy3', { to: [27, 8], by: 'rightHand', stage: 4 });
/** The far front foot, at the front left, from behind. */
roll('Babyclayanicopy5', { to: [-25, 8], by: 'leftHand', stage: 5, tips: 6 });
/** The far back foot, at the right, from behind. */
roll('Babyclayanicopy6', { to: [12, 10], by: 'rightHand', stage: 6, shows: 41, tips: -8 });

const [tailX, tailY] = onTurtle(29, -2);
/** The tail: a small piece, put on at the right end. */
work(
  'Babyclayanicopy7',
  32,
  withArms(
    handling({ leftHand: lifted.leftHand.by(3, 0), rightHand: lifted.rightHand.by(-3, 0), piece: clay(0, 78, 1.4) })
      .with(lookingDown)
      .smooth({
        leftHand: { 4: still, 9: { x: -40, y: 90 }, 16: leftHand, ...leaving('leftHand', 32) },
        rightHand: {
          4: still,
          9: { x: 50, y: 84, turn: 44 },
          15: { x: tailX + 14, y: tailY - 26, turn: 12 },
          19: { x: tailX + 9 },
          23: { x: tailX + 12 },
          ...leaving('rightHand', 32),
        },
        piece: { 4: still, 9: { x: 18, y: 100 }, 15: { x: tailX, y: tailY }, 16: gone },
        mouth: intent(4, 23, 32),
        eyes: lowered(10, 23, 32),
        face: { 9: { x: 6, y: -80, turn: 4 }, 16: { x: -4, y: -69, turn: -4 }, 23: bent, 24: still, 32: rest },
        body: { 9: still, 16: bowed, 23: still, 32: rest },
      }),
  ),
  growing({ 0: made(7), 16: still, 19: made(8, 3, -7), 23: made(8) }),
  'piece',
);

/** An eye: she brings a black bead between her fingers to its place on the turtle. */
function bead(name: ClipName, stage: number, placed: number, to: Pair): void {
  const [x, y] = onTurtle(...to);
  work(
    name,
    33,
    withArms(
      handling({ leftHand: hand(-70, 98, 15, { flip: true, scale: 1.15 }), rightHand })
        .with({ ...lookingDown, bead: part('fwe', -56, 130, { scale: 1.9 }) }, { bead: 'leftHand' })
        .smooth({
          leftHand: {
            0: { x: -44, y: 70, turn: -60 },
            [over]: still,
            17: { x: x - 14, y: y - 32, turn: 0 },
            ...leaving('leftHand', 33),
            29: lifted.leftHand.by(0, 0, { pose: 15 }),
          },
          rightHand: { ...reaching('rightHand'), 17: rightHand, ...leaving('rightHand', 33) },
          bead: { [placed]: gone },
          mouth: intent(4, placed + 2, 33),
          eyes: lowered(10, 25, 33),
          face: { 9: { x: 4, turn: 2 }, 17: bent, 24: still, 33: rest },
          body: { 9: still, 17: bowed, 24: still, 33: rest },
        }),
    ),
    growing({ 0: made(stage), [placed]: { pose: stage + 1, jump: true } }),
  );
}

bead('Babyclayanicopy8', 8, 18, [-26, -11]);
bead('Babyclayanicopy9', 9, 24, [-36.3, -11.3]);
