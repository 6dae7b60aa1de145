/** Mom comes in. */
import { clip, gone, masked, maskShape, moving, part } from '../../../library/index.ts';
import { actor } from '../../cast/rig/actor.ts';
import { finish } from '../../shared/scripts.ts';
import { person, shadow } from './figure.ts';

/** Her upper body down to the hem of her blouse. */
clip('momTorso', {
  layers: masked(maskShape('M-90-505H90V-262H62C24-250-23-250-60-260L-90-256Z'), part('Symbol15')),
});

const leg = { about: [56, 40], scale: 0.715 } as const;
const walking = actor({
  ...person,
  legs: { hip: [21, 112], length: 271 },
  pieces: {
    ...person.pieces,
    body: part('momTorso', -8, 383),
    leftLeg: part('mom_leg', 0, 2, leg),
    rightLeg: part('mom_leg', 0, -2, { ...leg, tint: { multiply: [0.93, 0.9, 0.87] } }),
  },
});

/** Her steps, in step with the clip that moves her into the room. */
clip('momWalking', {
  frames: 15,
  layers: [
    walking({
      poses: {
        0: { lean: 2, tilt: 1, leftLeg: [0, 0.1], right: [85, 72, 25] },
        3: { lean: 2, tilt: -2, dip: 5, leftLeg: [-14, -0.03], rightLeg: [-14, -0.03], right: [112, 52, 45] },
        6: { lean: 2, tilt: 1, rightLeg: [0, 0.1], right: [85, 72, 25] },
        9: { lean: 2, tilt: -2, dip: 5, leftLeg: [14, -0.03], rightLeg: [14, -0.03], right: [56, 79, -4] },
        12: { lean: -1, dip: 2, leftLeg: [0, 0.05], rightLeg: [3] },
        14: {},
      },
      // wide open: she blinks when she has arrived
      eyes: { 0: person.eyes.atRilou.by(0, 0, { pose: 0 }) },
      mouth: { 0: 'laughing' },
    }),
    shadow,
  ],
});

/** She comes in from the left, laughing, as tall from the first step as when she stands there. */
clip('dwe2', {
  frames: 16,
  layers: moving(part('momWalking', -262, -68, { inStep: 0, once: true }), { 10: { x: -44 }, 14: { x: 7.9, ease: 1 }, 15: gone }),
  scripts: { 15: finish('mom1Came') },
});
