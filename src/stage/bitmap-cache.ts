import { contextOf, newCanvas } from './canvas.ts';
import type { Painter, Thing } from './thing.ts';
import type { Matrix } from './transform.ts';

/** Where a thing was last drawn and, once it has stood still there, its bitmap. */
interface CacheEntry {
  matrix: Matrix;
  canvas?: HTMLCanvasElement;
  left: number;
  top: number;
}

const cache = new WeakMap<Thing, CacheEntry>();

/** lines and soft edges reach a little beyond what they surround */
const margin = 8;

function render(thing: Thing, { context: target, tint }: Painter, matrix: Matrix): CacheEntry {
  const box = thing.bounds(matrix);
  const left = Math.max(0, Math.floor(box.left) - margin);
  const top = Math.max(0, Math.floor(box.top) - margin);
  const right = Math.min(target.canvas.width, Math.ceil(box.right) + margin);
  const bottom = Math.min(target.canvas.height, Math.ceil(box.bottom) + margin);
  const canvas = newCanvas(right - left, bottom - top);
  // kept in memory: what lies on the graphics card may be lost while a phone sleeps
  const context = contextOf(canvas, { willReadFrequently: true });
  const [a, b, c, d, e, f] = matrix;
  thing.draw({ context, tint }, a, b, c, d, e - left, f - top, 1);
  return { matrix, canvas, left, top };
}

/** Draws a thing that never changes in itself: where it stands still, it is rendered once and then shown as a bitmap. */
export function drawCached(thing: Thing, painter: Painter, matrix: Matrix, alpha: number): void {
  let entry = cache.get(thing);
  if (!entry || matrix.some((value, index) => value !== entry?.matrix[index])) {
    cache.set(thing, { matrix, left: 0, top: 0 });
    thing.draw(painter, ...matrix, alpha);
    return;
  }
  if (!entry.canvas) {
    entry = render(thing, painter, matrix);
    cache.set(thing, entry);
  }
  const { context } = painter;
  context.setTransform(1, 0, 0, 1, 0, 0);
  context.globalAlpha = alpha;
  const { canvas, left, top } = entry as Required<CacheEntry>;
  context.drawImage(canvas, left, top, canvas.width, canvas.height);
}
