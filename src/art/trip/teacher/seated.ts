/** The teacher behind the steering wheel. Her clips are drawn at the size that she has in class. */
import {
  alongWith,
  type ClipName,
  type Keys,
  type Layer,
  type Layers,
  type Part,
  part,
  smooth,
  switching,
} from '../../../library/index.ts';
import type { Thing } from '../../cast/rig/person.ts';
import { both, type Side } from '../../cast/rig/pose.ts';
import { hands } from '../../cast/teacher/arms.ts';
import { arm, type Hand, performer } from '../../cast/teacher/person.ts';
import { hips, seated } from '../../cast/teacher/seated.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { car, riders } from '../jeep/layout.ts';
import { onTrip } from './parts.ts';

const seat = { y: 26.7, scale: 0.52 };

/** One of her clips in its place in `teachercar`. */
export const inSeat = (name: ClipName): Part => part(name, 0, seat.y, { scale: seat.scale });

/** From the stage into her clips. */
export const inJeep = localSpace(car, riders.teacher1, inSeat('teachernormal'));

/** It lies exactly on the one that stays in the jeep when she gets out. */
export const wheel = (): Part => part('fdd', 0.9 / seat.scale, (25.6 - seat.y) / seat.scale, { scale: 1 / seat.scale });

export const onWheel = [45, 2, 200, 'onWheel'] as const satisfies Hand;

const her = performer({
  ...seated(
    { ...onTrip, upperArm: { ...onTrip.upperArm, right: 'tchr_arm2copy' } },
    { body: part('teacherbody', 0, hips), wheel: wheel() },
  ),
  // she reaches forward, with her elbows low
  arms: both({ ...arm, elbow: [0.55, 1, 0], closest: 58 }),
  hands: both(onWheel),
});
export type Acting = Parameters<typeof her>[0];
export type Bearing = Acting['poses'][number];

/** Something in her hand, placed from the wrist as that hangs down, and how it moves there. */
export const held = (side: Side, thing: Part, keys: Keys = {}): Record<string, Thing> => ({
  [`${side}Held`]: { shows: smooth(thing, keys), on: `${side}Hand`, behind: `${side}Hand` },
});

/** The fingers of a hand that rests on the wheel. */
function fingersOf(side: Side, hand: Layer): Layer {
  const { instance } = part('tulkiplam1');
  const list = (frame: number) => hand.list(frame).map((placed) => ({ ...placed, instance, frame: 0 }));
  return alongWith(`${side}Hand`, { instances: [instance], lastFrame: hand.lastFrame, list });
}

/** Her layers, front to back. A hand at rest holds the wheel, and stays there however she leans. */
export function atTheWheel(acting: Acting): Layers {
  const layers = her({
    inFront: ['leftForearm', 'leftHand', 'rightForearm', 'rightHand', 'wheel'],
    ...acting,
    on: { ...both('ground'), ...acting.on },
  });
  /** An arm is behind the wheel while it holds on to it, and its fingers are round the rim. */
  const armOn = (side: Side) => {
    const { [`${side}Hand` as const]: hand, [`${side}Forearm` as const]: forearm } = layers;
    const holdsOn = (frame: number) => hand.list(frame)[0]?.frame === hands.onWheel;
    const during = (holding: boolean, layer: Layer): Layer => ({
      ...layer,
      list: (frame) => (holdsOn(frame) === holding ? layer.list(frame) : []),
    });
    const fingers = fingersOf(side, hand);
    return {
      fingers: during(true, fingers),
      free: { [`${side}Forearm`]: during(false, forearm), [`${side}Hand`]: during(false, hand) },
      holding: [during(true, hand), during(true, forearm)],
    };
  };
  const [left, right] = [armOn('left'), armOn('right')];
  const wheel = switching({ 0: [layers.wheel, left.holding, right.holding] });
  return [left.fingers, right.fingers, { ...layers, ...left.free, ...right.free, wheel }];
}
