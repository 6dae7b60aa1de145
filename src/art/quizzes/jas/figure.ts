/** How Jas acts in the quizzes. Her clips are seen mirrored: the cards lie on her far side, towards −x. */
import {
  bone,
  type Change,
  clip,
  type Keys,
  type Layer,
  type Layers,
  type Part,
  part,
  pictures,
  switching,
} from '../../../library/index.ts';
import { looseNose, smiling } from '../../cast/jas/head.ts';
import { type Drawings, HAND, jointed, redrawn } from '../../cast/jas/rig.ts';
import { standing } from '../../cast/jas/standing.ts';
import { transformAt } from '../../shared/driven.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import { captionsFrom } from '../child/caption.ts';
import { EYES, mouths } from './face.ts';

const limb = (x: number, y: number) => ({ scale: 1 / 3.6, about: [x, y] }) as const;

// Limbs have their joint at the origin, and point down; bodies have it between her feet.
pictures({
  juhand_1: ['_377', 0, 0, limb(60.5, 40)],
  jlhand_1: ['_378', 0, 0, limb(25, 23)],
  // her top, under which skirt and legs move by themselves
  Symbol55_1: ['_376', 50.1, -166.6, { scale: 0.297, flip: true }],
  // for clapping: upper arms, forearm, flat hands, and her body in one piece
  juhandcopy_1: ['_380', 0, 0, limb(45, 40)],
  jhand01_1: ['_377', 0, 0, limb(60.5, 40)],
  Symbol127_1: ['_381', 0, 0, limb(25, 23)],
  Symbol126_1: ['_382pngcopy', 0, 0, limb(50, 10)],
  Symbol126copy_1: ['_383___', 0, 0, limb(50, 10)],
  Symbol56_1: ['_379', 50.6, -168.3, { scale: 0.3, flip: true }],
});
clip('Symbol62_1', { layers: part('Symbol56_1', -0.1, -83.3, { scale: 0.99, about: [-0.1, -84.2] }) });

export const [MIDDLE, SOLES] = [-4.7, 150.1];
const [WAIST, HIPS, ANKLES] = [46, 80, 143];
/** From her middle to that of a leg. */
const STRIDE = 11.1;

/** How she stands; whatever isn't given is as at rest. */
export interface Stance {
  /** her hips, away from the cards */
  sway?: number;
  /** how far her knees give; below 0 she makes herself long */
  dip?: number;
  /** how high she is off the ground */
  hop?: number;
  /** from the waist up, in degrees, away from the cards */
  lean?: number;
  /** her skirt: its swing in degrees, and how much wider it flies */
  swing?: number;
  flare?: number;
  /** how far each leg is swung outwards, in degrees */
  nearKick?: number;
  farKick?: number;
}

const waist = ({ sway = 0, dip = 0, hop = 0 }: Stance) => ({ x: MIDDLE + sway, y: WAIST + dip - hop });

function skirt(stance: Stance): Change {
  const { swing = 0, flare = 0 } = stance;
  return { ...waist(stance), skew: [swing, swing / 2], scale: [0.297 * (1 + flare), 0.297 * (1 - 0.7 * flare)] };
}

/** A leg hangs from her hip. Unless it is swung, its shoe stays where it stands. */
function leg(side: 1 | -1, stance: Stance): Change {
  const { sway = 0, dip = 0, hop = 0 } = stance;
  const turn = -side * ((side > 0 ? stance.nearKick : stance.farKick) ?? 0);
  const length = ANKLES - HIPS - dip;
  return {
    x: MIDDLE + side * STRIDE + sway,
    y: HIPS + dip - hop,
    skew: [turn + (Math.atan2(sway, length) * 180) / Math.PI, turn],
    scale: [0.297, (0.297 * Math.hypot(sway, length)) / (ANKLES - HIPS)],
  };
}

const legAt = (side: 1 | -1) => part('jasLeg', MIDDLE + side * STRIDE, HIPS, { scale: 0.297, about: [45, 27] });

/** Her head: tilted in degrees, turned from the cards to the player, and nodding. */
export type Head = readonly [tilt: number, turn?: number, nod?: number];

/** A hand: where its wrist is, how far it is turned outwards from hanging down, and its shape from then on. */
export type Hand = readonly [outwards: number, y: number, turn: number, shape?: keyof typeof HAND];

/** Where it hangs. */
export const DOWN: Hand = [33.2, 57.2, 6, 'resting'];

/** A hand that does something is a little larger, so that it can be read. */
const handKeys = (side: 1 | -1, track: Track<Hand>): Keys =>
  mapTrack(track, ([outwards, y, turn, shape]) => ({
    x: MIDDLE + side * outwards,
    y,
    turn: -side * turn,
    scale: y > 45 ? 0.88 : 1.05,
    ...(shape && { pose: HAND[shape] }),
  }));

