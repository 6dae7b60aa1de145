/** Rilou's head and arms, turned to the viewer's left: the same whether she sits or stands. Her collar is at 0, 15. */
import {
  bone,
  type ClipName,
  endBone,
  figure,
  type Keys,
  type Layer,
  type Pair,
  type Part,
  part,
  shape,
} from '../../../library/index.ts';
import { Arm } from '../../shared/arm.ts';
import { type Expression, type Feature, features } from './expression.ts';

/** Stills of her hands and of her mouth. */
export const handStills = {
  gripping: 3,
  fist: 4,
  resting: 7,
  open: 13,
  closed: 14,
  pointing: 15,
  praying: 17,
  clenched: 18,
  fingerUp: 19,
  spread: 20,
  thumbUp: 21,
};
export const mouthStills = { resting: 0, laughing: 1, unhappy: 3, halfOpen: 4, overjoyed: 5, eager: 9, pouting: 13 };

/** A hand: where its wrist is, how it is turned (fingers down at 0, forward at 90, up at 180), and which of its stills it shows. */
export type Hand = readonly [x: number, y: number, turn: number, still?: number];

/** How she holds herself. Whatever is left out is at rest. */
export interface Posture {
  /** degrees that she leans forward */
  lean?: number;
  /** her height */
  stretch?: number;
  /** degrees that her chin is raised */
  chin?: number;
  /** how far her head sinks between her shoulders */
  duck?: number;
  /** how far her shoulders are drawn up */
  shoulders?: readonly [near: number, far: number];
  near?: Hand;
  far?: Hand;
}

export interface Face extends Expression {
  /** another clip for her face, and something more on it */
  face?: ClipName;
  mark?: Part;
}

/** Her head turns about the foot of her neck. */
export const neckAt: Pair = [0, 30];
/** In the clip of her hands. */
const wrist: Pair = [-2.5, -10.4];
export const handSize = 1.85;

/** A piece of her body, as it is drawn, that turns about a point. */
export const piece = (name: ClipName, pivot: Pair): Part => part(name, ...pivot, { about: pivot });

export const hand = ([x, y, turn]: Hand, flip = true): Part =>
  part('bpaw', x, y, { about: wrist, scale: handSize, turn, flip, pose: handStills.resting });

export const smooth = (one: Part, keys: Keys): Layer => figure({ one }).smooth({ one: keys }).one;

/** The length of her upper arms, and of her forearms. */
const boneLength = 41;
/** She is seen small, so her arms are plumper than at home. */
const plump: Pair = [1.5, 1.35];

const upperArms = {
  near: part('barmcopy', 32, 42, { about: [1.8, -13.1], scale: plump }),
  far: part('barmcopy4', -34, 42, { about: [-0.2, -13.7], scale: plump }),
};

export type Side = keyof typeof upperArms;

/** The directions in which her elbows point. */
export type Elbows = Record<Side, readonly [right: number, down: number, near: number]>;

/** The bones of an arm, from the `piece` that carries its shoulder to its hand. It is rigged as it hangs straight down. */
export function armBetween(
  side: Side,
  chest: Layer,
  wrist: Layer,
  elbows: Elbows,
): Record<'hand' | 'forearm' | 'upperArm', Layer> {
  const { x, y } = upperArms[side].transform;
  const { upperArm, forearm } = new Arm({
    body: part('Symbol21_1'),
    upperArm: upperArms[side],
    forearm: part('bhand', x, y + boneLength, { about: [0.1, -16.2], scale: plump, pose: 1 }),
    hand: hand([x, y + 2 * boneLength, 0]),
    elbow: elbows[side],
  }).following(wrist, chest);
  return {
    hand: endBone(`${side}Hand`, wrist),
    forearm: bone(`${side}Forearm`, forearm),
    upperArm: bone(`${side}UpperArm`, upperArm),
  };
}

const hair = part('bhair03', -4.4, -84.3, { scale: 1.17, flip: true });

/** Her head, front to back, and her neck: everything is glued to her face. `gaze` shifts eyes and mouth on it, as if it turned. */
export function head(
  { face: skin = 'baby_face', mark, ...expression }: Face,
  keys: Keys,
  gaze: Keys = {},
): { layers: Layer[]; neck: Layer } {
  const list: Feature[] = [...features(expression, hair), ...(mark ? [[mark, {}] as const] : [])];
  const each = <Value>(value: (feature: Feature) => Value) => Object.fromEntries(list.map(value).entries());
  const parts = {
    ...each(([feature]) => feature),
    gaze: part(skin),
    face: part(skin, ...neckAt, { about: [4.68, 81.8], scale: [1.56, 1.52] }),
    neck: shape('M-22 4h42v20a21 21 0 0 1-42 0Z', '#EFA08A'),
  };
  const glue = { ...each(([feature]) => (feature === hair ? 'face' : 'gaze')), gaze: 'face', neck: 'face' };
  const moved = figure<Record<string, Part>>(parts, glue).smooth({ ...each(([, own]) => own), gaze, face: keys });
  const { face, neck, gaze: _unseen, ...onFace } = moved as Record<'face' | 'neck' | 'gaze', Layer>;
  return { layers: [...Object.values<Layer>(onFace), bone('head', face, onFace, neck)], neck };
}
