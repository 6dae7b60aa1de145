/*
 * Follows the test sheets through a day in class. At each tick a watcher notes who holds a sheet
 * and with which matrix; once the level-up panel is there, the order of holders and the matrices
 * at each change are checked.
 */
import { beforeAll, expect, test } from 'vitest';
import type { Thing } from '../../../src/stage/thing.ts';
import { isOnScreen } from '../../../tools/player/eyes.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { findAll } from '../../../tools/player/seen.ts';
import { inClass } from './without-quizzes.ts';

beforeAll(() => Player.load());

/** Who has a sheet; those in thoughts don't count. */
function holderOf(thing: Thing): string | undefined {
  // The first ancestor with such a name decides, even if it is off the screen and the answer is
  // undefined.
  if (/^(DtestPaper|(teacher|liam|jas|baby)2)$/.test(thing.instanceName))
    return isOnScreen(thing) ? thing.instanceName : undefined;
  return thing.parent && holderOf(thing.parent);
}

test('from the pile to the child a test sheet is in one place at a time, upright and as large, and nobody takes it with a jump', () => {
  const child = inClass();
  const way: { holder: string; matrix?: readonly number[] }[] = [];
  child.watch(() => {
    // The filter keeps sheets with a holder in sight, so those in a bubble are never counted.
    const seen = findAll(child.game.state.currentStep as Thing, 'fefefer').filter(holderOf);
    way.push({ holder: seen.map(holderOf).join(' '), matrix: seen[0]?.stageMatrix });
  });
  playThrough(child, { until: () => child.game.state.levelUp !== undefined });
  // Runs of the same holder shrink to their first tick, kept with the tick before: '', '', 'jas2',
  // 'jas2' gives two changes.
  const changes = way.flatMap((now, tick) => (now.holder !== way[tick - 1]?.holder ? [{ before: way[tick - 1], now }] : []));
  expect(changes.map(({ now }) => now.holder)).toEqual([
    ...['', 'DtestPaper', 'teacher2', 'DtestPaper', 'liam2'],
    ...['', 'DtestPaper', 'jas2'],
    ...['', 'DtestPaper', 'baby2', ''],
  ]);
  for (const { before, now } of changes) {
    if (!before?.matrix || !now.matrix) continue;
    const jumps = now.matrix.map((value, index) => Math.abs(value - (before.matrix?.[index] ?? 0)));
    // Numbers 0 to 3 of the matrix are size and turn; 4 and 5, the position, are compared below.
    expect(Math.max(...jumps.slice(0, 4)), now.holder).toBeLessThan(0.08);
    // a finger takes it wherever it presses
    if (now.holder !== 'DtestPaper') expect(Math.max(...jumps.slice(4)), now.holder).toBeLessThan(2);
  }
});
