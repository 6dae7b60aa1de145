/** What Rilou does at the door and at the back table while she waits, and how she claps. Every clip goes round. */
import { clip, rest } from '../../library/index.ts';
import { eyes, inFront, mouth, reaching, standing } from './rilou-side.ts';

/** She stands and breathes. */
clip('Babystnd34normalid', {
  frames: 24,
  layers: standing.moving({
    face: { 11: { x: -4.4, y: -96.5, turn: 2 }, 23: rest },
    body: { 11: { scale: [1, 1.01] }, 23: rest },
  }),
});

const aboutTheRoom = {
  face: { 12: { x: -5.3, y: -97.5, turn: 1.4 }, 24: rest },
  body: { 12: { scale: [1, 1.008] }, 24: rest },
} as const;

/** She looks about for somebody who plays with her. */
clip('Babystnd34watchID', {
  frames: 25,
  layers: standing.with({ ...eyes('Eyebkinkwatch', 'Eyeblinkwacth1'), ...mouth(1, [1.15, 1.05]) }).moving(aboutTheRoom),
});

const handsInFront = inFront('nearHand', 'farHand', 'nearForearm', 'farForearm');

/** Nobody comes: she holds her hands together. */
clip('Babystnd34tenseID', {
  frames: 25,
  layers: handsInFront.with({ ...eyes('Eyebkinkwatchtense', 'Eyeblinkwacthtense1'), ...mouth(3) }).moving({
    ...aboutTheRoom,
    ...reaching('near', {
      0: { to: [-2, 78], turn: 120, hand: 0 },
      12: { to: [-4, 74], turn: 128 },
      24: { to: [-2, 78], turn: 120 },
    }),
    ...reaching('far', {
      0: { to: [-30, 80], turn: -120, hand: 14 },
      12: { to: [-32, 76], turn: -110 },
      24: { to: [-30, 80], turn: -120 },
    }),
  }),
});

/** She sobs and wipes her tears. */
clip('Babystnd34sobingID', {
  frames: 20,
  layers: inFront('nearHand', 'nearForearm', 'nearArm')
    .with({ ...eyes('Eyebkinksobbing', 'Eyeblinksobbing1'), ...mouth(3, [1.455, 1.278]) })
    .moving({
      face: { 9: { x: 1.7, y: -96.3, turn: 3.7 }, 19: rest },
      lips: { 9: { scale: [1.455, 1.07] }, 19: rest },
      body: { 9: { scale: [1, 1.015] }, 19: rest },
      ...reaching('near', {
        0: { to: [28, -14], turn: 165, hand: 14, elbow: 'up' },
        9: { to: [38, -12], turn: 175, elbow: 'up' },
        19: { to: [28, -14], turn: 165, elbow: 'up' },
      }),
    }),
});

/** She holds her tummy and shakes with laughter. */
clip('Babystnd34laughID', {
  frames: 13,
  layers: inFront('nearHand', 'nearForearm', 'nearArm')
    .with(mouth(1))
    .moving({
      face: { 3: { y: -89 }, 6: { x: -1.3, y: -98, turn: 4.7 }, 9: { y: -92 }, 12: rest },
      body: { 3: { scale: [1.02, 0.97] }, 6: { scale: [0.99, 1.02] }, 9: { scale: [1.01, 0.98] }, 12: rest },
      ...reaching('near', { 0: { to: [4, 98], turn: 92, hand: 6 }, 6: { to: [2, 94], turn: 92 }, 12: { to: [4, 98], turn: 92 } }),
      ...reaching('far', { 6: { to: [-66, 84], turn: 50 }, 12: rest }),
    }),
});

/** She claps her hands. */
clip('Babystnd34clap', {
  frames: 11,
  layers: handsInFront.with(mouth(5)).moving({
    face: { 5: { y: -96.3, turn: 2.2 }, 10: rest },
    body: { 5: { scale: [1, 1.01] }, 10: rest },
    ...reaching('near', {
      0: { to: [18, 66], turn: 160, hand: 16 },
      5: { to: [-2, 62], turn: 165 },
      10: { to: [18, 66], turn: 160 },
    }),
    ...reaching('far', {
      0: { to: [-44, 68], turn: -160, hand: 5 },
      5: { to: [-22, 64], turn: -170 },
      10: { to: [-44, 68], turn: -160 },
    }),
  }),
});
