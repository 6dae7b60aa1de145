/** Rilou on the rug, her legs stretched out, turned to the viewer's left; with poses and props that several of her clips share. */
import { type ClipName, type Keys, type Part, part, pictures, smooth } from '../../../library/index.ts';
import { actor } from '../../cast/rig/actor.ts';
import type { Person, Thing } from '../../cast/rig/person.ts';
import type { Pose as AnyPose } from '../../cast/rig/pose.ts';
import { hand, mouthAt, rilou as onHerFeet } from '../../cast/rilou-side/person.ts';
import { softLips } from '../../shared/concern.ts';
import { lipSync } from '../../shared/lip-sync.ts';
import { looks } from './looks.ts';

pictures({
  /** all of her below the head: without arms, with her hands in her lap, and holding her clay turtle */
  Symbol21_1: ['_107', -145, -10, { scale: 0.5 }],
  Symbol3copy5: ['_106', -145, -10, { scale: 0.5 }],
  Symbol1_1: ['_105', -145, -10, { scale: 0.5 }],
  /** the same in pieces, for bending: chest, skirt over her lap, skirt behind her */
  ID: ['_122', -55, -10, { scale: 0.5 }],
  Baby34sittingDress: ['_120', -90, 100, { scale: 0.5 }],
  bclbodycopy: ['_121', -55, 85, { scale: 0.5 }],
});

const { body, leftForearm, neck, leftUpperArm, ...before } = onHerFeet.pieces;
const { left, right } = onHerFeet.arms;
// both her hands are seen from the same side
const inFront = { ...before, leftHand: hand(false) };
const behind = { leftForearm, neck, leftUpperArm };

/** In one piece she leans by a shear, so that her legs stay on the rug. */
const onTheRug = {
  ...onHerFeet,
  pivot: [5, 160],
  arms: { left: { ...left, elbow: [0.25, 1, 0.7] }, right: { ...right, elbow: [0.7, 1, 0.9] } },
  hands: { left: [62, 104, 26, 'resting'], right: [20, 110, -66, 'resting'] },
  pieces: { ...inFront, body: part('Symbol21_1'), ...behind },
  eyes: { ...onHerFeet.eyes, ...looks },
  mouths: { ...onHerFeet.mouths, soft: softLips([-29, -6.5], 4.6, '#B0434E') },
} satisfies Person;

/** Her layers, front to back. */
export const rilou = actor(onTheRug);

/** The same, for bending from her hips. */
export const bending = actor({
  ...onTheRug,
  pivot: [5, 128],
  turns: 1,
  // she draws her head in, so that her chin stays before her chest
  neck: [0, 68],
  pieces: {
    ...inFront,
    body: part('ID'),
    skirt: part('bclbodycopy'),
    ...behind,
    legs: part('_123', -145, 100, { scale: 0.5 }),
  },
  things: { lap: { shows: part('Baby34sittingDress'), on: 'skirt', behind: 'head' } },
});

export const { mouths } = onTheRug;

export type Acting = Parameters<typeof rilou>[0];
export type Look = keyof typeof onTheRug.eyes;
export type Pose = AnyPose<keyof typeof onTheRug.shapes>;

/** For what her left hand does before her body. */
export const acrossHer = ['rightHand', 'rightForearm', 'leftHand', 'leftForearm'] as const;

/** Her mouth for a row of `lips` that starts at a frame. */
export const speaking = (timing: string, start = 0) =>
  lipSync(timing, start, { '.': 'smiling', h: 'halfOpen', e: 'eager', a: 'open', o: 'round' } as const);

const small = (pose: number) => mouthAt('rilouSmallVoice', pose);
const smallVoice = { h: small(0), e: small(1), a: small(2), o: small(3) };
/** The same for what she doesn't like to say. */
export const speakingSadly = (timing: string, start = 0, shut: 'sad' | 'pouting' = 'sad') =>
  lipSync(timing, start, { '.': shut, ...smallVoice });

/** One of her clips, as it stands in the clip that the room places. */
export const does = (name: ClipName) => part(name, -8, -20, { scale: 0.575 });

// The room shows her mirrored: paper and book are flipped, so that they are seen the right way round.
const turtle = (x: number, y: number, scale = 1.95) => part('brownclay', x, y, { scale, pose: 10 });
const paper = (x: number, y: number, turn: number, scale: number) => part('fefefer', x, y, { scale, turn, flip: true, pose: 0 });
const inHands = (shows: Part): Thing => ({ shows, on: 'hands', behind: 'rightForearm' });
const beforeHer = (shows: Part): Thing => ({ shows, on: 'body', behind: 'rightForearm' });

/** What she holds in both hands, or in her left one while the other is free. */
export const held = {
  turtle: { turtle: inHands(turtle(2, -42, 2.22)) },
  paper: { paper: inHands(paper(-24, -27, 3.5, 1.77)) },
};
export const heldInOne = {
  turtle: { turtle: beforeHer(turtle(8, 67)) },
  paper: { paper: beforeHer(paper(-82, 72, -3, 1.885)) },
};

const book = part('feffe', -24, 74, { scale: 2.75, turn: -4, flip: true, pose: 0 });
/** The book before her chest: further out, the pets on the wheel would pass in front of it. It can move by itself. */
export const heldBook = (keys: Keys) => ({ book: { shows: smooth(book, keys), on: 'body', behind: 'rightForearm' } }) as const;

/** Her clay turtle on both hands. */
export const withTurtle = (x = 0, y = 0, turn = 0): Pose => ({
  right: [50 + x, 103 + y + turn, -98 - turn],
  left: [38 - x, 105 + y - 0.5 * turn, 96 + turn, 'flat'],
});

/** The test paper, a hand on either edge. She keeps her chin above it. */
export const withPaper = (up = 0): Pose => ({ duck: -3, right: [-7, 90 - up, -104], left: [113, 102 - up, 128] });

/** A hand on either edge of the book. */
export const withBook: Pose = { right: [50, 96, -112], left: [72, 100, 160] };

/** Her finger at her chin. */
export const pondering = (sway = 0): Pose => ({
  lean: 2 * sway - 1,
  tilt: 5 + 4 * sway,
  right: [2 + 3 * sway, 66 - sway, -146 - 4 * sway, 'pointing'],
});

/** Her hand as high as it will go, before the door, her head out of its way. */
export const handUp = (higher = 0): Pose => ({
  lean: -4,
  stretch: 1.05 + 0.05 * higher,
  tilt: 14 + 3 * higher,
  shoulders: [12, -3],
  left: [116 - 8 * higher, -44 - 16 * higher, 152 + 24 * higher, 'open'],
  right: [52, 112, -10],
});

/** She makes herself small behind the book. */
export const caught = (breath = 0): Pose => ({
  right: [50, 83, -112],
  left: [72, 84, 160],
  lean: 3 - breath,
  stretch: 0.97 + 0.01 * breath,
  duck: 5,
  tilt: 6 - 3 * breath,
  shoulders: 6,
});
