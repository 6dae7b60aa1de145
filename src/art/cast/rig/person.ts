/** What a person is, and what a clip says of her. */
import type { Layer, Layers, Pair, Part } from '../../../library/index.ts';
import type { Limbs } from '../../shared/arm.ts';
import type { Track } from '../../shared/motions.ts';
import type { BodyPose, Hand, HeadPose, Pose, Side, Sides } from './pose.ts';

/** Distances from her middle count outwards, on either side. */
interface ArmBones extends Limbs {
  shoulder: Pair;
}

/** A piece of her head. It slides as her head turns, and so seems to stand out from it. */
export interface HeadPiece {
  /** her eyes and her mouth are shown by each clip */
  shows?: Layers;
  /** the x of its middle */
  middle: number;
  /** how far it goes for a look to the side or a nod: what is nearest to us goes furthest */
  depth: number;
  /** it is drawn for a head that is turned to the left, and mirrored for the other side */
  sided?: boolean;
  /** how much narrower it looks when she has turned it away from us, of 1 */
  narrows?: number;
  /** hair that hangs from this height, and follows a little late */
  hangsFrom?: number;
  /** buns, which lag behind her head and overshoot */
  trails?: boolean;
}

/** `ground` never moves, `neck` lets things dangle, and `hands` is midway between both: what is there grows as they part. */
export type Bone = 'ground' | 'body' | 'skirt' | 'head' | 'neck' | 'hands' | `${Side}${'Leg' | 'UpperArm' | 'Forearm' | 'Hand'}`;

/** What a person wears or holds: it goes along with a bone, and is drawn behind one of her pieces. */
export interface Thing {
  /** placed in her clip as she stands at rest; in a hand from its wrist, as it hangs; between `hands` as if they were 100 apart */
  shows: Layers;
  on: Bone;
  /** it is given for a hand that is turned so far outwards */
  turned?: number;
  /** it lies there until the hand comes for it out of the pose before */
  waits?: boolean;
  behind: string;
}

export interface Person<
  Eyes extends string = string,
  Mouth extends string = string,
  Shape extends string = string,
  Piece extends string = string,
> {
  /** the x from which her hands are measured */
  middle: number;
  /** she leans about this point: with `turns: 0` by a shear, so that what is below keeps its shape, with 1 by a turn */
  pivot: Pair;
  turns: number;
  /** where her head tilts, and how far that goes as she turns it and as she nods */
  neck: Pair;
  goes: Pair;
  /** how far the pieces of her face go as she nods, of how far they go as she turns */
  nods?: number;
  /** the x about which her head turns round, if it does */
  axis?: number;
  arms: Record<Side, ArmBones>;
  /** where her legs hang, and how long they are; under a long skirt a bent leg goes up into it, and keeps its shape */
  legs?: { hip: Pair; length: number; underSkirt?: boolean };
  /**
   * Front to back. What is named like a bone goes along with that, any other part stands still. Limbs hang from 0, 0; hands are
   * drawn for the right side.
   */
  pieces: Readonly<Record<Piece, Layer | HeadPiece>>;
  things?: Readonly<Record<string, Thing>>;
  eyes: Readonly<Record<Eyes, Part | readonly Part[]>>;
  /** the stills of her eyes with half shut and with shut lids: she looks elsewhere behind a blink, and the same look again is one */
  lids?: { readonly half: number; readonly shut: number };
  mouths: Readonly<Record<Mouth, Layers>>;
  /** the stills of her hands */
  shapes: Readonly<Record<Shape, number>>;
  /** hands at rest */
  hands: Record<Side, readonly [out: number, y: number, turn: number, shape: string]>;
  /** the size of a hand that is so high, if not 1 */
  handSize?(y: number): number;
}

/** What she does in a clip. */
export interface Acting<
  Eyes extends string = string,
  Mouth extends string = string,
  Shape extends string = string,
  Piece extends string = string,
> {
  poses?: Track<Pose<Shape>>;
  /** what has a track of its own doesn't follow her poses */
  body?: Track<BodyPose>;
  head?: Track<HeadPose>;
  shoulders?: Track<Sides>;
  left?: Track<Hand<Shape>>;
  right?: Track<Hand<Shape>>;
  eyes: Track<Eyes | Part>;
  mouth: Track<Mouth | Layer>;
  /** what each hand goes along with, if not with her body */
  on?: Partial<Record<Side, Bone>>;
  /** how far her elbows stand out, of 1 */
  elbows?: Sides;
  /** these pieces come first */
  inFront?: readonly Piece[];
  /** other drawings for some of her pieces */
  pieces?: { readonly [Name in Piece]?: Layer };
  /** the arms that her body's picture has in it: hers go along unseen, for the next pose to start from */
  armsDrawnIn?: readonly Side[];
  /** more things, or others, or none */
  things?: Readonly<Record<string, Thing | null>>;
  /** its last frame leads back to its first */
  loops?: boolean;
}
