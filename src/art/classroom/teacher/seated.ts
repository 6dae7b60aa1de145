/** The teacher on her pouf. */
import { part, pictures } from '../../../library/index.ts';
import { type Hand, inClass, performer } from '../../cast/teacher/person.ts';
import { hips, inLap, seated, torso } from '../../cast/teacher/seated.ts';
import type { Track } from '../../shared/motions.ts';

// Her body from the hips up, with the arms that rest drawn in: both, the right one (twice), the left one, none.
pictures({
  Symbol28_1: ['_165', -64, -135, torso],
  Symbol29copy: ['_166', -64, -135, torso],
  Symbol30_1: ['_171', -64, -135, torso],
  Symbol31_1: ['_176', -64, -135, torso],
  Symbol32_1: ['_177', -64, -135, torso],
});

const her = performer(seated(inClass, { body: part('Symbol32_1', 0, hips), lap: part('teacherLap', -75, 30, { scale: 0.3 }) }));
export type Acting = Parameters<typeof her>[0];
export type Bearing = Acting['poses'][number];

const halfWayOut: Hand = [56, 27, 58, 'opening'];

/** Between her lap and a gesture at her side a hand swings out on an arc, and opens on the way. */
function onArcs(track: Track<Hand> = { 0: inLap }): Track<Hand> {
  const keys = Object.entries(track).map(([frame, hand]) => [Number(frame), hand] as const);
  const between = keys.flatMap(([from, before], index) => {
    const [to, after] = keys[index + 1] ?? [from, before];
    const swings = [before, after].includes(inLap) && Math.max(before[0], after[0]) > halfWayOut[0];
    return swings ? [[Math.round(from + (to - from) * (before === inLap ? 0.45 : 0.55)), halfWayOut]] : [];
  });
  return { ...Object.fromEntries(between), ...track };
}

/** Her layers as she sits and performs, front to back. */
export const sitting = ({ left, right, ...acting }: Acting) => her({ ...acting, left: onArcs(left), right: onArcs(right) });

/** The same with those arms that have no track drawn into her body: they must have been at rest before. */
export function sittingQuietly({ pieces, ...acting }: Acting) {
  const armsDrawnIn = (['left', 'right'] as const).filter((side) => !acting[side]);
  const withOne = acting.right ? 'Symbol31_1' : pieces ? 'Symbol29copy' : 'Symbol30_1';
  const body = part(armsDrawnIn.length > 1 ? 'Symbol28_1' : withOne, 0, hips);
  return sitting({ ...acting, armsDrawnIn, pieces: { ...pieces, body } });
}

/** With a stick her hand is in front of her cuff. */
export const withStick = { inFront: ['leftHand'], pieces: { leftUpperArm: part('tchr_arm2copy_1') } } as const;
