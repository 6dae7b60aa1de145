import { type Acting, acting } from '../../cast/elephant/pose.ts';
import { trunks } from '../../cast/elephant/trunk.ts';
import { travel } from '../../shared/gait.ts';

/** An elephant turns round, by way of facing us, and walks off with her trunk raised in farewell: so far, by a frame. */
export function leaving(distance: number, turnedBy: number, goneBy: number): Acting {
  const half = turnedBy / 2;
  const way = travel(2, goneBy, { starting: turnedBy + 6 });
  const farewell = acting({
    [half - 4]: { trunk: trunks.hanging, ears: 10 },
    [half]: { trunk: [0.9, 0, 0, 0, 0, 0], mouth: 0.3 },
    [half + 1]: { trunk: [0.9, 2, 0, -2, -4, -4] },
    [turnedBy]: { turned: 1, trunk: trunks.swinging, mouth: 0.55, nod: 0, ears: 0 },
    [turnedBy + 8]: { trunk: trunks.raised, mouth: 0.9, nod: -8 },
  });
  return (frame) => ({ ...farewell(frame), x: -distance * way(frame) });
}
