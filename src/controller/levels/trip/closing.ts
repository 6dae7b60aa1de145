import type { ClosingCallback } from '../../../library/story/trip.ts';
import { showHint } from '../../rules/hints.ts';
import { laugh, listening, pose, type Sequence, type Trip, turnedTo } from './trip.ts';

/** At the exit each child says what she has learnt, and the teacher praises them all. */
export function closingTalk(trip: Trip): Sequence<ClosingCallback> {
  const { children: park } = trip;

  /** The other two turn to whoever is asked. The teacher waits for the player. */
  function callOn(child: 'liam' | 'jas' | 'rilou', hint: 't_liam2' | 't_jas1' | 't_baby2'): void {
    pose(trip, { children: 'normal', ...turnedTo[child], teacher: 'normal' });
    showHint(trip, 'T', hint);
  }

  return {
    actions: {
      t_liam2: { press: park.hitLiam, done: () => pose(trip, { ...turnedTo.liam, liam: 'diff_kinds' }) },
      t_jas1: { press: park.hitJas, done: () => pose(trip, { ...turnedTo.jas, jas: 'diff_places' }) },
      t_baby2: { press: park.hitBaby, done: () => pose(trip, { ...turnedTo.rilou, baby: 'useful_things' }) },
    },
    story: {
      watLearntToday: () => callOn('liam', 't_liam2'),
      diffKindsOfAnimals: () => pose(trip, { ...listening, teacher: 'good' }),
      teacherGood: () => callOn('jas', 't_jas1'),
      diffPlaces: () => callOn('rilou', 't_baby2'),
      giveThings: () => pose(trip, { ...listening, teacher: 'u_r_star' }),
      allRStars: () => laugh(trip, { children: 'laugh', baby: 'end_laugh', teacher: 'laugh' }, () => trip.navigate('levelUp')),
    },
  };
}
