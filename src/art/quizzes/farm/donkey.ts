/** The grey donkey laughs, his long ears up. The origin is the middle of a card's window. */
import { clip, part, pictures } from '../../../library/index.ts';
import { cut, piece } from '../animal/pieces.ts';

pictures({
  donhead: cut('_325', -52.5, -38.5), // head
  frt: cut('_326', -8, -40), // ear
  donbody: cut('_327', -23, -35.5), // body
  donjjd: cut('_328', 39, 13.5), // tail
});

clip('Donkeyani', {
  layers: [
    piece('_331', -8, 24.5), // near foreleg
    part('donhead'),
    part('frt', -11.5, -22.5, { turn: 17 }),
    part('frt', -31.5, -22, { scale: 0.96, turn: -22 }),
    part('donbody'),
    piece('_332', -19.5, 30.5), // far foreleg
    piece('_329', 26.5, 28), // near hind leg
    part('donjjd'),
    piece('_330', -24.5, 33), // far hind leg
  ],
});
