/** How a giraffe walks: both legs of one side, then both of the other, her neck rocking with each pair. */
import type { Layer } from '../../../library/index.ts';
import { type Feet, footAtRest, giraffe, type Leg, type Stance } from '../../cast/animals/giraffe-figure.ts';
import { type Steps, stepping } from '../../shared/gait.ts';

/** When in the cycle each foot leaves the ground. */
const phases: Record<Leg, number> = { nearHind: 0, nearFront: 0.16, farHind: 0.5, farFront: 0.66 };

/** Where she is and which way she faces, at any time, also between frames and outside the clip. */
type Route = (time: number) => Pick<Stance, 'x' | 'facing'>;

/** The giraffe on her way. Whatever else she does, her steps are added to it, the stronger the faster she goes. */
export function walking(
  route: Route,
  steps: Steps,
  stanceAt: (frame: number) => Stance,
  {
    onTheSpot = false,
    drawn = giraffe,
  }: { onTheSpot?: boolean; drawn?(stride: typeof stanceAt, moving: { feet: Feet }): Layer } = {},
): Layer {
  const origin = (frame: number) => (onTheSpot ? route(frame).x : 0);
  const foot = (leg: Leg): Feet[Leg] => {
    const footAt = stepping((time) => footAtRest(leg, route(time)), { ...steps, first: steps.first + phases[leg] * steps.cycle });
    return (frame) => {
      const { at, ...swinging } = footAt(frame);
      return { ...swinging, at: [at[0] - origin(frame), at[1]] };
    };
  };
  const feet: Feet = {
    nearHind: foot('nearHind'),
    nearFront: foot('nearFront'),
    farHind: foot('farHind'),
    farFront: foot('farFront'),
  };
  const stride = (frame: number): Stance => {
    const stance = { ...stanceAt(frame), ...route(frame) };
    const vigour = Math.min(1, (Math.abs(route(frame + 0.5).x - route(frame - 0.5).x) * steps.cycle) / 140);
    /** once or twice a cycle, so much of it late */
    const wave = (times: number, late: number) =>
      vigour * Math.cos(2 * Math.PI * times * ((frame - steps.first) / steps.cycle - late));
    return {
      ...stance,
      x: stance.x - origin(frame),
      dip: stance.dip + 3 * vigour + 2.5 * wave(2, 0.05),
      pitch: stance.pitch + 1.5 * wave(1, 0.3),
      headX: stance.headX - 14 * vigour - 9 * wave(1, 0.1),
      headY: stance.headY + 7 * vigour + 2.5 * wave(2, 0.15),
      nod: stance.nod + 3 * wave(1, 0.25),
      ears: stance.ears + 8 * wave(2, 0.25),
      tail: stance.tail - 14 * vigour + 12 * wave(1, 0.4),
    };
  };
  return drawn(stride, { feet });
}
