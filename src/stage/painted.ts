import { shownBox } from './bounds.ts';
import { contextOf, newCanvas } from './canvas.ts';
import type { Matrix } from './pose.ts';
import type { Painter, Thing } from './thing.ts';

/** Where a thing was last drawn and, once it has stood still there, the picture of it. */
interface Painting {
  matrix: Matrix;
  canvas?: HTMLCanvasElement;
  left: number;
  top: number;
}

const paintings = new WeakMap<Thing, Painting>();

/** lines and soft edges reach a little beyond what they surround */
const margin = 8;

function paint(thing: Thing, { context: goal, tint }: Painter, matrix: Matrix): Painting {
  const box = shownBox(thing, matrix);
  const left = Math.max(0, Math.floor(box.left) - margin);
  const top = Math.max(0, Math.floor(box.top) - margin);
  const right = Math.min(goal.canvas.width, Math.ceil(box.right) + margin);
  const bottom = Math.min(goal.canvas.height, Math.ceil(box.bottom) + margin);
  const canvas = newCanvas(right - left, bottom - top);
  // kept in memory: what lies on the graphics card may be lost while a phone sleeps
  const context = contextOf(canvas, { willReadFrequently: true });
  const [a, b, c, d, e, f] = matrix;
  thing.draw({ context, tint }, a, b, c, d, e - left, f - top, 1);
  return { matrix, canvas, left, top };
}

/** Draws a thing that never changes in itself: where it stands still, it is painted only once. */
export function drawPainted(thing: Thing, painter: Painter, matrix: Matrix, alpha: number): void {
  let painting = paintings.get(thing);
  if (!painting || matrix.some((value, index) => value !== painting?.matrix[index])) {
    paintings.set(thing, { matrix, left: 0, top: 0 });
    thing.draw(painter, ...matrix, alpha);
    return;
  }
  if (!painting.canvas) {
    painting = paint(thing, painter, matrix);
    paintings.set(thing, painting);
  }
  const { context } = painter;
  context.setTransform(1, 0, 0, 1, 0, 0);
  context.globalAlpha = alpha;
  context.drawImage(painting.canvas as HTMLCanvasElement, painting.left, painting.top);
}
