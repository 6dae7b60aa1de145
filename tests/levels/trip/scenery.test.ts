/** The park streams by without a jump, and stands right wherever the jeep stops. */
import { beforeAll, expect, test } from 'vitest';
import { monkeySeats } from '../../../src/art/trip/park/hand-over.ts';
import { type ParkAnimal, parkAnimals } from '../../../src/library/story/trip.ts';
import { Shape } from '../../../src/stage/shape.ts';
import type { Thing } from '../../../src/stage/thing.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { boxOf, findAll, seenIn, symbolOf, wordsOn } from '../../../tools/player/seen.ts';
import { seedFor } from './orders.ts';

beforeAll(() => Player.load());

/** both trees, the gate, and what marks the ponds */
const landmarks = ['Bitmap1copy', 'Bitmap2copy', 'Bitmap88', 'ROADSIDEPOND', 'parkReeds', 'parkBaobab'];

/**
 * A clip fades with all that it lies in: 0.5 inside a parent of 0.5 gives 0.25.
 */
const alphaOf = (thing: Thing): number => thing.alpha * (thing.parent ? alphaOf(thing.parent) : 1);

/**
 * Something counts as plain only if it shows beside the jeep. A tree from 250 to 400 does, while
 * one from 300 to 500 may be hidden behind it and doesn't.
 */
function sightings(road: Thing) {
  return findAll(road, ...landmarks).map((thing) => {
    const { left, right, top } = boxOf(thing);
    // more than a tick's way inside the stage, and neither lost in the haze nor behind the jeep
    const isPlain = right > 70 && left < 730 && top < 420 && alphaOf(thing) > 0.2 && (left < 280 || right > 520);
    return { symbol: symbolOf(thing), middle: (left + right) / 2, width: right - left, isPlain };
  });
}

type Sighting = ReturnType<typeof sightings>[number];

/** Whether the second is the first, where it stood or a tick further away. */
const goesOn = (before: Sighting, after: Sighting) =>
  before.symbol === after.symbol &&
  after.width < before.width + 0.01 &&
  after.width > before.width * 0.88 &&
  Math.abs((after.middle - 400) / after.width - (before.middle - 400) / before.width) < 0.01;

/** Each animal comes first once, last once, and straight after each of the others. */
const orders = [
  ['monkey', 'elephant', 'giraffe', 'frog'],
  ['elephant', 'frog', 'monkey', 'giraffe'],
  ['frog', 'giraffe', 'elephant', 'monkey'],
  ['giraffe', 'monkey', 'frog', 'elephant'],
] as const;

test.each(orders)('%s, %s, %s, %s: nothing by the road appears, vanishes or jumps in plain sight', (...order) => {
  const child = Player.at(9, seedFor(...order));
  const road = child.find('bg1');
  const faults = new Set<string>();
  // Which landmarks were in plain sight at least once. All six must be, or the search for faults
  // would have had nothing to look at.
  const met = new Set<string>();
  // Taken before the watch begins, so that the first tick has something to be compared with.
  let before = sightings(road);
  child.watch(() => {
    // The last sightings are kept through a close-up, and the first tick after it is compared with
    // them.
    if (child.game.state.liamZoomScreen || child.game.state.rilouZoomScreen) return;
    const now = sightings(road);
    for (const one of now.filter(({ isPlain }) => isPlain)) {
      met.add(one.symbol);
      // Compared with everything seen before, plain or not, so a tree may come out of the haze or
      // from behind the jeep. Going away, it shrinks towards the middle at 400. One 100 wide at
      // 600 is two widths aside, and 90 wide it must stand at 580; at 590 it would be 2.11 widths
      // aside and count as new.
      if (!before.some((other) => goesOn(other, one))) faults.add(`${one.symbol} appears at frame ${road.currentFrame}`);
    }
    // The same the other way round: what was plain must still be somewhere, though it needn't be
    // plain any more.
    for (const one of before.filter(({ isPlain }) => isPlain))
      if (!now.some((other) => goesOn(one, other))) faults.add(`${one.symbol} vanishes at frame ${road.currentFrame}`);
    before = now;
  });
  playThrough(child);
  expect([[...faults], met.size]).toEqual([[], landmarks.length]);
});

/** The jeep has stood for a while at its first animal. */
function stoppedAt(animal: ParkAnimal): Player {
  const child = Player.at(9, seedFor(animal));
  // Both are needed, as an animal can be chosen while the road is still moving.
  playThrough(child, { until: () => child.game.state.currentAnimal !== undefined && !child.find('bg1').playing });
  child.wait(30);
  return child;
}

test.each(parkAnimals)(
  "the jeep stops in the %s's land, as the teacher says; no monkey is left there, and only trees far off are see-through",
  (animal) => {
    const child = stoppedAt(animal);
    const road = child.find('bg1');
    expect(wordsOn(child.find('car.teacher1'))).toContain(animal);
    // Trees more than 120 high are near ones. The remainder of 1 is 0, so full trees drop out and
    // only see-through ones would be left.
    expect(
      findAll(road, 'Bitmap1copy', 'Bitmap2copy', 'parkBaobab')
        .filter((tree) => boxOf(tree).bottom - boxOf(tree).top > 120)
        .map(alphaOf)
        .filter((alpha) => alpha % 1),
    ).toEqual([]);
    // Monkeys may still be on the road, but not within 30 of the stage's sides.
    const monkeys = findAll(road, 'monkey_skull', 'climbingMonkey').map(boxOf);
    expect([road.currentLabel, monkeys.filter(({ left, right }) => right > -30 && left < 830)]).toEqual([animal, []]);
  },
);

