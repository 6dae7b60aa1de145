/** The scarlet parrot waves a wing from her branch. The origin is the middle of a card's window. */
import { clip, part, pictures } from '../../../library/index.ts';
import { cut, piece } from '../animal/pieces.ts';

pictures({
  vdff: cut('_348', 6, -12), // near wing and tail
  fdfrr: cut('_345', -30, -64), // head
  dfferrv: cut('_346', -21.5, -27), // body
  Tween16: cut('_347', -55.5, -17), // raised wing
});

clip('parrot', {
  layers: [
    part('vdff'),
    part('fdfrr'),
    part('dfferrv'),
    part('Tween16'),
    piece('_349', -52.5, 23.5), // branch
  ],
});
