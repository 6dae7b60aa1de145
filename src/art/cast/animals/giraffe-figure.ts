/** The whole giraffe, worked out from where her body, head and feet are. She faces left, and the ground lies at y 235. */
import {
  alongWith,
  bone,
  type ClipName,
  type Layer,
  type Pair,
  type Part,
  part,
  still,
  transformed,
} from '../../../library/index.ts';
import type { Foot } from '../../shared/gait.ts';
import { angleOf, lerp } from '../../shared/geometry.ts';
import { contactShadow } from '../../shared/parts/shadow.ts';
import { type Curves, mountedOn, puppet } from '../../shared/puppet.ts';
import { neckBetween } from './giraffe-neck.ts';

export const ground = 235;

export const upright = {
  /** how far she has walked to the right */
  x: 0,
  /** 1 faces left, −1 right, and between them she turns past us; her head does so by itself */
  facing: 1,
  gaze: 1,
  /** her body sinks, and tips its chest up */
  dip: 0,
  pitch: 0,
  /** where her neck ends, as if she faced left */
  headX: -56,
  headY: -148,
  /** degrees by which her neck bows, her muzzle lifts, her ears droop and her tail swings in */
  arch: -8,
  nod: 0,
  ears: 0,
  tail: 0,
  /** from 0 to 1 */
  mouth: 0,
  /** 1 shuts her eyes; at 0 they look ahead and blink, below it they look at us */
  eyesShut: 0,
};
export type Stance = typeof upright;

/** Where each leg hangs and stands, and which way its knee bends. */
const legs = {
  nearFront: { upper: 'giraf_frint_leg_01', top: -38, foot: -34, ground: ground, bends: -1, far: false },
  nearHind: { upper: 'giraf_back_leg_01', top: 55, foot: 66, ground: ground, bends: 1, far: false },
  farFront: { upper: 'giraf_frint_leg_02', top: -44, foot: -62, ground: ground - 7, bends: -1, far: true },
  farHind: { upper: 'giraf_back_leg_02', top: 44, foot: 36, ground: ground - 7, bends: 1, far: true },
} as const;
export type Leg = keyof typeof legs;
export type Feet = Readonly<Record<Leg, (frame: number) => Foot>>;

const [upperLeg, lowerLeg, hoofHeight] = [76, 68, 19];
const headSize = 1.3;
/** Her far legs. */
export const inShade = { multiply: [0.92, 0.82, 0.76] } as const;

/** Turning brings a leg in towards her middle; seen from the front, near and far ones stand side by side. */
const turned = (along: number, far: boolean, facing: number) => along * facing + (far ? -22 : 22) * (1 - facing * facing);

/** Where a foot stands when she rests. */
export function footAtRest(leg: Leg, { x, facing }: Pick<Stance, 'x' | 'facing'>): Pair {
  const { foot, far, ground } = legs[leg];
  return [x + turned(foot, far, facing), ground];
}

/** A leg's three parts, and where they are for a foot. Its top slides like a shoulder blade, so it stands straight. */
function jointedLeg(name: Leg) {
  const { upper, top, bends, far } = legs[name];
  const tint = far ? inShade : undefined;
  const thigh = part(upper);
  const shank = part('giraffe_shank', 0, 0, { scale: 0.5, about: [24, 24], tint });
  const hoof = part('giraffe_hoof', 0, 0, { scale: 0.5, about: [34, 20], tint });
  const place = ({ x, facing, dip }: Stance, { at: [footX, ground], lift }: Foot): Part[] => {
    const socket = x + turned(top, far, facing);
    const topX = lerp(socket, footX, 0.1);
    const straight = upperLeg + lowerLeg - (bends > 0 ? 1.6 : 0.15);
    const topY = Math.min(84, Math.max(64 + dip, ground - hoofHeight - Math.sqrt(straight ** 2 - (footX - topX) ** 2)));
    const ankleY = ground - hoofHeight - lift * 20;
    const [across, down] = [footX - topX, ankleY - topY];
    const reach = Math.hypot(across, down);
    const aside = (Math.sqrt(Math.max(0, ((upperLeg + lowerLeg) ** 2 - reach ** 2) / 4)) * bends * facing) / reach;
    const share = upperLeg / (upperLeg + lowerLeg);
    const knee: Pair = [topX + across * share + down * aside, topY + down * share - across * aside];
    const flip = facing < 0;
    const limb = (own: Part, [fromX, fromY]: Pair, [toX, toY]: Pair, length: number) => {
      const { scaleX } = own.transform;
      const scale = [scaleX, (scaleX * Math.hypot(toX - fromX, toY - fromY)) / length] as const;
      return own.at(fromX, fromY, { scale, flip, turn: angleOf(toX - fromX, toY - fromY) - 90 });
    };
    return [
      hoof.at(footX, ankleY, { flip, turn: -lift * 38 * facing }),
      limb(shank, knee, [footX, ankleY], lowerLeg),
      limb(thigh, [topX, topY], knee, upperLeg),
    ];
  };
  return { name, far, parts: [hoof, shank, thigh], place };
}

