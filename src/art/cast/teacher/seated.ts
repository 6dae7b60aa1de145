/** The teacher in a seat. */
import { type Layer, pictures } from '../../../library/index.ts';
import { both } from '../rig/pose.ts';
import { type Drawings, type Hand, teacher } from './person.ts';

/** The height at which her body begins, and about which she leans. */
export const hips = 45;

/** Her body from the hips up, without arms. */
export const torso = { scale: 0.22 };
pictures({ teacherbody: ['_177', -64, -135, torso] });

export const inLap = [24, 51, -18, 'resting'] as const satisfies Hand;

/** How she is in a seat, behind whose back her hair hangs. */
export const seated = <Look extends string, Body extends string>(
  drawings: Drawings<Look>,
  body: Readonly<Record<Body, Layer>>,
) => ({
  ...teacher(drawings, body),
  pivot: [0, hips] as const,
  hands: both(inLap),
});
