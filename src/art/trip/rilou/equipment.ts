/** Rilou with her camera, and with Liam's binoculars. */
import { centred, type Part, part, rest, shape, smooth, still } from '../../../library/index.ts';
import type { Thing } from '../../cast/rig/person.ts';
import type { Pose } from '../../cast/rilou/person.ts';
import { received } from '../../shared/receiving.ts';
import { once } from './figure.ts';

/** Her hands at both sides of something, by its middle and half its width. */
const gripping = (x: number, y: number, half: number): Pose => ({
  left: [half + 4 - x, y + 34, -168],
  right: [half + 4 + x, y + 34, -168],
});

/** What both hands hold comes nearer to us as they part. */
const inHands = (thing: Part): Thing => ({ shows: thing, on: 'hands', behind: 'leftHand' });

const atHerChest = gripping(0, 92, 25);
const aiming = (press: number): Pose => ({
  lean: 3 + press,
  tilt: 7,
  duck: 3 * press,
  turn: 1.4,
  nod: 0.4,
  ...gripping(56, -4 + 4 * press, 42),
});

/** The strap slackens as her hands rise. */
const strap = smooth(shape('M-18 0Q-17 34-6 58M18 0Q17 34 6 58', { stroke: { colour: '#3FA9D8', width: 4 } }, 0, 16), {
  3: { scale: [1, 0.3] },
  15: still,
  19: rest,
});

/** She whips her camera up at the monkey, and lets it down again. */
once(
  'Baby_take_photo',
  {
    poses: { 0: atHerChest, 3: aiming(0), 5: aiming(0), 7: aiming(1), 10: aiming(0), 15: aiming(0), 19: atHerChest },
    eyes: { 0: 'downRight' },
    mouth: { 0: 'smiling', 10: 'eager' },
    things: {
      lowered: inHands(centred('_435', 0, -58, { scale: 0.43 }).on([0, 1], [18, 19])),
      camera: inHands(part('rilou_camera_turned', 0, -37, { about: [112, 136], scale: 0.51, turn: 10 }).on([2, 17])),
      strap: { shows: strap, on: 'neck', behind: 'crown' },
    },
  },
  'rilouTookPic',
);

const peering = (side: number): Pose => ({
  lean: 2.5 * side,
  stretch: 1.02,
  turn: 0.3 * side,
  ...gripping(7 * side, -52, 72),
});

const holding: Pose = { nod: 1, ...gripping(0, 70, 44) };

/** She lifts the binoculars to her eyes, and searches. */
once(
  'Baby_binocular',
  {
    poses: { 0: holding, 2: holding, 8: peering(0), 13: peering(1), 19: peering(-1) },
    eyes: { 0: 'down', [received]: 'ahead' },
    mouth: { 0: 'eager', 12: 'round' },
    things: { binoculars: inHands(centred('rilou_raised_binoculars', 0, -22, { scale: 0.45 }).on([received, 19])) },
  },
  'babyCleopard',
);
