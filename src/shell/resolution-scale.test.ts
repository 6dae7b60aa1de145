/*
 * Feeds ResolutionScale with late and punctual frames, 1440 to the minute, and checks when the
 * scale drops, recovers and is retried.
 */
import { expect, test } from 'vitest';
import { ResolutionScale } from './resolution-scale.ts';

/** The scale after a minute in which the given frames are late. */
function afterAMinute(isLate: (frame: number) => boolean): number {
  const scale = new ResolutionScale();
  for (let frame = 0; frame < 1440; frame++) scale.frameDrawn(isLate(frame));
  return scale.value;
}

test('only a device that keeps falling behind gets a lower resolution', () => {
  // Twenty late frames give a lag of 40, below the 48 that lowers the resolution. One late frame
  // in four adds 2 and loses 3, so lag never builds up; one in two gains 1 per pair.
  expect(afterAMinute((frame) => frame < 20)).toBe(1);
  expect(afterAMinute((frame) => frame % 4 === 0)).toBe(1);
  expect(afterAMinute((frame) => frame % 2 === 0)).toBeLessThan(0.5);
});

test('a device that was busy for a while gets its full resolution back; a slow one is seldom retried', () => {
  // Sixty late frames cost two steps, which come back after 240 and then 480 punctual frames, well
  // within the minute.
  expect(afterAMinute((frame) => frame < 60)).toBe(1);
  const slow = new ResolutionScale();
  let late = 0;
  for (let frame = 0; frame < 10 * 1440; frame++) {
    const isLate = slow.value > 0.5;
    if (isLate) late++;
    slow.frameDrawn(isLate);
  }
  // Two steps down take 48 late frames. Retries after 240, 480, 960, 1920 and 3840 frames cost 24
  // each, 168 in all; the next wait of 7680 outlasts the test.
  expect(late).toBeLessThan(200);
});
