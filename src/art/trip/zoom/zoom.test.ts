import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { boxOf, find, findAll } from '../../../../tests/seen.ts';
import { STRIDE } from './trot.ts';

beforeAll(() => loadScene('trip'));

/** The notes count from 0, the tick that enters frame 2. */
const screens = {
  LiamZoomScreen: { x: 814.8, y: 10.2, ticks: 109, notes: ['50 leopardLSound', '108 sawLeopard'] },
  RilouZoomScreen: { x: -91.8, y: -45.75, ticks: 83, notes: ['51 hippoHSound', '82 sawHippo'] },
};
type Screen = keyof typeof screens;
const names = Object.keys(screens) as Screen[];

/** A screen that has just been started, where the rules put it. */
function shown(name: Screen) {
  const scene = playAlone(name);
  const { x, y } = screens[name];
  Object.assign(scene.thing, { x, y }).playFrom(1);
  return scene;
}

test.each(names)('%s speaks its line once, and calls back once at its end', (name) => {
  const scene = shown(name);
  scene.wait(300);
  expect(scene.notes).toEqual(screens[name].notes);
});

test.each(names)('%s hides the whole stage on every frame', (name) => {
  const { thing, wait } = shown(name);
  for (let tick = 1; tick < screens[name].ticks; tick++) {
    wait(1);
    for (const layer of [find(thing, 'Symbol150', 'Symbol153'), find(thing, 'bin_patch', 'patchmask')]) {
      const { left, top, right, bottom } = boxOf(layer);
      expect(Math.max(left, top, 800 - right, 480 - bottom), `tick ${tick}`).toBeLessThan(0.01);
    }
  }
});

test("the leopard's paws keep their place on the track while they bear weight", () => {
  const { thing, wait } = shown('LiamZoomScreen');
  wait(20);
  // measured from a stone that lies on the track, and stays in view for a whole stride
  const stone = findAll(thing, 'parkStones').find((one) => Math.abs(boxOf(one).left - 200) < 200);
  const paws = ['lTween1', 'lTween9', 'lTween7', 'lTween13'];
  const places = Array.from({ length: STRIDE + 1 }, () => {
    wait(1);
    const [, , , , stoneX = NaN, stoneY = NaN] = stone?.stageMatrix ?? [];
    return paws.map((paw) => find(thing, paw).stageMatrix).map(([, , , , x, y]) => [x - stoneX, y - stoneY] as const);
  });
  for (const [index, paw] of paws.entries()) {
    const way = places.map((place) => place[index] ?? ([0, 0] as const));
    const steps = way.slice(1).map(([x, y], tick) => Math.hypot(x - (way[tick]?.[0] ?? 0), y - (way[tick]?.[1] ?? 0)));
    expect(
      steps.filter((step) => step < 0.1),
      paw,
    ).toHaveLength(6);
  }
});
