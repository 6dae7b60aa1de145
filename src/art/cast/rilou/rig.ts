/** Rilou from the front with her camera, acting with her whole body: her layers from whole poses. Her chin is at 0, 24. */
import {
  bone,
  type Change,
  type ClipName,
  centred,
  endBone,
  figure,
  inverse,
  type Keys,
  type Layer,
  type Pair,
  type Part,
  type PictureId,
  part,
  transformed,
} from '../../../library/index.ts';
import { Arm } from '../../shared/arm.ts';
import { driven } from '../../shared/driven.ts';
import { clamp } from '../../shared/geometry.ts';
import { mapTrack, stretchedTo, type Track } from '../../shared/motions.ts';
import { type Expression, takingTurns } from './expression.ts';
import { earlier, hand, trailing } from './figure.ts';

/** Stills of her hands. */
export const handStills = { closed: 0, waggling: 2, cupped: 3, flat: 11, open: 13, pointing: 14, spread: 19 };

/** A hand: where its wrist is, how it is turned (fingers down at 0, left at 90, right at −90), and which still it shows. */
export type Hand = readonly [x: number, y: number, turn: number, still?: number];

/** How she stands; left and right are the viewer's. Her hands go along with her body, so they are given as if it were at rest. */
export interface Pose {
  /** degrees that she leans to the right */
  lean?: number;
  /** her height */
  stretch?: number;
  /** how far she is off the ground */
  height?: number;
  /** degrees that her head is tilted to the right */
  tilt?: number;
  /** how far her head sinks between her shoulders */
  duck?: number;
  /** how far her face is turned, from the left (−1) to the right (1), and from down (−1) to up (1) */
  facing?: number;
  chin?: number;
  left?: Hand;
  right?: Hand;
}

export type Side = 'left' | 'right';

/** The other hand doing the same. */
export const mirrored = ([x, y, turn, still]: Hand): Hand => [-x, y, -turn, still];
/** Both hands alike, given by the right one. */
export const both = (right: Hand): Record<Side, Hand> => ({ left: mirrored(right), right });

const soles: Pair = [0, 255.4];
const neck: Pair = [0, 14];
const hanging = both([60, 120, -8]);
/** She is seen small, so her arms are a little stronger than at home, and her hands larger. */
const [armSize, handSize] = [1.13, 1.25];

const body = part('Symbol28', ...soles);

/** She leans by a shear, so that her feet stay flat on the ground. */
const stance = ({ lean = 0, stretch = 1, height = 0 }: Pose) =>
  body.by(0, -height, { scale: stretchedTo(stretch), skew: [lean, 0] });

/** Where a point of her body is in a pose. */
const onHer = (pose: Pose, x: number, y: number) => transformed(stance(pose).transform.matrix, { x, y: y - soles[1] });

/** A hand that is at a point of her clip, however she leans. */
export function reaching(pose: Pose, [x, y, turn, still]: Hand): Hand {
  const wrist = transformed(inverse(stance(pose).transform.matrix), { x, y });
  return [wrist.x, wrist.y + soles[1], turn, still];
}

const smooth = (one: Part, keys: Keys): Layer => figure({ one }).smooth({ one: keys }).one;

/** A hand in a pose. */
function handIn(pose: Pose, side: Side): Part {
  const [x, y, turn, still = handStills.closed] = pose[side] ?? hanging[side];
  const wrist = onHer(pose, x, y);
  return hand(wrist.x, wrist.y, still, { turn, flip: side === 'left', scale: handSize });
}

function arm(side: Side, poses: Track<Pose>, trunk: Layer) {
  const [outwards, flip] = side === 'left' ? [-1, true] : [1, false];
  const joint = (x: number, y: number): Pair => [outwards * (35 + x * armSize), 36 + y * armSize];
  const wrist = smooth(
    handIn({}, side),
    mapTrack(poses, (pose) => handIn(pose, side)),
  );
  const { upperArm, forearm } = new Arm({
    body,
    upperArm: part('Babyhand01copy', ...joint(0, 0), { about: [-8, -25.7], scale: armSize, flip }),
    forearm: part('handwww', ...joint(13.2, 44.8), { about: [1.1, -16.8], scale: armSize, pose: 1, flip: !flip }),
    hand: hand(...joint(3.1, 77.8), handStills.closed),
    elbow: [outwards, 1.2, 0.6],
  }).following(wrist, trunk);
  return {
    hand: endBone(`${side}Hand`, wrist),
    forearm: bone(`${side}Forearm`, forearm),
    upperArm: bone(`${side}UpperArm`, upperArm),
  };
}

