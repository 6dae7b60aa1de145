import { clip, part, pictures, poses, pressLayer, rectangle, standStill } from '../../../library/index.ts';
import { carried } from '../../shared/carried.ts';

/** The pile, from which each lesson takes one. Its stool stands back from the toys on the rug. */
clip('Symbol110', {
  layers: [
    pressLayer(rectangle(-47, -85, 132, 104)),
    part('Bitmap23', -47.2, -49.1, { scale: 0.5 }),
    part('Bitmap24', -48.7, -46.4, { scale: 0.5 }),
  ],
  scripts: { 0: standStill },
});

/** A sheet lying flat. */
pictures({ fefefercopy: ['Bitmap37', -47.9, -25.5, { scale: 0.5 }] });

/** A sheet held upright. */
poses('fefefer', 2, { 0: part('_119', -28.9, -36.9, { scale: 0.454 }) });

/** It is carried as everybody holds it. From the pile, where it lies flat, it comes upright. */
const held = part('fefefer', 0, 0, { scale: 0.87, turn: 3, pose: 0 });
const onPile = held.at(0, 0, { scale: [1.235, 0.664], skew: [22.9, 2.6] });
carried('mc_testpaperdragobject_Step2', ['', onPile, 0.87, 3, 18], ['held', held, 0.87, 3, 18, -55]);
