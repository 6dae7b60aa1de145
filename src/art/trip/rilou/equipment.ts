/** Rilou with her camera, and with Liam's binoculars. */
import { centred, type Layer, type Part, part, shape } from '../../../library/index.ts';
import { ahead, mouth } from '../../cast/rilou/expression.ts';
import type { Pose, Side } from '../../cast/rilou/rig.ts';
import { driven, transformAt } from '../../shared/driven.ts';
import { look } from './face.ts';
import { once } from './figure.ts';

/** From the side of a thing to the wrist of the hand that grips it. */
const gripPoint = { outwards: 4, down: 34 };

/** Her hands at both sides of something, by its middle and half its width. */
const gripping = (x: number, y: number, half: number): Pose => ({
  left: [x - half - gripPoint.outwards, y + gripPoint.down, -168],
  right: [x + half + gripPoint.outwards, y + gripPoint.down, 168],
});

/** A thing that both hands grip, and that is so wide at its own size. It comes nearer to us as they part. */
const between = (thing: Part, width: number, { left, right }: Record<Side, Layer>): Layer =>
  driven(thing, [left, right], (frame) => {
    const [one, other] = [transformAt(left, frame), transformAt(right, frame)];
    if (!one || !other) return undefined;
    const scale = (other.x - one.x - 2 * gripPoint.outwards) / width;
    return thing.at((one.x + other.x) / 2, (one.y + other.y) / 2 - gripPoint.down, { scale });
  });

const atHerChest = gripping(0, 92, 25);
const aiming = (press: number): Pose => ({
  lean: 3 + press,
  tilt: 7,
  duck: 3 * press,
  facing: 1.4,
  chin: -0.4,
  ...gripping(56, -4 + 4 * press, 42),
});

const strap = shape('M-18 0Q-17 34-6 58M18 0Q17 34 6 58', { stroke: { colour: '#3FA9D8', width: 4 } });

/** She whips her camera up at the monkey, and lets it down again. */
once(
  'Baby_take_photo',
  {
    poses: { 0: atHerChest, 3: aiming(0), 5: aiming(0), 7: aiming(1), 10: aiming(0), 15: aiming(0), 19: atHerChest },
    eyes: { 0: look.downRight },
    mouth: { 0: mouth.smiling, 10: mouth.eager },
    holds: (hands) => [
      between(centred('_435', 0, 0).on([0, 1], [18, 19]), 200, hands),
      between(part('rilou_camera_turned', 0, 0, { about: [112, 136], turn: 10 }).on([2, 17]), 180, hands),
    ],
    // the strap slackens as her hands rise
    wears: (_, { right }) =>
      driven(strap, [right], (frame) => {
        const lowered = (transformAt(right, frame)?.y ?? 0) - gripPoint.down;
        return strap.at(0, 16, { scale: [1, Math.max(0.3, (lowered - 30) / 58)] });
      }),
  },
  'rilouTookPic',
);

const peering = (side: number): Pose => ({
  lean: 2.5 * side,
  stretch: 1.02,
  facing: 0.3 * side,
  ...gripping(7 * side, -52, 72),
});

const holding: Pose = { chin: -1, ...gripping(0, 70, 44) };

/** From this frame on they point at us. */
const raised = 5;

/** She lifts the binoculars to her eyes, and searches. */
once(
  'Baby_binocular',
  {
    poses: { 0: holding, 2: holding, 8: peering(0), 13: peering(1), 19: peering(-1) },
    eyes: { 0: look.down, [raised]: ahead },
    mouth: { 0: mouth.eager, 12: mouth.round },
    holds: (hands) => [
      between(part('binocular').on([0, raised - 1]), 32, hands),
      between(centred('rilou_raised_binoculars', 0, 0).on([raised, 19]), 210, hands),
    ],
  },
  'babyCleopard',
);