/** Her head with all that is on it, and where that is for a stance. */
function headParts(hat: Part | undefined, awake: ClipName) {
  const face = (name: ClipName) => bone('head', part(name));
  const [open, wide, shut] = [face(awake), face('girahead_ON'), face('girahead')];
  const forelock = alongWith('head', part('girahair', 3, -33, { about: [8, 6], scale: 0.9 }));
  const mouth = alongWith('head', part('giraffe_mouth', -8.6, 35, { about: [46, 15] }));
  const farEar = bone('farEar', part('giraew', -19, -24, { about: [14.6, 15] }));
  const nearEar = bone('nearEar', part('dfwe_1', 27, -21, { about: [-16, 13] }));
  const worn = hat ? [alongWith('head', hat)] : [];
  const place = ([x, y]: Pair, { gaze, nod, ears, mouth: opening, eyesShut }: Stance): Part[] => {
    const head = (eyesShut > 0.5 ? shut : eyesShut < 0 ? wide : open).at(x, y, {
      about: [14, 6],
      scale: [headSize * (0.82 + 0.18 * Math.abs(gaze)), headSize],
      turn: nod * gaze,
      flip: gaze < 0,
    });
    const onHead = (...parts: Part[]) => parts.map((one) => mountedOn(head, one));
    const speaking = opening > 0.25 ? [mouth.by(0, 0, { scale: [0.445, 0.445 * opening] })] : [];
    return [
      ...onHead(...worn, forelock, ...speaking),
      head,
      ...onHead(farEar.by(0, 0, { turn: -22 - ears }), nearEar.by(0, 0, { turn: 16 + ears })),
    ];
  };
  return { parts: [...worn, forelock, mouth, open, wide, shut, farEar, nearEar], place };
}

/**
 * The giraffe in a stance for each frame. Without `feet` she stands; a `hat` is given in the coordinates of her head; `awake` is
 * her head with open eyes.
 */
export function giraffe(
  stanceAt: (frame: number) => Stance,
  { feet, hat, awake = 'girahead_frient' }: { feet?: Feet; hat?: Part; awake?: ClipName } = {},
): Layer {
  const head = headParts(hat, awake);
  const limbs = (Object.keys(legs) as Leg[]).map(jointedLeg);
  const neck = part('giraffeNeck');
  const torso = part('giraf_body', 0, 0, { about: [8, 70] });
  const tail = part('giraffe_tail', 74, 56, { scale: 0.5, about: [14, 14] });
  const shadow = contactShadow();
  return puppet([...head.parts, ...limbs.flatMap(({ parts }) => parts), neck, torso, tail, shadow], (frame) => {
    const stance = stanceAt(frame);
    const { x, facing, dip } = stance;
    const length = Math.sqrt(0.36 + 0.64 * facing * facing);
    const body = torso.at(x + 8 * facing, 70 + dip, { scale: [length, 1], turn: stance.pitch * facing, flip: facing < 0 });
    const shoulders = transformed(body.transform.matrix, { x: 8 - (38 * Math.abs(facing)) / length, y: 58 });
    const nape: Pair = [x + stance.headX * facing, stance.headY];
    const legsOn = (far: boolean) =>
      limbs
        .filter((leg) => leg.far === far)
        .flatMap(({ name, place }) => place(stance, feet?.[name](frame) ?? { at: footAtRest(name, stance), swing: 0, lift: 0 }));
    return [
      ...head.place(nape, stance),
      ...legsOn(false),
      neckBetween(neck, [shoulders.x, shoulders.y], nape, stance.arch * Math.abs(facing), facing < 0 ? -1 : 1),
      body,
      mountedOn(body, tail.by(0, 0, { turn: stance.tail })),
      ...legsOn(true),
      shadow.at(x, ground - 4, { scale: [0.62 * length, 0.56] }),
    ];
  });
}

/** Her call, in the 33 frames after `start`: she draws back, stretches her muzzle out and up, opens her mouth, and settles. */
export const giraffeCall = (start: number): Curves<Stance> => ({
  headX: { [start]: still, [start + 6]: -46, [start + 14]: -88, [start + 24]: -84, [start + 33]: upright.headX },
  headY: { [start]: still, [start + 6]: -138, [start + 14]: -144, [start + 24]: -143, [start + 33]: upright.headY },
  arch: { [start]: still, [start + 6]: 8, [start + 14]: -15, [start + 24]: -14, [start + 33]: upright.arch },
  nod: { [start]: still, [start + 6]: -9, [start + 14]: 26, [start + 24]: 22, [start + 31]: -3, [start + 34]: 0 },
  ears: { [start + 2]: still, [start + 8]: -12, [start + 16]: 26, [start + 25]: 18, [start + 30]: -10, [start + 34]: 0 },
  tail: { [start + 6]: still, [start + 15]: -34, [start + 22]: -10, [start + 27]: -20, [start + 34]: 0 },
  mouth: { [start + 9]: still, [start + 13]: 1, [start + 18]: 0.8, [start + 23]: 1, [start + 28]: 0 },
  eyesShut: { [start + 11]: still, [start + 12]: 1, [start + 25]: still, [start + 26]: 0 },
});
