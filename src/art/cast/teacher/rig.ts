/** How a performance of the teacher's head and hands becomes layers, whether she sits or stands. */
import {
  bone,
  type Change,
  type ClipName,
  endBone,
  figure,
  type Keys,
  type Layer,
  type Part,
  part,
} from '../../../library/index.ts';
import { Arm } from '../../shared/arm.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import { hands } from './arms.ts';
import { eyesAt, head, mouths } from './head.ts';
import { blinkAt, blinkEvery, looks } from './looks.ts';

/** How she holds her head and body. What is left out is as at rest. */
export interface Bearing {
  /** one of her usual looks, or a clip of eyes */
  look?: keyof typeof looks | ClipName;
  /** of body and of head, in degrees, clockwise */
  lean?: number;
  tilt?: number;
  /** from −1, her face turned to the left, to 1 */
  facing?: number;
  /** from −1, her chin raised, to 1 */
  nod?: number;
  /** she sits up by so many hundredths of her height */
  rise?: number;
  /** how far her body comes down as she bends her knees */
  sink?: number;
}

/** Either hand: its wrist's distance from her middle and its height, how far it is turned outwards, and its shape. */
export type Hand = readonly [out: number, y: number, turn: number, shape: keyof typeof hands];

export const inLap: Hand = [24, 51, -18, 'resting'];
export const onHerHeart: Hand = [19, 0, -128, 'resting'];

export const moved = ([out, y, turn, shape]: Hand, further: number, down: number, turned = 0): Hand => [
  out + further,
  y + down,
  turn + turned,
  shape,
];

/** Each track has a key at frame 0. */
export interface Performance {
  head: Track<Bearing>;
  /** a hand without a track is at rest */
  left?: Track<Hand>;
  right?: Track<Hand>;
  /** each from its frame on */
  mouth?: Track<Part>;
  /** what her right hand holds, placed from the wrist of the unturned hand */
  held?: Part;
  /** the shadow behind it, if another than a toy's */
  shade?: Part;
  /** the frame at which she blinks; without it her eyes keep their own time */
  blink?: number;
  /** what each hand moves with, if not with her body: with her nose, or with nothing */
  follows?: Partial<Record<Side, 'nose' | 'nothing'>>;
  /** what she is made of, if not of what she is in class */
  parts?: RigParts;
}

/** The symbols of which she is made in a scene. */
export interface RigParts {
  head: typeof head;
  looks: Readonly<Record<string, ClipName>>;
  upperArm: Record<Side, ClipName>;
  forearm: Record<Side, ClipName>;
  hand: ClipName;
  /** where her elbows point, and how near to her shoulder a wrist comes before she holds it out to us */
  elbow?: Elbow;
  closest?: number;
}

const inClass: RigParts = {
  head,
  looks,
  upperArm: { left: 'tchr_arm2_1', right: 'tchr_arm_1' },
  forearm: { left: 'tchr_handcopy', right: 'tchr_hand_1' },
  hand: 'rhandpalm_1',
};

export type Side = 'left' | 'right';
const outwards = { left: -1, right: 1 };

const keysOf = <Key>(track: Track<Key>) => Object.entries(track).map(([frame, key]) => [Number(frame), key] as const);

/** Her arms are measured as they hang: this far from her middle, with the wrist at this height. */
const [shoulder, wrist] = [31, 57];
export const hanging = (side: Side, hand: ClipName) => part(hand, outwards[side] * shoulder, wrist, { flip: side === 'right' });

/** Her elbows point down, outwards, and a little away from us; with something in her hand they stand clear of her cardigan. */
const elbows = { free: [0.3, 1, 0.42], toy: [0.8, 1, 0.35], stick: [0.3, 1, 0.85] } as const;
type Elbow = readonly [out: number, down: number, near: number];

function arm(side: Side, body: Part, upperArm: ClipName, [out, down, near]: Elbow, parts: RigParts): Arm {
  const x = outwards[side] * shoulder;
  return new Arm({
    body,
    upperArm: part(upperArm, x, -35),
    forearm: part(parts.forearm[side], x, 13),
    hand: hanging(side, parts.hand),
    closest: parts.closest,
    elbow: [outwards[side] * out, down, near],
  });
}

