import { clip, figure, part, rest } from '../../../library/index.ts';
import { mouth, standing } from './figure.ts';

/** Rilou laughs, her camera round her neck; her head rocks on her neck. */
clip('Babylaugh', {
  frames: 11,
  layers: [
    figure({ camera: part('he_cam', 2.2, 69.8) }).smooth({ camera: { 5: { y: 66.6 }, 10: rest } }),
    ...standing(
      {
        face: { 5: { y: -84.5, turn: 1.9 }, 10: rest },
        body: { 5: { scale: [1, 1.01] }, 10: rest },
      },
      mouth(7),
    ),
  ],
});
