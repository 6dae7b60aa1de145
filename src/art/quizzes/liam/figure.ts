/** What Liam's clips in the quizzes have in common. They are seen mirrored: the cards lie on his `left`, towards −x. */
import { type Change, part } from '../../../library/index.ts';
import { type Acting, standing } from '../../cast/liam/poses.ts';
import { type CaptionTiming, caption } from '../../shared/motions.ts';

/** His layers. Whatever his body does, his hands go along. */
export const acts = (acting: Acting) => standing.acting({ handsRide: true, ...acting });

const SOLES = 109.8;

/** A keyframe of his body: how far it leans from the cards, in degrees; how tall it is stretched; how high it is off the ground. */
export const stance = (lean: number, stretch = 1, height = 0): Change => ({
  y: SOLES - height,
  skew: [lean, 0],
  scale: [1 + (1 - stretch) * 0.6, stretch],
});

/** A keyframe of a hand. One that he holds out to us is larger. */
export const hand = (x: number, y: number, turn: number, scale = 1) => ({ x, y, turn, scale });

/** A caption of `TESTTESTALL`, which grows out of his hair. */
export const captioned = (line: number, timing: CaptionTiming, shown = { x: -8, y: -156, scale: 0.7 }) =>
  caption(part('TESTTESTALL', -20, -120, { scale: 0.108, pose: line }), timing, shown);
