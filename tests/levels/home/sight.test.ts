/** What the child sees at home can be made out and pressed. */
import { beforeAll, expect, test } from 'vitest';
import type { Clip } from '../../../src/stage/clip.ts';
import type { Point } from '../../../src/stage/transform.ts';
import { homeGuide } from '../../../tools/player/guides/home.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { faultsOfHints } from '../../../tools/player/sight.ts';

beforeAll(() => Player.load());

const toys = ['toy1', 'toy2', 'toy3', 'toy4', 'toy5', 'toy6'];
const small = ['ball', 'ball1', 'train', 'monkey2', ...toys];
const neighbours = [...small, 'monkey1', 'turtle2', 'cat1', 'cat4', 'baby1', 'baby2'];

/** in pixels of the stage: a finger's width, and the distance between the points that are tried */
const finger = 48;
const step = 2;

function pointsAround({ x, y }: Point, width: number, height: number): Point[] {
  const across = (length: number) => Array.from({ length: length / step }, (_, index) => index * step - length / 2);
  return across(width).flatMap((right) => across(height).map((down) => ({ x: x + right, y: y + down })));
}

/** Made this faint, only what is solid can still be hit: no press layer and no shadow. */
function isSolidAt(clip: Clip, point: Point): boolean {
  const { x, y } = clip.fromStage(point);
  return clip.covers(x, y, 0.01);
}

test('every hint shows what is meant, and leaves it in sight', () => {
  expect(faultsOfHints(Player.at(1), homeGuide)).toEqual([]);
});

test('each small thing takes a finger when it is asked for, and no press on a neighbour', () => {
  const child = new Player();
  const faults: string[] = [];
  const untried = new Set(small);
  playThrough(child, {
    onBegin(hint) {
      const [name = ''] = homeGuide.pictures[hint] ?? [];
      if (!untried.delete(name)) return;
      const thing = child.find(name);
      const hits = pointsAround(child.placeOf(name), name === 'train' ? 300 : 120, 120).filter((point) => thing.isAt(point));
      const extent = (side: 'x' | 'y') =>
        step + Math.max(...hits.map((hit) => hit[side])) - Math.min(...hits.map((hit) => hit[side]));
      if (Math.min(extent('x'), extent('y')) < finger || hits.length * step ** 2 < finger ** 2)
        faults.push(`${name} is too small`);
      for (const other of neighbours.map((neighbour) => child.find(neighbour))) {
        if (other === thing || !other.isInSight) continue;
        // Vivo's ears stand before the train's own shadow
        const covered = name === 'train' ? hits.filter(({ y }) => y > 284 || y < 274) : hits;
        if (covered.some((point) => isSolidAt(other, point) && !isSolidAt(thing, point)))
          faults.push(`${name} covers ${other.instanceName}`);
      }
    },
  });
  expect([faults, [...untried]]).toEqual([[], []]);
});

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
