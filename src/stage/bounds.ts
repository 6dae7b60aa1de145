import { Clip } from './clip.ts';
import { Lettering } from './lettering.ts';
import { outlineBox } from './outline.ts';
import { Picture } from './picture.ts';
import { Box, identity, type Matrix, multiply } from './pose.ts';
import { Shape } from './shape.ts';
import { clipSymbol } from './symbols.ts';
import type { Thing, World } from './thing.ts';

/** The box of everything that a thing shows now, in the coordinates that the matrix leads to. */
export function shownBox(thing: Thing, matrix: Matrix = identity, box = new Box()): Box {
  if (thing instanceof Picture) return box.addRectangle(matrix, 0, 0, thing.width, thing.height);
  if (thing instanceof Shape || thing instanceof Lettering) {
    const { left, top, width, height, empty } = thing instanceof Shape ? outlineBox(thing.art.outline) : thing.box;
    if (!empty) box.addRectangle(matrix, left, top, width, height);
  }
  if (thing instanceof Clip)
    for (const { thing: child, pose } of thing.onShow) shownBox(child, multiply(matrix, pose.matrix), box);
  return box;
}

const nominal = new Map<string, Box>();
const nobody: World = { game: undefined, picture: () => undefined, fresh: [] };

/** The rectangle that a clip's first frame covers, in its own coordinates, however an instance is placed. */
export function nominalBounds(name: string): Box {
  const known = nominal.get(name);
  if (known) return known;
  const symbol = clipSymbol(name);
  if (!symbol) throw new Error(`there is no clip named ${name}`);
  const clip = new Clip(nobody, symbol);
  clip.hold(0);
  for (const child of nobody.fresh) child.hold(0);
  nobody.fresh.length = 0;
  const box = shownBox(clip);
  nominal.set(name, box);
  return box;
}
