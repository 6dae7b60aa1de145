/** The teacher on her pouf. */
import { type Layer, part, pictures } from '../../../library/index.ts';
import { holdsStick, inLap, type Performance, rigged } from './rig.ts';

const torso = { scale: 0.22 };
// Her body from the hips up, with the arms that rest drawn in: both, the right one (twice), the left one, none.
pictures({
  Symbol28_1: ['_165', -64, -135, torso],
  Symbol29copy: ['_166', -64, -135, torso],
  Symbol30_1: ['_171', -64, -135, torso],
  Symbol31_1: ['_176', -64, -135, torso],
  Symbol32_1: ['_177', -64, -135, torso],
  teacherbody: ['_177', -64, -135, torso],
});

/** She leans about this height. */
export const hips = 45;

const lap = part('teacherLap', -75, 30, { scale: 0.3 });

function torsoFor(performance: Performance) {
  const { left, right } = performance;
  if (!left) return right ? 'Symbol31_1' : 'Symbol28_1';
  if (right) return 'Symbol32_1';
  return holdsStick(performance) ? 'Symbol29copy' : 'Symbol30_1';
}

/** She sits and performs, front to back. Arms without a track are drawn in and can't blend: they must have been at rest before. */
export function sittingQuietly(frames: number, performance: Performance): Layer[] {
  const { front, layer } = rigged(frames, performance, part(torsoFor(performance), 0, hips));
  return [...front, layer('body'), lap, layer('hair')];
}

/** The same with both arms jointed, for whatever may follow a gesture. */
export function sitting(frames: number, { left = { 0: inLap }, right = { 0: inLap }, ...rest }: Performance): Layer[] {
  return sittingQuietly(frames, { ...rest, left, right });
}
