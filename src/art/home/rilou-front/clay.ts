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
  smooth,
  still,
  switching,
} from '../../../library/index.ts';
import { both, type Side } from '../../cast/rig/pose.ts';
import { type Acting, type Hand, hanging, type Pose, rilou } from '../../cast/rilou/at-home.ts';
import { pointIn } from '../../shared/geometry.ts';
import { inTurn, type Track } from '../../shared/motions.ts';
import { received } from '../../shared/receiving.ts';
import { finish } from '../../shared/scripts.ts';
import { bowed, table, turtleOnTable } from './figure.ts';

/** The turtle with so many pieces, lifted and tipped. */
const made = (stage: number, lift = 0, turn = 0): Part => turtleOnTable.by(0, -lift, { pose: stage, turn });
/** Where a point of the turtle is. */
const onTurtle = (x: number, y: number): Pair => pointIn(turtleOnTable.transform.matrix, [x, y]);

/** A hand on the table, and above its edge, where both together hold a piece or pass on their way. */
const onTable: Hand = [74, 100, 0];
const lifted: Hand = [42, 70, -66];

/** The frames after which her hands have come up from behind the table, and reach over it. */
const up = 6;
const over = 8;
const reaching: Track<Hand> = { 0: hanging, [up]: lifted, [over]: lifted };

/** They go back the same way. */
function leaving(hand: Track<Hand>, end: number): Track<Hand> {
  const last = Object.values(hand).at(-1) as Hand;
  return { ...hand, [end - 9]: last, [end - 4]: [lifted[0], lifted[1], lifted[2], last[3]], [end]: hanging };
}

/** The turtle from what it is at first. */
const growing = (keys: Keys): Layer => moving(made(0), keys);

interface Work extends Record<Side, Track<Hand>> {
  poses: Track<Pose>;
  /** the frames from which she is intent on it, and pleased with it */
  intent: Pair;
  turtle: Layer;
  things?: Acting['things'];
  /** what of her lies behind the turtle; everything else that is before her body is before the table, too */
  behind?: readonly string[];
}

function work(name: ClipName, end: number, { intent: [from, done], turtle, behind = [], ...doing }: Work): void {
  const her = rilou({
    ...doing,
    poses: { ...doing.poses, [end]: {} },
    left: leaving(doing.left, end),
    right: leaving(doing.right, end),
    on: both('ground'),
    eyes: { 0: 'lower' },
    mouth: { 0: 'smiling', [from]: 'intent', [done]: 'eager', [end]: 'smiling' },
  });
  const { rightUpperArm, leftUpperArm, body, ...before } = her;
  const layers = Object.entries(before);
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
    scripts: { [end]: finish('clayDone') },
  });
}

/** She bends over the table and works with four strokes, her head leaning to one side. */
const strokes = (tilt: number): Track<Pose> => ({ 9: { tilt: 2 }, ...inTurn(10, 5, 7, bowed, { ...bowed, tilt }) });

const swollen = (pose: number): Part => made(pose, 4).by(0, 0, { scale: [1.25, 1.85] });
const flattened = (pose: number): Part => made(pose, -4).by(0, 0, { scale: [1.8, 1.25] });

/** The lump over the shell that comes out of it. */
const [lumpX, lumpY] = onTurtle(0, 0);
const lump = moving(part('Bitmap4', lumpX, lumpY, { about: [52.6, 35.6] }), {
  0: gone,
  31: { y: lumpY + 4, scale: [0.9, 0.625] },
  38: { y: lumpY - 4, scale: [0.625, 0.925] },
  45: { y: lumpY, scale: 0.75, alpha: 0 },
  46: gone,
});

/** The lump: she kneads it with both hands. They press it flat from above and squeeze it from the side in turn. */
work('Babyclayanicopy', 54, {
  poses: strokes(5),
  ...both({ ...reaching, ...inTurn(10, 5, 7, [27, 95, -12], [47, 106, -24]) }),
  intent: [17, 45],
  turtle: backToFront(growing({ 17: still, 24: swollen(0), 31: flattened(2), 38: swollen(2), 45: made(2) }), lump),
});

/** A piece of clay that she takes between her hands and puts on the turtle. */
const clay = (keys: Keys): Acting['things'] => {
  const piece = smooth(part('Gclay', 0, 76, { scale: 2, pose: 1 }), { 0: gone, [received]: still, ...keys });
  return { piece: { shows: piece, on: 'ground', behind: 'leftHand' } };
};

