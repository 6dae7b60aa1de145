/** The goat, with horns and beard, faces right. The origin is the middle of a card's window. */
import { clip, part, pictures } from '../../../library/index.ts';

const scale = 0.25;

pictures({
  er: ['_306', -25, -29.5, { scale }], // near ear
  gfngh: ['_305', -18, -62.5, { scale }], // head with horns
  goatwq: ['_310', 20.5, 1.5, { scale }], // beard
  goatbody: ['_308', -49.5, -14.5, { scale }], // body
  wee: ['_307', 34, -29.5, { scale }], // far ear
  df: ['_309', -52.5, -6.5, { scale }], // tail
});

clip('Goat1copy', { layers: [part('er'), part('gfngh'), part('goatwq'), part('goatbody'), part('wee'), part('df')] });
