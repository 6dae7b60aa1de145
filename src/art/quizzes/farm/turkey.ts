/** The turkey stands before his fanned tail. The origin is the middle of a card's window. */
import { clip, part, pictures } from '../../../library/index.ts';

const scale = 0.25;

pictures({
  drr: ['_315', -3.5, -20, { scale }], // snood
  turhead: ['_312', -19.5, -37.5, { scale }], // head
  asas: ['_313', -9, -7, { scale }], // wattle
  th2: ['_314', -11, -12, { scale }], // neck
  feffdaw: ['_316', -34.5, -6.5, { scale }], // body
  turkeylegbase: ['_317', -9, -7.5, { scale }], // thigh
  turkeyleg: ['_318', -9, -5, { scale }], // foot
});

/** His tail fan. */
clip('ttail', { frames: 2, layers: part('_311', -57.5, -62, { scale: 0.625 }) });

clip('turkeycopy', {
  layers: [
    part('drr'),
    part('turhead'),
    part('asas'),
    part('th2'),
    part('feffdaw'),
    part('turkeylegbase', -9.5, 44, { scale: 0.96 }),
    part('turkeylegbase', 9.5, 44),
    part('turkeyleg', -9.5, 47, { scale: 0.96 }),
    part('turkeyleg', 9.5, 47),
    part('ttail'),
  ],
});
