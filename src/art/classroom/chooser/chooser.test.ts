/*
 * Plays the lesson chooser alone and checks, with its buttons open and then done, that their drawn
 * edges leave a gap.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';

beforeAll(() => loadScene('classroom'));

test.each([
  ['open', 0],
  ['done', 1],
])('%s lesson buttons stand apart: pets, farm, wild', (_, frame) => {
  const { thing: chooser, wait } = playAlone('mc_hudstep2');
  wait(1);
  let edge = -Infinity;
  // From left to right: toy3 at x -119, toy2 at -32, toy1 at 55.
  for (const name of ['toy3', 'toy2', 'toy1']) {
    const button = chooser.child(name);
    button.goTo(frame);
    wait(1);
    const { left, right } = button.bounds(button.transform.matrix);
    expect(left, name).toBeGreaterThan(edge + 4);
    edge = right;
  }
});
