/** The fox sits with his brush raised. The origin is the middle of a card's window. */
import { clip, part, pictures } from '../../../library/index.ts';
import { cut } from '../animal/pieces.ts';

const ear = cut('_363_1', -13, -33.5);

pictures({
  sft: ear,
  fee23: ear,
  ererr: cut('_362_1', -40.5, -32.5), // head
  fervhgg: cut('_364__', -42, 0.5), // body
  grt: cut('_365__', 7.5, -25), // tail
});

clip('Foxcopy', {
  layers: [
    part('ererr', -17.5, -14, { turn: -8 }),
    part('sft', -2.1, -33.8, { turn: 12 }),
    part('fee23', -36.3, -29, { scale: [0.9, 1], turn: -26, flip: true }),
    part('fervhgg'),
    part('grt'),
  ],
});
