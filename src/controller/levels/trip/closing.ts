import type { ClosingCallback } from '../../../library/names/trip/story.ts';
import { showHint } from '../../rules/hints.ts';
import { laugh, pose, type Sequence, type Trip } from './trip.ts';

/** At the exit each child says what she has learnt, and the teacher praises them all. */
export function closingTalk(trip: Trip): Sequence<ClosingCallback> {
  const { children: park } = trip;

  function callOn(child: 't_liam2' | 't_jas1' | 't_baby2'): void {
    pose(trip, { teacher: 'normal' });
    showHint(trip, 'T', child);
  }

  return {
    actions: {
      t_liam2: { press: park.hitLiam, done: () => pose(trip, { liam: 'diff_kinds', teacher: 'normal' }) },
      t_jas1: { press: park.hitJas, done: () => pose(trip, { jas: 'diff_places', teacher: 'normal' }) },
      t_baby2: { press: park.hitBaby, done: () => pose(trip, { baby: 'useful_things', teacher: 'normal' }) },
    },
    story: {
      watLearntToday: () => callOn('t_liam2'),
      diffKindsOfAnimals: () => pose(trip, { liam: 'normal', teacher: 'good' }),
      teacherGood: () => callOn('t_jas1'),
      diffPlaces() {
        pose(trip, { jas: 'normal' });
        callOn('t_baby2');
      },
      giveThings: () => pose(trip, { baby: 'normal', teacher: 'u_r_star' }),
      allRStars: () => laugh(trip, { children: 'laugh', baby: 'end_laugh', teacher: 'normal' }, () => trip.navigate('levelUp')),
    },
  };
}
