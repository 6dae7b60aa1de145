/** The chestnut horse steps out to the left, her mane flowing. The origin is the middle of a card's window. */
import { clip, part, pictures } from '../../../library/index.ts';
import { cut, piece } from '../animal/pieces.ts';

pictures({
  feee: cut('_322', -17.5, -64), // near ear
  dww32: cut('_321', -46, -55.5), // forelock
  ffe: cut('_320', -40.5, -62.5), // far ear
  dasw: cut('_319', -55.5, -50.5), // head
  sasw: cut('_324', 35, -5.5), // tail
});

/** Her head. */
clip('dsdse', { layers: [part('feee'), part('dww32'), part('ffe'), part('dasw')] });

clip('horse1ani', {
  layers: [
    part('dsdse', -12, -24, { about: [-12, -24], turn: 3.2, pose: 0 }),
    piece('_323', -37, -50), // body
    part('sasw'),
  ],
});
