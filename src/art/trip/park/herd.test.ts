/*
 * Plays both herds through their visit to the far plain. The first test follows them in and out by
 * counting the legs in view, and the second checks that their feet don't slide. Both send the
 * outer clip on by hand, to frame 1 and later to 10, as it waits in between.
 */
import { beforeAll, describe, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { boxOf, findAll } from '../../../../tools/player/seen.ts';
import { transformed } from '../../../library/index.ts';
import { elephantHerd, giraffeHerd } from './layout.ts';

beforeAll(() => loadScene('trip'));

describe.each([
  ['elephantgroopcome', elephantHerd, ['elephantLegAfar', 'calfLegAfar']],
  ['girafbackbunch', giraffeHerd, ['giraffeLegAfar']],
] as const)('%s', (name, { transform }, legs) => {
  test('comes in from the edge of the stage, and has gone when the last has walked out there', () => {
    const { thing: herd, wait, notes, begin } = playAlone(name);
    const [scaleX, , , scaleY, x, y] = transform.matrix;
    // Placed as in the level, so that x 0 is the stage's left edge for the boxes.
    Object.assign(herd, { x, y, scaleX, scaleY });
    const seen = () => findAll(herd, ...legs).filter((leg) => boxOf(leg).right > 0).length;
    wait(5);
    expect(findAll(herd, ...legs)).toEqual([]);
    begin();
    herd.playFrom(1);
    wait(1);
    // The view starts at three times its size about x 400, so a leg at 250 is drawn at -50.
    expect(seen()).toBe(0);
    wait(40);
    // Four animals with four legs each.
    expect(seen()).toBe(16);
    herd.playFrom(10);
    for (let tick = 0; tick < 240 && seen() > 0; tick++) wait(1);
    expect([seen(), notes]).toEqual([0, ['7 grpCame']]);
    wait(30);
    expect(notes).toEqual(['7 grpCame', expect.stringMatching('grpGone')]);
  });

  test('walks on to the last, each of the four with two feet or more just where they were', () => {
    const { thing: herd, wait } = playAlone(name);
    const feet = () => findAll(herd, ...legs).map(({ stageMatrix }) => transformed(stageMatrix, { x: 0, y: 0 }));
    wait(1);
    herd.playFrom(1);
    // The view shrinks for 28 frames, and until then even a planted foot slides.
    wait(29);
    for (let tick = 0; tick < 150; tick++) {
      if (tick === 60) herd.playFrom(10);
      const before = feet();
      wait(1);
      const planted = feet().map(({ x, y }) => before.some((old) => Math.hypot(x - old.x, y - old.y) < 0.01));
      for (const first of [0, 4, 8, 12])
        expect(planted.slice(first, first + 4).filter(Boolean).length, `tick ${tick}`).toBeGreaterThanOrEqual(2);
      // A herd that stood still would pass the check above, so some foot must move on every tick.
      expect(planted).toContain(false);
    }
  });
});
