/*
 * Plays the knocking clip alone against a small game state and compares the sounds it starts, each
 * noted with its time.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';

beforeAll(() => loadScene('classroom'));

function knocking() {
  const state = { knockStart: true };
  const knock = playAlone('knock', () => state);
  knock.wait(5);
  knock.begin();
  knock.thing.playFrom(2);
  return { ...knock, state };
}

test('a knock sounds at each pass', () => {
  const { wait, notes } = knocking();
  wait(120);
  // Frame 60 jumps back to 2, a pass of 58 frames: 115 - 57.
  expect(notes).toEqual(['0 knockSound', '57 knockSound', '115 knockSound']);
});

test('no knock sounds once the door is open', () => {
  // Both have already knocked once before either is silenced.
  const [unwanted, blank] = [knocking(), knocking()];
  unwanted.state.knockStart = false;
  blank.thing.goTo('blank');
  for (const { wait, notes } of [unwanted, blank]) {
    wait(120);
    expect(notes).toEqual(['0 knockSound']);
  }
});
