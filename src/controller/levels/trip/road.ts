/** The scenery of the drive. Trees, meadow and gate go in step with the road loop; its verges and the ponds play by themselves. */
import { childrenOf } from '../../clips.ts';
import type { Trip } from './trip.ts';

/** The road's frame at which the jeep waits behind the gate. */
const startFrame = 10;

function movingParts({ children: { bg1 } }: Trip) {
  const { g1, g2 } = childrenOf(bg1.child('ground'));
  return [bg1, g1, g2];
}

function showGates({ children: { bg1 } }: Trip, visible: boolean): void {
  for (const name of ['gate1', 'gate2', 'gate11', 'gate22'] as const) bg1.child(name).visible = visible;
}

/** The road stands at the gate of the park. */
export function placeRoad(trip: Trip): void {
  const { bg1 } = trip.children;
  bg1.goTo(startFrame);
  bg1.child('ground').goTo('other');
  bg1.child('ground').child('g1').goTo(0);
  showGates(trip, true);
}

export function startRoad(trip: Trip): void {
  for (const clip of movingParts(trip)) clip.play();
}

export function stopRoad(trip: Trip): void {
  for (const clip of movingParts(trip)) clip.stop();
}

/** A lap begins: the gate is left behind, and on the way to the frog the ponds come. The road loop changes its trees by itself. */
export function beginLap(trip: Trip): void {
  const { state, children } = trip;
  showGates(trip, false);
  if (state.currentAnimal === children.frog && state.loopCntG === 1) children.bg1.child('ground').goTo('frog');
}
