/** What turns in the middle of the spin wheel, drawn as from above. */
import { centred, clip, moving, part, pictures } from '../../../library/index.ts';
import { toAndFro } from '../../shared/motions.ts';

pictures({
  bfg: ['_240', -40.7, -40.8, { scale: 0.297 }], // the disc
  AEROW_001: ['_241', -0.4, -0.3, { scale: 0.2 }], // the arrow
});

/** The disc turns on its plate. */
clip('vdfr', {
  frames: 30,
  layers: [moving(part('bfg', 0, -1, { scale: 0.94 }), { 29: { turn: 348 } }), centred('Bitmap17', 0, 0)],
});

/** The arrow points to the right from its pivot, and quivers. */
clip('fdfdr', {
  frames: 45,
  layers: moving(
    part('AEROW_001', 0, 0, { scale: [0.98, 1.3], about: [10, 14] }),
    toAndFro(45, (amount) => ({ scale: [0.98 + 0.04 * amount, 1.3 - 0.08 * amount] }), 4),
  ),
});
