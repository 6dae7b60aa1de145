/** Rilou seen from the side, at the door and at the back table. */
import { type ClipName, type Pair, part } from '../../../library/index.ts';
import { actor } from '../../cast/rig/actor.ts';
import type { Person } from '../../cast/rig/person.ts';
import type { Hand as AnyHand, Pose as AnyPose } from '../../cast/rig/pose.ts';
import { eyes } from '../../cast/rilou-side/head.ts';
import { mouthAt, rilou as onHerFeet } from '../../cast/rilou-side/person.ts';

/** Where her clips stand in the clip that the room places. */
export const bodyAt: Pair = [-2.4, -55.2];

/** A limb or a hand, by its joint. */
const limb = (name: ClipName, about: Pair, pose?: number) => part(name, 0, 0, { about, scale: 1.076, pose });
const hand = () => limb('bpaw_1', [-2.5, -10.4]).at(0, 0, { flip: true });
/** Her elbows point down and behind her. */
const bones = { upper: 32.7, fore: 32.7 };
const { eyes: lookingAbout, hair, mouth, head, body } = onHerFeet.pieces;

export const atHome = {
  ...onHerFeet,
  arms: {
    left: { ...bones, shoulder: [26.3, 40.8], elbow: [-1, 1, 0] },
    right: { ...bones, shoulder: [30.5, 40.8], elbow: [1, 1, 0] },
  },
  pieces: {
    eyes: lookingAbout,
    hair,
    mouth,
    head,
    rightHand: hand(),
    rightForearm: limb('bhand_1', [0.1, -16.2], 3),
    rightUpperArm: limb('barmcopy_1', [1.8, -13.1]),
    body,
    leftHand: hand(),
    leftForearm: limb('bhand_1', [0.1, -16.6], 0),
    leftUpperArm: limb('barmcopy4_1', [-0.2, -13.7]),
  },
  lids: { half: 4, shut: 7 },
  eyes: {
    ahead: eyes('Eyebkink001', 'Eyeblink002'),
    /** to whom she speaks */
    atVivo: eyes('Eyebkink001_wellcome01', 'Eyeblink002welcome'),
    /** on the table behind her */
    atCookies: eyes('Eyebkink00111', 'Eyeblink00211'),
    /** on the floor */
    low: eyes('Eyebkink001_01', 'Eyeblink002_01'),
    watching: eyes('Eyebkinkwatch', 'Eyeblinkwacth1'),
    tense: eyes('Eyebkinkwatchtense', 'Eyeblinkwacthtense1'),
    sobbing: eyes('Eyebkinksobbing', 'Eyeblinksobbing1'),
  },
  mouths: {
    smiling: mouthAt('leaps34', 0),
    laughing: mouthAt('leaps34', 1, 1.05),
    sad: mouthAt('leaps34', 3, 1.05),
    overjoyed: mouthAt('leaps34', 5, 1.05),
    delighted: mouthAt('leaps34', 6),
    parted: mouthAt('leaps34lipsync', 1),
    open: mouthAt('leaps34lipsync', 2),
    round: mouthAt('leaps34lipsync', 3),
  },
  shapes: { resting: 0, open: 5, flat: 6, closed: 14, clapping: 16 },
  hands: { left: [61, 96, 30, 'closed'], right: [46, 104, 8, 'resting'] } as const,
} satisfies Person;

/** Her layers, front to back. */
export const rilou = actor(atHome);

export type Acting = Parameters<typeof rilou>[0];
export type Hand = AnyHand<keyof typeof atHome.shapes>;
export type Pose = AnyPose<keyof typeof atHome.shapes>;

/** She stands with her arms down; arms and body are one picture. */
export const standing = (acting: Acting) =>
  rilou({ ...acting, pieces: { body: part('Symbol22', 0, 251) }, armsDrawnIn: ['left', 'right'] });

/** Her open hands before her chest. */
export const apart: Pose = { right: [8, 78, -155, 'clapping'], left: [70, 70, 150, 'open'] };
export const together: Pose = { stretch: 1.012, tilt: 2.5, right: [-33, 73, -145, 'clapping'], left: [58, 74, 180, 'open'] };
