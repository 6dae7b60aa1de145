import { beforeAll, describe, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { findAll } from '../../../../tools/player/seen.ts';
import { transformed } from '../../../library/index.ts';

beforeAll(() => loadScene('trip'));

describe.each([
  ['elephantgroopcome', ['elephantLegAfar', 'calfLegAfar']],
  ['girafbackbunch', ['giraffeLegAfar']],
])('%s', (name, legs) => {
  test('waits until it is played on, and says when it has come and gone', () => {
    const { thing: herd, wait, notes, begin } = playAlone(name);
    wait(5);
    expect(findAll(herd, ...legs)).toEqual([]);
    begin();
    herd.playFrom(1);
    wait(300);
    expect(findAll(herd, ...legs)).toHaveLength(16);
    herd.playFrom(10);
    wait(20);
    expect(notes).toEqual(['7 grpCame', '308 grpGone']);
  });

  test('walks on to the last, each of the four with two feet or more just where they were', () => {
    const { thing: herd, wait } = playAlone(name);
    const feet = () => findAll(herd, ...legs).map(({ stageMatrix }) => transformed(stageMatrix, { x: 0, y: 0 }));
    wait(1);
    herd.playFrom(1);
    wait(14);
    for (let tick = 0; tick < 86; tick++) {
      if (tick === 78) herd.playFrom(10);
      const before = feet();
      wait(1);
      const planted = feet().map(({ x, y }) => before.some((old) => Math.hypot(x - old.x, y - old.y) < 0.01));
      for (const first of [0, 4, 8, 12])
        expect(planted.slice(first, first + 4).filter(Boolean).length, `tick ${tick}`).toBeGreaterThanOrEqual(2);
      expect(planted).toContain(false);
    }
  });
});
