/** Where Jas's hands rest. In the jeep her near side is Liam's, so what she does with a raised arm she does with the far one. */
import type { Hand } from '../../cast/jas/posture.ts';

export const onCamera: Hand = [27, 49, -146, 'cupped', 0.9];
/** The same place for a hand that has been raised on the outside, and has turned the other way round. */
export const backOnCamera: Hand = [onCamera[0], onCamera[1], onCamera[2] + 360, 'cupped', 0.9];
export const folded: Hand = [11, 53, -52, 'resting'];
/** Under her chin, in delight. */
export const claspedHand: Hand = [9, 22, 200, 'cupped', 1];
