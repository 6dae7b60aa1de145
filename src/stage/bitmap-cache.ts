import { contextOf, newCanvas } from './canvas.ts';
import { DisplayList } from './display-list.ts';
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

/** Whether both give a thing the same size and turn. */
const isAlike = (one: Matrix, other: Matrix): boolean =>
  one[0] === other[0] && one[1] === other[1] && one[2] === other[2] && one[3] === other[3];

interface Rest {
  list: DisplayList;
  /** for how many frames it has looked the same */
  frames: number;
  canvas?: HTMLCanvasElement;
}

const resting = new WeakMap<Thing, Rest>();

/** Draws a thing that rests at times: after a few frames without a change it is shown as a bitmap of the whole canvas. */
export function drawResting(thing: Thing, painter: Painter, matrix: Matrix, alpha: number): void {
  const { context } = painter;
  const list = new DisplayList(context);
  thing.draw({ ...painter, context: list }, ...matrix, alpha);
  const before = resting.get(thing);
  const rest: Rest =
    before && list.length === before.list.length && list.sameAs(before.list) === list.length
      ? { ...before, frames: before.frames + 1 }
      : { list, frames: 0 };
  resting.set(thing, rest);
  if (rest.frames < 3) {
    list.paint(context, 0, list.length);
    return;
  }
  const { width, height } = context.canvas;
  if (!rest.canvas) {
    rest.canvas = newCanvas(width, height);
    list.paint(contextOf(rest.canvas, { willReadFrequently: true }), 0, list.length);
  }
  context.setTransform(1, 0, 0, 1, 0, 0);
  context.globalAlpha = 1;
  context.drawImage(rest.canvas, 0, 0, width, height);
}

/**
 * Draws a thing that never changes in itself: while it keeps its size and turn, it is rendered once and then shown as a bitmap.
 * That slides by whole pixels, as anywhere between them it would cost as much as the thing.
 */
export function drawCached(thing: Thing, painter: Painter, matrix: Matrix, alpha: number): void {
  let entry = cache.get(thing);
  if (!entry || !isAlike(entry.matrix, matrix)) {
    cache.set(thing, { matrix });
    thing.draw(painter, ...matrix, alpha);
    return;
  }
  let right = Math.round(matrix[4] - entry.matrix[4]);
  let down = Math.round(matrix[5] - entry.matrix[5]);
  if (!entry.bitmap || Math.abs(right) > reach || Math.abs(down) > reach) {
    entry = render(thing, painter, matrix);
    cache.set(thing, entry);
    right = down = 0;
  }
  const { canvas, left, top } = entry.bitmap as Required<CacheEntry>['bitmap'];
  const { context } = painter;
  context.setTransform(1, 0, 0, 1, 0, 0);
  context.globalAlpha = alpha;
  context.drawImage(canvas, left + right, top + down, canvas.width, canvas.height);
}
