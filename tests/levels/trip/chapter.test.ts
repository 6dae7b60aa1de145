/*
 * Compares the ids of all pictures that the two close-up screens use with those packed from the
 * trip's roots, and expects none to be missing.
 */
import { expect, test } from 'vitest';
import { contents } from '../../../src/controller/contents.ts';
import { greatestScales } from '../../../tools/assets/placements.ts';
import { picturesIn } from '../../../tools/offscreen.ts';
import { loadScene } from '../../play-alone.ts';

test("the close-ups' pictures are packed with the trip, although no clip of the level places them", async () => {
  await loadScene('trip');
  const trip = contents.find(({ name }) => name === 'Level9');
  const packed = greatestScales(trip?.roots ?? []);
  const needed = ['LiamZoomScreen', 'RilouZoomScreen'].flatMap((screen) => [...picturesIn(screen)]);
  // Two known ids show that the search found something, since an empty list would lack nothing.
  expect(needed).toEqual(expect.arrayContaining(['_521', '_527']));
  expect([trip?.chapter, needed.filter((id) => !packed.has(id))]).toEqual(['trip', []]);
});
