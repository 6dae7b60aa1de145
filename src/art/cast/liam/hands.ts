/** Liam's arms and hands. A limb hangs from its joint; a hand points up from its wrist, drawn for the arm on our left. */
import { part, pictures, poses, shape } from '../../../library/index.ts';
import type { Hand as AnyHand } from '../rig/pose.ts';

const fine = { scale: 0.2 };

pictures({
  Boy_arm1: ['_214', -8, -8, fine],
  Boy_arml: ['_216', -8, -8, fine],
  Boy_hand_1: ['_213', -8, -7.5, fine],
  Boy_handl_1: ['_215', -8, -7.5, fine],
  // the same, lit for when they are raised
  Boy_arm1copy3: ['_208', -8, -8, fine],
  Boy_armlcopy3: ['_211', -8, -8, fine],
  Boy_hand: ['_220', -8, -7.5, fine],
  Boy_handl: ['_210', -8, -7.5, fine],
});

/** His arms when he raises them. */
export const raisedArms = {
  leftUpperArm: part('Boy_arm1copy3'),
  leftForearm: part('Boy_hand'),
  rightUpperArm: part('Boy_armlcopy3'),
  rightForearm: part('Boy_handl'),
};

/** Hands that he holds up before his chest hide his cuffs. */
export const handsInFront = ['leftHand', 'rightHand'] as const;

const edgeOn = part('_207', -14, -21, { scale: 0.27 });

const drawings = {
  relaxed: part('_209', -11, -19.5, fine),
  flat: part('_452', -12, -21, fine),
  edgeOn,
  // the same over his brow: without its shadow it would be lost there
  shading: [
    edgeOn,
    shape('M-3-4C-6.5-7-5.5-13-2.5-17.5 0-20.5 4-19.5 4.3-15.5L4.5-6C4-3-1-2.5-3-4z', '#4A2016', 2.6, 0, { alpha: 0.5 }),
  ],
  fist: part('liamClenchedHand', -10, -17, fine),
  thumbUp: part('liamRaisedThumb', -10, -17, fine),
  pointing: part('_226', -14, -22.4, { scale: 0.26 }),
  spread: part('_256', -12.2, -21, fine),
  open: part('_212', -12, -21, { scale: 0.3 }),
  cupped: part('_227', -16, -21, { scale: 0.25 }),
  /** both hands, palm to palm */
  praying: part('_218', -10, -21.3, fine),
  palm: part('_303', -10.5, -21.4, { scale: 0.27 }),
};

poses('Boy_pam_L', 12, { ...Object.values(drawings) });

type Shape = keyof typeof drawings;

/** The stills of his hands. */
export const shapes = Object.fromEntries(Object.keys(drawings).map((shape, still) => [shape, still])) as Record<Shape, number>;

export type Hand = AnyHand<Shape>;
export const hanging = [34, 42.5, 4, 'relaxed'] as const satisfies Hand;
export const onHip: Hand = [29, 33, -55, 'fist'];