/** A soft shadow lifts the toy on her palm off her cardigan. */
export const toyShade = part('toyShade', -75, -65);

const halfWayOut: Hand = [56, 27, 58, 'opening'];

/** Between her lap and a gesture at her side a hand swings out on an arc, and opens on the way. */
function onArcs(track: Track<Hand> = {}): Track<Hand> {
  const keys = keysOf(track);
  const between = keys.flatMap(([from, before], index) => {
    const [to, after] = keys[index + 1] ?? [from, before];
    const swings = [before, after].includes(inLap) && Math.max(before[0], after[0]) > halfWayOut[0];
    return swings ? [[Math.round(from + (to - from) * (before === inLap ? 0.45 : 0.55)), halfWayOut]] : [];
  });
  return { ...Object.fromEntries(between), ...track };
}

/** A hand's layer, in the shape of its nearest keyframe. */
function shaped(side: Side, hand: Layer, track: Track<Hand>): Layer {
  const keys = keysOf(track);
  const stillAt = (frame: number): number => {
    const [, [, , , shape]] = keys.reduce((best, key) => (Math.abs(key[0] - frame) < Math.abs(best[0] - frame) ? key : best));
    return side === 'right' && shape === 'resting' ? hands.relaxed : hands[shape];
  };
  return { ...hand, list: (frame) => hand.list(frame).map((placed) => ({ ...placed, frame: stillAt(frame) })) };
}

/** Parts that take turns, each until the next one's frame. */
function inTurns(name: string, frames: number, turns: readonly (readonly [number, Part])[]): Record<string, Part> {
  return Object.fromEntries(
    turns.map(([from, one], turn) => [name + turn, one.on([from, (turns[turn + 1]?.[0] ?? frames) - 1])]),
  );
}

/** Her eyes lead her head: they take a keyframe's look soon after the keyframe before. */
function eyesOf({ head: track, blink, parts = inClass }: Performance): (readonly [number, Part])[] {
  const keys = keysOf(track);
  return keys.flatMap(([frame, { look = 'ahead' }], index) => {
    const before = keys[index - 1];
    if (before && (before[1].look ?? 'ahead') === look) return [];
    const from = before ? Math.max(before[0] + 1, frame - 4) : 0;
    const timing = blink === undefined ? {} : { inStep: (from + blinkAt + 2 * blinkEvery - blink) % blinkEvery };
    return [[from, part(parts.looks[look] ?? (look as ClipName), ...eyesAt, timing)] as const];
  });
}

/** Further parts of the figure, each with its keyframes and the name of the part that carries it. */
type More = Record<string, readonly [thing: Part, keys: Keys, carrier?: string]>;

const mapped = <From, To>(all: Readonly<Record<string, From>>, map: (one: From) => To): Record<string, To> =>
  Object.fromEntries(Object.entries(all).map(([name, one]) => [name, map(one)]));

