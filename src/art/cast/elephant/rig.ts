/** Puts an elephant together for any pose. She stands on the origin and faces right; trunk and legs are chains of sections. */
import {
  bone,
  type ClipName,
  inverse,
  type Layer,
  multiply,
  type Pair,
  type Part,
  type PartOptions,
  type PictureId,
  part,
  type SymbolName,
} from '../../../library/index.ts';
import { driven } from '../../shared/driven.ts';
import type { Foot } from '../../shared/gait.ts';
import { angleOf, lerp, pointIn, radians, scaleAndSkew } from '../../shared/geometry.ts';
import { contactShadow } from '../../shared/parts/shadow.ts';
import type { Acting, Pose } from './pose.ts';
import { bentTo, joints, sectionCount, type Trunk } from './trunk.ts';

/** What tells one elephant from another. Heads are all of one size: the baby is placed smaller. */
export interface Build {
  body: { y: number; scale: Pair };
  head: { x: number; y: number; face: ClipName };
  /** `lids` are the frames of the clip at which they are half open again and shut */
  eyes: { clip: ClipName; lids: Pair };
  ears: { near: ClipName; far: ClipName; scale: number };
  /** ear beats to a stride */
  flaps: number;
  /** `along` and `across` lead from her middle to a foot; `lift` is the height of a step */
  legs: { along: number; across: number; length: number; width: number; lift: number };
  trunk: { root: Pair; length: number; widths: Pair; grip: number };
  /** the middle of the upper lip */
  mouth: Pair;
  /** her shut mouth, if she doesn't smile */
  lips?: PictureId;
  tusks: boolean;
  /** another colour than that of the pictures: in the light, and on the far legs */
  skin?: Record<'near' | 'far', PartOptions['tint']>;
}

export interface Performance {
  pose: Acting;
  /** near hind, near front, far hind, far front; without them she stands */
  feet?: (frame: number) => readonly Foot[];
}

type Matrix = Part['transform']['matrix'];

const legSections = 3;
/** So many sections of the trunk lie behind the eyes; the rest may pass in front of them. */
const betweenEyes = 4;
/** She is seen a little from the front: by so many degrees. */
const view = 27;
/** What lies over legs on her far side. */
export const farShade = [0.84, 0.84, 0.92] as const;

function placing(x: number, y: number, turn = 0, width = 1, height = Math.abs(width)): Matrix {
  const [cos, sin] = [Math.cos(radians(turn)), Math.sin(radians(turn))];
  return [cos * width, sin * width, -sin * height, cos * height, x, y];
}

/** A part at a place in some space of the figure. What it turns about stays as it is. */
function put(thing: Part, space: Matrix, ...place: Parameters<typeof placing>): Part {
  const matrix = multiply(space, placing(...place));
  return thing.at(matrix[4], matrix[5], scaleAndSkew(matrix));
}

/** The turn of a part that points down from one point to another. */
const pointing = ([fromX, fromY]: Pair, [toX, toY]: Pair) => angleOf(toY - fromY, fromX - toX);

const yawOf = ({ turned }: Pose) => radians(lerp(view, 180 - view, turned));

/** Where a foot stands under her: on the ground, what is nearer lies lower. */
export function footprintUnder({ legs }: Build, pose: Pose, leg: number): Pair {
  const [along, across] = [leg % 2 ? legs.along : -legs.along, leg < 2 ? legs.across : -legs.across];
  const [cos, sin] = [Math.cos(yawOf(pose)), Math.sin(yawOf(pose))];
  return [pose.x + along * cos - across * sin, pose.y + 0.04 * along * sin + 0.14 * across * cos];
}

/** The spaces of ground, body and head. Once she has turned past facing us they are mirror images. */
function spacesOf(build: Build, pose: Pose) {
  /** 1 from the side, 0 from the front */
  const profile = Math.abs(Math.cos(yawOf(pose))) / Math.cos(radians(view));
  const ground = placing(pose.x, pose.y, 0, pose.turned > 0.5 ? -1 : 1);
  const body = multiply(ground, placing(pose.lean, build.body.y + pose.sink, pose.pitch * profile));
  const neck = placing(
    (build.head.x + pose.neck) * profile,
    build.head.y - build.body.y + pose.droop + 8 * (1 - profile),
    pose.nod * profile,
  );
  const head = multiply(body, neck);
  // eyes, trunk and mouth come round to the middle of her face
  const features = multiply(head, placing(-21 * (1 - profile), 0));
  const mouth = multiply(features, placing(21 + (build.mouth[0] - 21) * profile, build.mouth[1], 4 * profile));
  return { profile, ground, body, head, features, mouth, trunk: multiply(features, placing(...build.trunk.root)) };
}

/** The trunk of a pose, bent so that what it holds lies at a point of the clip. */
export function reaching(build: Build, pose: Pose, point: Pair): Trunk {
  return bentTo(pointIn(inverse(spacesOf(build, pose).trunk), point), pose.trunk, build.trunk.length, build.trunk.grip);
}

