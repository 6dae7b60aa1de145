/*
 * Plays the mother and the baby elephant outside the level and measures where their parts are.
 * `sent` starts one of the two at a label and converts her parts' matrices to the level's
 * coordinates, and `film` samples a measurement tick by tick. The tests use both to check that
 * planted feet don't slide, that an action ends in the pose of "normal", that she enters and
 * leaves beyond the edge, and that the apple passes from hand to mouth.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { boxOf, find, findAll } from '../../../../tools/player/seen.ts';
import { multiply, type Part } from '../../../library/index.ts';
import { radians } from '../../shared/geometry.ts';
import { liamsApple, rilousApple } from '../park/hand-over.ts';
import { babyElephant, elephant } from '../park/layout.ts';

beforeAll(() => loadScene('trip'));

const mother = 'Mc_Elephant';
const baby = 'elephantbabyall';
const places: Record<string, Part> = { [mother]: elephant, [baby]: babyElephant };

/** An elephant that is sent to a label as the story sends her: a walk that waits on its frame 0 is played on. */
function sent(name: string, label: string) {
  // The baby's 'come_in' and 'loved' end by sending `elephant1` of the current step to 'normal';
  // this step takes that call and does nothing.
  const scene = playAlone(name, () => ({ currentStep: { child: () => ({ goTo() {} }) } }));
  scene.wait(1);
  scene.thing.goTo(label);
  scene.wait(1);
  if (label === 'go_out') scene.thing.child('e11').playFrom(1);
  // The mother's walk-in has no script on frame 0 and starts by itself, so only the baby's is
  // played on.
  if (label === 'come_in' && name === baby) scene.thing.child('e1').playFrom(1);
  const level = places[name]?.transform.matrix ?? [1, 0, 0, 1, 0, 0];
  return {
    ...scene,
    /** the matrices of some of her parts, where the level has her */
    onStage: (...symbols: string[]) => findAll(scene.thing, ...symbols).map(({ stageMatrix }) => multiply(level, stageMatrix)),
    left: () => scene.thing.bounds(level).left,
  };
}

/** What is measured now and after each of so many ticks, less one. */
function film<Value>(wait: (ticks: number) => void, ticks: number, measure: () => Value): Value[] {
  // `tick && 1` is 0 the first time, so the first value is measured before time passes: 60 values
  // take 59 ticks.
  return Array.from({ length: ticks }, (_, tick) => {
    wait(tick && 1);
    return measure();
  });
}

test.each([
  [mother, 'come_in', 60],
  [mother, 'go_out', 58],
  [baby, 'come_in', 50],
  [baby, 'go_out', 51],
])('%s %s: on every frame two feet or more stay just where they were', (name, label, ticks) => {
  const { wait, onStage } = sent(name, label);
  const feet = film(wait, ticks, () => onStage('elephantleg1').map(([, , , , x, y]) => [x, y] as const));
  // `slice(1)` shifts the index by one, so `feet[tick]` is the sample before `now`.
  const planted = feet
    .slice(1)
    .map((now, tick) => now.filter(([x, y]) => feet[tick]?.some(([oldX, oldY]) => Math.hypot(x - oldX, y - oldY) < 0.01)).length);
  expect(Math.min(...planted)).toBeGreaterThanOrEqual(2);
  // An elephant that never moved would pass the check above, so her first foot must also have
  // travelled.
  expect(Math.abs((feet.at(-1)?.[0]?.[0] ?? 0) - (feet[0]?.[0]?.[0] ?? 0))).toBeGreaterThan(100);
});

test.each([
  [mother, 'come_in'],
  [mother, 'make_sound'],
  [mother, 'take_apple'],
  [baby, 'come_in'],
  [baby, 'eat_apple'],
  [baby, 'loved'],
])('%s ends %s just as she stands at "normal"', (name, label) => {
  const figure = ['elephantleg1', 'elephantleg2', 'elephantbody', 'elephantface', 'elephantnose'];
  const { wait, onStage, thing } = sent(name, label);
  // The longest of these clips, 'babyElephantLoved', has 76 frames, so 100 ticks bring each to its
  // end.
  wait(100);
  const ended = onStage(...figure).flat();
  thing.goTo('normal');
  wait(1);
  expect(onStage(...figure).flat()).toEqual(ended.map((value) => expect.closeTo(value, 1)));
});

test.each([
  [mother, 58],
  [baby, 51],
])('%s comes from beyond the edge of the stage, and is beyond it before she vanishes', (name, lastSeen) => {
  expect(sent(name, 'come_in').left()).toBeGreaterThan(795);
  const { wait, left } = sent(name, 'go_out');
  // From frame 1, these ticks lead to frames 59 and 52, the last ones before the walk-out clips
  // are empty.
  wait(lastSeen);
  expect(left()).toBeGreaterThan(795);
  expect(left()).toBeLessThan(900);
});

test.each([
  [mother, 'take_apple', liamsApple],
  [baby, 'eat_apple', rilousApple],
])('%s at %s gets the apple when, where and as large as it leaves the hand, and brings it to her mouth', (name, label, given) => {
  const { wait, onStage, thing } = sent(name, label);
  wait(given.frame - 1);
  expect(onStage('apple1')).toEqual([]);
  wait(1);
  // The expected matrix has no mirroring: the flip of the apple's part must cancel the flip of the
  // elephant's place.
  const [cos, sin] = [Math.cos, Math.sin].map((ratio) => given.scale * ratio(radians(given.turn))) as [number, number];
  expect(onStage('apple1')).toEqual([[cos, sin, -sin, cos, given.x, given.y].map((value) => expect.closeTo(value, 1))]);
  const inMouth = film(wait, 24, () => {
    const [apple] = findAll(thing, 'apple1');
    if (!apple) return undefined;
    const [mouth, [, , , , x, y]] = [boxOf(find(thing, '_493')), apple.stageMatrix];
    return x > mouth.left && x < mouth.right && y > mouth.top && y < mouth.bottom;
  });
  // The last sample that still has an apple must lie within the mouth's box, and the final sample
  // must have none, as it is swallowed by then.
  expect(inMouth.filter((seen) => seen !== undefined).at(-1)).toBe(true);
  expect(inMouth.at(-1)).toBeUndefined();
});
