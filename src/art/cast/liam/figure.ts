/** Liam with his binoculars, turned a little to the left: his parts, his mouths, and how he stands. */
import { clip, figure, part, pictures, poses, switching } from '../../../library/index.ts';

pictures({
  Boy_face_1: ['_197', -59.5, -63.5, { scale: 0.446 }],
  Symbol45: ['_450', -47.2, -136, { scale: 0.297 }],
  binocular11: ['Bitmap34_1', -11.7, -17.5, { scale: 0.5 }],
});

/** His binoculars, hanging at his chest. */
clip('binoa', { layers: [part('_451', -18.2, -0.9, { scale: 0.3 }), part('binocular11', 6.1, -15)] });

const mouth = {
  calm: part('_198', -11.8, -5.1, { scale: 0.2 }),
  open: part('_200', -12.7, -6, { scale: 0.2 }),
  laughing: part('_204', -12.9, -6.4, { scale: 0.2 }),
  unhappy: part('_202', -9.4, -4.3, { scale: 0.2 }),
  startled: part('_453', -10.4, -6, { scale: 0.2 }),
  small: part('_217', -3.2, -4.6, { scale: 0.2 }),
};

/** His mouths: 0 calm, 2 open, 3 laughing, 4 and 5 unhappy, 7 startled. */
poses('Mc_boy1lip', 10, {
  0: mouth.calm,
  2: mouth.open,
  3: mouth.laughing,
  4: mouth.unhappy,
  5: mouth.unhappy,
  7: mouth.startled,
});

/** His mouth while he speaks. */
clip('Mc_boy1lipsync', { frames: 12, layers: switching({ 0: mouth.calm, 4: mouth.open, 8: mouth.small }) });

/** Standing with his arms down, front to back. */
export const standingLiam = figure(
  {
    eyes: part('Boy_eyenfront_1', 5.1, -50.3, { scale: 0.808 }),
    mouth: part('Mc_boy1lip', 2.9, -26.8, { scale: 0.808, skew: [-1.2, -1], pose: 0 }),
    face: part('Boy_face_1', 10.6, -65.7, { scale: 0.808 }),
    binoculars: part('binoa', 1.7, 14),
    body: part('Symbol45', -2.3, 109.4),
  },
  { eyes: 'face', mouth: 'face' },
);
