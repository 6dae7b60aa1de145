/** What the child sees at home can be made out and pressed. */
import { beforeAll, expect, test } from 'vitest';
import { Clip } from '../../../src/stage/clip.ts';
import { Shape } from '../../../src/stage/shape.ts';
import type { Point } from '../../../src/stage/transform.ts';
import { homeGuide } from '../../../tools/player/guides/home.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { pointsOn, seenIn } from '../../../tools/player/seen.ts';
import { faultsOfHints, hitsOf100 } from '../../../tools/player/sight.ts';

// The promise that load returns is awaited by beforeAll, so no test builds a Player before loading
// is done.
beforeAll(() => Player.load());

const toys = ['toy1', 'toy2', 'toy3', 'toy4', 'toy5', 'toy6'];
const small = ['ball', 'ball1', 'train', 'monkey2', ...toys];
/**
 * These two are exempt when the train is checked for covering neighbours. A later test presses
 * them instead and expects that nothing happens.
 */
const beforeTrain = ['cat4', 'toy6'];
/**
 * The small things are in here too, so they are also checked against each other. The six further
 * names serve only as neighbours.
 */
const neighbours = [...small, 'monkey1', 'turtle2', 'cat1', 'cat4', 'baby1', 'baby2'];

/** Whether something solid is seen there. Made this faint, a shadow can't be hit any more. */
const isSolidAt = (clip: Clip, point: Point): boolean =>
  seenIn(clip).some((thing) => {
    if (thing instanceof Clip || (thing instanceof Shape && thing.art.unseen)) return false;
    // The point is given on the stage, so it is turned into the thing's own coordinates before
    // covers can judge it.
    const { x, y } = thing.fromStage(point);
    return thing.covers(x, y, 0.01);
  });

test('every hint shows what is meant, and leaves it in sight', () => {
  expect(faultsOfHints(Player.at(1), homeGuide)).toEqual([]);
});

test('each small thing takes a finger when it is asked for, and no press on a neighbour', () => {
  const child = new Player();
  const faults: string[] = [];
  // A name leaves this set at the first hint that asks for it, so it is checked once. Whatever
  // stays in the set fails the test at the end.
  const untried = new Set(small);
  playThrough(child, {
    onBegin(hint) {
      const [name = ''] = homeGuide.pictures[hint] ?? [];
      if (!untried.delete(name)) return;
      const thing = child.find(name);
      const hits = hitsOf100(thing, child.placeOf(name));
      // With 69 hits of 100 a thing is reported, with 70 it passes.
      if (hits < 70) faults.push(`${name} is hit by ${hits} of 100`);
      for (const other of neighbours.map((neighbour) => child.find(neighbour))) {
        if (other === thing || !other.isInSight || (name === 'train' && beforeTrain.includes(other.instanceName))) continue;
        // A point is a fault only if all three hold: the asked thing takes the press, the
        // neighbour is solid there, and the asked thing is not. Where both are solid, the press
        // may count.
        if (pointsOn(other, 2).some((point) => thing.isAt(point) && isSolidAt(other, point) && !isSolidAt(thing, point)))
          faults.push(`${name} covers ${other.instanceName}`);
      }
    },
  });
  expect([faults, [...untried]]).toEqual([[], []]);
});

test('asked for the train, no press on who stands before it counts', () => {
  const child = new Player();
  const isAsked = () => child.thoughts[0]?.picture === 'h_Dtrain';
  playThrough(child, { until: isAsked });
  // The points are gathered before the first press, so they show where both stand at that moment.
  for (const point of beforeTrain.flatMap((name) => pointsOn(child.find(name)))) child.press(point);
  expect([isAsked(), child.carries]).toEqual([true, undefined]);
});

// The presses are names parted by spaces. After "toy1 hitTrain" the toy must still be in the hand,
// while undefined means that the hand stays empty.
test.each<[hint: string, presses: string, carries: string | undefined]>([
  ['h_Dtoy5', 'toy6', undefined],
  ['h_Dtoy2', 'toy3', undefined],
  ['h_Dtoy1', 'toy1 hitTrain', 'Dtoy1'],
  ['h_Dclay1', 'clay baby3', 'Dclay1'],
  ['h_Dclay2', 'clay cat2', 'Dclay2'],
])('asked for %s, presses on %s are not enough', (hint, presses, carries) => {
  const child = new Player();
  const isAsked = () => child.thoughts[0]?.picture === hint;
  playThrough(child, { until: isAsked });
  for (const thing of presses.split(' ')) {
    child.tap(thing);
    child.wait(10);
  }
  expect([isAsked(), child.carries]).toEqual([true, carries]);
});
