/** How Rilou's clips on the trip are made, and the poses that several of them have. */
import { type ClipName, clip, type Layers } from '../../../library/index.ts';
import { both, type Side } from '../../cast/rig/pose.ts';
import { reaching } from '../../cast/rig/skeleton.ts';
import { rilou as onHerFeet, type Pose } from '../../cast/rilou/person.ts';
import { loopWithLeadIn } from '../../shared/gestures.ts';
import { finish, type Script } from '../../shared/scripts.ts';
import { type Acting, rilou } from './face.ts';

const lastFrame = ({ poses = {} }: Acting) => Math.max(...Object.keys(poses).map(Number));

/** A gesture that goes round, as long as its poses. Returns its name, for `timedLoop`. */
export const round = (name: ClipName, act: Acting, inFront: Layers = []): ClipName =>
  loopWithLeadIn(name, lastFrame(act) + 1, 0, [inFront, rilou({ ...act, loops: true })]);

/** A clip that is as long as its poses, and ends with a script. */
export function once(
  name: ClipName,
  act: Acting,
  ending: Parameters<typeof finish>[0],
  scripts: Record<number, Script> = {},
): void {
  const last = lastFrame(act);
  clip(name, { frames: last + 1, layers: rilou(act), scripts: { ...scripts, [last]: finish(ending) } });
}

/** Where a hand is given that is at a point of her clip in a pose, however she leans. */
export const wristAt = (side: Side, pose: Pose, x: number, y: number) => reaching(onHerFeet, side, pose, [x, y]);

/** She gathers herself, her hands on their way up. */
export const dip: Pose = { stretch: 0.96, duck: 4, nod: 0.4, ...both([72, 104, 40]) };

/** Her hands on their way down. */
export const settling: Pose = { stretch: 0.99, ...both([76, 108, 40]) };

/** Her hands are folded below her chin. */
export const folded = (lift = 0): Pose => both([9, 76 - lift, -164, 'flat']);

/** She has breathed out (0) or in (1). */
export const breathing = (pose: Pose, breath: number): Pose => ({
  ...pose,
  stretch: (pose.stretch ?? 1) + 0.014 * breath,
  tilt: (pose.tilt ?? 0) + 2 * breath,
});

/** Turned to whom or what she watches. */
export const turned = {
  across: { lean: 1.5, tilt: 3, turn: 1, nod: -0.3 },
  up: { lean: -1, stretch: 1.01, tilt: -9, turn: 1, nod: -1 },
  monkey: { lean: 1, stretch: 1.01, tilt: -5, turn: 1, nod: -0.4 },
  down: { lean: 2.5, tilt: 7, turn: 1, nod: 0.7 },
  giraffe: { lean: 1, stretch: 1.01, tilt: 8, turn: -1, nod: -1 },
} as const satisfies Record<string, Pose>;
