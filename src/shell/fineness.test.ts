/*
 * Feeds Fineness a minute of pictures, 1440 at 24 a second, and checks which patterns of lateness
 * make it coarser.
 */
import { expect, test } from 'vitest';
import { Fineness } from './fineness.ts';

/** How fine the game is drawn after a minute in which every so manieth picture is late. */
function afterAMinute(isLate: (picture: number) => boolean): number {
  const fineness = new Fineness();
  for (let picture = 0; picture < 1440; picture++) fineness.drawn(isLate(picture));
  return fineness.value;
}

test('only a device that keeps falling behind gets a coarser picture', () => {
  expect(afterAMinute((picture) => picture < 20)).toBe(1);
  expect(afterAMinute((picture) => picture % 4 === 0)).toBe(1);
  // Each pair adds 2 and takes 1, so the count creeps up to 48 again and again; two steps already
  // give 0.49.
  expect(afterAMinute((picture) => picture % 2 === 0)).toBeLessThan(0.5);
});

test('a device that was busy for a while gets its fine picture back; a slow one is seldom tried', () => {
  expect(afterAMinute((picture) => picture < 60)).toBe(1);
  const slow = new Fineness();
  let late = 0;
  for (let picture = 0; picture < 10 * 1440; picture++) {
    const isLate = slow.value > 0.5;
    if (isLate) late++;
    slow.drawn(isLate);
  }
  // The first two steps down cost 24 late pictures each; five trials, after 240, 480, 960, 1920
  // and 3840 pictures in time, cost 24 more each: 168 in all.
  expect(late).toBeLessThan(200);
});
