/*
 * Samples the patch's alpha as the flash plays, counting nothing shown as 0.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';

beforeAll(() => loadScene('classroom'));

test('the flash hides the stage before the level changes, stays, and clears by itself from ani1', () => {
  const { thing, wait } = playAlone('tran_anime');
  const alphaAfter = (ticks: number) => {
    wait(ticks);
    return thing.onShow[0]?.transform.alpha ?? 0;
  };
  expect(alphaAfter(5)).toBe(0);
  thing.playFrom(1);
  // Frame 4 is halfway from 1 to 7, hence 0.5; the stop on frame 8 then holds 1.
  expect([3, 3, 60].map(alphaAfter)).toEqual([0.5, 1, 1]);
  thing.playFrom('ani1');
  // Five ticks after frame 9 comes 14, halfway from 11 to 17.
  expect([0, 5, 5, 5].map(alphaAfter)).toEqual([1, 0.5, 0, 0]);
  expect(thing.currentFrame).toBe(0);
});