const [headX, headY] = onTurtle(-28, -4);
const atHead = (out: number, up: number, turn: number): Hand => [out - headX, headY - up, turn];
/** The head: her left hand presses it on and smooths the join. */
work('Babyclayani', 54, {
  poses: strokes(-5),
  left: {
    0: lifted,
    [over]: lifted,
    17: atHead(18, 28, -8),
    24: atHead(10, 28, -14),
    31: atHead(8, 27, -22),
    38: atHead(16, 33, -8),
    45: atHead(8, 27, -22),
  },
  right: { ...reaching, 17: onTable },
  intent: [17, 45],
  things: clay({
    [over]: { x: -12, scale: 2.6 },
    17: { x: headX - 10, y: headY },
    24: { x: headX, y: headY },
    31: { x: headX + 2, turn: 20, scale: 2.9 },
    32: gone,
  }),
  turtle: growing({ 0: made(2), 31: made(3) }),
});

interface Spot {
  /** where on the turtle the piece goes */
  to: Pair;
  by: Side;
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
  const bringing = (lower: number): Hand => [(by === 'left' ? -x : x) + 14, y - 27 + lower, -18];
  /** her hands squeeze the piece and pull it long, one going up while the other goes down */
  const rubbing = (lower: number): Track<Hand> => ({
    0: lifted,
    9: [47, 70, -66],
    17: [40, 70, -66],
    24: [48, 68 + lower, -66],
    31: [40, 70, -66],
  });
  const brings = (side: Side, lower: number): Track<Hand> => ({
    ...rubbing(lower),
    ...(side === by ? { 37: bringing(0), 41: bringing(4), 45: bringing(0) } : { 37: onTable }),
  });
  work(name, 54, {
    left: brings('left', -8),
    right: brings('right', 8),
    poses: {
      9: { tilt: -5, duck: 2 },
      17: { tilt: -1, nod: 1 },
      24: { tilt: 5, nod: 1 },
      31: { nod: 1 },
      38: { ...bowed, tilt: -4 },
      45: bowed,
    },
    intent: [9, 45],
    things: clay({
      9: { scale: [2.5, 1.7], skew: [14, 0] },
      17: { scale: 2, skew: [0, 0] },
      24: { scale: [2.8, 1.4], turn: 18 },
      31: { scale: [2.2, 1.6], turn: 0 },
      37: { x, y, scale: 1.5 },
      38: gone,
    }),
    turtle: growing({
      0: made(stage),
      33: still,
      37: made(stage, tips ? 3 : 0, tips),
      38: shows === 38 ? { pose: stage + 1 } : still,
      41: made(stage + 1, tips ? 3 : 0, tips),
      45: made(stage + 1),
    }),
    behind: tips ? ['piece', `${by}Hand`, `${by}Forearm`] : [],
  });
}

/** A front foot, at the front middle. */
roll('Babyclayanicopy2', { to: [-1, 8], by: 'right', stage: 3 });
/** A back foot, at the front right. */
roll('Babyclayanicopy3', { to: [27, 8], by: 'right', stage: 4 });
/** The far front foot, at the front left, from behind. */
roll('Babyclayanicopy5', { to: [-25, 8], by: 'left', stage: 5, tips: 6 });
/** The far back foot, at the right, from behind. */
roll('Babyclayanicopy6', { to: [12, 10], by: 'right', stage: 6, shows: 41, tips: -8 });

const [tailX, tailY] = onTurtle(29, -2);
/** The tail: a small piece, put on at the right end. */
work('Babyclayanicopy7', 32, {
  poses: { 9: { tilt: 5 }, 16: { ...bowed, tilt: -4 }, 23: bowed },
  left: { 0: lifted, 4: lifted, 9: [40, 90, -66], 16: onTable },
  right: {
    0: lifted,
    4: lifted,
    9: [50, 84, -44],
    15: [tailX + 14, tailY - 26, -12],
    19: [tailX + 9, tailY - 26, -12],
    23: [tailX + 12, tailY - 26, -12],
  },
  intent: [4, 23],
  things: clay({ 9: { x: 18, y: 100, scale: 1.4 }, 15: { x: tailX, y: tailY }, 16: gone }),
  turtle: growing({ 0: made(7), 16: still, 19: made(8, 3, -7), 23: made(8) }),
  behind: ['piece'],
});

/** An eye: she brings a black bead between her fingers to its place on the turtle. */
function bead(name: ClipName, stage: number, placed: number, to: Pair): void {
  const [x, y] = onTurtle(...to);
  const bead = part('fwe', 14, 32, { scale: 1.9 }).on([received, placed - 1]);
  work(name, 33, {
    poses: { 9: { tilt: 2 }, 17: bowed, 24: bowed },
    left: { 0: [44, 70, -60, 'pinching'], [over]: [44, 70, -60, 'pinching'], 17: [14 - x, y - 32, 0, 'pinching'] },
    right: { ...reaching, 17: onTable },
    intent: [4, placed + 2],
    things: { bead: { shows: bead, on: 'leftHand', behind: 'rightHand' } },
    turtle: growing({ 0: made(stage), [placed]: { pose: stage + 1, jump: true } }),
  });
}

bead('Babyclayanicopy8', 8, 18, [-26, -11]);
bead('Babyclayanicopy9', 9, 24, [-36.3, -11.3]);
