import { beforeAll, expect, test } from 'vitest';
import type { Point } from '../../../src/stage/transform.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { boxOf, findAll } from '../../../tools/player/seen.ts';
import { inClass } from './without-quizzes.ts';

beforeAll(() => Player.load());

/** what goes back to its place, by its pictures in the hand and there */
const things = [
  ['lion', 'teacher2', 'stickL', 'lionOnStick'],
  ['tiger', 'teacher2', 'stickT', 'tigerOnStick'],
  ['elephant', 'baby2', 'stickE', '_112', 'elephantOnStick'],
  ['book', 'baby2', 'book', 'feffe'],
] as const;

test('the masks and the book leave the hand for their place without a jump, and stand there as before', () => {
  const child = inClass();
  const ways = things.map((): { at: string; point: Point }[] => []);
  child.watch(() => {
    if (child.game.state.levelUp) return;
    for (const [index, [, holder, place, ...pictures]] of things.entries()) {
      const seen = [holder, place].flatMap((at) =>
        findAll(child.find(at), ...pictures).map((thing) => ({ at, ...boxOf(thing) })),
      );
      expect(seen.length).toBeLessThan(2);
      for (const { at, left, right, top, bottom } of seen)
        ways[index]?.push({ at, point: { x: (left + right) / 2, y: (top + bottom) / 2 } });
    }
  });
  playThrough(child);
  for (const [index, [name, holder, place]] of things.entries()) {
    const way = ways[index] ?? [];
    const back = way.findIndex(({ at }, tick) => at === place && way[tick - 1]?.at === holder);
    const [from, to] = [way[back - 1]?.point, way[back]?.point] as [Point, Point];
    expect(Math.hypot(to.x - from.x, to.y - from.y), name).toBeLessThan(12);
    expect(way.at(-1), name).toEqual(way[0]);
  }
});
