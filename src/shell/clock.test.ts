/*
 * Drives a Clock by hand through a stubbed animation frame and adds up the ticks it hands out, of
 * which 24 make a second.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Clock } from './clock.ts';

afterEach(() => vi.unstubAllGlobals());

test('the game keeps time: a short stall is caught up with, a long one is not', () => {
  let frame = (_now: number) => {};
  vi.stubGlobal('requestAnimationFrame', (next: typeof frame) => {
    frame = next;
  });
  vi.stubGlobal('performance', { now: () => 0 });
  let now = 0;
  let ticks = 0;
  new Clock().fnStartAnimation((due) => {
    ticks += due;
  });
  /** Lets animation frames come, so many milliseconds apart, and returns the ticks that went by. */
  const after = (...gaps: number[]) => {
    const before = ticks;
    for (const gap of gaps) {
      now += gap;
      frame(now);
    }
    return ticks - before;
  };
  const frames = (milliseconds: number) => new Array<number>(milliseconds / 20).fill(20);
  expect(after(...frames(1000), 1)).toBe(24);
  // The 100 ms gap is worth 2.4 ticks; with about 0.6 left over from the short frames it just
  // reaches the cap of three, so nothing is lost.
  expect(after(...frames(900), 100)).toBe(24);
  expect(after(10_000)).toBe(3);
  expect(after(...frames(1000), 1)).toBe(24);
});
