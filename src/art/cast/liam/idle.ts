import { clip, rest } from '../../../library/index.ts';
import { type Acting, standingStill } from './poses.ts';

/** He breathes, and his head sways: a loop of 27 frames. */
export const breathing: Acting = {
  face: { 13: { turn: 2.2 }, 26: rest },
  body: { 13: { scale: [1, 1.01] }, 26: rest },
};

/** Liam stands and looks at us. */
clip('Mc_Liamnomalcopy', { frames: 27, layers: standingStill.acting(breathing) });