const her = () => standing(smiling).with({ nose: looseNose() }, { nose: 'face' });

export interface Acting {
  body: Track<Stance>;
  head: Track<Head>;
  near: Track<Hand>;
  far: Track<Hand>;
  /** how far her shoulders are drawn up */
  shoulders?: Track<number>;
  eyes: Track<keyof typeof EYES>;
  mouth: Track<keyof ReturnType<typeof mouths>>;
  drawings?: Drawings<ReturnType<typeof her>['parts']>;
}

/** Things that take turns, each just where a layer has its part. */
function inPlaceOf(place: Layer, things: Track<Part>): Layer {
  const shown = switching(things);
  return {
    ...shown,
    list: (frame) => shown.list(frame).map((placed) => ({ ...placed, transform: transformAt(place, frame) ?? placed.transform })),
  };
}

/** Her eyes keep one rhythm of blinks, wherever they look. The first pair runs by itself, so it also blinks in a short loop. */
const looking = (track: Acting['eyes']): Track<Part> =>
  Object.fromEntries(
    Object.entries(track).map(([frame, look]) => [frame, part(EYES[look], 0, 0, { inStep: Number(frame) || undefined })]),
  );

const TALKING = {
  body: 'Symbol55_1',
  face: 'jface01copy',
  nearUpperArm: 'juhand_1',
  nearForearm: 'jlhand_1',
  backHair: 'zorvahairb',
} as const;

/** Her layers while she acts. */
export function acts({ body, head, near, far, shoulders = {}, eyes, mouth, drawings }: Acting): Layers {
  const upper = redrawn(her(), { ...TALKING, ...drawings });
  const whole = upper.with({
    body: upper.parts.body.at(MIDDLE, WAIST, { about: [0, WAIST - SOLES] }),
    skirt: part('jasSkirt', MIDDLE, WAIST, { scale: 0.297, about: [145, 20] }),
    nearLeg: legAt(1),
    farLeg: legAt(-1),
  });
  const { parts } = whole;
  /** What is nearer to us goes further as her head turns. */
  const feature = ({ transform: { x, y } }: Part, depth: number) =>
    mapTrack(head, ([, turn = 0, nod = 0]) => ({ x: x + depth * turn, y: y + 0.6 * depth * nod }));
  const shoulder = ({ transform: { y } }: Part) => mapTrack(shoulders, (height) => ({ y: y - height }));
  const layers = jointed(whole, {
    body: mapTrack(body, (stance) => ({ ...waist(stance), turn: stance.lean ?? 0 })),
    skirt: mapTrack(body, skirt),
    nearLeg: mapTrack(body, (stance) => leg(1, stance)),
    farLeg: mapTrack(body, (stance) => leg(-1, stance)),
    face: mapTrack(head, ([turn, , nod = 0]) => ({ turn, y: parts.face.transform.y + Math.max(-1, 0.6 * nod) })),
    fringe: feature(parts.fringe, 0.3),
    eyes: feature(parts.eyes, 1),
    nose: feature(parts.nose, 1.2),
    mouth: feature(parts.mouth, 1),
    backHair: feature(parts.backHair, -0.4),
    nearHand: handKeys(1, near),
    farHand: handKeys(-1, far),
    nearUpperArm: shoulder(parts.nearUpperArm),
    farUpperArm: shoulder(parts.farUpperArm),
  });
  const lips = mouths();
  const face = {
    eyes: inPlaceOf(layers.eyes, looking(eyes)),
    mouth: inPlaceOf(
      layers.mouth,
      mapTrack(mouth, (name) => lips[name]),
    ),
  };
  const { skirt: hem, nearLeg, farLeg, nose, ...above } = { ...layers, ...face };
  bone('head', layers.face, face, nose);
  bone('body', layers.body, hem, nearLeg, farLeg);
  const { nearHand, farHand, nearForearm, farForearm, ...trunk } = above;
  return [nearHand, farHand, nearForearm, farForearm, nose, trunk, drawings?.body ? [] : [hem, nearLeg, farLeg]];
}

/** The same from rest to rest, within so many frames. */
export function actsFor(frames: number, acting: Acting): Layers {
  const last = frames - 1;
  return acts({
    ...acting,
    body: { ...acting.body, [last]: {} },
    head: { ...acting.head, [last]: [0] },
    near: { ...acting.near, [last]: DOWN },
    far: { ...acting.far, [last]: DOWN },
    shoulders: { ...acting.shoulders, [last]: 0 },
  });
}

export const captioned = captionsFrom([-4, -125], 0.13, { x: -4, y: -172, scale: 0.88 });
