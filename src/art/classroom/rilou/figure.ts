/** Poses and props that several of Rilou's clips in class share. */
import { type ClipName, part } from '../../../library/index.ts';
import type { Pose } from '../../cast/rilou-side/seated.ts';

/** One of her clips, as it stands in the clip that the room places. */
export const does = (name: ClipName) => part(name, -8, -20, { scale: 0.575 });

/** Stills of her hands and of her mouth. */
export const HAND = { gripping: 3, withStick: 4, clapping: 5, open: 13, pointing: 15, palm: 16, praying: 17, spread: 20 };
export const MOUTH = { resting: 0, laughing: 1, unhappy: 3, halfOpen: 4, overjoyed: 5, eager: 9, pouting: 13 };

// The room shows her mirrored: paper and book are flipped, so that they are seen the right way round.
export const turtle = part('brownclay', 0, 0, { scale: 1.4, pose: 10 });
export const paper = part('fefefer', 0, 0, { scale: 1.25, flip: true, pose: 0 });
export const book = part('feffe', 0, 0, { scale: 2, flip: true, pose: 0 });

/** Her clay turtle on both hands. */
export const withTurtle = (x = -13, y = 72, turn = 0): Pose => ({
  thing: { x, y, turn },
  near: [x + 43, y + 19 + 0.7 * turn, 105 + turn],
  far: [x - 27, y + 24 - 0.4 * turn, 100 + turn, HAND.open],
});

/** The test paper, a hand on either edge. */
export const withPaper = (up = 0): Pose => ({
  thing: { x: -46, y: 76 - up, turn: -5 },
  near: [6, 92 - up, 110],
  far: [-88, 88 - up, 215],
});

/** The book, likewise. */
export const withBook = (up = 0): Pose => ({
  thing: { x: -44, y: 80 - up, turn: -4 },
  near: [7, 95 - up, 110],
  far: [-88, 96 - up, 200],
});

/** Her finger at her chin. */
export const pondering = (sway = 0): Pose => ({
  lean: 1 - 2 * sway,
  chin: 5 + 4 * sway,
  near: [-10 + 3 * sway, 50 - sway, 140 + 4 * sway, HAND.pointing],
});

/** Her hand as high as it will go, her head out of its way. */
export const handUp = (higher = 0): Pose => ({
  lean: -2 - 2 * higher,
  stretch: 1.03 + 0.04 * higher,
  chin: 9 + 4 * higher,
  far: [-92 + 3 * higher, 6 - 14 * higher, 155 + 18 * higher, HAND.pointing],
  near: [48, 104, 10],
});
