/*
 * Draws every animal from the quiz lists and from the praising pop-ups, and reduces each drawing
 * to the shares of its colours. A drawing passes if the one most like it bears the same animal's
 * name. Symbols are collected first, then only the pictures they need are loaded, and then the
 * drawings are compared.
 */
import { createCanvas } from '@napi-rs/canvas';
import { beforeAll, expect, test } from 'vitest';
import { loadScene } from '../../../../tests/play-alone.ts';
import { loadPictures, picturesIn } from '../../../../tools/offscreen.ts';
import { symbolOf } from '../../../../tools/player/seen.ts';
import { buildSymbol, type Clip } from '../../../stage/clip.ts';
import { Stage } from '../../../stage/stage.ts';
import type { World } from '../../../stage/thing.ts';
import { dwellers, eaters, givers } from './answer-lists.ts';
import type { Card } from './face.ts';
import { farmAnimals, pets, wildAnimals } from './odd-one-out-lists.ts';

const size = 160;

beforeAll(() => loadScene('quizzes'));

/** How much of what is drawn has each of 216 colours. */
function coloursOf(symbol: string, picture: World['picture']): number[] {
  const stage = new Stage(picture, {});
  stage.root.add(buildSymbol(stage.world, symbol));
  stage.tick();
  const context = createCanvas(size, size).getContext('2d');
  // Moves the origin to the middle of the canvas, so that parts at negative coordinates are drawn
  // too.
  stage.draw(context as unknown as CanvasRenderingContext2D, [1, 0, 0, 1, size / 2, size / 2]);
  const { data } = context.getImageData(0, 0, size, size);
  const pixels = Array.from({ length: size * size }, (_, index) => data.subarray(index * 4, index * 4 + 4));
  // Half-transparent edges and the empty background would blur the comparison, so only opaque
  // pixels count.
  const solid = pixels.filter((pixel) => pixel[3] === 255);
  const colours = new Array<number>(216).fill(0);
  for (const [red = 0, green = 0, blue = 0] of solid) {
    // Six steps for each channel: red 255, green 128, blue 0 become 5, 3, 0, which gives 5 * 36 +
    // 3 * 6 + 0 = 198.
    const colour = ((red * 6) >> 8) * 36 + ((green * 6) >> 8) * 6 + ((blue * 6) >> 8);
    // Shares add up to 1, so a large and a small drawing of one animal can be compared.
    colours[colour] = (colours[colour] ?? 0) + 1 / solid.length;
  }
  return colours;
}

/**
 * Ranges from 0 for equal shares to 2 for drawings with no colour in common.
 */
const difference = (one: number[], other: number[]) =>
  one.reduce((sum, share, colour) => sum + Math.abs(share - (other[colour] ?? 0)), 0);

test('an animal looks the same on its card, in the pop-up that praises its answer, and in the other quizzes', async () => {
  const cards = [eaters, givers, dwellers, pets, farmAnimals, wildAnimals].flatMap((list) => Object.values<Card>(list));
  const seen = cards.map(([name, part]) => {
    const source = part?.instance.source;
    return { name, symbol: source && 'symbol' in source ? source.symbol : '' };
  });
  // This stage only builds the pop-ups to find their symbols, so it needs no pictures.
  const stage = new Stage(() => undefined, {});
  for (const [popUp, list] of [
    ['foodtestpanal', eaters],
    ['animalfood_panal', givers],
    ['fdfgrakitobg', dwellers],
  ] as const) {
    for (const [label, [name]] of Object.entries<Card>(list)) {
      if (label.startsWith('wrong')) continue;
      const panel = buildSymbol(stage.world, popUp) as Clip;
      // The list's label names the question; the pop-up's frame has `ans` in its place, as
      // `quest1` becomes `ans1`.
      panel.goTo(label.replace('quest', 'ans'));
      const animal = panel.onShow.find((thing) => thing.instanceName?.startsWith('overMC'));
      seen.push({ name, symbol: animal ? symbolOf(animal) : '' });
    }
  }
  const ids = new Set(seen.flatMap(({ symbol }) => [...picturesIn(symbol)]));
  const picture = await loadPictures(ids, 300);
  const drawings = seen.map((one) => ({ ...one, colours: coloursOf(one.symbol, picture) }));
  const faults = drawings.flatMap((one) => {
    // Leaves out the same symbol under the same name, which would match itself. One symbol under
    // two names stays in and differs by 0.
    const others = drawings.filter((other) => other.symbol !== one.symbol || other.name !== one.name);
    // An animal with a single drawing has no counterpart to resemble.
    if (!others.some(({ name }) => name === one.name)) return [];
    const [nearest] = others.sort((a, b) => difference(one.colours, a.colours) - difference(one.colours, b.colours));
    return nearest?.name === one.name ? [] : `${one.name} (${one.symbol}) looks like ${nearest?.name} (${nearest?.symbol})`;
  });
  expect(faults).toEqual([]);
});
