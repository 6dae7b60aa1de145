/** How Liam laughs and claps, seated or standing: loops of 13 frames. */
import { inTurn, thereAndBack } from '../../shared/motions.ts';
import { both } from '../rig/pose.ts';
import { handsInFront, raisedArms } from './hands.ts';

export const quick = thereAndBack(0, 6, 12);

/** Two bounces a pass. */
export const twice = <const Down, const Up>(down: Down, up: Up) => ({ 0: down, ...inTurn(0, 4, 3, up, down) });

/** He holds his belly and shakes. */
export const holdingBelly = {
  eyes: { 0: 'laughing' },
  mouth: { 0: 'laughing' },
  head: quick({ tilt: 3, nod: 0.4 }, { tilt: 9, nod: -0.4 }),
  body: twice({ lean: 1, stretch: 0.975 }, { lean: 2, stretch: 1.02 }),
  shoulders: twice(0, 3),
  ...both(twice([24, 33, -70], [24, 28, -76])),
} as const;

/** Big, slow claps: his hands fly wide open, and meet at frame 6. */
export const clapping = {
  head: quick({ tilt: 0.5 }, { tilt: 4 }),
  body: quick({ stretch: 1.025 }, { stretch: 0.98 }),
  ...both({
    0: [49, 2, 142, 'open', 1.15],
    2: [47, 3, 146, 'open', 1.15],
    4: [35, 5, 170, 'edgeOn', 1.15],
    5: [10, 10, 184, 'edgeOn', 1.15],
    6: [5.5, 11, 188, 'edgeOn', 1.15],
    7: [5.5, 11, 188, 'edgeOn', 1.15],
    8: [10, 10, 184, 'edgeOn', 1.15],
    9: [35, 5, 168, 'edgeOn', 1.15],
    10: [43, 4, 154, 'open', 1.15],
    12: [49, 2, 142, 'open', 1.15],
  }),
  elbows: 0.15,
  inFront: handsInFront,
  pieces: raisedArms,
};