/** Where the trunk holds a thing, and the turn of its tip. */
export function gripOf(build: Build, pose: Pose): { at: Pair; turn: number } {
  const { trunk } = spacesOf(build, pose);
  const ends = joints(pose.trunk, build.trunk.length, build.trunk.grip).slice(-2);
  const [tip, at] = ends.map((point) => pointIn(trunk, point)) as [Pair, Pair];
  return { at, turn: pointing(tip, at) };
}

/** The middle of her open mouth, beside the trunk. */
export const mouthOf = (build: Build, pose: Pose): Pair => pointIn(spacesOf(build, pose).mouth, [-4, 15]);

/** What is left of a motion when so much of it is swallowed by soft flesh. */
const beyond = (value: number, slack: number) => Math.sign(value) * Math.max(0, Math.abs(value) - slack);

/** The pose in which the body takes the legs along: they stand still while she only breathes, and so cost little to paint. */
const onLegs = (pose: Pose): Pose => ({
  ...pose,
  lean: beyond(pose.lean, 4),
  sink: beyond(pose.sink, 2.2),
  pitch: beyond(pose.pitch, 1),
});

/** A leg from the hip to its foot: thigh, sections, foot. Where it has length to spare, the knee bends forward. */
function legOf(build: Build, pose: Pose, leg: number, { at, lift, swing }: Foot): Parameters<typeof placing>[] {
  const { ground, body } = spacesOf(build, onLegs(pose));
  const { length, width } = build.legs;
  const size = width / 100;
  const toGround = inverse(ground);
  const [homeX, homeY] = pointIn(toGround, footprintUnder(build, pose, leg));
  const [footX, footY] = pointIn(toGround, at);
  const ankleHeight = 46 * size;
  const ankle: Pair = [footX, footY - ankleHeight - lift * build.legs.lift];
  const [hipX, hipY] = pointIn(multiply(toGround, body), [0.92 * homeX, homeY - ankleHeight - length - build.body.y]);
  // the shoulder goes a little way with its foot
  const hip: Pair = [hipX + (leg % 2 ? 0.22 : 0.08) * (footX - homeX), hipY];
  const bend =
    0.55 * Math.sqrt(Math.max(0, length ** 2 - (ankle[0] - hip[0]) ** 2 - (ankle[1] - hip[1]) ** 2)) * (0.35 + 0.65 * lift);
  const knee: Pair = [0.35 * hip[0] + 0.65 * ankle[0] + bend, (hip[1] + ankle[1]) / 2];
  const along = (t: number): Pair => {
    const mixed = (axis: 0 | 1) => (1 - t) ** 2 * hip[axis] + 2 * t * (1 - t) * knee[axis] + t ** 2 * ankle[axis];
    return [mixed(0), mixed(1)];
  };
  const sections = Array.from({ length: legSections }, (_, index): Parameters<typeof placing> => {
    const t = 0.36 + (0.6 * index) / (legSections - 1);
    return [...along(t), pointing(along(t - 0.2), along(t)), size * (1.1 - 0.1 * t), size];
  });
  return [[...hip, pointing(hip, along(0.4)), size], ...sections, [...ankle, lift * (34 - 52 * swing), size]];
}

interface Extras {
  /** what the trunk holds */
  held?: Layer;
  /** something on her head, placed from its middle */
  wears?: Part;
}

