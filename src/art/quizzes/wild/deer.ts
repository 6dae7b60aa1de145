/** The deer stands with a foreleg lifted. The origin is the middle of a card's window. */
import { clip, part, pictures } from '../../../library/index.ts';

pictures({
  fedfe: ['_366___', -31, -46.5, { scale: 0.25 }], // head with antlers
  grr: ['_367__', -0.5, -11, { scale: 0.25 }], // ear
  gtert: ['_368', -31, -8.5, { scale: 0.25 }], // body
  fgg: ['_369', 38, -3, { scale: 0.25 }], // tail
});

clip('Deercopy', {
  layers: [
    part('fedfe', -15, -16.5, { turn: -4 }),
    part('grr', 3.8, -27.8, { turn: -14 }),
    part('grr', -33.7, -25.2, { scale: [0.9, 1], turn: 8, flip: true }),
    part('gtert'),
    part('fgg'),
  ],
});
