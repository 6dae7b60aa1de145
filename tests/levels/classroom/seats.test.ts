/*
 * Follows each of the four from the door over the finger to the seat. A watcher notes at each tick
 * which of the three clips is seen and how high its top is, then the notes are searched for gaps,
 * doubles and jumps.
 */
import { beforeAll, expect, test } from 'vitest';
import { isOnScreen } from '../../../tools/player/eyes.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { boxOf } from '../../../tools/player/seen.ts';

beforeAll(() => Player.load());

test.each([
  ['jas1', 'Djas', 'jas2'],
  ['baby1', 'Dbaby', 'baby2'],
  ['liam1', 'Dliam', 'liam2'],
  ['teacher1', 'Dteacher', 'teacher2'],
])('%s is in one place at a time on the way to the seat, and sits down without a jump', (...places) => {
  const child = Player.at(2);
  const way: { seen: string; top: number }[] = [];
  child.watch(() => {
    const seen = places.map((name) => child.find(name)).filter((clip) => clip.isInSight && isOnScreen(clip));
    // With nobody in sight the top is Infinity, so vanishing just before sitting down fails the
    // last check as well.
    way.push({ seen: seen.map((clip) => clip.instanceName).join(' '), top: Math.min(...seen.map((clip) => boxOf(clip).top)) });
  });
  playThrough(child, { until: () => child.find(places[2]).isInSight });
  child.wait(1);
  // Empty ticks are dropped, but whoever reappears after one counts again and spoils the expected
  // three.
  const steps = way.filter(({ seen }, tick) => seen && seen !== way[tick - 1]?.seen);
  expect(steps.map(({ seen }) => seen)).toEqual(places);
  const landed = way.findIndex(({ seen }) => seen === places[2]);
  expect(Math.abs((way[landed]?.top ?? 0) - (way[landed - 1]?.top ?? 0))).toBeLessThan(8);
});
