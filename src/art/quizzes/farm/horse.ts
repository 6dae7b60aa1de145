/** The chestnut horse steps out to the left, her mane flowing. The origin is the middle of a card's window. */
import { clip, part, pictures } from '../../../library/index.ts';

const scale = 0.25;

pictures({
  feee: ['_322', -17.5, -64, { scale }], // near ear
  dww32: ['_321', -46, -55.5, { scale }], // forelock
  ffe: ['_320', -40.5, -62.5, { scale }], // far ear
  dasw: ['_319', -55.5, -50.5, { scale }], // head
  sasw: ['_324', 35, -5.5, { scale }], // tail
});

/** Her head. */
clip('dsdse', { layers: [part('feee'), part('dww32'), part('ffe'), part('dasw')] });

clip('horse1ani', {
  layers: [
    part('dsdse', -12, -24, { about: [-12, -24], turn: 3.2, pose: 0 }),
    part('_323', -37, -50, { scale }), // body
    part('sasw'),
  ],
});