test('the jeep sets off and stops softly', () => {
  const child = Player.at(9, seedFor('elephant'));
  const road = child.find('bg1');
  let widths = new Map<Thing, number>();
  // Starts with standing still, so that the first move is held to the same limit as the later
  // ones.
  const speeds = [0];
  child.watch(() => {
    const before = widths;
    widths = new Map(findAll(road, 'Bitmap1copy').map((tree) => [tree, boxOf(tree).right - boxOf(tree).left]));
    // The share of its width that each tree loses in a tick: from 100 to 95 is 0.05. A tree that
    // is new has no width before and gives 0.
    const shrunk = [...widths].map(([tree, width]) => 1 - width / (before.get(tree) ?? width)).sort((one, other) => one - other);
    // The middle one of the sorted values stands for the jeep's speed, so a single odd tree
    // doesn't sway it. Without trees it is 0.
    speeds.push(shrunk[shrunk.length >> 1] ?? 0);
  });
  playThrough(child, { until: () => child.find('elephant').isInSight });
  // Makes sure that the jeep got going at all, since one that never moved would be soft enough for
  // the next check.
  expect(Math.max(...speeds)).toBeGreaterThan(0.03);
  // Without its first entry the list is one step ahead, so each speed is set against the one
  // before it.
  expect(Math.max(...speeds.slice(1).map((speed, tick) => Math.abs(speed - (speeds[tick] ?? 0))))).toBeLessThan(0.025);
});

test('the monkey sits on the bough of his tree, and takes the place of the one who came with it', () => {
  const child = Player.at(9, seedFor('monkey'));
  const road = child.find('bg1');
  const seatIn = (thing: Thing) => findAll(thing, 'monkey_normal_step3_lookrilou')[0]?.toStage({ x: 0, y: 0 });
  let came = { x: 0, y: 0 };
  let tookPlace: typeof came | undefined;
  child.watch(() => {
    // Keeps the last seat seen on the road, while the line below keeps the first one seen in the
    // monkey's own clip. The two are the places on either side of the change.
    came = seatIn(road) ?? came;
    tookPlace ??= seatIn(child.find('monkey'));
  });
  playThrough(child, { until: () => child.find('monkey').isInSight });
  child.wait(10);
  const seat = seatIn(child.find('monkey')) ?? came;
  const tree = child.find('bg1.tree13');
  // Nothing of the tree is 12 above this point, but there is some 4 below it, so he sits on the
  // upper edge of a bough and neither floats nor sinks in.
  expect([-12, 4].map((down) => tree.isAt({ x: seat.x - 15, y: seat.y + down }))).toEqual([false, true]);
  expect(Math.hypot(came.x - (tookPlace?.x ?? 0), came.y - (tookPlace?.y ?? 0))).toBeLessThan(22);
});

test('on his way out the monkey finds a bough to wave from', () => {
  const tree = stoppedAt('monkey').find('bg1.tree16');
  const [x, y] = monkeySeats.leftBranch;
  // The same test of an upper edge as for his first seat, here for the place given by the art.
  expect([-12, 4].map((down) => tree.isAt({ x, y: y + down }))).toEqual([false, true]);
});

test('the frog sits in the water, and all four stand on dry ground', () => {
  const child = stoppedAt('frog');
  // The shallows are the second shape seen in g2, so this rests on the order in which its shapes
  // lie.
  const [, shallows] = seenIn(child.find('bg1.ground.g2')).filter((thing) => thing instanceof Shape);
  const frog = child.find('frog').toStage({ x: 0, y: 0 });
  // Water is looked for just below the frog and 40 to either side, so that he doesn't sit at the
  // brink.
  expect([-40, 0, 40].map((aside) => shallows?.isAt({ x: frog.x + aside, y: frog.y + 5 }))).toEqual([true, true, true]);
  playThrough(child, { until: () => child.find('car.teacher3').isInSight });
  child.wait(20);
  for (const name of ['teacher3', 'baby4', 'jas4', 'liam4']) {
    const { left, right, bottom } = boxOf(child.find(`car.${name}`));
    // The middle of the lower edge stands for the feet.
    expect(shallows?.isAt({ x: (left + right) / 2, y: bottom }), name).toBe(false);
  }
});

test.each([
  ['elephant', 'elephantG', ['elephantAfarHead', 'calfAfarHead']],
  ['giraffe', 'giraffeG', ['giraffeAfarHead']],
] as const)('at the %s stop the herd is there, with nothing before its faces, and then it is gone', (animal, name, faces) => {
  const child = stoppedAt(animal);
  // A face is clear if it is right of the stage's left edge, wholly opaque, and has neither road
  // nor jeep over its middle.
  const clear = findAll(child.find(name), ...faces).map((head) => {
    const { left, right, top, bottom } = boxOf(head);
    const middle = { x: (left + right) / 2, y: (top + bottom) / 2 };
    return left > 0 && alphaOf(head) === 1 && !['bg1', 'car'].some((nearer) => child.find(nearer).isAt(middle));
  });
  // Four entries, so the number of heads is checked as well as each of them.
  expect(clear).toEqual([true, true, true, true]);
  child.wait(160);
  expect(child.find(name).isInSight).toBe(false);
});
