/** What the child sees in class can be read and pressed. */
import { beforeAll, expect, test } from 'vitest';
import type { Clip } from '../../../src/stage/clip.ts';
import { Lettering } from '../../../src/stage/lettering.ts';
import type { Point } from '../../../src/stage/transform.ts';
import { playThrough } from '../../player/play-through.ts';
import { Player } from '../../player/player.ts';
import { pointsOn, seenIn } from '../../seen.ts';
import { classroomGuide } from './guide.ts';
import { inClass } from './without-quizzes.ts';

beforeAll(() => Player.load());

test('no bubble hides what is to be pressed, nor whom it is for', () => {
  const child = inClass();
  const hidden: string[] = [];
  function look(hint: string): void {
    const bubbles = child.thoughts.map(({ who }) => child.find(`bubble${who}`));
    for (const name of classroomGuide().pictures[hint] ?? []) {
      if (!name) continue;
      const points = pointsOn(child.find(name));
      const covered = points.filter((point) => bubbles.some((bubble) => bubble.isAt(point)));
      if (covered.length > points.length / 10) hidden.push(`${hint} hides ${name}`);
    }
  }
  playThrough(child, { onBegin: look });
  expect(hidden).toEqual([]);
});

test('every caption stays on the stage, and no two lie on one another', () => {
  const child = inClass();
  const faults = new Set<string>();
  const speakers = new Set<string>();
  child.watch(() => {
    if (child.ticks % 5 > 0 || child.game.state.levelUp) return;
    const captions = ['teacher2', 'baby2', 'jas2', 'liam2'].flatMap((name) => {
      const speaker = child.find(name);
      const caption = seenIn(speaker).find((thing) => thing instanceof Lettering)?.parent;
      return caption ? [{ name, line: `${name} at ${speaker.currentLabel}`, caption }] : [];
    });
    for (const { name, line, caption } of captions) {
      speakers.add(name);
      const { left, right, top, bottom } = caption.bounds(caption.stageMatrix);
      if (left < 0 || right > 800 || top < 0 || bottom > 480) faults.add(`${line} leaves the stage`);
      const words = seenIn(caption).filter((thing) => thing instanceof Lettering);
      for (const other of captions.filter((one) => one.caption !== caption)) {
        if (words.some((line) => pointsOn(line, 8).some((point) => other.caption.isAt(point))))
          faults.add(`${other.line} meets ${line}`);
      }
    }
  });
  playThrough(child);
  expect([[...faults], speakers.size]).toEqual([[], 4]);
});

test.each<[hint: string, neighbours: string[]]>([
  ['j_jas1', ['baby1']],
  ['t_baby1', ['jas2', 'liam2']],
  ['t_jas1', ['baby2']],
  ['t_liam1', ['teacher2']],
  ['t_DstickL', ['stickT', 'stickE']],
  ['t_DstickT', ['stickL', 'stickE']],
  ['t_DstickE', ['stickL', 'stickT']],
])('asked for %s, no press on %s counts', (hint, neighbours) => {
  const child = inClass();
  const isAsked = () => child.thoughts[0]?.picture === hint;
  playThrough(child, { until: isAsked });
  const [name = ''] = classroomGuide().pictures[hint] ?? [];
  const level = child.game.state.currentStep as Clip;
  const inFront = (point: Point) =>
    level.onShow.find(({ thing }) => [name, ...neighbours].includes(thing.instanceName) && thing.isAt(point))?.thing.instanceName;
  const presses = neighbours.flatMap((other) => pointsOn(child.find(other)).filter((point) => inFront(point) === other));
  for (const point of presses) child.press(point);
  expect([presses.length > 20, isAsked(), child.carries]).toEqual([true, true, undefined]);
});
