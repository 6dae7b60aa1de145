/** Rilou from the front at home and on the screens. Her head is one picture: it tilts, but doesn't turn. */
import { part, rest, smooth } from '../../../library/index.ts';
import { actor } from '../rig/actor.ts';
import type { Hand as AnyHand, Pose as AnyPose } from '../rig/pose.ts';
import { eyesOf, lips } from './expression.ts';
import { hand, limbs, rilou as onTrip } from './person.ts';

const shapes = { ...onTrip.shapes, holding: 1, pinching: 15, aboutToSnap: 17, snapping: 18 };
export type Hand = AnyHand<keyof typeof shapes>;
export type Pose = AnyPose<keyof typeof shapes>;

const { bones, rightForearm, leftForearm, rightUpperArm, leftUpperArm } = limbs(1);
// her elbows point towards us, too, so that a bent arm looks short and stays close to her
const arm = { ...bones, elbow: [1, 1.8, 0.9] } as const;
export const hanging = [56, 115, 0, 'closed'] as const;

export const rilou = actor({
  ...onTrip,
  arms: { left: arm, right: arm },
  pieces: {
    rightHand: hand(1),
    leftHand: hand(1),
    rightForearm,
    leftForearm,
    eyes: { middle: 0, depth: 12 },
    mouth: { middle: 0, depth: 0 },
    head: { shows: part('Babyface1_1', 0, -81.5, { scale: 0.966, pose: 8 }), middle: 0, depth: 0 },
    crown: { shows: part('rilouBuns', 0, -81.5, { scale: 0.966 }), middle: 0, depth: 0, trails: true },
    rightUpperArm,
    leftUpperArm,
    body: part('Symbol28', 0.7, 255.4),
  },
  things: {},
  eyes: {
    ...onTrip.eyes,
    // at home they blink by themselves
    ahead: eyesOf('Rilou1Eyefrontblink'),
    down: eyesOf('Rilou4st4rtable'),
    lower: eyesOf('Rilou4st4rtabledo'),
    downLeft: eyesOf('Rilou4st4rtableclay_002'),
    upLeft: eyesOf('Rilou4st4rtablebackl'),
    right: eyesOf('Rilou4st4rtable_side'),
    downRight: eyesOf('Rilou4st4rtableback'),
  },
  mouths: {
    ...onTrip.mouths,
    trembling: smooth(onTrip.mouths.unhappy, { 9: { y: -5.9, scale: [1, 0.84] }, 18: rest }),
    /** on her work */
    intent: lips(2, 0.966, 0.966),
  },
  shapes,
  hands: { left: hanging, right: hanging },
  // a hand that does something is a little larger, so that it can be read
  handSize: (y: number) => (y > 105 ? 1 : 1.15),
});
export type Acting = Parameters<typeof rilou>[0];

/** She stands with her arms down, which are in one picture with her body, and goes on like that. */
export const standing = (act: Acting) =>
  rilou({ armsDrawnIn: ['left', 'right'], pieces: { body: part('Symbol26', 0.8, 255.2) }, loops: true, ...act });

/** A breath. */
export const inhaled = { stretch: 1.008 };
