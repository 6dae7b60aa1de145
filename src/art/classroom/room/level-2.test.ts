/*
 * Ties the invisible squares of Level2 to the things they stand for. A figure is sent to a label
 * in which it holds something, and frame by frame the box of that thing is measured against the
 * box of its square, so a change to a pose, a seat or a square shows up here.
 */
import { beforeAll, expect, test } from 'vitest';
import { type Figure, inClass } from '../../../../tests/in-class.ts';
import { loadScene } from '../../../../tests/play-alone.ts';
import { boxOf, find } from '../../../../tools/player/seen.ts';
import { received } from '../../shared/receiving.ts';

beforeAll(() => loadScene('classroom'));

type Held = [Figure, label: string, thing: string, area: string, frames: number];

const inEachMood = (who: Figure, area: string) =>
  ['normal', 'tense', 'sobbing'].map((mood): Held => [who, `${mood}_testPaper`, 'fefefer', area, 30]);

test.each<Held>([
  ['teacher2', 'normal_cow', 'cow1', 'hitAnim', 25],
  ['teacher2', 'normal_pig', 'pigacopy', 'hitAnim', 25],
  ['teacher2', 'normal_sheep', 'sheepcopy', 'hitAnim', 25],
  ['teacher2', 'tense_spinAnim', 'newanimal', 'hitAnim', 25],
  ['teacher2', 'normal_paper', 'fefefer', 'hitPaperL', 25],
  ['baby2', 'c_teacher', 'brownclay', 'hitPickTurtle', 1],
  ...inEachMood('baby2', 'hitPaperH'),
  ...inEachMood('jas2', 'hitPaperJ'),
  ...inEachMood('liam2', 'hitPaperL2'),
])('%s at %s holds %s inside %s, by which it is taken', (who, label, thing, area, frames) => {
  const { figure, child, send, wait } = inClass(who, { cAnim: 'dog' });
  send(label);
  if (thing === 'fefefer') wait(received);
  for (let frame = 0; frame < frames; frame++, wait(1)) {
    const box = boxOf(find(figure, thing));
    const { left, top, right, bottom } = boxOf(child(area));
    // The furthest the thing sticks out on one side, negative when it lies wholly inside. With its
    // left edge at 280 and the square's at 285 the overhang is at least 5, which fails.
    const overhang = Math.max(left - box.left, top - box.top, box.right - right, box.bottom - bottom);
    expect(overhang).toBeLessThan(1);
    if (who === 'teacher2') expect(box.width).toBeGreaterThan(50);
  }
});
