import { clip, type Layers } from '../../../library/index.ts';
import { actor } from '../rig/actor.ts';
import { holdingBelly, twice } from './joy.ts';
import { liam } from './person.ts';

/** He throws his head back and holds his belly, turned so far. 13 frames. */
export const roaring = (turn: number): Layers =>
  actor(liam)({
    ...holdingBelly,
    head: twice({ tilt: -2 * turn, turn }, { tilt: -7 * turn, turn, nod: -1 }),
    body: twice({ stretch: 0.97 }, { lean: -1.2 * turn, stretch: 1.015 }),
  });

clip('Mc_Liamlaugh', { frames: 13, layers: roaring(-1) });
