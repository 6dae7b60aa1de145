/** The scarlet parrot waves a wing from her branch. The origin is the middle of a card's window. */
import { clip, part, pictures } from '../../../library/index.ts';

const scale = 0.25;

pictures({
  vdff: ['_348', 6, -12, { scale }], // near wing and tail
  fdfrr: ['_345', -30, -64, { scale }], // head
  dfferrv: ['_346', -21.5, -27, { scale }], // body
  Tween16: ['_347', -55.5, -17, { scale }], // raised wing
});

clip('parrot', {
  layers: [
    part('vdff'),
    part('fdfrr'),
    part('dfferrv'),
    part('Tween16'),
    part('_349', -52.5, 23.5, { scale }), // branch
  ],
});
