/** Mom comes in. */
import { clip, figure, gone, masked, maskShape, moving, part, rest } from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';
import { speaking } from './figure.ts';

/** Her upper body down to the hem of her blouse. */
clip('momTorso', {
  layers: masked(maskShape('M-90-505H90V-262H62C24-250-23-250-60-260L-90-256Z'), part('Symbol15')),
});

const { hair, ...inFront } = speaking.without('lips').parts;
const walking = figure(
  {
    ...inFront,
    // wide open: she blinks when she has arrived
    eyes: part('mom_eye_rilou', 9.5, -156, { inStep: 12 }),
    body: part('momTorso', -7.8, 382.9),
    nearLeg: part('mom_leg', -28, 110, { about: [56, 40], scale: 0.715 }),
    farLeg: part('mom_leg', 14, 106, { about: [56, 40], scale: 0.715, tint: { multiply: [0.93, 0.9, 0.87] } }),
    hair,
  },
  { ...speaking.without('lips').glue, nearLeg: 'body', farLeg: 'body' },
);

/** Her steps, in step with the clip that moves her into the room. */
clip('momWalking', {
  frames: 15,
  layers: [
    walking.moving({
      body: {
        0: { y: 388, turn: 1.5 },
        2: { y: 378 },
        4: { y: 388 },
        6: { y: 378 },
        8: { y: 388 },
        10: { y: 379 },
        12: { y: 386, turn: -1 },
        14: rest,
      },
      face: { 0: { turn: 1 }, 3: { turn: -3 }, 5: { turn: 1 }, 7: { turn: -3 }, 9: { turn: 1 }, 11: { turn: -3 }, 14: rest },
      lock: { 0: { turn: 5 }, 4: { turn: -2 }, 8: { turn: 5 }, 12: { turn: -3 }, 14: rest },
      upperArm: { 0: { turn: 0 }, 4: { turn: 30 }, 8: { turn: 0 }, 12: { turn: 28 }, 14: rest },
      forearm: { 0: { turn: 56 }, 4: { turn: 78 }, 8: { turn: 56 }, 12: { turn: 76 }, 14: rest },
      nearLeg: {
        0: { turn: -20 },
        4: { turn: 20 },
        6: { turn: 2, scale: [0.715, 0.66] },
        8: { turn: -20, scale: 0.715 },
        14: rest,
      },
      farLeg: {
        0: { turn: 20 },
        2: { turn: 2, scale: [0.715, 0.66] },
        4: { turn: -20, scale: 0.715 },
        8: { turn: 20 },
        10: { turn: 4, scale: [0.715, 0.66] },
        12: { turn: -8, scale: 0.715 },
        14: rest,
      },
    }),
    part('_7', -46.9, 360.8, { scale: [0.297, 0.294] }),
  ],
});

/** She comes in from the left, laughing, as tall from the first step as when she stands there. */
clip('dwe2', {
  frames: 16,
  layers: moving(
    { mom: part('momWalking', -262, -68, { inStep: 0, once: true }) },
    { mom: { 10: { x: -44 }, 14: { x: 7.9, ease: 1 }, 15: gone } },
  ),
  scripts: {
    15: finish('mom1Came'),
  },
});
