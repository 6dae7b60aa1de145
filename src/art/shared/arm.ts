import { inverse, type Layer, multiply, type Pair, type Part, transformed } from '../../library/index.ts';
import { driven, transformAt } from './driven.ts';
import { scaleAndSkew } from './geometry.ts';

/** An arm in its figure's rest pose. Upper arm, forearm and hand are each placed by their joint (`about`). */
interface Rig {
  body: Part;
  upperArm: Part;
  forearm: Part;
  hand: Part;
  /** the direction in which the elbow points; the more it points at the viewer, the shorter a bent arm looks */
  elbow: readonly [right: number, down: number, near: number];
  /** a wrist that is seen nearer to its shoulder than this is held out towards the viewer */
  closest?: number;
}

/** The bones of an arm, and where its elbow points. */
export interface Limbs extends Pick<Rig, 'elbow' | 'closest'> {
  upper: number;
  fore: number;
}

const joint = ({ transform: { x, y } }: Part): Pair => [x, y];
const between = ([fromX, fromY]: Pair, [toX, toY]: Pair): Pair => [toX - fromX, toY - fromY];

/**
 * An arm that bends by inverse kinematics: a clip says where the hand is, and the elbow is worked out.
 *
 *     const arm = new Arm({ body, upperArm, forearm, hand, elbow: [1, 1, 0] });
 *     const her = figure({ hand, body }).smooth({ hand: { 10: { x: 60, y: 20 }, 20: rest } });
 *     const { upperArm, forearm } = arm.following(her.hand, her.body);
 */
export class Arm {
  private readonly rig: Rig;
  /** from shoulder to elbow and from elbow to wrist, at rest */
  private readonly upperBone: Pair;
  private readonly foreBone: Pair;

  constructor(rig: Rig) {
    this.rig = rig;
    this.upperBone = between(joint(rig.upperArm), joint(rig.forearm));
    this.foreBone = between(joint(rig.forearm), joint(rig.hand));
  }

  /** The arm's two layers, between body and hand on every frame, however these move. */
  following(hand: Layer, body: Layer): Record<'upperArm' | 'forearm', Layer> {
    const { rig } = this;
    const limb = (part: Part, place: (shoulder: Pair, elbow: Pair, wrist: Pair) => Part) =>
      driven(part, [hand, body], (frame) => {
        const shoulder = movedWith(joint(rig.upperArm), rig.body, body, frame);
        const wrist = movedWith(joint(rig.hand), rig.hand, hand, frame);
        return shoulder && wrist && place(shoulder, this.elbowBetween(shoulder, wrist), wrist);
      });
    return {
      upperArm: limb(rig.upperArm, (shoulder, elbow) => stretched(rig.upperArm, this.upperBone, shoulder, elbow)),
      forearm: limb(rig.forearm, (_, elbow, wrist) => stretched(rig.forearm, this.foreBone, elbow, wrist)),
    };
  }

  private elbowBetween(shoulder: Pair, wrist: Pair): Pair {
    const { elbow, closest } = this.rig;
    return elbowBetween(shoulder, wrist, {
      upper: Math.hypot(...this.upperBone),
      fore: Math.hypot(...this.foreBone),
      elbow,
      closest,
    });
  }
}

/** Where an elbow is seen. An arm that would not reach is straight, and longer. */
export function elbowBetween(shoulder: Pair, wrist: Pair, { upper, fore, elbow, closest = 0 }: Limbs): Pair {
  const [across, down] = between(shoulder, wrist);
  const near = Math.sqrt(Math.max(0, closest ** 2 - across ** 2 - down ** 2));
  const distance = Math.max(Math.abs(upper - fore), Math.hypot(across, down, near));
  const [x, y, z] = [across / distance, down / distance, near / distance];
  const stretch = Math.max(1, distance / (upper + fore));
  const along = ((upper ** 2 - fore ** 2) * stretch ** 2 + distance ** 2) / (2 * distance);
  // of the elbow's direction, only what is square to the line from shoulder to wrist counts
  const [elbowRight, elbowDown, elbowNear] = elbow;
  const inLine = elbowRight * x + elbowDown * y + elbowNear * z;
  const square = [elbowRight - inLine * x, elbowDown - inLine * y, elbowNear - inLine * z] as const;
  const aside = Math.sqrt(Math.max(0, (upper * stretch) ** 2 - along ** 2)) / (Math.hypot(...square) || 1);
  return [shoulder[0] + along * x + aside * square[0], shoulder[1] + along * y + aside * square[1]];
}

/** Where a point of the rest pose has gone with a part, at a frame of that part's layer. */
function movedWith([x, y]: Pair, atRest: Part, layer: Layer, frame: number): Pair | undefined {
  const now = transformAt(layer, frame);
  if (!now) return undefined;
  const point = transformed(multiply(now.matrix, inverse(atRest.transform.matrix)), { x, y });
  return [point.x, point.y];
}

/** A limb with its bone between two joints: as thick as at rest, and as long as it looks from here. */
function stretched(limb: Part, bone: Pair, from: Pair, to: Pair): Part {
  const [x, y] = between(from, to);
  const thickness = Math.hypot(...bone) / Math.hypot(x, y);
  const fromRest = multiply([x, y, -y * thickness, x * thickness, 0, 0], inverse([...bone, -bone[1], bone[0], 0, 0]));
  const [a, b, c, d] = multiply(fromRest, limb.transform.matrix);
  return limb.at(...from, scaleAndSkew([a, b, c, d, 0, 0]));
}
