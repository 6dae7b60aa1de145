/*
 * Plays `car` alone and judges it by where its parts are. The first test compares the riders'
 * places on the stage before and after one drawing of the jeep replaces another; the second
 * follows the heights that `jeepBraking` sets.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import type { Clip } from '../../../stage/clip.ts';

beforeAll(() => loadScene('trip'));

const inside = (clip: Clip, path: string): Clip => path.split('.').reduce((parent, name) => parent.child(name), clip);

test('the jeep waits until it is sent off, arrives after 14 ticks, and nobody jumps when it starts or parks', () => {
  const { thing: car, wait, begin, notes } = playAlone('car');
  const seats = (jeep: string, ...riders: string[]) => riders.map((name) => inside(car, jeep + name).toStage({ x: 0, y: 0 }));
  const driving = () => seats('c1.c11.c11.', 'baby2', 'jas2', 'liam2', 'bag');
  wait(40);
  const waiting = seats('c1.', 'baby2', 'jas2', 'liam2', 'bag');
  // Held on the first driving frame, so the start is measured before the jeep moves.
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
  const parked = seats('', 'baby1', 'jas1', 'liam1', 'bag');
  const jumps = (before: typeof parked, after: typeof parked) =>
    before.map(({ x, y }, index) => Math.hypot(x - (after[index]?.x ?? 0), y - (after[index]?.y ?? 0)));
  expect(Math.max(...jumps(waiting, starting), ...jumps(arriving, parked))).toBeLessThan(8);
});

test('at each stop the body dips over its wheels, and comes to rest exactly where things are handed over', () => {
  const state: Record<string, unknown> = {};
  const { thing: car, wait } = playAlone('car', () => state);
  state.currentStep = { child: () => car };
  const heights = () => ['front', 'baby1', 'liam1'].map((name) => car.child(name).y);
  const atRest = heights();
  for (let stop = 0; stop < 2; stop++) {
    // Passing through frame 1 takes the parked page away, so the braking begins anew.
    car.goTo(1);
    car.goTo(2);
    wait(1);
    expect(car.child('front').y - (atRest[0] ?? 0)).toBeLessThan(5);
    wait(3);
    expect(heights().map((y, index) => y - (atRest[index] ?? 0) > 4)).toEqual([true, true, true]);
    wait(13);
    // Exact equality, twice over, shows that no remainder builds up from stop to stop.
    expect(heights()).toEqual(atRest);
  }
});
