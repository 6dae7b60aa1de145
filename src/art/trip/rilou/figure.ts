/** How Rilou's clips on the trip are made, and the poses that several of them have. */
import { type ClipName, clip, type Layers } from '../../../library/index.ts';
import { type Acting, acting, both, handStills, type Pose } from '../../cast/rilou/rig.ts';
import { loopWithLeadIn } from '../../shared/gestures.ts';
import { finish, type Script } from '../../shared/scripts.ts';

const lastFrame = ({ poses }: Acting) => Math.max(...Object.keys(poses).map(Number));

/** A gesture that goes round, as long as its poses. Returns its name, for `timedLoop`. */
export const round = (name: ClipName, act: Acting, inFront: Layers = []): ClipName =>
  loopWithLeadIn(name, lastFrame(act) + 1, 0, [inFront, acting({ ...act, loops: true })]);

/** A clip that is as long as its poses, and ends with a script. */
export function once(
  name: ClipName,
  act: Acting,
  ending: Parameters<typeof finish>[0],
  scripts: Record<number, Script> = {},
): void {
  const last = lastFrame(act);
  clip(name, { frames: last + 1, layers: acting(act), scripts: { ...scripts, [last]: finish(ending) } });
}

/** She gathers herself, her hands on their way up. */
export const dip: Pose = { stretch: 0.96, duck: 4, chin: -0.4, ...both([72, 104, -40]) };

/** Her hands on their way down. */
export const settling: Pose = { stretch: 0.99, ...both([76, 108, -40]) };

/** Her hands are folded below her chin. */
export const folded = (lift = 0): Pose => both([9, 76 - lift, 164, handStills.flat]);

/** She has breathed out (0) or in (1). */
export const breathing = (pose: Pose, breath: number): Pose => ({
  ...pose,
  stretch: (pose.stretch ?? 1) + 0.014 * breath,
  tilt: (pose.tilt ?? 0) + 2 * breath,
});

/** Turned to whom or what she watches. */
export const turned = {
  across: { lean: 1.5, tilt: 3, facing: 1, chin: 0.3 },
  up: { lean: -1, stretch: 1.01, tilt: -9, facing: 1, chin: 1 },
  monkey: { lean: 1, stretch: 1.01, tilt: -5, facing: 1, chin: 0.4 },
  down: { lean: 2.5, tilt: 7, facing: 1, chin: -0.7 },
  giraffe: { lean: 1, stretch: 1.01, tilt: 8, facing: -1, chin: 1 },
} as const satisfies Record<string, Pose>;
