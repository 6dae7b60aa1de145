/** Where a person's bones are, frame by frame. */
import { curve, identity, inverse, type Matrix, multiply, type Pair } from '../../../library/index.ts';
import { elbowBetween } from '../../shared/arm.ts';
import { angleOf, clamp, matrixAbout, pointIn } from '../../shared/geometry.ts';
import { mapTrack, stretchedTo, type Track } from '../../shared/motions.ts';
import type { Acting, Bone, Person } from './person.ts';
import type { Hand, Leg, Pose, Side, Sides } from './pose.ts';

type Numbers = Readonly<Record<string, number>>;
export type At<Value> = (frame: number) => Value;

/** Numbers that run smoothly from key to key; what a key leaves out is at rest there. */
function smoothly<Names extends Numbers>(atRest: Names, track: Track<{ readonly [Name in keyof Names]?: number }>): At<Names> {
  const keys: Track<{ readonly [Name in keyof Names]?: number }> = { 0: {}, ...track };
  const curves = Object.entries(atRest).map(
    ([name, value]) => [name, curve(mapTrack(keys, (key) => key[name] ?? value))] as const,
  );
  return latest((frame) => Object.fromEntries(curves.map(([name, at]) => [name, at(frame)])) as Names);
}

/** Many bones ask for the same frame. */
function latest<Value>(at: At<Value>): At<Value> {
  let known: { frame: number; value: Value } | undefined;
  return (frame) => {
    if (known?.frame !== frame) known = { frame, value: at(frame) };
    return known.value;
  };
}

/** `low` is how far her hips are below their place: one number from a crouch into a leap, or she would halt in between. */
const bodyAtRest = { lean: 0, stretch: 1, hop: 0, low: 0, sway: 0, swing: 0, flare: 0 };
const stanceIn = ({ dip = 0, hop = 0, ...pose }: Pose) => ({ ...pose, hop, low: dip - hop });
const headAtRest = { tilt: 0, turn: 0, nod: 0, duck: 0 };

export const outwards = { left: -1, right: 1 } as const;
const onSide = (side: Side, both: Sides) => (typeof both === 'object' ? both[side === 'left' ? 0 : 1] : both);

/** How far a bone is turned. */
const turnOf = ([a, b]: Matrix) => angleOf(a, b);

/** How her body has moved from where it is at rest. */
function bodyIn({ pivot: [x, y], turns }: Person, { lean, stretch, low, sway }: typeof bodyAtRest): Matrix {
  return matrixAbout([x, y], [x + sway, y + low], [lean, turns * lean], stretchedTo(stretch));
}

/** A hand whose wrist is at a point of her clip in a pose, however she leans. */
export function reaching(person: Person, side: Side, pose: Pose, [x, y]: Pair): Pair {
  const atRest = pointIn(inverse(bodyIn(person, { ...bodyAtRest, ...stanceIn(pose) })), [x, y]);
  return [outwards[side] * (atRest[0] - person.middle), atRest[1]];
}

/** A limb that hangs from one joint to another: as long as it looks from here, and as thick as at rest. */
function limb([x, y]: Pair, [toX, toY]: Pair, length: number): Matrix {
  const [across, down] = [toX - x, toY - y];
  const seen = Math.hypot(across, down) || 1;
  return [down / seen, -across / seen, across / length, down / length, x, y];
}

export interface Skeleton {
  /** how each bone has moved from where it is at rest; limbs and hands from hanging at 0, 0 */
  readonly bones: Readonly<Record<Bone, At<Matrix>>>;
  readonly face: At<typeof headAtRest>;
  /** the same bone so many frames earlier: in a loop that may be in the pass before */
  earlier(bone: Bone, frame: number, age: number): Matrix;
  handSize(side: Side, frame: number): number;
}

