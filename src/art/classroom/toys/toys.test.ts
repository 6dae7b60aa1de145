/*
 * Builds the classroom level once, off screen, and asks it the questions that a pointer would.
 * Both tests share that one level: the first probes the sticks and the toy on the cupboard as they
 * stand, the second steps the two animal sets through their frames.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene } from '../../../../tests/play-alone.ts';
import { loadPictures, picturesIn } from '../../../../tools/offscreen.ts';
import { pointsOn } from '../../../../tools/player/seen.ts';
import { buildSymbol, Clip } from '../../../stage/clip.ts';
import { Stage } from '../../../stage/stage.ts';
import type { Point } from '../../../stage/transform.ts';

let level: Clip;

beforeAll(async () => {
  await loadScene('classroom');
  const stage = new Stage(await loadPictures(picturesIn('Level2'), 400), new Proxy({}, { get: () => () => {} }));
  level = buildSymbol(stage.world, 'Level2') as Clip;
  stage.root.add(level);
  stage.settle();
});

const child = (name: string) => level.child(name);

test.each(['stickL', 'stickT', 'stickE', 'toy12'])('on the cupboard, %s takes a finger and shares no pixel', (name) => {
  const hits = pointsOn(child(name), 1);
  // Sixteen points an eighth of π apart go once round the circle, so a finger fits where all of
  // them, 24 from a pressed point, still hit the same thing.
  const rim = Array.from({ length: 16 }, (_, step) => (step * Math.PI) / 8);
  const holdsFinger = ({ x, y }: Point) =>
    rim.every((angle) => child(name).isAt({ x: x + 24 * Math.cos(angle), y: y + 24 * Math.sin(angle) }));
  const neighbours = ['stickL', 'stickT', 'stickE', 'toy12', 'BtnZTQ'].filter((other) => other !== name);
  const touched = neighbours.filter((other) => hits.some((point) => child(other).isAt(point)));
  expect([hits.some(holdsFinger), touched]).toEqual([true, []]);
});

const animals = ['cow1', 'pigacopy', 'sheepcopy', 'loinpuzz', 'tigerpuzz', 'Elephantpuzz'];

test.each([
  ['toy22', ['cow1', 'pigacopy', 'sheepcopy']],
  ['toy21', ['loinpuzz', 'tigerpuzz', 'Elephantpuzz']],
])('%s gives up its animals in the order of the lesson, and takes presses until it is empty', (name, order) => {
  const set = child(name);
  for (let taken = 0; taken <= order.length; taken++) {
    set.goTo(taken);
    const shown = set.onShow.flatMap((thing) => (thing instanceof Clip ? [thing.symbol.name] : []));
    // The filter keeps the order of the list above, so this proves which animals are left, not how
    // they are layered. With one taken, toy22 must show pigacopy and sheepcopy.
    expect(animals.filter((animal) => shown.includes(animal))).toEqual(order.slice(taken));
    expect(set.isAt({ x: 640, y: 450 })).toBe(taken < order.length);
  }
});
