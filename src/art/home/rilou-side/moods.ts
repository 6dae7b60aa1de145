/** What Rilou does at the door and at the back table while she waits, and how she claps. Every clip goes round. */
import { clip, type Keyframe, rest } from '../../../library/index.ts';
import { eyeParts as eyes } from '../../cast/rilou-side/head.ts';
import { again } from '../../shared/motions.ts';
import { clapping, inFront, mouth, reaching, standing } from './figure.ts';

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
  layers: standing.with({ ...eyes('Eyebkinkwatch', 'Eyeblinkwacth1'), ...mouth(1) }).moving(aboutTheRoom),
});

/** Nobody comes: she is worried. */
clip('Babystnd34tenseID', {
  frames: 25,
  layers: standing.with({ ...eyes('Eyebkinkwatchtense', 'Eyeblinkwacthtense1'), ...mouth(3) }).moving(aboutTheRoom),
});

/** She sobs. */
clip('Babystnd34sobingID', {
  frames: 20,
  layers: standing.with({ ...eyes('Eyebkinksobbing', 'Eyeblinksobbing1'), ...mouth(3, [1.455, 1.278]) }).moving({
    face: { 9: { x: 1.7, y: -97.5, turn: 3.7 }, 19: rest },
    lips: { 9: { scale: [1.455, 1.07] }, 19: rest },
    body: { 9: { scale: [1, 1.015] }, 19: rest },
  }),
});

/** She shakes with laughter. */
clip('Babystnd34laughID', {
  frames: 13,
  layers: standing.with(mouth(1)).moving({
    face: { 6: { x: -1.3, y: -97.5, turn: 3.2 }, 12: rest },
    body: { 6: { scale: [1, 1.012] }, 12: rest },
  }),
});

const claps = [0, 11, 22, 33, 44, 55, 66];
const { near, far } = clapping;

/** She claps as long as she is happy, and takes her hands down. */
clip('Babystnd34clap', {
  frames: 80,
  layers: inFront('nearHand', 'farHand')
    .with(mouth(5))
    .moving({
      face: { ...again<Keyframe>(claps, { 0: rest, 5: { y: -98, turn: 2.5 } }), 78: rest },
      body: { ...again<Keyframe>(claps, { 0: rest, 5: { scale: [1, 1.012] } }), 78: rest },
      lips: { 75: { pose: 0, jump: true, scale: [1.336, 1.173] } },
      ...reaching('near', { ...again(claps, { 0: near.apart, 5: near.together }), 78: rest }),
      ...reaching('far', { ...again(claps, { 0: far.apart, 5: far.together }), 78: rest }),
    }),
});