export function skeleton(person: Person, acting: Acting): Skeleton {
  const { neck, goes, middle, legs, handSize: sizeAt = () => 1 } = person;
  const { poses = {}, loops = false, elbows = 1 } = acting;
  const bodies: Track<Pose> = acting.body ?? poses;
  const heads: Track<Pose> = acting.head ?? poses;
  const last = Math.max(0, ...[bodies, heads].flatMap((track) => Object.keys(track).map(Number)));
  const earlier = (bone: Bone, frame: number, age: number) =>
    bones[bone](loops && last > 0 ? (frame - age + last) % last : Math.max(0, frame - age));

  const stance = smoothly(bodyAtRest, mapTrack(bodies, stanceIn));
  const face = smoothly(headAtRest, heads);
  const body = latest((frame) => bodyIn(person, stance(frame)));

  function head(frame: number): Matrix {
    const { tilt, turn, nod, duck } = face(frame);
    const [x, y] = pointIn(body(frame), neck);
    const angle = tilt + turnOf(body(frame));
    return matrixAbout(neck, [x + goes[0] * turn, y + Math.max(-1, goes[1] * nod) + duck], [angle, angle]);
  }

  /** What hangs round her neck stays upright, and is left behind when she moves sideways. */
  function dangling(frame: number): Matrix {
    const now = pointIn(body(frame), neck);
    const [before] = pointIn(earlier('body', frame, 4), neck);
    const swing = clamp(0.9 * (now[0] - before), -14, 14);
    return matrixAbout(neck, now, [swing, swing]);
  }

  function skirt(frame: number): Matrix {
    const { sway, low, swing, flare } = stance(frame);
    const [x, y] = person.pivot;
    return matrixAbout([x, y], [x + sway, y + low], [swing, swing / 2], [1 + flare, 1 - 0.7 * flare]);
  }

  /** A leg hangs from her hip. Unless it is swung, its shoe stays where it stands. */
  function leg(side: Side): At<Matrix> {
    if (!legs) return () => identity;
    const { hip, length, underSkirt } = legs;
    const joint: Pair = [middle + outwards[side] * hip[0], hip[1]];
    const swung = smoothly(
      { out: 0, bent: 0 },
      mapTrack(bodies, (pose) => {
        const [out, bent]: Leg = pose[`${side}Leg`] ?? [0];
        return { out, bent };
      }),
    );
    return (frame) => {
      const { hop, low, sway } = stance(frame);
      const { out, bent } = swung(frame);
      // what is below the point about which she leans goes along, but doesn't lean
      const [x, y] = joint[1] > person.pivot[1] ? [joint[0] + sway, joint[1] + low] : pointIn(body(frame), joint);
      const across = joint[0] - x;
      const seen = (1 - bent) * (joint[1] + length - hop - y);
      const [top, height] = underSkirt ? [y + seen - length, 1] : [y, seen / length];
      const turn = -outwards[side] * out;
      return multiply(matrixAbout([0, 0], [x, top], [turn, turn]), [1, 0, across / length, height, 0, 0]);
    };
  }

  function arm(side: Side) {
    const out = outwards[side];
    const { shoulder, upper, fore, elbow, ...more } = person.arms[side];
    const shrugs: Track<Sides> = acting.shoulders ?? mapTrack(poses, ({ shoulders = 0 }) => shoulders);
    const shrug = smoothly(
      { up: 0 },
      mapTrack(shrugs, (up) => ({ up: onSide(side, up) })),
    );
    const elbowPoints = [out * onSide(side, elbows) * elbow[0], elbow[1], elbow[2]] as const;
    const [restOut, restY, restTurn] = person.hands[side];
    const track: Track<Hand> = acting[side] ?? mapTrack(poses, (pose) => pose[side] ?? person.hands[side]);
    const reach = smoothly(
      { out: restOut, y: restY, turn: restTurn, size: sizeAt(restY) },
      mapTrack(track, ([out, y, turn, , size = sizeAt(y)]) => ({ out, y, turn, size })),
    );
    const carrier = acting.on?.[side] ?? 'body';
    const hand = latest((frame) => {
      const { out: far, y, turn } = reach(frame);
      const moved = bones[carrier](frame);
      const angle = turnOf(moved) - out * turn;
      return matrixAbout([0, 0], pointIn(moved, [middle + out * far, y]), [angle, angle]);
    });
    const joints = latest((frame) => {
      const from = pointIn(body(frame), [middle + out * shoulder[0], shoulder[1] - shrug(frame).up]);
      const [, , , , x, y] = hand(frame);
      return { from, bend: elbowBetween(from, [x, y], { upper, fore, elbow: elbowPoints, ...more }), to: [x, y] as const };
    });
    return {
      hand,
      upperArm: (frame: number) => limb(joints(frame).from, joints(frame).bend, upper),
      forearm: (frame: number) => limb(joints(frame).bend, joints(frame).to, fore),
      size: (frame: number) => reach(frame).size,
    };
  }

  const arms = { left: arm('left'), right: arm('right') };
  const bones: Record<Bone, At<Matrix>> = {
    ground: () => identity,
    body,
    skirt,
    head: latest(head),
    neck: dangling,
    hands(frame) {
      const [[, , , , x, y], [, , , , toX, toY]] = [arms.left.hand(frame), arms.right.hand(frame)];
      const [across, down] = [(toX - x) / 100, (toY - y) / 100];
      return [across, down, -down, across, (x + toX) / 2, (y + toY) / 2];
    },
    leftLeg: leg('left'),
    rightLeg: leg('right'),
    leftUpperArm: arms.left.upperArm,
    rightUpperArm: arms.right.upperArm,
    leftForearm: arms.left.forearm,
    rightForearm: arms.right.forearm,
    leftHand: arms.left.hand,
    rightHand: arms.right.hand,
  };
  return { bones, face, earlier, handSize: (side, frame) => arms[side].size(frame) };
}
