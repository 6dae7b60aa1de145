/** Where Jas's hands rest. In the jeep her near side is Liam's, so what she does with a raised arm she does with the far one. */
import { type Keys, pictures, smooth } from '../../../library/index.ts';
import { camera, type Hand } from '../../cast/jas/person.ts';
import type { Thing } from '../../cast/rig/person.ts';

export const onCamera: Hand = [27, 49, -146, 'cupped', 0.9];
/** The same place for a hand that has been raised on the outside, and has turned the other way round. */
export const backOnCamera: Hand = [onCamera[0], onCamera[1], onCamera[2] + 360, 'cupped', 0.9];
export const folded: Hand = [11, 53, -52];
/** Under her chin, in delight. */
export const claspedHand: Hand = [9, 22, 200, 'cupped', 1];

/** Her camera without its strap, just where the hanging one has it. */
pictures({ jasRaisedCamera: ['_449', -23.6, -6, { scale: 0.39 }] });

/** While she holds it, it has keyframes of its own, as if her body stood still. */
export const raised = (keys: Keys): Record<'camera', Thing> => ({
  camera: { shows: smooth(camera('jasRaisedCamera'), keys), on: 'body', behind: 'leftForearm' },
});
