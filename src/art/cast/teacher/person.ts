/** The teacher, on her feet or in a seat. Each scene draws her with symbols of its own. */
import { type ClipName, type Layer, type Part, part } from '../../../library/index.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import { actor } from '../rig/actor.ts';
import type { Acting as AnyActing, Person } from '../rig/person.ts';
import { type Hand as AnyHand, both, type Pose, type Side } from '../rig/pose.ts';
import { hands } from './arms.ts';
import { eyesAt, head, type headOf, type Mouth, mouths } from './head.ts';
import { blinkAt, blinkEvery, looks } from './looks.ts';

type Shape = keyof typeof hands;
export type Hand = AnyHand<Shape>;

export const moved = ([out, y, turn, shape]: Hand, further: number, down: number, turned = 0): Hand => [
  out + further,
  y + down,
  turn + turned,
  shape,
];

export const onHerHeart: Hand = [19, 0, -128, 'resting'];

/** The symbols of which she is made in a scene, and where she looks there. */
export interface Drawings<Look extends string> {
  head: ReturnType<typeof headOf>;
  looks: Readonly<Record<Look, ClipName>>;
  upperArm: Record<Side, ClipName>;
  forearm: Record<Side, ClipName>;
  hand: ClipName;
}

/** In class, and at the party. */
export const inClass = {
  head,
  looks,
  upperArm: { left: 'tchr_arm2_1', right: 'tchr_arm_1' },
  forearm: { left: 'tchr_handcopy', right: 'tchr_hand_1' },
  hand: 'rhandpalm_1',
} as const;

export const arm = { shoulder: [31, -35], upper: 48, fore: 44, elbow: [0.3, 1, 0.42] } as const;

/** Her head and arms round a body. What is nearer to us slides further when she turns or nods. */
export const teacher = <Look extends string, Body extends string>(
  drawings: Drawings<Look>,
  body: Readonly<Record<Body, Layer>>,
) =>
  ({
    middle: 0,
    turns: 0.5,
    neck: [0, -62],
    goes: [2, 4],
    arms: both(arm),
    pieces: {
      leftForearm: part(drawings.forearm.left),
      leftHand: part(drawings.hand, 0, 0, { flip: true }),
      rightForearm: part(drawings.forearm.right),
      rightHand: part(drawings.hand, 0, 0, { flip: true }),
      fringe: { shows: drawings.head.fringe, middle: 0, depth: 1.5 },
      mouth: { middle: 0, depth: 5 },
      eyes: { middle: 0, depth: 5 },
      nose: { shows: drawings.head.nose, middle: 0, depth: 5 },
      face: { shows: drawings.head.face, middle: 0, depth: 0 },
      leftUpperArm: part(drawings.upperArm.left),
      rightUpperArm: part(drawings.upperArm.right),
      ...body,
      hair: { shows: drawings.head.hair, middle: 0, depth: -1.5 },
    },
    eyes: {
      ...(mapTrack(drawings.looks, (look) => part(look, ...eyesAt)) as Record<Look, Part>),
      laughing: part('teacherCalmingEyes', ...eyesAt, { pose: 0 }),
    },
    mouths,
    shapes: hands,
  }) as const;

const thumb = part('rhandpalm_0001', 0, 0, { flip: true });
/** A soft shadow lifts the toy on her palm off her cardigan. */
export const toyShade = part('toyShade', -75, -65);

/** Something stands on her right palm, behind her thumb; her elbows are clear of her cardigan. */
export const onPalm = (toy: Layer, shade: Layer = toyShade) => {
  const held = { on: 'rightHand', behind: 'leftHand' } as const;
  return {
    elbows: [1, 2.5] as const,
    things: { thumb: { shows: thumb, ...held }, toy: { shows: toy, ...held }, shade: { shows: shade, ...held } },
  };
};

/** Her pose, and where she looks. */
type Bearing<Look extends string> = Pose<Shape> & { readonly look?: Look };

export interface Acting<Look extends string, Piece extends string>
  extends Omit<AnyActing<Look, Mouth, Shape, Piece>, 'poses' | 'eyes' | 'mouth'> {
  poses: Track<Bearing<Look>>;
  mouth?: Track<Mouth | Part>;
  /** the frame at which she blinks; without it her eyes keep their own time */
  blink?: number;
}

/** Gives the function for a scene's clips. Her eyes lead her head: they take a pose's look soon after the pose before. */
export function performer<Look extends string, Piece extends string>(person: Person<Look, Mouth, Shape, Piece>) {
  const her = actor(person);
  return ({ poses, mouth = { 0: 'closed' }, blink, ...acting }: Acting<Look, Piece>) => {
    const keys = Object.entries(poses).map(([frame, { look = 'ahead' }]) => [Number(frame), look] as const);
    const eyes = keys.flatMap(([frame, look], index) => {
      const before = keys[index - 1];
      if (before?.[1] === look) return [];
      const from = before ? Math.max(before[0] + 1, frame - 4) : 0;
      const inStep = blink === undefined ? undefined : (from + blinkAt + 2 * blinkEvery - blink) % blinkEvery;
      const eyes = person.eyes[look] as Part;
      return [[from, eyes.state.playing ? eyes : eyes.by(0, 0, { inStep })] as const];
    });
    return her({ poses, eyes: Object.fromEntries(eyes), mouth, ...acting });
  };
}
