/** What the child sees in class can be read and pressed. */
import { beforeAll, expect, test } from 'vitest';
import type { Clip } from '../../../src/stage/clip.ts';
import type { Point } from '../../../src/stage/transform.ts';
import { classroomGuide } from '../../../tools/player/guides/classroom.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { pointsOn } from '../../../tools/player/seen.ts';
import { faultsOfHints, watchCaptions } from '../../../tools/player/sight.ts';
import { inClass } from './without-quizzes.ts';

beforeAll(() => Player.load());

test('every hint shows what is meant, and leaves it in sight', () => {
  expect(faultsOfHints(inClass(), classroomGuide())).toEqual([]);
});

test('every caption stays on the stage, and no two lie on one another', () => {
  const child = inClass();
  // The watch has to begin before the play. Four speakers at the end show that captions of all
  // four were looked at, so an empty list of faults means something.
  const { faults, speakers } = watchCaptions(child, ['teacher2', 'baby2', 'jas2', 'liam2']);
  playThrough(child);
  expect([[...faults], speakers.size]).toEqual([[], 4]);
});

// Each row names a hint and the things close to what it asks for, which a finger could hit by
// mistake.
test.each<[hint: string, neighbours: string[]]>([
  ['j_jas1', ['baby1']],
  ['t_baby1', ['jas2', 'liam2']],
  ['t_jas1', ['baby2']],
  ['t_liam1', ['teacher2']],
  ['t_DstickL', ['stickT', 'stickE']],
  ['t_DstickT', ['stickL', 'stickE']],
  ['t_DstickE', ['stickL', 'stickT']],
  ['t_Dcow', ['liam2', 'testPaper']],
  ['l_Dlion', ['liam2', 'testPaper']],
])('asked for %s, no press on %s counts', (hint, neighbours) => {
  const child = inClass();
  const isAsked = () => child.thoughts[0]?.picture === hint;
  playThrough(child, { until: isAsked });
  // The guide tells which thing the hint means; its first name is used.
  const [name = ''] = classroomGuide().pictures[hint] ?? [];
  const level = child.game.state.currentStep as Clip;
  // Of the thing asked for and its neighbours, the first in onShow that lies at the point.
  const inFront = (point: Point) =>
    level.onShow.find((thing) => [name, ...neighbours].includes(thing.instanceName) && thing.isAt(point))?.instanceName;
  // Points of a neighbour where another of them comes first are left out: a press there might
  // rightly count.
  const presses = neighbours.flatMap((other) => pointsOn(child.find(other)).filter((point) => inFront(point) === other));
  for (const point of presses) child.press(point);
  // More than 20 presses must have been tried, else the test would pass with hardly a point. After
  // them the same hint is still asked, and the child carries nothing.
  expect([presses.length > 20, isAsked(), child.carries]).toEqual([true, true, undefined]);
});
