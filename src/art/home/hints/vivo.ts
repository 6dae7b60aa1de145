/** Vivo's thought bubble. */

import { clip, type LabelOf, named, type Pages, part, standStill } from '../../../library/index.ts';
import { flatCloud, hintBubble, patchOfSky } from '../../shared/bubbles/thought.ts';
import { rug } from './places.ts';

/**
 * Ball, cat and patch of sky all sit at -109, -27, so whoever shifts one of them has to shift the
 * others too.
 */
const ball = part('Bitmap22_1', -109, -27, { scale: 0.9, flip: true, about: [62, 58] });
/** White as she is, she stands out against the sky. */
const sky = patchOfSky(-109, -27, [114, 68]);
const cat = part('Bitmap30_1', -109, -27, { scale: 0.42, about: [177, 157] });
/**
 * The five pieces are placed in the bubble's own coordinates, not relative to each other; to move
 * the monkey, move them all alike.
 */
const monkey = [
  part('monkey01h', -109.2, -21.7, { scale: [0.839, 0.935], about: [20.6, 12.1] }),
  part('monkey01b', -122.9, -20.6, { scale: 0.935, about: [15.1, 30.3] }),
  part('monkey014', -107.4, -41.2, { scale: 0.935, turn: 1.8, about: [18.6, 46.2] }),
  part('monkey01n', -112.5, -7.3, { scale: 0.935, about: [23.6, 38.8] }),
  part('monkey01c', -143.3, -23.7, { scale: [0.961, 0.936], skew: [-3.1, 0], about: [17.7, 29.7] }),
];

/**
 * Within a page the front comes first: the sky stands last, or it would cover the cat. For
 * `c_cat2` the cat is mirrored and the rug is left out.
 */
const thoughts: Pages<LabelOf<'cat_hint_hint_step1'>> = [
  ['', ball],
  ['c_Dball', ball],
  ['c_cat1', cat, rug(-109, 14, 1.5), sky],
  ['c_cat2', cat.by(0, 0, { flip: true }), sky],
  ['c_Dmonkey', monkey],
];

/** What Vivo thinks of. */
clip('cat_hint_hint_step1', {
  ...flatCloud(-240.8, -108, 0.781, thoughts),
  scripts: { 0: standStill, c_Dball: standStill },
});

const { hint } = named({ hint: part('cat_hint_hint_step1', -2.1, 1.2, { about: [19.3, 96.6] }) });
hintBubble('cat_hint_step1', hint, 0.68, 'actHintC');
