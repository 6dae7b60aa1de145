import { unknownSymbol } from './checks.ts';
import { Clip } from './clip.ts';
import { clipSymbol } from './symbols.ts';
import type { Box } from './transform.ts';

const nominal = new Map<string, Box>();

/** The rectangle that a clip's first frame covers, in its own coordinates, however an instance is placed. */
export function nominalBounds(name: string): Box {
  const known = nominal.get(name);
  if (known) return known;
  const symbol = clipSymbol(name);
  if (!symbol) throw unknownSymbol(name);
  const clip = new Clip({ game: undefined, picture: () => undefined, fresh: [] }, symbol);
  clip.freeze(0);
  const box = clip.bounds();
  nominal.set(name, box);
  return box;
}
