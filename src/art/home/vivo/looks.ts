/** Where Vivo looks. */

import { part, pictures } from '../../../library/index.ts';
import { type Brows, eyes } from '../../cast/vivo/eyes.ts';

pictures({
  Symbol40: ['_184_1', -10.6, -6, { scale: 0.291 }],
});

const leftSlant = part('Symbol40', -19.8, -5.6, { turn: -8, inStep: 0 });
const rightSlant = part('Symbol40', 14, -13.8, { scale: 1.117, skew: [-10, 170], about: [-0.3, -0.1], inStep: 0 });
const keen: Brows = {
  open: [leftSlant, rightSlant],
  half: [leftSlant.by(0.1, 0.9), rightSlant.by(0.1, 0.9)],
  closed: [leftSlant.by(0.2, 1.5), rightSlant.by(0.2, 1.5)],
};

/** She looks ahead. */
eyes('cateye', { frames: 43 });
/** At the ball between her paws. */
eyes('cateyecopy', { frames: 43, looks: { 0: [-1.2, 1.8] } });
/** Down at the toy monkey. */
eyes('mirseleye', { frames: 43, looks: { 0: [-2, 1.8] } });
/** Keen brows: she means to catch that ball. */
eyes('cateyeangry', { frames: 45, brows: keen });
const [left, right] = [
  part('Symbol40', -20.5, -10.5, { turn: -38, inStep: 0 }),
  part('Symbol40', 14, -17.5, { turn: -4, inStep: 0 }),
];
const worried: Brows = { open: [left, right], half: [left, right], closed: [left, right] };
/** Up at Rilou, who cries. She doesn't blink: her shut eyes smile. */
eyes('vivoConcernedEyes', { frames: 1, looks: { 0: [-2.4, -1.6] }, blinks: [], brows: worried });
/** She blinks twice and glances to the side in between. */
eyes('cateyewatch', { frames: 85, blinks: [4, 48], looks: { 11: [3.5, 0], 51: [0, 0] } });
