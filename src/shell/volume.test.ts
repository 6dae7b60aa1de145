/*
 * Checks that the lowest volume wins, while muting depends on which silencers are active.
 */
import { expect, test } from 'vitest';
import type { Silencer } from '../controller/page.ts';
import { masterVolume } from './volume.ts';

// `ad` with `setting` gives min(0.001, 0.0001) = 0.0001, still muted.
test.each<[Silencer[], number, boolean]>([
  [[], 1, false],
  [['setting'], 0.0001, false],
  [['portrait', 'pause'], 0.0001, false],
  [['hidden', 'pause'], 0.0001, true],
  [['ad'], 0.001, true],
  [['ad', 'setting'], 0.0001, true],
])('%j want silence: volume %d, muted %j', (silencers, volume, muted) => {
  // Each call returns a new object, so `toBe` would fail.
  expect(masterVolume(new Set(silencers))).toEqual({ volume, muted });
});
