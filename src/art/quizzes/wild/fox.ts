/** The fox sits with his brush raised. The origin is the middle of a card's window. */
import { clip, part, pictures } from '../../../library/index.ts';

const ear = ['_363_1', -13, -33.5, { scale: 0.25 }] as const;

pictures({
  sft: ear,
  fee23: ear,
  ererr: ['_362_1', -40.5, -32.5, { scale: 0.25 }], // head
  fervhgg: ['_364__', -42, 0.5, { scale: 0.25 }], // body
  grt: ['_365__', 7.5, -25, { scale: 0.25 }], // tail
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
