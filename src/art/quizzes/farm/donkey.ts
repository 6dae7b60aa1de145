/** The grey donkey laughs, his long ears up. The origin is the middle of a card's window. */
import { clip, part, pictures } from '../../../library/index.ts';

const scale = 0.25;

pictures({
  donhead: ['_325', -52.5, -38.5, { scale }], // head
  frt: ['_326', -8, -40, { scale }], // ear
  donbody: ['_327', -23, -35.5, { scale }], // body
  donjjd: ['_328', 39, 13.5, { scale }], // tail
});

clip('Donkeyani', {
  layers: [
    part('_331', -8, 24.5, { scale }), // near foreleg
    part('donhead'),
    part('frt', -11.5, -22.5, { turn: 17 }),
    part('frt', -31.5, -22, { scale: 0.96, turn: -22 }),
    part('donbody'),
    part('_332', -19.5, 30.5, { scale }), // far foreleg
    part('_329', 26.5, 28, { scale }), // near hind leg
    part('donjjd'),
    part('_330', -24.5, 33, { scale }), // far hind leg
  ],
});
