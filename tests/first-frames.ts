/** Figures and scenes are put together by numbers: each clip must fill the rectangle that the clips around it count on. */
import { beforeAll, expect, test } from 'vitest';
import type { ClipName } from '../src/library/index.ts';
import { nominalBounds } from '../src/stage/bounds.ts';
import { loadScene } from './play-alone.ts';

type Row = readonly [left: number, top: number, width: number, height: number, ...clips: ClipName[]];

/** Tests the first frames of a scene's clips against their known rectangles. */
export function testFirstFrames(scene: string, rows: readonly Row[]): void {
  beforeAll(() => loadScene(scene));

  test('first frames fill their rectangles, give or take four pixels or a twenty-fifth', () => {
    const faults: string[] = [];
    for (const [left, top, width, height, ...clips] of rows) {
      const leeway = Math.max(4, width / 25, height / 25);
      for (const name of clips) {
        const box = nominalBounds(name);
        const off = [box.left - left, box.top - top, box.right - left - width, box.bottom - top - height];
        if (off.some((distance) => Math.abs(distance) > leeway)) faults.push(`${name}: edges off by ${off.map(Math.round)}`);
      }
    }
    expect(faults).toEqual([]);
  });
}
