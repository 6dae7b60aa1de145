import { contextOf, newCanvas } from './canvas.ts';
import type { Painter, Thing } from './thing.ts';
import type { Matrix } from './transform.ts';

/** Where a thing was drawn and, once it has kept its size and turn, its bitmap from there. */
interface CacheEntry {
  matrix: Matrix;
  bitmap?: { canvas: HTMLCanvasElement; left: number; top: number };
}

const cache = new WeakMap<Thing, CacheEntry>();

/** lines and soft edges reach a little beyond what they surround */
const margin = 8;
/** how far a bitmap may slide: so much of it is kept beyond the canvas's edges */
const reach = 32;

function render(thing: Thing, { context: target, tint }: Painter, matrix: Matrix): Required<CacheEntry> {
  const box = thing.bounds(matrix);
  const left = Math.max(-reach, Math.floor(box.left) - margin);
  const top = Math.max(-reach, Math.floor(box.top) - margin);
  const right = Math.min(target.canvas.width + reach, Math.ceil(box.right) + margin);
  const bottom = Math.min(target.canvas.height + reach, Math.ceil(box.bottom) + margin);
  const canvas = newCanvas(right - left, bottom - top);
  // kept in memory: what lies on the graphics card may be lost while a phone sleeps
  const context = contextOf(canvas, { willReadFrequently: true });
  const [a, b, c, d, e, f] = matrix;
  thing.draw({ context, tint }, a, b, c, d, e - left, f - top, 1);
  return { matrix, bitmap: { canvas, left, top } };
}

/**
 * Draws a thing that never changes in itself: while it keeps its size and turn, it is rendered once and then shown as a bitmap.
 * That slides by whole pixels, as anywhere between them it would cost as much as the thing.
 */
export function drawCached(thing: Thing, painter: Painter, matrix: Matrix, alpha: number): void {
  let entry = cache.get(thing);
  if (!entry || matrix.some((value, index) => index < 4 && value !== entry?.matrix[index])) {
    cache.set(thing, { matrix });
    thing.draw(painter, ...matrix, alpha);
    return;
  }
  const hasSlid = (index: 4 | 5) => Math.round(matrix[index] - (entry as CacheEntry).matrix[index]);
  if (!entry.bitmap || Math.abs(hasSlid(4)) > reach || Math.abs(hasSlid(5)) > reach) {
    entry = render(thing, painter, matrix);
    cache.set(thing, entry);
  }
  const { canvas, left, top } = entry.bitmap as Required<CacheEntry>['bitmap'];
  const { context } = painter;
  context.setTransform(1, 0, 0, 1, 0, 0);
  context.globalAlpha = alpha;
  context.drawImage(canvas, left + hasSlid(4), top + hasSlid(5), canvas.width, canvas.height);
}
