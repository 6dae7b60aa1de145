/*
 * Follows things from hand to hand through a whole day in class and fails when one is doubled,
 * lost or jumps. A watcher notes at each tick where the pictures of a thing are seen; playThrough
 * then plays the day, and the notes are compared afterwards. The watcher therefore has to be set
 * before the play begins.
 */
import { beforeAll, expect, test } from 'vitest';
import type { Thing } from '../../../src/stage/thing.ts';
import type { Point } from '../../../src/stage/transform.ts';
import { isOnScreen } from '../../../tools/player/eyes.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { boxOf, findAll } from '../../../tools/player/seen.ts';
import { inClass } from './without-quizzes.ts';

beforeAll(() => Player.load());

/** Who has a sheet; those in thoughts don't count. */
function holderOf(thing: Thing): string | undefined {
  // A sheet belongs to the nearest ancestor with one of these names. If that one is off the
  // screen, the climb ends with undefined instead of going further up.
  if (/^(DtestPaper|(teacher|liam|jas|baby)2)$/.test(thing.instanceName))
    return isOnScreen(thing) ? thing.instanceName : undefined;
  // At the root there is no parent left, which gives undefined too, so a sheet in a thought is
  // filtered out.
  return thing.parent && holderOf(thing.parent);
}

test('from the pile to the child a test sheet is in one place at a time, upright and as large, and nobody takes it with a jump', () => {
  const child = inClass();
  const way: { holder: string; matrix?: readonly number[] }[] = [];
  child.watch(() => {
    const seen = findAll(child.game.state.currentStep as Thing, 'fefefer').filter(holderOf);
    // Two sheets at once would be noted as "DtestPaper teacher2", say, which is none of the
    // expected holders.
    way.push({ holder: seen.map(holderOf).join(' '), matrix: seen[0]?.stageMatrix });
  });
  playThrough(child, { until: () => child.game.state.levelUp !== undefined });
  // The first tick has nothing before it and so counts as a change; that is the leading '' in the
  // list below.
  const changes = way.flatMap((now, tick) => (now.holder !== way[tick - 1]?.holder ? [{ before: way[tick - 1], now }] : []));
  expect(changes.map(({ now }) => now.holder)).toEqual([
    ...['', 'DtestPaper', 'teacher2', 'DtestPaper', 'liam2'],
    ...['', 'DtestPaper', 'jas2'],
    ...['', 'DtestPaper', 'baby2', ''],
  ]);
  for (const { before, now } of changes) {
    // Where a sheet appears or vanishes there is nothing to compare.
    if (!before?.matrix || !now.matrix) continue;
    const jumps = now.matrix.map((value, index) => Math.abs(value - (before.matrix?.[index] ?? 0)));
    // The first four numbers of the matrix hold size and turn, the last two the position.
    expect(Math.max(...jumps.slice(0, 4)), now.holder).toBeLessThan(0.08);
    // a finger takes it wherever it presses
    if (now.holder !== 'DtestPaper') expect(Math.max(...jumps.slice(4)), now.holder).toBeLessThan(2);
  }
});

/** what goes back to its place, by its pictures in the hand and there */
const things = [
  ['lion', 'teacher2', 'stickL', 'lionOnStick'],
  ['tiger', 'teacher2', 'stickT', 'tigerOnStick'],
  ['elephant', 'baby2', 'stickE', '_112', 'elephantOnStick'],
  ['book', 'baby2', 'book', 'feffe'],
] as const;

test('the masks and the book leave the hand for their place without a jump, and stand there as before', () => {
  const child = inClass();
  // One list per thing, in the order of the table.
  const ways = things.map((): { at: string; point: Point }[] => []);
  child.watch(() => {
    if (child.game.state.levelUp) return;
    for (const [index, [, holder, place, ...pictures]] of things.entries()) {
      const seen = [holder, place].flatMap((at) =>
        findAll(child.find(at), ...pictures).map((thing) => ({ at, ...boxOf(thing) })),
      );
      // None is allowed, since a thing may be out of sight for a while; two would mean that it is
      // in the hand and in its place at once.
      expect(seen.length).toBeLessThan(2);
      for (const { at, left, right, top, bottom } of seen)
        ways[index]?.push({ at, point: { x: (left + right) / 2, y: (top + bottom) / 2 } });
    }
  });
  playThrough(child);
  for (const [index, [name, holder, place]] of things.entries()) {
    const way = ways[index] ?? [];
    // Only sightings are noted, so the entry before is where the thing was last seen, even if
    // ticks lie between. Should it never come back, the index is -1, both points are missing and
    // the next lines throw.
    const back = way.findIndex(({ at }, tick) => at === place && way[tick - 1]?.at === holder);
    const [from, to] = [way[back - 1]?.point, way[back]?.point] as [Point, Point];
    expect(Math.hypot(to.x - from.x, to.y - from.y), name).toBeLessThan(12);
    // Place and middle must equal the first sighting exactly, without leeway.
    expect(way.at(-1), name).toEqual(way[0]);
  }
});
