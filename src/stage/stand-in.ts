import { contextOf, newCanvas } from './canvas.ts';

/** While the game is made: a grey box with its id stands for a picture that nobody has drawn yet. */
export function standIn(id: string, [width, height]: readonly [number, number]): CanvasImageSource {
  const canvas = newCanvas(Math.max(1, width), Math.max(1, height));
  const context = contextOf(canvas);
  context.fillStyle = 'rgba(150,150,160,0.6)';
  context.fillRect(0, 0, width, height);
  context.strokeRect(0.5, 0.5, width - 1, height - 1);
  context.fillStyle = '#222228';
  context.font = `${Math.max(8, Math.min(width / (id.length * 0.6), height * 0.6))}px sans-serif`;
  context.textAlign = 'center';
  context.textBaseline = 'middle';
  context.fillText(id, width / 2, height / 2);
  return canvas;
}
