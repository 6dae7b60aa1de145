import { contextOf } from '../stage/canvas.ts';
import { element } from './element.ts';

/**
 * Beside a notch the picture goes on: its outermost columns are stretched to the edge of the glass. They go through a canvas
 * of 64 columns, as a WebView doesn't keep a smaller one on the graphics card.
 */
export function drawEdges(stage: HTMLCanvasElement): void {
  if (element('container').clientWidth === innerWidth) return;
  const edges = element<HTMLCanvasElement>('edges');
  const { width, height } = stage;
  if (edges.height !== height) edges.height = height;
  const context = contextOf(edges);
  context.drawImage(stage, 0, 0, 1, height, 0, 0, 32, height);
  context.drawImage(stage, width - 1, 0, 1, height, 32, 0, 32, height);
}
