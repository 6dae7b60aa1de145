/** Rilou from the front, on her feet. Her chin is at 0, 24. */
import { type ClipName, centred, type Layers, type Pair, type PictureId, part } from '../../../library/index.ts';
import type { Person, Thing } from '../rig/person.ts';
import type { Hand as AnyHand, Pose as AnyPose } from '../rig/pose.ts';
import { wrist } from './body.ts';
import { eyes, mouths } from './expression.ts';

/** Her limbs by their joints, so many times as large as they are drawn, and the lengths of their bones. */
export function limbs(scale: number) {
  const limb = (name: 'Babyhand01copy' | 'handwww', about: Pair, turn: number, flip = false) =>
    part(name, 0, 0, { about, scale, turn, flip, pose: 1 });
  return {
    rightForearm: limb('handwww', [1.1, -16.8], -17, true),
    leftForearm: limb('handwww', [1.1, -16.8], 17),
    rightUpperArm: limb('Babyhand01copy', [-8, -25.7], 16.4),
    leftUpperArm: limb('Babyhand01copy', [-8, -25.7], -16.4, true),
    bones: { shoulder: [35, 36], upper: 46.7 * scale, fore: 34.5 * scale },
  } as const;
}
export const hand = (scale: number) => part('c_finger', 0, 0, { about: wrist, scale });
const piece = (id: PictureId, y: number) => centred(id, 0, y, { scale: 0.8 });

/** Her camera on its strap. */
export const camera = (name: ClipName) => part(name, 0, 16, { about: [0, -52] });
export const worn = (shows: Layers): Record<'camera', Thing> => ({ camera: { shows, on: 'neck', behind: 'crown' } });

/** The stills of her hands. */
const shapes = { closed: 0, waggling: 2, cupped: 3, flat: 11, open: 13, pointing: 14, spread: 19 };
export type Hand = AnyHand<keyof typeof shapes>;
export type Pose = AnyPose<keyof typeof shapes>;

/** She is seen small, so her arms are a little stronger than at home, and her hands larger. */
const { bones, rightForearm, leftForearm, rightUpperArm, leftUpperArm } = limbs(1.13);
const arm = { ...bones, elbow: [1, 1.2, 0.6] } as const;
const hanging = [60, 120, 8, 'closed'] as const;

export const rilou = {
  middle: 0,
  pivot: [0, 255.4],
  turns: 0,
  neck: [0, 14],
  goes: [4, 0],
  nods: 0.5,
  arms: { left: arm, right: arm },
  pieces: {
    rightHand: hand(1.25),
    leftHand: hand(1.25),
    rightForearm,
    leftForearm,
    eyes: { middle: 0, depth: 15, narrows: 0.07 },
    mouth: { middle: 0, depth: 15, narrows: 0.07 },
    nose: { shows: piece('rilou_nose_and_cheeks', -7.5), middle: 0, depth: 16, narrows: 0.16 },
    fringe: { shows: piece('rilou_fringe', -102), middle: 0, depth: 8 },
    face: { shows: part('rilou_bare_head', 0, 14, { about: [122, 252], scale: 0.8 }), middle: 0, depth: 0 },
    ears: { shows: piece('rilou_ears', -37.2), middle: 0, depth: -7 },
    crown: { shows: part('rilouBuns', 0, -81.5, { scale: 0.966 }), middle: 0, depth: -7, trails: true },
    rightUpperArm,
    leftUpperArm,
    body: part('Symbol28', 0, 255.4),
  },
  things: worn(camera('he_cam')),
  eyes,
  mouths,
  shapes,
  hands: { left: hanging, right: hanging },
} satisfies Person;
