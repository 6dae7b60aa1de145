/*
 * Counts the wake locks held while fake time passes between two presses, to show that each press
 * holds a lock of its own for five minutes.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { keepScreenOn } from './screen-on.ts';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('the screen stays on until five minutes after the last press', async () => {
  vi.useFakeTimers();
  let press = () => {};
  let locks = 0;
  const request = async () => {
    locks++;
    return { release: () => locks-- };
  };
  vi.stubGlobal('addEventListener', (_: string, act: () => void) => {
    press = act;
  });
  vi.stubGlobal('navigator', { wakeLock: { request } });
  keepScreenOn();
  press();
  // The async form also lets the awaited lock request settle, without which no release timer would
  // be set.
  await vi.advanceTimersByTimeAsync(4 * 60_000);
  press();
  await vi.advanceTimersByTimeAsync(4 * 60_000);
  // The first lock went at minute five; the second, taken at minute four, lasts until minute nine.
  expect(locks).toBe(1);
  await vi.advanceTimersByTimeAsync(60_000);
  expect(locks).toBe(0);
});
