/** What the four thought bubbles of the class have in common. */
import { centred, part } from '../../../library/index.ts';
import { portrait } from '../../shared/bubbles/cloud.ts';

/** In each portrait of a whole figure: the middle of the head, and its height with the hair. */
const heads = {
  Bitmap28: [110, 90, 168],
  Bitmap29: [138, 104, 194],
  Bitmap34copy: [106, 68, 138],
  Bitmap35copy: [158, 110, 198],
  Bitmap36: [105, 82, 150],
} as const;

export const portraitOf = (id: keyof typeof heads, flip = false) => portrait(id, heads[id], { flip });

/** A test paper as it is held. */
export const testPaper = part('fefefer', 0, 0, { scale: 1.22, pose: 0 });

/** The rug, behind whoever or whatever is to be put there. */
export const rug = centred('Bitmap1_1', -6, 48, { scale: 0.27 });
