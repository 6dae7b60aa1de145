/** The poses in which the monkey's clips meet. */
import type { Pose } from './rig.ts';

/** On his branch with his legs dangling, looking over at Rilou. */
export const perched: Pose = {
  body: [0, 0, -3, 1],
  head: -5,
  look: [-1, 0.2],
  ears: 0,
  farHand: [-27, -6, 25],
  nearHand: [25, -6, -20],
  farFoot: [-15, 15, -20],
  nearFoot: [11, 17, 35],
  tail: [22, 1],
  face: 'smiling',
  eyes: 'open',
};

/** On the bonnet, with one hand held out and leaning on the other. */
export const squatting: Pose = {
  ...perched,
  body: [0, -1, -2, 1],
  look: [-0.9, 0.3],
  farHand: [-36, -25, 95],
  nearHand: [31, -11, -25],
  farFoot: [-15, -2, 0],
  nearFoot: [15, -2, 0],
  face: 'chattering',
};

/** Showing off: waving, with the other hand on his hip. */
export const posing: Pose = {
  ...squatting,
  body: [0, -2, 4, 1.02],
  head: -13,
  look: [-0.5, 0],
  farHand: [-38, -54, 185],
  nearHand: [25, -22, 50, 'closed'],
  face: 'grinning',
};
