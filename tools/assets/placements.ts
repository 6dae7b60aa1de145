/** Works out from the clips which pictures the game shows, how large at most, and which levels need them. */

import { type PictureId, pictureSizes, softPictures } from '../../src/library/pictures.ts';
import { clipSymbol } from '../../src/stage/symbols.ts';
import type { Matrix } from '../../src/stage/transform.ts';

/** How much larger a matrix makes things, in the direction in which it does so most. */
function greatestScale([a, b, c, d]: Matrix): number {
  const sum = a * a + b * b + c * c + d * d;
  const difference = Math.hypot(a * a + b * b - c * c - d * d, 2 * (a * c + b * d));
  return Math.sqrt((sum + difference) / 2);
}

const placements = new Map<string, ReadonlyMap<string, number>>();

/** What a clip places itself, each with the greatest scale of any frame. */
function placedBy(name: string): ReadonlyMap<string, number> {
  const cached = placements.get(name);
  if (cached) return cached;
  const placed = new Map<string, number>();
  placements.set(name, placed);
  const symbol = clipSymbol(name);
  if (!symbol) return placed;
  const add = (child: string, scale: number) => placed.set(child, Math.max(placed.get(child) ?? 0, scale));
  for (let frame = 0; frame < symbol.length; frame++) {
    for (const entry of symbol.list(frame).entries) {
      const { source } = symbol.instances[entry.child] as (typeof symbol.instances)[number];
      if ('symbol' in source) add(source.symbol, greatestScale(entry.transform.matrix));
    }
  }
  return placed;
}

/** The greatest scale at which each clip and picture is shown under any of the roots. */
export function greatestScales(roots: readonly string[]): Map<string, number> {
  const scales = new Map<string, number>();
  const visit = (name: string, scale: number) => {
    if (scale <= (scales.get(name) ?? 0)) return;
    scales.set(name, scale);
    for (const [child, own] of placedBy(name)) visit(child, scale * own);
  };
  for (const root of roots) visit(root, 1);
  return scales;
}

/** Bitmaps hold twice the pixels that the stage's own size shows, for screens with finer ones. */
const pixelRatio = 2;

/** No bitmap is wider or higher than this: one that is shown larger is seen only in part. */
const largest = 2400;

/** Nor has one more pixels than a backdrop. */
const mostPixels = 820 * 490 * pixelRatio ** 2;

/** What is shown more than twice as large as its own size only sweeps past so near: it needn't be as sharp. */
const passing = { pixelRatio: 1, mostPixels: 0.6 * mostPixels };

/** The size of a picture's bitmap against its own, if it is shown so large at most. */
export function bitmapScale(id: PictureId, shown: number): number {
  const [width, height] = pictureSizes[id];
  const limits = shown > 2 ? passing : { pixelRatio, mostPixels };
  const wanted = softPictures.has(id) ? 1 : limits.pixelRatio * shown;
  return Math.min(wanted, largest / Math.max(width, height), Math.sqrt(limits.mostPixels / (width * height)));
}
