/** How Jas acts on her feet, with her whole body. Her far side is towards −x. */
import { bone, type Change, type Keys, type Part, part, pictures } from '../../../library/index.ts';
import { angleOf } from '../../shared/geometry.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import { looseNose, smiling } from './head.ts';
import { type Drawings, hand, jointed, redrawn } from './rig.ts';
import { standing } from './standing.ts';

/** A limb's picture, by its joint. */
const limb = (x: number, y: number) => ({ scale: 1 / 3.6, about: [x, y] }) as const;

// Limbs have their joint at the origin, and point down; her top has it between her feet. Skirt and legs move by themselves.
for (const name of ['juhand_1', 'jhand01', 'jhand01_1'] as const) pictures({ [name]: ['_377', 0, 0, limb(60.5, 40)] });
for (const name of ['jlhand', 'jlhand_1', 'jhand02', 'jhand03333'] as const) pictures({ [name]: ['_378', 0, 0, limb(25, 23)] });
pictures({ Symbol55_1: ['_376', 50.1, -166.6, { scale: 0.297, flip: true }] });

// For clapping: upper arm, forearm and flat hands, on the trip and in the quizzes.
for (const set of ['', '_1'] as const) {
  pictures({
    [`juhandcopy${set}`]: ['_380', 0, 0, limb(45, 40)],
    [`Symbol127${set}`]: ['_381', 0, 0, limb(25, 23)],
    [`Symbol126${set}`]: ['_382pngcopy', 0, 0, limb(50, 10)],
    [`Symbol126copy${set}`]: ['_383___', 0, 0, limb(50, 10)],
  });
}

export const [middle, soles] = [-4.7, 150.1];
const [waistHeight, hipHeight, ankleHeight] = [46, 80, 143];
/** From her middle to that of a leg. */
const strideTicks = 11.1;

/** How she stands; whatever isn't given is as at rest. */
export interface Stance {
  /** her hips, to her near side */
  sway?: number;
  /** how far her knees give; below 0 she makes herself long */
  dip?: number;
  /** how high she is off the ground */
  hop?: number;
  /** from the waist up, in degrees, to her near side */
  lean?: number;
  /** her skirt: its swing in degrees, and how much wider it flies */
  swing?: number;
  flare?: number;
  /** how far each leg is swung outwards, in degrees */
  nearKick?: number;
  farKick?: number;
}

const waist = ({ sway = 0, dip = 0, hop = 0 }: Stance) => ({ x: middle + sway, y: waistHeight + dip - hop });

function skirt(stance: Stance): Change {
  const { swing = 0, flare = 0 } = stance;
  return { ...waist(stance), skew: [swing, swing / 2], scale: [0.297 * (1 + flare), 0.297 * (1 - 0.7 * flare)] };
}

/** A leg hangs from her hip. Unless it is swung, its shoe stays where it stands. */
function leg(side: 1 | -1, stance: Stance): Change {
  const { sway = 0, dip = 0, hop = 0 } = stance;
  const turn = -side * ((side > 0 ? stance.nearKick : stance.farKick) ?? 0);
  const length = ankleHeight - hipHeight - dip;
  return {
    x: middle + side * strideTicks + sway,
    y: hipHeight + dip - hop,
    skew: [turn + angleOf(length, sway), turn],
    scale: [0.297, (0.297 * Math.hypot(sway, length)) / (ankleHeight - hipHeight)],
  };
}

const legAt = (side: 1 | -1) => part('jasLeg', middle + side * strideTicks, hipHeight, { scale: 0.297, about: [45, 27] });

/** Her head: tilted in degrees, turned to her near side, and nodding. */
export type Head = readonly [tilt: number, turn?: number, nod?: number];

/** A hand: where its wrist is, how far it is turned outwards from hanging down, its shape from then on, and its size. */
export type Hand = readonly [outwards: number, y: number, turn: number, shape?: keyof typeof hand, size?: number];

/** Where it hangs. */
export const down: Hand = [33.2, 57.2, 6, 'resting'];

/** A hand that does something is a little larger, so that it can be read. */
const handKeys = (side: 1 | -1, track: Track<Hand>): Keys =>
  mapTrack(track, ([outwards, y, turn, shape, size]) => ({
    x: middle + side * outwards,
    y,
    turn: -side * turn,
    scale: size ?? (y > 45 ? 0.88 : 1.05),
    ...(shape && { pose: hand[shape] }),
  }));

const her = () => standing(smiling).with({ nose: looseNose() }, { nose: 'face' });

export interface Posture {
  body: Track<Stance>;
  head: Track<Head>;
  near: Track<Hand>;
  far: Track<Hand>;
  /** how far her shoulders are drawn up */
  shoulders?: Track<number>;
  drawings?: Drawings<ReturnType<typeof her>['parts']>;
}

const talking = {
  body: 'Symbol55_1',
  face: 'jface01copy',
  nearUpperArm: 'juhand_1',
  nearForearm: 'jlhand_1',
  backHair: 'zorvahairb',
} as const;

/** Her layers by name, and her parts at rest. */
export function posing({ body, head, near, far, shoulders = {}, drawings }: Posture) {
  const upper = redrawn(her(), { ...talking, ...drawings });
  const whole = upper.with({
    body: upper.parts.body.at(middle, waistHeight, { about: [0, waistHeight - soles] }),
    skirt: part('jasSkirt', middle, waistHeight, { scale: 0.297, about: [145, 20] }),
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
  bone('body', layers.body, layers.skirt, layers.nearLeg, layers.farLeg);
  return { layers, atRest: parts };
}
