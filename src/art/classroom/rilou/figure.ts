/** Poses and props that several of Rilou's clips in class share. */
import { type ClipName, part } from '../../../library/index.ts';
import { handStills } from '../../cast/rilou-side/rig.ts';
import type { Pose } from '../../cast/rilou-side/seated.ts';

/** One of her clips, as it stands in the clip that the room places. */
export const does = (name: ClipName) => part(name, -8, -20, { scale: 0.575 });

// The room shows her mirrored: paper and book are flipped, so that they are seen the right way round.
export const turtle = part('brownclay', 0, 0, { scale: 1.95, pose: 10 });
export const paper = part('fefefer', 0, 0, { scale: 1.72, flip: true, pose: 0 });
export const book = part('feffe', 0, 0, { scale: 2.75, flip: true, pose: 0 });

/** Her clay turtle on both hands. */
export const withTurtle = (x = 8, y = 67, turn = 0): Pose => ({
  thing: { x, y, turn },
  near: [x + 42, y + 36 + turn, 98 + turn],
  far: [x - 46, y + 38 - 0.5 * turn, 96 + turn, handStills.open],
});

/** The test paper, a hand on either edge. She keeps her chin above it. */
export const withPaper = (up = 0): Pose => ({
  duck: -3,
  thing: { x: -87, y: 67 - up, turn: -4 },
  near: [-10, 92 - up, 104],
  far: [-116, 104 - up, 128],
});

/** The book, before her chest: further out, the pets on the wheel would pass in front of it. */
export const withBook = (up = 0): Pose => ({
  thing: { x: -24, y: 74 - up, turn: -4 },
  near: [50, 96 - 0.8 * up, 112],
  far: [-72, 100 - up, 160],
});

/** Her finger at her chin. */
export const pondering = (sway = 0): Pose => ({
  lean: 1 - 2 * sway,
  chin: 5 + 4 * sway,
  near: [2 + 3 * sway, 66 - sway, 146 + 4 * sway, handStills.pointing],
});

/** Her hand as high as it will go, before the door, her head out of its way. */
export const handUp = (higher = 0): Pose => ({
  lean: 4,
  stretch: 1.05 + 0.05 * higher,
  chin: 14 + 3 * higher,
  shoulders: [-3, 12],
  far: [-116 + 8 * higher, -44 - 16 * higher, 152 + 24 * higher, handStills.spread],
  near: [52, 112, 10],
});

/** She makes herself small behind the book. */
export const caught = (breath = 0): Pose => ({
  ...withBook(14 + 3 * breath),
  lean: -3 + breath,
  stretch: 0.97 + 0.01 * breath,
  duck: 5,
  chin: 6 - 3 * breath,
  shoulders: [6, 6],
});
