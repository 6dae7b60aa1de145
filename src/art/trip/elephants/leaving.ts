import { type Acting, acting } from '../../cast/elephant/pose.ts';
import { trunks } from '../../cast/elephant/trunk.ts';
import { travel } from '../../shared/gait.ts';

/** The frame at which they begin to turn round. */
const TURNS = 10;

/** An elephant waves her trunk at the children, turns round by way of facing us, and walks off: so far, by a frame. */
export function leaving(distance: number, turnedBy: number, goneBy: number): Acting {
  const facingUs = (TURNS + turnedBy) / 2;
  const way = travel(TURNS + 2, goneBy, { starting: turnedBy - TURNS + 4 });
  const farewell = acting({
    3: { trunk: trunks.swinging },
    7: { trunk: trunks.raised, mouth: 0.95, nod: -9, ears: 10, tail: 40 },
    [TURNS]: { turned: 0 },
    13: { trunk: [1.1, 50, 80, 120, 165, 195], mouth: 0.95, nod: -7 },
    [facingUs]: { trunk: [0.9, 0, 0, 0, 6, 16], mouth: 0.7, nod: 0 },
    [facingUs + 2]: { trunk: [0.92, 4, -2, -10, -18, -20] },
    [turnedBy]: { turned: 1, mouth: 0.6, ears: 0, tail: 0 },
    [turnedBy + 3]: { trunk: trunks.hanging },
  });
  return (frame) => ({ ...farewell(frame), x: -distance * way(frame) });
}
