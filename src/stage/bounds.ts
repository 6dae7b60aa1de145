import { Clip } from './clip.ts';
import { Lettering } from './lettering.ts';
import { outlineBox } from './outline.ts';
import { Picture } from './picture.ts';
import { Box, identity, type Matrix, multiply } from './pose.ts';
import { Shape } from './shape.ts';
import { clipSymbol } from './symbols.ts';
import type { Thing } from './thing.ts';

/** The box of everything that a thing shows now, in the coordinates that the matrix leads to. */
export function shownBox(thing: Thing, matrix: Matrix = identity): Box {
  const box = new Box();
  if (thing instanceof Picture) return box.addRectangle(matrix, 0, 0, thing.width, thing.height);
  if (thing instanceof Lettering) return box.addBox(matrix, thing.box);
  if (thing instanceof Shape) return box.addBox(matrix, outlineBox(thing.art.outline), (thing.art.stroke?.width ?? 0) / 2);
  if (!(thing instanceof Clip)) return box;
  for (const { thing: child, pose, masks } of thing.onShow) {
    const own = shownBox(child, multiply(matrix, pose.matrix));
    for (const { outline, x, y } of masks) own.cutTo(new Box().addBox(multiply(matrix, [1, 0, 0, 1, x, y]), outlineBox(outline)));
    box.addBox(identity, own);
  }
  return box;
}

const nominal = new Map<string, Box>();

/** The rectangle that a clip's first frame covers, in its own coordinates, however an instance is placed. */
export function nominalBounds(name: string): Box {
  const known = nominal.get(name);
  if (known) return known;
  const symbol = clipSymbol(name);
  if (!symbol) throw new Error(`there is no clip named ${name}`);
  const clip = new Clip({ game: undefined, picture: () => undefined, fresh: [] }, symbol);
  clip.freeze(0);
  const box = shownBox(clip);
  nominal.set(name, box);
  return box;
}
