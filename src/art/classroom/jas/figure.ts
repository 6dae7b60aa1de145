/** How Jas acts in class, at the door and on the rug. The room shows her mirrored: her left is where the others sit. */
import { part, pictures, poses } from '../../../library/index.ts';
import { calmHead, indoors, limb, slidingHair } from '../../cast/jas/person.ts';
import { actor } from '../../cast/rig/actor.ts';
import { both } from '../../cast/rig/pose.ts';
import { looks, mouths } from './looks.ts';

const pixel = { scale: 0.3 } as const;

// Each has its waist at the origin.
pictures({
  // her top: with both arms at rest, without arms, in prayer, bending
  Symbol22_1: ['_131', -44, -82, pixel],
  Symbol24_1: ['_139', -33, -82, pixel],
  Symbol27: ['_146', -33, -82, pixel],
  zorvabodycopy: ['_151', -40, -82, { scale: 0.215 }],
});

/** A folded leg, by its knee. */
poses('B_leg1copy2', 3, { 1: part('_153', -13, -70, { scale: 0.48, cached: true }) });

const inClass = { ...indoors, eyes: looks, mouths };
const hands = { rightHand: part('zorvapam'), leftHand: part('zorvapam') };

/** Her layers at the door, front to back. */
export const standing = actor({
  ...inClass,
  pivot: [-4.7, 150.1],
  turns: 0,
  pieces: {
    ...hands,
    rightForearm: limb('zorvahand1'),
    leftForearm: limb('zorvahand1'),
    ...calmHead,
    rightUpperArm: limb('zorvahandcopy'),
    leftUpperArm: limb('zorvahand'),
    body: part('Symbol62', -4.7, 150.1),
    backHair: slidingHair,
  },
});

/** What she does in either place. */
export type Acting = Parameters<typeof standing>[0];

/** Her hands in her lap. */
export const inLap = { left: [30, 66, -14, 'resting'], right: [11, 59, -48, 'resting'] } as const;
/** Her waist on the floor. */
export const waist = [-3, 61] as const;
export const shadow = part('shadow000_1', -3, 112, { scale: 1.15, flip: true });
/** What she sits on stands still. */
export const seat = {
  lap: part('_154', -3, 107, { scale: [0.32, 0.5], about: [194, 116] }),
  nearKnee: part('B_leg1copy2', -21, 112, { turn: 2, pose: 1 }),
  farKnee: part('B_leg1copy2', -52, 101, { scale: [1.5, 0.95], turn: 1, pose: 1 }),
};

/** Her layers on the floor, her legs tucked to the side. Her head is just where she has it on her feet. */
export const seated = actor({
  ...inClass,
  middle: -3,
  pivot: waist,
  arms: both({ shoulder: [22, 12], upper: 29.4, fore: 27.6, elbow: [1, 1, 0.5] }),
  pieces: {
    ...hands,
    rightForearm: part('zorvahand1'),
    leftForearm: part('zorvahand1'),
    ...calmHead,
    rightUpperArm: part('zorvahandcopy'),
    body: part('Symbol24_1', ...waist),
    leftUpperArm: part('zorvahand'),
    ...seat,
    backHair: slidingHair,
  },
  hands: inLap,
  handSize: () => 1,
});