/** Her head on a body that bends at its origin: any layer by its name, and those of her face, front to back. */
function animated(frames: number, performance: Performance, body: Part, more: More = {}) {
  const { head } = performance.parts ?? inClass;
  const features = {
    ...inTurns('mouth', frames, keysOf(performance.mouth ?? { 0: mouths.closed() })),
    ...inTurns('eyes', frames, eyesOf(performance)),
  };
  const bearing = (change: (key: Required<Omit<Bearing, 'look'>>) => Change) =>
    mapTrack(performance.head, (key) => change({ lean: 0, tilt: 0, facing: 0, nod: 0, rise: 0, sink: 0, ...key }));
  /** What is nearer to us slides further when she turns or nods. */
  const sliding = ({ transform: { x, y } }: Part, across: number, down: number) =>
    bearing(({ facing, nod }) => ({ x: x + across * facing, y: y + down * nod }));
  const her = figure<Record<string, Part>>(
    { ...head, ...features, body, ...mapped(more, ([thing]) => thing) },
    {
      ...mapped(head, () => 'face'),
      ...mapped(features, () => 'nose'),
      ...mapped(more, ([, , carrier]) => carrier),
      face: 'body',
    },
  ).smooth({
    ...mapped(more, ([, keys]) => keys),
    body: bearing(({ lean, rise, sink }) => ({ y: body.transform.y + sink, skew: [lean, lean / 2], scale: [1, 1 + rise / 100] })),
    face: bearing(({ tilt, facing, nod }) => ({ x: 2 * facing, y: head.face.transform.y + 2.5 * nod, turn: tilt })),
    nose: sliding(head.nose, 5, 3),
    fringe: sliding(head.fringe, 1.5, 1.5),
    hair: sliding(head.hair, -1.5, -1),
  });
  const layer = (name: string) => her[name] as Layer;
  for (const name of ['body', 'face', 'fringe', 'hair']) bone(name, layer(name));
  bone('nose', layer('nose'), Object.keys(features).map(layer));
  return { layer, face: ['fringe', ...Object.keys(features), 'nose', 'face'].map(layer) };
}

export const holdsStick = ({ left }: Performance) => ['lion', 'tiger', 'elephant'].includes(left?.[0]?.[3] ?? '');

/** All of her that moves: those arms that have a track, and what she holds. `front` goes before her body, `hair` behind it. */
export function rigged(frames: number, performance: Performance, body: Part, more: More = {}) {
  const { right, held, shade = toyShade, follows, parts = inClass } = performance;
  const carrier = (side: Side) => (follows?.[side] === 'nothing' ? undefined : (follows?.[side] ?? 'body'));
  const moves = (side: Side) =>
    mapTrack(
      onArcs(performance[side]),
      ([out, y, turn]): Change => ({ x: outwards[side] * out, y, turn: -outwards[side] * turn }),
    );
  const { layer, face } = animated(frames, performance, body, {
    ...more,
    left: [hanging('left', parts.hand), moves('left'), carrier('left')],
    right: [hanging('right', parts.hand), moves('right'), carrier('right')],
    ...(held && {
      held: [held.by(shoulder, wrist), {}, 'right'],
      thumb: [part('rhandpalm_0001', shoulder, wrist, { flip: true }), {}, 'right'],
      shade: [shade.by(shoulder, wrist), {}, 'right'],
    }),
  });
  const limbs = (side: Side, symbol: ClipName, elbow: Elbow, holding: Layer[] = []): { lower: Layer[]; upper: Layer[] } => {
    const track = performance[side];
    if (!track) return { lower: [], upper: [] };
    const { forearm, upperArm } = arm(side, body, symbol, parts.elbow ?? elbow, parts).following(layer(side), layer('body'));
    const hand = endBone(`${side}Hand`, shaped(side, layer(side), onArcs(track)), holding);
    return { lower: [bone(`${side}Forearm`, forearm), hand], upper: [bone(`${side}UpperArm`, upperArm)] };
  };
  // a toy stands on her palm; a sheet is held by its edge, between her hand and her sleeve
  const onPalm = right?.[0]?.[3] === 'carrying';
  const holding = held ? [layer('thumb'), layer('held'), ...(onPalm ? [layer('shade')] : [])] : [];
  const stick = holdsStick(performance);
  const leftArm = stick ? limbs('left', 'tchr_arm2copy_1', elbows.stick) : limbs('left', parts.upperArm.left, elbows.free);
  const rightArm = limbs('right', parts.upperArm.right, held && onPalm ? elbows.toy : elbows.free, holding);
  const leftLower = stick ? [...leftArm.lower].reverse() : leftArm.lower;
  const [rightHand, ...rightForearm] = [...rightArm.lower].reverse();
  const front = [
    held && !onPalm ? [rightHand, layer('held'), ...rightForearm, ...leftLower] : [...leftLower, ...holding, ...rightArm.lower],
    face,
    leftArm.upper,
    rightArm.upper,
  ].flat();
  return { front, arms: front.filter((one) => !face.includes(one)), layer, face, left: leftArm, right: rightArm };
}
