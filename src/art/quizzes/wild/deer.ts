/** The deer stands with a foreleg lifted. The origin is the middle of a card's window. */
import { clip, part, pictures } from '../../../library/index.ts';
import { cut } from '../animal/pieces.ts';

pictures({
  fedfe: cut('_366___', -31, -46.5), // head with antlers
  grr: cut('_367__', -0.5, -11), // ear
  gtert: cut('_368', -31, -8.5), // body
  fgg: cut('_369', 38, -3), // tail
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
