/** Pose blending: when a character goes to another frame, its limbs travel there within a few ticks. Only drawing changes. */
import { Container } from './container.ts';
import type { Place, Thing } from './thing.ts';
import { inverse, type Matrix, makeTransform, multiply, nearestTurn, transformFrom } from './transform.ts';

type Pose = Map<Thing, Place>;

/** Every thing on a bone, however deep it lies in the clips that play. Those may be changing their own poses. */
export function poseOf(container: Container): Pose {
  const pose: Pose = new Map();
  for (const thing of container.onShow) {
    const { matrix } = thing.transform;
    if (thing.bone) pose.set(thing, { drawn: matrix, bone: thing.bone.at?.(container.currentFrame) ?? matrix });
    else if (thing instanceof Container)
      for (const [inner, { drawn, bone }] of thing.blendedPose ?? poseOf(thing))
        pose.set(inner, { drawn: multiply(matrix, drawn), bone: multiply(matrix, bone) });
  }
  return pose;
}

const bonesOf = (pose: Pose): Map<string, Matrix> =>
  new Map([...pose].flatMap(([{ bone }, place]) => (bone?.leads ? [[bone.name, place.bone] as const] : [])));

/** Where a character has the bones of another clip, which may stand elsewhere on the stage. */
function seenFrom(character: Thing, other: Thing, bones: ReadonlyMap<string, Matrix>): Map<string, Matrix> {
  const way = multiply(inverse(character.stageMatrix), other.stageMatrix);
  return new Map([...bones].map(([name, bone]) => [name, multiply(way, bone)]));
}

const mixer = (progress: number) => (one: number, other: number) => one + (other - one) * progress;

const isMirrored = ([a, b, c, d]: Matrix) => a * d - b * c < 0;

/**
 * Every point goes its straight way, so limbs that meet in both poses meet in between. A limb that turns far grows shorter on the
 * way, as if it swung towards us; its width is kept.
 */
function straight(from: Matrix, to: Matrix, progress: number): Matrix {
  const mixed = mixer(progress);
  const [a, b, ...rest] = from.map((value, index) => mixed(value, to[index] as number)) as unknown as Matrix;
  const widen = mixed(Math.hypot(from[0], from[1]), Math.hypot(to[0], to[1])) / (Math.hypot(a, b) || 1);
  return [a * widen, b * widen, ...rest];
}

/** The origin goes its straight way, and both axes turn about it the shorter way round. */
function turning(from: Matrix, to: Matrix, progress: number): Matrix {
  const mixed = mixer(progress);
  const [start, end] = [transformFrom(from, 1), transformFrom(to, 1)];
  const turn = nearestTurn(end.skewX - start.skewX, 0);
  return makeTransform({
    ...start,
    x: mixed(start.x, end.x),
    y: mixed(start.y, end.y),
    scaleX: mixed(start.scaleX, end.scaleX),
    scaleY: mixed(start.scaleY, end.scaleY),
    skewX: start.skewX + turn * progress,
    skewY: start.skewY + nearestTurn(end.skewY - start.skewY, turn) * progress,
  }).matrix;
}

/** One change of pose, from the moment just before the character leaves its frame, or takes over from the one that it was `shownBy`. */
export class PoseBlend {
  private readonly character: Container;
  private readonly ticks: number;
  private readonly from: ReadonlyMap<string, Matrix>;
  private age = 0;

  constructor(character: Container, ticks: number, earlier: PoseBlend | undefined, shownBy: Container) {
    this.character = character;
    this.ticks = ticks;
    // a pose that was left as soon as it was taken has never been seen
    const from = earlier?.age === 0 ? earlier.from : bonesOf(earlier?.pose ?? poseOf(shownBy));
    this.from = shownBy === character ? from : seenFrom(character, shownBy, from);
  }

  /** Says whether it goes on. */
  tick(): boolean {
    return ++this.age < this.ticks;
  }

  /** A bone that only one of the two poses has, or that is mirrored in one of them, is in its new place at once. */
  get pose(): Pose {
    const time = (this.age + 1) / (this.ticks + 1);
    const progress = time * time * (3 - 2 * time);
    const pose = poseOf(this.character);
    const corrections = new Map<string | undefined, Matrix>();
    for (const [{ bone }, { bone: to }] of pose) {
      const from = bone?.leads && this.from.get(bone.name);
      if (!from || isMirrored(from) !== isMirrored(to)) continue;
      corrections.set(bone.name, multiply((bone.isEnd ? turning : straight)(from, to, progress), inverse(to)));
    }
    for (const [thing, { drawn, bone }] of pose) {
      const correction = corrections.get(thing.bone?.name);
      if (correction) pose.set(thing, { drawn: multiply(correction, drawn), bone: multiply(correction, bone) });
    }
    return pose;
  }
}