/** Her layers, front to back. */
export function elephantLayers(build: Build, { pose: poseAt, feet }: Performance, { held, wears }: Extras = {}): Layer[] {
  const work = (frame: number) => {
    const pose = poseAt(frame);
    const stepping = feet?.(frame);
    const legs = [0, 1, 2, 3].map((drawn) => {
      // once she has turned, her far legs are the near ones
      const leg = pose.turned > 0.5 ? (drawn + 2) % 4 : drawn;
      return legOf(build, pose, leg, stepping?.[leg] ?? { at: footprintUnder(build, pose, leg), lift: 0, swing: 0 });
    });
    return { frame, pose, legs, joints: joints(pose.trunk, build.trunk.length, build.trunk.grip), ...spacesOf(build, pose) };
  };
  type Moment = ReturnType<typeof work>;
  let latest: Moment | undefined;
  const layer = (thing: Part, place: (thing: Part, moment: Moment) => Part | undefined): Layer =>
    driven(thing, [thing], (frame) => {
      if (latest?.frame !== frame) latest = work(frame);
      return place(thing, latest);
    });
  const boned = (name: string, ...rest: Parameters<typeof layer>) => bone(name, layer(...rest));

  const skin = (name: SymbolName, options: PartOptions = {}) => part(name, 0, 0, { tint: build.skin?.near, ...options });
  const shaded = build.skin?.far ?? { multiply: farShade };

  const leg = (index: number): Layer[] => {
    const pieces = ['elephantleg5', ...Array<ClipName>(legSections).fill('elephantleg2'), 'elephantleg1'] as const;
    return pieces
      .map((name, piece) =>
        boned(
          `leg ${index} ${piece}`,
          skin(name, index < 2 ? { cached: true } : { tint: shaded, cached: true }),
          (thing, { ground, legs }) => put(thing, ground, ...(legs[index]?.[piece] ?? [0, 0])),
        ),
      )
      .reverse();
  };

  const [rootWidth, tipWidth] = build.trunk.widths;
  const trunkPiece = (thing: Part, joint: number) =>
    boned(`trunk ${joint} ${thing.instance.title}`, thing, (one, { trunk, joints }) => {
      const [from, to] = [joints[joint - 1], joints[joint]] as [Pair, Pair];
      const width = lerp(tipWidth, rootWidth, (1 - joint / sectionCount) ** 1.25);
      return put(one, trunk, ...to, pointing(from, to), width / 100);
    });
  const sections = Array.from({ length: sectionCount }, (_, index) =>
    trunkPiece(skin('elephantnose', { pose: index % 2 === 1 && index < 12 ? 1 : 0 }), index + 1),
  );

  const eyes = boned('eyes', part(build.eyes.clip), (thing, { features, pose }) =>
    put(pose.lids < 0.2 ? thing : thing.by(0, 0, { pose: build.eyes.lids[pose.lids < 0.7 ? 0 : 1] }), features, 18.5, -9),
  );
  const tusk = (name: string, x: number, y: number, turn: number, size: number) =>
    build.tusks
      ? [
          boned(name, part('elephantTusk', 0, 0, { about: [22, 12] }), (thing, { features, profile }) =>
            put(thing, features, x - 5 * (1 - profile), y, turn + 25 * (1 - profile), size),
          ),
        ]
      : [];
  const ear = (name: ClipName, side: 1 | -1) => {
    const drawn = layer(skin(name, { about: [-61.7, -6.4] }), (thing, { head, pose, profile }) => {
      const size = build.ears.scale * (side > 0 ? 1 - 0.1 * profile : 1);
      return put(thing, head, side * (side > 0 ? 64 - 20 * profile : 64), -8, -side * pose.ears, side * size * pose.spread, size);
    });
    // a clip that is only ever one ear has its bone inside
    return build.ears.near === build.ears.far ? bone(`ear ${side}`, drawn) : drawn;
  };
  const [nearEar, farEar] = [ear(build.ears.near, -1), ear(build.ears.far, 1)];
  const [bodyWidth, bodyHeight] = build.body.scale;
  const girth = (profile: number) => bodyWidth * (0.76 + 0.24 * profile);

  return [
    ...(held ? [held] : []),
    trunkPiece(skin('_502', { about: [65, 50] }), sectionCount),
    ...sections.slice(betweenEyes).reverse(),
    eyes,
    ...sections.slice(0, betweenEyes).reverse(),
    boned('trunk root', skin('_492', { about: [70, 116] }), (thing, { trunk }) =>
      put(thing, trunk, 0, 0, -6, rootWidth / 100, 0.3),
    ),
    ...tusk('near tusk', 9, 44, 30, 0.36),
    ...tusk('far tusk', 46, 38, 0, 0.34),
    boned('mouth', part('_493', 0, 0, { about: [90, 24] }), (thing, { mouth, pose }) =>
      pose.mouth < 0.15 ? undefined : put(thing, mouth, 0, 0, 0, 0.27, 0.27 * pose.mouth),
    ),
    boned('smile', part(build.lips ?? '_503', 0, 0, { about: [90, 24] }), (thing, { mouth, pose }) =>
      pose.mouth < 0.15 ? put(thing, mouth, -3 * pose.jaw, 5 * pose.jaw, -12 * pose.jaw, 0.27) : undefined,
    ),
    ...(wears ? [layer(wears, (thing, { head }) => put(thing, multiply(head, wears.transform.matrix), 0, 0))] : []),
    boned('head', skin(build.head.face), (thing, { head, pose }) =>
      put(thing, head, 0, 2.4 * pose.jaw, 0, 1 + 0.025 * pose.jaw, 1 + 0.033 * pose.jaw),
    ),
    nearEar,
    farEar,
    ...leg(1),
    ...leg(0),
    boned('body', skin('elephantbody'), (thing, { body, profile }) => put(thing, body, 0, 0, 0, girth(profile), bodyHeight)),
    layer(skin('elephantteal'), (thing, { body, pose, profile }) =>
      put(thing, body, -112 * bodyWidth * profile, -36 * bodyHeight, pose.tail, bodyHeight),
    ),
    ...leg(3),
    ...leg(2),
    layer(contactShadow(), (thing, { ground, profile }) => put(thing, ground, 0, 0, 0, 0.92 * girth(profile), 0.7 * bodyHeight)),
  ];
}