/** Her head, front to back. It seems to turn because each piece shifts by how far it stands out towards us. */
function head(poses: Track<Pose>, { eyes, mouth }: Expression, loops: boolean) {
  const piece = (id: PictureId, y: number) => centred(id, 0, y, { scale: 0.8 });
  const turning = ({ transform: { x, y, scaleX } }: Part, depth: number, narrowing = 0) =>
    mapTrack(
      poses,
      ({ facing = 0, chin = 0 }): Change => ({
        x: x + depth * facing,
        y: y - depth * chin * (chin > 0 ? 0.6 : 0.35),
        scale: [scaleX * (1 - narrowing * Math.abs(facing)), scaleX],
      }),
    );
  const pieces = {
    gaze: part('rilouBuns'),
    nose: piece('rilou_nose_and_cheeks', -7.5),
    fringe: piece('rilou_fringe', -102),
    ears: piece('rilou_ears', -37.2),
    crown: part('rilouBuns', 0, -81.5, { scale: 0.966 }),
  };
  const features = [...takingTurns(eyes), ...takingTurns(mouth)];
  const each = <Value>(value: (feature: (typeof features)[number]) => Value) => Object.fromEntries(features.map(value).entries());
  const parts = {
    ...each(([one]) => one),
    ...pieces,
    skull: part('rilou_bare_head', ...neck, { about: [122, 252], scale: 0.8 }),
  };
  const glue = { ...each(() => 'gaze'), ...Object.fromEntries(Object.keys(pieces).map((name) => [name, 'skull'])) };
  const moved = figure<Record<string, Part>>(parts, glue).smooth({
    ...each(([, keys]) => keys),
    gaze: turning(pieces.gaze, 15, 0.07),
    nose: turning(pieces.nose, 16, 0.16),
    fringe: turning(pieces.fringe, 8, 0.02),
    ears: turning(pieces.ears, -7, 0.03),
    crown: turning(pieces.crown, -7, 0.03),
    skull: mapTrack(poses, (pose) => ({
      ...onHer(pose, neck[0] + 4 * (pose.facing ?? 0), neck[1] + (pose.duck ?? 0)),
      turn: pose.tilt ?? 0,
    })),
  }) as Record<keyof typeof pieces | 'skull', Layer>;
  const { gaze: _unseen, nose, fringe, skull, ears, crown, ...onFace } = moved;
  const behind = [ears, trailing(crown, loops)];
  const inFront = [...Object.values<Layer>(onFace), nose, fringe];
  return [...inFront, bone('head', skull, behind), ...behind].map((layer) =>
    layer === nose ? bone('face', nose, onFace) : layer === fringe ? bone('fringe', fringe) : layer,
  );
}

/** Her camera on its strap: it is left behind when she moves sideways. */
function swinging(symbol: ClipName, trunk: Layer, loops: boolean): Layer {
  const camera = part(symbol, 0, 0, { about: [0, -52] });
  return driven(camera, [trunk], (frame) => {
    const [now, before] = [0, 4].map((age) => {
      const { matrix } = earlier(trunk, frame, age, loops) ?? body.transform;
      return transformed(matrix, { x: 0, y: 16 - soles[1] });
    });
    return now && before && camera.at(now.x, now.y, { turn: clamp((now.x - before.x) * 0.9, -14, 14) });
  });
}

export interface Acting extends Expression {
  poses: Track<Pose>;
  /** its last pose leads back to its first */
  loops?: boolean;
  /** her body, if not the one that stands on its feet */
  torso?: ClipName;
  /** what she holds, behind her fingers, given where her hands are */
  holds?: (hands: Record<Side, Layer>) => readonly Layer[];
  /** what hangs round her neck, given her camera and her hands */
  wears?: (camera: (symbol: ClipName) => Layer, hands: Record<Side, Layer>) => Layer;
}

/** Her layers, front to back. */
export function acting({
  poses,
  loops = false,
  torso = 'Symbol28',
  holds,
  wears = (camera) => camera('he_cam'),
  ...expression
}: Acting): Layer[] {
  const trunk = bone('body', smooth(part(torso, ...soles), mapTrack(poses, stance)));
  const [left, right] = [arm('left', poses, trunk), arm('right', poses, trunk)];
  const hands = { left: left.hand, right: right.hand };
  return [
    right.hand,
    left.hand,
    ...(holds?.(hands) ?? []),
    right.forearm,
    left.forearm,
    ...head(poses, expression, loops),
    wears((symbol) => bone('camera', swinging(symbol, trunk, loops)), hands),
    right.upperArm,
    left.upperArm,
    trunk,
  ];
}
