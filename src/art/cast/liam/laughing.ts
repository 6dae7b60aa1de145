import { clip } from '../../../library/index.ts';
import type { Look } from '../../shared/turning-head.ts';
import { holdingBelly, twice } from './joy.ts';
import { lips, sightseeing } from './sightseeing.ts';
import { stance } from './standing.ts';

/** He throws his head back and holds his belly, turned so far. 13 frames. */
export const roaring = (turn: number) =>
  sightseeing({
    eyes: { 0: 'liamLaughingEyes' },
    mouth: { 0: lips('laughing') },
    head: twice<Look>([-2 * turn, turn, 0], [-7 * turn, turn, -1]),
    body: twice(stance(0, 0.97), stance(-1.2 * turn, 1.015)),
    left: holdingBelly.left,
    right: holdingBelly.right,
  });

clip('Mc_Liamlaugh', { frames: 13, layers: roaring(-1) });
