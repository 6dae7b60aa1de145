/** Liam with his binoculars, turned a little to the left: his parts, and how he stands. */
import { clip, figure, part, pictures } from '../../../library/index.ts';
import { eyes } from './head.ts';

pictures({
  Symbol45: ['_450', -47.2, -136, { scale: 0.297 }],
  binocular11: ['Bitmap34_1', -11.7, -17.5, { scale: 0.5 }],
});

/** His binoculars, hanging at his chest. */
clip('binoa', { layers: [part('_451', -18.2, -0.9, { scale: 0.3 }), part('binocular11', -2.7, -13)] });

/** Standing with his arms down, front to back. */
export const standingLiam = figure(
  {
    eyes: eyes('Boy_eyenfront_1'),
    mouth: part('Mc_boy1lip', 2.9, -26.8, { scale: 0.808, skew: [-1.2, -1], pose: 0 }),
    face: part('Boy_face_1', 10.6, -65.7, { scale: 0.808 }),
    binoculars: part('binoa', 1.7, 14),
    body: part('Symbol45', -2.3, 109.4),
  },
  { eyes: 'face', mouth: 'face' },
);
