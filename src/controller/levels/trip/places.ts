/** Where the four can be: at each place a character is another child of the jeep, and its thought bubble comes along. */

import type { Letter } from '../../../library/state.ts';
import type { Clip } from '../../../stage/clip.ts';
import { blank, childrenOf } from '../../clips.ts';
import type { Glide } from '../../context.ts';
import { bubbleOf, current, letters, standAt } from '../../rules/characters.ts';
import { settling } from '../../rules/drag.ts';
import type { Trip } from './trip.ts';

/** The last puff of the bubbles that move: beside the thinker's head, on the side where the cloud hides no face. */
const bubbles = {
  babyInJeep: { x: 270, y: 258, scaleX: 1 },
  babyByElephant: { x: 636, y: 338, scaleX: -1 },
  babyAmongFriends: { x: 572, y: 281, scaleX: 1 },
  teacherInJeep: { x: 518, y: 262, scaleX: 1 },
  teacherAloneInJeep: { x: 450, y: 211, scaleX: -1 },
  teacherAtPond: { x: 616, y: 156, scaleX: -1 },
};

/** Somebody stays, but what is around has changed, and the bubble needs another place. */
function moveBubble(trip: Trip, letter: Letter, place: keyof typeof bubbles): void {
  Object.assign(bubbleOf(trip, letter) ?? {}, bubbles[place]);
}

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
  moveBubble(trip, 'T', 'teacherInJeep');
}

export function seatEverybody(trip: Trip): void {
  seatChildren(trip);
  standAt(trip, 'T', trip.children.car.child('teacher1'), 'normal');
}

export function babyToElephant(trip: Trip): void {
  standAt(trip, 'H', trip.children.car.child('baby3'), 'normal', bubbles.babyByElephant);
}

export function friendsToElephant(trip: Trip): void {
  const { jas3, liam3 } = childrenOf(trip.children.car);
  standAt(trip, 'J', jas3, 'normal');
  standAt(trip, 'L', liam3, 'normal');
  moveBubble(trip, 'H', 'babyAmongFriends');
  moveBubble(trip, 'T', 'teacherAloneInJeep');
}

export function everybodyToPond(trip: Trip): void {
  const { teacher3, baby4, jas4, liam4 } = childrenOf(trip.children.car);
  standAt(trip, 'T', teacher3, 'normal_frog', bubbles.teacherAtPond);
  standAt(trip, 'H', baby4, 'look_frog');
  standAt(trip, 'J', jas4, 'look_frog');
  standAt(trip, 'L', liam4, 'look_frog');
}

/** The start of a carry of people: they are gone from where they were. */
export const lifting = ({ state }: Trip, ...who: Letter[]) => ({
  leaves: true,
  taken: () => blank(...who.flatMap((letter) => current(state, letter) ?? [])),
});

/**
 * The end of that carry: they glide to their places, where they move on from the poses in which they were carried. In `carried`
 * each has the name of her letter.
 */
export const settlingDown = (trip: Trip, carried: Clip, glidesTo: Glide, arrive: () => void) =>
  settling(trip, glidesTo, () => {
    arrive();
    for (const letter of letters) {
      const before = carried.find(letter) as Clip | undefined;
      if (!before) continue;
      current(trip.state, letter)?.blendFrom(before);
      // it would go on to move the face that is seen until its laughter ends
      before.stop();
    }
  });
