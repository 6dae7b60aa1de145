/*
 * Plays each mark by itself and starts it again halfway, to prove that the first run neither cuts
 * the second short nor moves it. The end of a run changes x alone, so y must still be 187.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';

beforeAll(() => loadScene('quizzes'));

test.each([
  ['ramarks1', 12],
  ['dwwr', 12],
  ['Starmain33', 25],
  ['Starmain33_2', 25],
])('%s, started again while it plays, stays %i ticks at its new place and then rests off stage', (name, ticks) => {
  const { thing: mark, wait } = playAlone(name);
  wait(1);
  // Five ticks leave the first run unfinished, so the second `playFrom(1)` is a real restart. One
  // tick before its end the mark must still be at 450.
  for (const [x, playedFor] of [
    [300, 5],
    [450, ticks - 1],
  ] as const) {
    Object.assign(mark, { x, y: 187 });
    mark.playFrom(1);
    wait(playedFor);
    expect(mark.x).toBe(x);
  }
  wait(1);
  expect([mark.x, mark.y]).toEqual([-300, 187]);
  wait(5);
  expect(mark.currentFrame).toBe(0);
});
