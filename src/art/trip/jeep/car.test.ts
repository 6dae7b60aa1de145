import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { boxOf } from '../../../../tests/seen.ts';
import type { Clip } from '../../../stage/clip.ts';

beforeAll(() => loadScene('trip'));

const inside = (clip: Clip, path: string): Clip => path.split('.').reduce((parent, name) => parent.child(name), clip);

/** How far the middles of two things' boxes lie apart. */
function distance(one: ReturnType<typeof boxOf>, other: ReturnType<typeof boxOf>): number {
  return Math.hypot(one.left + one.right - other.left - other.right, one.top + one.bottom - other.top - other.bottom) / 2;
}

test('the jeep waits until it is sent off, arrives after 14 ticks, and nobody jumps when it starts or parks', () => {
  const { thing: car, wait, begin, notes } = playAlone('car');
  const boxes = (jeep: string, ...riders: string[]) => riders.map((name) => boxOf(inside(car, jeep + name)));
  const driving = () => boxes('c1.c11.c11.', 'baby2', 'jas2', 'liam2', 'bag');
  wait(40);
  const waiting = boxes('c1.', 'baby2', 'jas2', 'liam2', 'bag');
  car.child('c1').goTo(1);
  wait(1);
  const starting = driving();
  car.child('c1').playFrom(1);
  begin();
  wait(14);
  expect(notes).toEqual(['13 cameInFront']);
  const arriving = driving();
  car.goTo(2);
  wait(1);
  const parked = boxes('', 'baby1', 'jas1', 'liam1', 'bag');
  const jumps = (before: typeof parked, after: typeof parked) => before.map((box, index) => distance(box, after[index] ?? box));
  expect(Math.max(...jumps(waiting, starting), ...jumps(arriving, parked))).toBeLessThan(8);
});

test('the thrown banana calls back once and stays where it fell, until the jeep parks again', () => {
  const { thing: car, wait, begin, notes } = playAlone('car');
  const banana = car.child('banana1');
  car.goTo(2);
  wait(1);
  banana.playFrom(1);
  begin();
  wait(100);
  expect(notes).toEqual(['40 bananaThrown']);
  expect(banana.onShow).not.toEqual([]);
  car.goTo(1);
  car.goTo(2);
  wait(50);
  expect(banana.onShow).toEqual([]);
});
