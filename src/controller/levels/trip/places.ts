/** Where the four can be: at each place a character is another child of the jeep, and its thought bubble comes along. */

import type { Letter } from '../../../library/names/state.ts';
import { blank, childrenOf } from '../../clips.ts';
import { current, standAt } from '../../rules/characters.ts';
import type { Trip } from './trip.ts';

/** The last puff of the bubbles that move. */
const bubbles = {
  babyInJeep: { x: 291.5, y: 252.2, scaleX: 1 },
  babyByElephant: { x: 589.65, y: 251.45, scaleX: -1 },
  teacherInJeep: { x: 491.3, y: 248.65, scaleX: 1 },
  teacherAtPond: { x: 580, y: 171.95, scaleX: -1 },
};

/** In the jeep while it waits far off, at the gate. */
export function sitInFarJeep({ state, children: park }: Trip): void {
  const { teacher2, baby2, jas2, liam2 } = childrenOf(park.car.child('c1'));
  Object.assign(state, { currentTeacher: teacher2, currentBaby: baby2, currentJas: jas2, currentLiam: liam2 });
}

export function seatChildren(trip: Trip): void {
  const { baby1, jas1, liam1 } = childrenOf(trip.children.car);
  standAt(trip, 'H', baby1, 'normal', bubbles.babyInJeep);
  standAt(trip, 'J', jas1, 'normal');
  standAt(trip, 'L', liam1, 'normal');
}

export function seatEverybody(trip: Trip): void {
  seatChildren(trip);
  standAt(trip, 'T', trip.children.car.child('teacher1'), 'normal', bubbles.teacherInJeep);
}

export function babyToElephant(trip: Trip): void {
  standAt(trip, 'H', trip.children.car.child('baby3'), 'normal', bubbles.babyByElephant);
}

export function friendsToElephant(trip: Trip): void {
  const { jas3, liam3 } = childrenOf(trip.children.car);
  standAt(trip, 'J', jas3, 'normal');
  standAt(trip, 'L', liam3, 'normal');
}

export function everybodyToPond(trip: Trip): void {
  const { teacher3, baby4, jas4, liam4 } = childrenOf(trip.children.car);
  standAt(trip, 'T', teacher3, 'normal', bubbles.teacherAtPond);
  standAt(trip, 'H', baby4, 'look_frog');
  standAt(trip, 'J', jas4, 'look_frog');
  standAt(trip, 'L', liam4, 'look_frog');
}

/** The start of a carry of people: they are gone from where they were. */
export const lifting = ({ state }: Trip, ...who: Letter[]) => ({
  leaves: true,
  taken: () => blank(...who.flatMap((letter) => current(state, letter) ?? [])),
});
