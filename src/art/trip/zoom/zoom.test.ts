/*
 * Plays each close-up by itself, tick by tick, and checks what it reports, what it paints and how
 * the leopard's paws move. Every test starts a fresh scene through `shown` and moves it on with
 * `wait`, so what is read belongs to the ticks waited so far. The `screens` table gives the
 * placement, length and expected notes.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { loadPictures, picturesIn } from '../../../../tools/offscreen.ts';
import { boxOf, find, findAll } from '../../../../tools/player/seen.ts';
import { contextOf, newCanvas } from '../../../stage/canvas.ts';
import { multiply } from '../../../stage/transform.ts';
import { strideTicks } from './trot.ts';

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
  // The layers are shifted by minus these same numbers, so the two cancel out (814.8 − 814.8 = 0).
  Object.assign(scene.thing, { x, y }).playFrom(1);
  return scene;
}

test.each(names)('%s speaks its line once, and calls back once at its end', (name) => {
  const scene = shown(name);
  // Far beyond the last notes, at 108 and 82: a screen that looped would add more and fail.
  scene.wait(300);
  expect(scene.notes).toEqual(screens[name].notes);
});

test.each(names)('%s paints the whole stage on every frame, and comes and goes in daylight', async (name) => {
  const { thing, wait } = shown(name);
  Object.assign(thing.world, { picture: await loadPictures(picturesIn(name)) });
  const context = contextOf(newCanvas(200, 120));
  // For Liam this samples ticks 0 to 107, ending just before `sawLeopard` at 108.
  const brightness = Array.from({ length: screens[name].ticks - 1 }, (_, tick) => {
    wait(1);
    context.resetTransform();
    context.clearRect(0, 0, 200, 120);
    thing.draw({ context, tint: undefined }, multiply([0.25, 0, 0, 0.25, 0, 0], thing.stageMatrix), 1);
    const { data } = context.getImageData(0, 0, 200, 120);
    const channel = (index: number) => data.filter((_, at) => at % 4 === index);
    // Channel 3 is alpha: the canvas was cleared, so a gap in the scenery stays near 0.
    expect(Math.min(...channel(3)), `tick ${tick}`).toBeGreaterThan(240);
    return channel(1).reduce((sum, green) => sum + green) / (200 * 120 * 255);
  });
  expect(Math.min(brightness[0] ?? 0, brightness.at(-1) ?? 0)).toBeGreaterThan(0.7);
  expect(Math.min(...brightness)).toBeGreaterThan(0.5);
});

test("the leopard's paws keep their place on the track while they bear weight", () => {
  const { thing, wait } = shown('LiamZoomScreen');
  wait(20);
  // measured from a stone that lies on the track, and stays in view for a whole stride
  const stone = findAll(thing, 'parkStones').find((one) => Math.abs(boxOf(one).left - 200) < 200);
  const paws = ['lTween1', 'lTween9', 'lTween7', 'lTween13'];
  const places = Array.from({ length: strideTicks + 1 }, () => {
    wait(1);
    // Without a stone the places are NaN, no step counts as still, and the test fails.
    const [, , , , stoneX = NaN, stoneY = NaN] = stone?.stageMatrix ?? [];
    return paws.map((paw) => find(thing, paw).stageMatrix).map(([, , , , x, y]) => [x - stoneX, y - stoneY] as const);
  });
  for (const [index, paw] of paws.entries()) {
    const way = places.map((place) => place[index] ?? ([0, 0] as const));
    const steps = way.slice(1).map(([x, y], tick) => Math.hypot(x - (way[tick]?.[0] ?? 0), y - (way[tick]?.[1] ?? 0)));
    // A stride of 11 ticks less 5 in the air leaves 6 on the ground, wherever in the stride the
    // measuring starts.
    expect(
      steps.filter((step) => step < 0.1),
      paw,
    ).toHaveLength(6);
  }
});
