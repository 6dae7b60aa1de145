import { clip, part, rest } from '../../../library/index.ts';
import { standingLiam } from './figure.ts';
import { eyes } from './head.ts';

const laughing = standingLiam.with({
  eyes: eyes('Boy_eyen_1'),
  mouth: part('Mc_boy1lip', 2.9, -26.8, { scale: 0.808, skew: [-1.2, -1], pose: 3 }),
});

/** Liam laughs, throwing his head back. */
clip('Mc_Liamlaugh', {
  frames: 13,
  layers: laughing.smooth({
    face: { 6: { x: 15.1, y: -67.6, turn: 5.2 }, 12: rest },
    binoculars: { 6: { x: 2.7, y: 12.5 }, 12: rest },
  }),
});
