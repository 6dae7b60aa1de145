/** How Liam acts on his feet. */
import { bone, type Change, figure, part } from '../../../library/index.ts';
import { mapTrack, stretchedTo, type Track } from '../../shared/motions.ts';
import './person.ts';
import { type Acting, standing } from './poses.ts';

/** His layers. Whatever his body does, his hands go along. */
export const acts = (acting: Acting) => standing.acting({ handsRide: true, ...acting });

const soles = 109.8;

/** A keyframe of his body: how far it leans to our right, in degrees; how tall it is stretched; how high it is off the ground. */
export const stance = (lean: number, stretch = 1, height = 0): Change => ({
  y: soles - height,
  skew: [lean, 0],
  scale: stretchedTo(stretch),
});

/** The same with legs of their own, which swing outwards from his hips by so many degrees. */
export function straddles(acting: Acting, spread: Track<number>) {
  const trunk = part('liamTrunk', 4, soles);
  const leg = (id: 'liamLeftLeg' | 'liamRightLeg', x: number, turn: number) =>
    part(id, x, 43.8, { scale: 0.297, about: [50.5, 45.5], turn });
  const { left, right } = figure(
    { trunk, left: leg('liamLeftLeg', -8.5, 2), right: leg('liamRightLeg', 16.5, -2) },
    { left: 'trunk', right: 'trunk' },
  ).smooth({
    trunk: acting.body,
    left: mapTrack(spread, (degrees) => ({ turn: 2 + degrees })),
    right: mapTrack(spread, (degrees) => ({ turn: -2 - degrees })),
  });
  const above = standing.wearing(trunk).acting({ handsRide: true, ...acting });
  bone('body', above.body, left, right);
  return [above, left, right] as const;
}

/** A keyframe of a hand. One that he holds out to us is larger. */
export const hand = (x: number, y: number, turn: number, scale = 1) => ({ x, y, turn, scale });
