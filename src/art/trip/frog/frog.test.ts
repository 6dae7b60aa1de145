/*
 * Plays the frog in the park: his hops on the grass, his wait on the teacher's palm and his dive.
 * The pond's frog and the diver are two separate figures, so the tests count heads and compare
 * boxes to make sure that one takes over from the other without a double or a jump. Sounds and
 * callbacks are read from timed notes.
 */
import { beforeAll, expect, test } from 'vitest';
import { parkedJeep } from '../../../../tests/parked-jeep.ts';
import { loadScene } from '../../../../tests/play-alone.ts';
import { boxOf, find, findAll } from '../../../../tools/player/seen.ts';
import type { Clip } from '../../../stage/clip.ts';
import type { Thing } from '../../../stage/thing.ts';

beforeAll(() => loadScene('trip'));

/** The park with the jeep parked, and only the teacher at the pond. */
function atThePond() {
  const state: Record<string, unknown> = { loopCnt1: 5 };
  const { level, car, ...play } = parkedJeep(state);
  level.child('bg1').goTo(24);
  const teacher = car.child('teacher3');
  // The dive reaches the teacher through this entry; without it, her start would be skipped
  // silently.
  state.currentTeacher = teacher;
  return { ...play, level, teacher, frog: level.child('frog'), diver: car.child('frog2') };
}

/**
 * A frog is drawn with one head whatever his pose, so the number of heads is the number of frogs
 * in sight.
 */
const heads = (thing: Thing) => findAll(thing, 'fhead').length;

test('each tap gives two hops with a croak and a splash, by one frog, who is then at rest again', () => {
  const { frog, wait, notes, begin } = atThePond();
  for (let tap = 0; tap < 2; tap++) {
    begin();
    frog.goTo(1);
    frog.child('frog1').playFrom(1);
    for (let tick = 0; tick < 200; tick++) {
      wait(1);
      expect(heads(frog)).toBe(1);
    }
    // The hop has 58 frames and runs twice, so the second sounds come 58 later: 15 and 73, 39 and
    // 97, 55 and 113. The report at the end belongs to the second pass alone.
    expect(notes.join(', ')).toBe(
      '15 frogSound, 39 frogJumpSound, 55 no frogJumpSound, 73 frogSound, 97 frogJumpSound, 113 no frogJumpSound, 113 allExp',
    );
    expect(frog.currentFrame).toBe(0);
  }
});

test('the diver waits exactly where the teacher holds her frog', () => {
  const { teacher, diver, wait, notes } = atThePond();
  teacher.goTo('frog_on_hand');
  wait(11);
  const [held, waiting] = [boxOf(find(teacher, 'fhead')), boxOf(find(diver, 'fhead'))];
  // Edges may differ by less than half a unit, so the change from palm to diver can't be seen.
  for (const edge of ['left', 'right', 'top', 'bottom'] as const) expect(waiting[edge]).toBeCloseTo(held[edge], 0);
  expect(notes).toEqual([]);
});

test('the dive startles the teacher, splashes once without a break, and leaves the empty pad where it was', () => {
  const { teacher, diver, frog, wait, notes } = atThePond();
  frog.goTo('blank');
  wait(200);
  expect(heads(frog)).toBe(0);
  const pad = boxOf(find(frog, 'Symbol147'));
  diver.playFrom(1);
  // From frame 1, seven steps lead to frame 8, on which the dive sends the teacher to her label.
  wait(7);
  expect(teacher.currentLabel).toBe('jump_in_pond');
  const splash: number[] = [];
  for (let tick = 0; tick < 120; tick++) {
    wait(1);
    for (const one of [diver, frog].flatMap((clip) => findAll(clip, 'watersplash'))) splash.push((one as Clip).currentFrame);
  }
  // Both figures draw part of the splash. A picture shown by both would be listed twice and a gap
  // would leave a number out, so this also checks the hand-over between them.
  expect(splash).toEqual([...Array(18).keys()]);
  expect(notes).toEqual(['209 frogJumpSound', '226 frogOnGround']);
  expect(boxOf(find(frog, 'Symbol147'))).toEqual(pad);
});
