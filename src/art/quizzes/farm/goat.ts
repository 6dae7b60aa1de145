/** The goat, with horns and beard, faces right. The origin is the middle of a card's window. */
import { clip, part, pictures } from '../../../library/index.ts';
import { cut } from '../animal/pieces.ts';

pictures({
  er: cut('_306', -25, -29.5), // near ear
  gfngh: cut('_305', -18, -62.5), // head with horns
  goatwq: cut('_310', 20.5, 1.5), // beard
  goatbody: cut('_308', -49.5, -14.5), // body
  wee: cut('_307', 34, -29.5), // far ear
  df: cut('_309', -52.5, -6.5), // tail
});

clip('Goat1copy', { layers: [part('er'), part('gfngh'), part('goatwq'), part('goatbody'), part('wee'), part('df')] });
