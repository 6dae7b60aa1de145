/** Where Jas's hands rest. In the jeep her near side is Liam's, so what she does with a raised arm she does with the far one. */
import type { Hand } from '../../cast/jas/posture.ts';

export const ON_CAMERA: Hand = [27, 49, -146, 'cupped', 0.9];
/** The same place for a hand that has been raised on the outside, and has turned the other way round. */
export const BACK_ON_CAMERA: Hand = [ON_CAMERA[0], ON_CAMERA[1], ON_CAMERA[2] + 360, 'cupped', 0.9];
export const FOLDED: Hand = [11, 53, -52, 'resting'];
/** Under her chin, in delight. */
export const CLASPED: Hand = [9, 22, 200, 'cupped', 1];
