import { clip, part, rest } from '../../../library/index.ts';
import { standingJas } from './figure.ts';

/** Jas laughs and bobs. */
clip('J_laugh', {
  frames: 15,
  layers: standingJas
    .with({
      fringe: part('Symbol70', -4, -91.4),
      mouth: part('j_lip_lough', -13.5, -22.7, { pose: 0 }),
      eyes: part('jaseye01', -7.7, -54.1, { scale: 1.064, turn: 5.5 }),
    })
    .smooth({
      fringe: { 7: { x: 1.6, y: -93.9, turn: 3.7 }, 14: rest },
      face: { 7: { x: 5.5, y: -61.7, turn: 3.7 }, 14: rest },
      camera: { 7: { x: -11, y: 19.3 }, 14: rest },
      body: { 7: { scale: [1, 1.01] }, 14: rest },
      backHair: { 7: { x: 8.7, y: -57.8, turn: 3.7 }, 14: rest },
    }),
});
