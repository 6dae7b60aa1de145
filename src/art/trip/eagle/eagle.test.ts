/*
 * Plays the flying and the perched eagle beside the parked jeep. One test compares pictures and
 * matrices where one eagle takes over from the other; the second follows a whole visit by its
 * position and its logged notes.
 */
import { beforeAll, expect, test } from 'vitest';
import { parkedJeep } from '../../../../tests/parked-jeep.ts';
import { loadScene } from '../../../../tests/play-alone.ts';
import { boxOf, findAll } from '../../../../tools/player/seen.ts';
import type { Thing } from '../../../stage/thing.ts';

beforeAll(() => loadScene('trip'));

function inThePark() {
  const played = parkedJeep();
  return { ...played, flying: played.level.child('eagle'), perched: played.level.child('eagle1') };
}

/** Which of its pictures are seen, and where. */
const look = (eagle: Thing) =>
  ['_510', '_511', '_512', '_513', '_514', '_515', '_516'].map((id) =>
    findAll(eagle, id).map(({ stageMatrix }) => stageMatrix.map((value) => value.toFixed(2).replace('-0.00', '0.00'))),
  );

test('it lands and takes off in just the pose with which the perched one begins', () => {
  const { flying, perched, wait } = inThePark();
  flying.playFrom('come_in');
  wait(40);
  // A picture that isn't seen gives an empty list, so the comparison also covers which pictures
  // are shown.
  const landed = look(flying);
  perched.playFrom(0);
  expect(look(perched)).toEqual(landed);
  // No tick passes before the look, so this is the very first frame of the take-off.
  flying.playFrom('go_out');
  expect(look(flying)).toEqual(landed);
});

test('it comes from beyond the stage and leaves it, with its sounds and callbacks', () => {
  const { flying, wait, notes } = inThePark();
  flying.playFrom('come_in');
  expect(boxOf(flying).left).toBeGreaterThan(800);
  // Landing ends at tick 40; the ten spare ticks show that it then waits quietly.
  wait(50);
  flying.playFrom('go_out');
  wait(20);
  expect(boxOf(flying).bottom).toBeLessThan(0);
  wait(9);
  expect(notes.filter((note) => note.includes('eagle'))).toEqual([
    '0 eagleFlySound',
    '12 eagleSound',
    '40 no eagleSound',
    '40 no eagleFlySound',
    '40 eagleCame',
    '50 eagleSound',
    '50 eagleFlySound',
    '70 no eagleSound',
    '70 eagleGone',
  ]);
  // Having gone, it is back on its first frame, ready for another visit.
  expect(flying.currentFrame).toBe(0);
});
