/*
 * Loads the scene, then steps through each frame of the eye clips, looking for the symbols placed
 * directly in them.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene } from '../../../../tests/play-alone.ts';
import type { ClipSymbol } from '../../../stage/clip-symbol.ts';
import { clipNames, clipSymbol } from '../../../stage/symbols.ts';

beforeAll(() => loadScene('cast'));

test('her eyes have pupils whenever they are not shut, and unless she sobs they are wide open nearly all the time', () => {
  const shown = (symbol: ClipSymbol, frame: number, what: string) =>
    symbol.list(frame).entries.some(({ child }) => {
      const source = symbol.instances[child]?.source;
      return source && 'symbol' in source && source.symbol === what;
    });
  const eyes = [...clipNames()]
    .filter((name) => /^Rilou(1Eye|3st|4st|5cry)/.test(name))
    .map((name) => clipSymbol(name) as ClipSymbol);
  // Fixes the count, so that a pattern matching too few names can't let the checks below pass.
  expect(eyes.length).toBe(11);
  // Equal answers are wrong: lid and pupil together, or neither.
  const wrong = eyes.flatMap((symbol) =>
    Array.from({ length: symbol.length }, (_, frame) => frame)
      .filter((frame) => shown(symbol, frame, 'Symbol49') === shown(symbol, frame, 'Symbol3_1'))
      .map((frame) => `${symbol.name} at ${frame}`),
  );
  expect(wrong).toEqual([]);
  const open = (symbol: ClipSymbol) =>
    Array.from({ length: symbol.length }, (_, frame) => shown(symbol, frame, 'Symbol33_1')).filter(Boolean).length;
  // A blink takes four frames: 76 of 80 is 0.95, and 69 of 73 still 0.945. Sobbing, six of 25 go,
  // leaving 0.76.
  const heavy = eyes.filter((symbol) => open(symbol) < symbol.length * 0.94);
  expect(heavy.map(({ name }) => name)).toEqual(['Rilou5crysobing']);
});
