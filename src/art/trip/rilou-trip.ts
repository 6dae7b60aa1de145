/** Rilou on the trip, from the front: her camera, and how she stands. */
import { clip, figure, part, pictures, rest } from '../../library/index.ts';

/** Rilou's camera, hanging at her chest. */
pictures({ he_cam: ['_433', -29.1, -54.3, { scale: 0.5 }] });

/** Standing with her arms down, front to back. */
export const standingRilou = figure(
  {
    eyes: part('Rilou1Eyefrontblink', 4.3, -56.9, { scale: 1.387 }),
    mouth: part('Babymouth01_1', -1.9, -4.3, { scale: 0.966, pose: 1 }),
    face: part('Babyface1_1', 0, -81.5, { scale: 0.966, pose: 6 }),
    camera: part('he_cam', 2.2, 69.8),
    body: part('Symbol26', 0.8, 255.2),
  },
  { eyes: 'face', mouth: 'face' },
);

/** She laughs; her head rocks on her neck. */
clip('Babylaugh', {
  frames: 11,
  layers: standingRilou
    .with({
      mouth: part('Babymouth01_1', -1.9, -4.3, { scale: 0.966, pose: 7 }),
      face: part('Babyface1_1', -0.8, 25.4, { scale: 0.966, pose: 6, about: [-0.9, 110.7] }),
    })
    .flowing({
      face: { 5: { y: 22.4, turn: 1.9 }, 10: rest },
      camera: { 5: { y: 66.6 }, 10: rest },
      body: { 5: { scale: [1, 1.01] }, 10: rest },
    }),
});
