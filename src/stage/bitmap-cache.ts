import { contextOf, newCanvas } from './canvas.ts';
import { frame, SpareBitmaps } from './spare-bitmaps.ts';
import type { Painter, Thing } from './thing.ts';
import type { Matrix } from './transform.ts';

/** Where and when a thing was drawn and, once it has kept its size and turn, its bitmap from there. */
interface CacheEntry {
  matrix: Matrix;
  frame: number;
  canvas?: HTMLCanvasElement;
  left?: number;
  top?: number;
}

const cache = new SpareBitmaps<Thing, CacheEntry>();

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
  thing.draw({ context, tint }, [a, b, c, d, e - left, f - top], 1);
  return { matrix, frame, canvas, left, top };
}

/** Whether both give a thing the same size and turn. */
const isAlike = (one: Matrix, other: Matrix): boolean =>
  one[0] === other[0] && one[1] === other[1] && one[2] === other[2] && one[3] === other[3];

/**
 * Draws a thing that doesn't change in itself as long as it is cached: while it keeps its size and turn, it is rendered once and
 * then shown as a bitmap. That slides by whole pixels, as anywhere between them it would cost as much as the thing.
 */
export function drawCached(thing: Thing, painter: Painter, matrix: Matrix, alpha: number): void {
  let entry = cache.get(thing);
  // it may have changed since it was last drawn as a bitmap
  if (!entry || entry.frame < frame - 1 || !isAlike(entry.matrix, matrix)) {
    cache.set(thing, { matrix, frame });
    thing.draw(painter, matrix, alpha);
    return;
  }
  entry.frame = frame;
  let right = Math.round(matrix[4] - entry.matrix[4]);
  let down = Math.round(matrix[5] - entry.matrix[5]);
  if (!entry.canvas || Math.abs(right) > reach || Math.abs(down) > reach) {
    entry = render(thing, painter, matrix);
    cache.set(thing, entry);
    right = down = 0;
  }
  const { canvas, left, top } = entry as Required<CacheEntry>;
  const { context } = painter;
  context.setTransform(1, 0, 0, 1, 0, 0);
  context.globalAlpha = alpha;
  context.drawImage(canvas, left + right, top + down, canvas.width, canvas.height);
}
