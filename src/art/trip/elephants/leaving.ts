import { type Acting, acting } from '../../cast/elephant/pose.ts';
import { trunks } from '../../cast/elephant/trunk.ts';
import { travel } from '../../shared/gait.ts';

/** The frame at which they begin to turn round. */
const turns = 10;

/** An elephant waves her trunk at the children, turns round by way of facing us, and walks off: so far, by a frame. */
export function leaving(distance: number, turnedBy: number, goneBy: number): Acting {
  const facingUs = (turns + turnedBy) / 2;
  const way = travel(turns + 2, goneBy, { starting: turnedBy - turns + 4 });
  const farewell = acting({
    3: { trunk: [0.95, 28, 30, 40, 70, 110] },
    // no higher than her cheek: above it is Liam's caption
    7: { trunk: [0.95, 26, 40, 90, 160, 200], mouth: 0.95, nod: -6, ears: 10, tail: 40 },
    [turns]: { turned: 0, trunk: [1, 26, 42, 84, 125, 105] },
    13: { trunk: [0.98, 28, 46, 96, 160, 200], mouth: 0.95, nod: -5 },
    [facingUs]: { trunk: [0.9, 0, 0, 0, 6, 16], mouth: 0.7, nod: 0 },
    [facingUs + 2]: { trunk: [0.92, 4, -2, -10, -18, -20] },
    [turnedBy]: { turned: 1, mouth: 0.6, ears: 0, tail: 0 },
    [turnedBy + 3]: { trunk: trunks.hanging },
  });
  return (frame) => ({ ...farewell(frame), x: -distance * way(frame) });
}
