/*
 * Puts a link icon on a bare screen and checks that its size and place don't depend on the
 * picture's own size.
 */
import { expect, test } from 'vitest';
import { buildSymbol, type Clip } from '../../stage/clip.ts';
import { clip } from '../../stage/notation/clip.ts';
import { named, part } from '../../stage/notation/part.ts';
import { Stage } from '../../stage/stage.ts';
import { setLinkBar } from './bar.ts';

test.each([
  [2000, 1000],
  [20, 10],
])("an icon of %j × %j is fitted to the video button's middle", (width, height) => {
  const name = `screen${width}`;
  clip(`${name}Button`, { layers: [] });
  clip(name, { layers: Object.values(named({ BtnYouTube: part(`${name}Button`, 100, 50) })) });
  const stage = new Stage(() => undefined);
  const screen = buildSymbol(stage.world, name) as Clip;
  stage.root.add(screen);
  stage.settle();
  setLinkBar(screen, { showLink: false, btn2Img: undefined }, { id: 'icon', width, height });
  const { left, top, right, bottom } = screen.bounds();
  // Both sizes scale to 61 × 30.5 around the button at 100, 50. That gives 69.5, 34.75, 130.5 and
  // 65.25 before rounding; the button has no layers that could widen the bounds.
  expect([left, top, right, bottom].map(Math.round)).toEqual([70, 35, 131, 65]);
});
