/*
 * Checks, on a small clip built by hand, that `namesAt` lists names from the outer clip down to
 * the drawn shape.
 */
import { expect, test } from 'vitest';
import { useNodeCanvas } from '../../tools/offscreen.ts';
import { buildSymbol } from '../stage/clip.ts';
import { clip } from '../stage/notation/clip.ts';
import { masked, maskShape } from '../stage/notation/layers.ts';
import { named, part, pressLayer, rectangle, shape } from '../stage/notation/part.ts';
import { Stage } from '../stage/stage.ts';
import { namesAt } from './names-at.ts';

test('names what is seen at a point: nothing that is only pressed, and nothing beside its mask', () => {
  useNodeCanvas();
  const square = rectangle(0, 0, 10, 10);
  clip('ddsf', { layers: [pressLayer(square), shape(square, '#ff0000')] });
  clip('room', {
    layers: [masked(maskShape(square), shape(rectangle(0, 0, 40, 10), '#0000ff')), named({ dog: part('ddsf', 20, 0) })],
  });
  const stage = new Stage(() => undefined);
  stage.root.add(buildSymbol(stage.world, 'room'));
  stage.tick();
  // At 5 the blue shape shows through its mask, which ends at 10. At 25 it is cut off, but `dog`,
  // moved to 20, is hit. At 35 there is only blue outside the mask, so the list is empty.
  const points = [5, 25, 35].map((x) => namesAt(stage.root, x, 5));
  expect(points).toEqual([['room', 'a shape'], ['room', 'dog: ddsf', 'a shape'], []]);
});
