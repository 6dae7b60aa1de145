/** The turkey stands before his fanned tail. The origin is the middle of a card's window. */
import { clip, part, pictures } from '../../../library/index.ts';
import { cut } from '../animal/pieces.ts';

pictures({
  drr: cut('_315', -3.5, -20), // snood
  turhead: cut('_312', -19.5, -37.5), // head
  asas: cut('_313', -9, -7), // wattle
  th2: cut('_314', -11, -12), // neck
  feffdaw: cut('_316', -34.5, -6.5), // body
  turkeylegbase: cut('_317', -9, -7.5), // thigh
  turkeyleg: cut('_318', -9, -5), // foot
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
