/** Where the frog goes, in the coordinates of his place in the level: its origin is the middle of his lily pad. */
import type { Pair } from '../../../library/index.ts';

/** Where he lands on the bank. */
export const bank: Pair = [-128, -58];

/** Where he dives in, and the size of that splash. */
export const plunge = { x: -44, y: 16, scale: 0.95 } as const;

/** The frames of the dive on which he meets the water, and on which the dive is hidden. */
export const diveFrames = { plunge: 17, end: 28 } as const;
