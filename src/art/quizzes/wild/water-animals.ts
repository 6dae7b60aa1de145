/** Goldfish, frog and dolphin: the cards that answer no question. */
import { clip, part, pictures } from '../../../library/index.ts';

pictures({
  fis_01: ['_283', -56.5, -53.5, { scale: 0.506 }],
  FROGA: ['_300', -58.5, -54.5, { scale: 0.5 }],
  Symbol133: ['_301', -59, -53.5, { scale: 0.25 }], // dolphin
});

clip('fish_001', { layers: part('fis_01') });
