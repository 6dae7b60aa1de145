import { contextOf, newCanvas } from './canvas.ts';
import { SpareBitmaps } from './spare-bitmaps.ts';

/** Pictures at half their size, which have halves in turn; each is made when it is needed. */
const halves = new SpareBitmaps<CanvasImageSource, HTMLCanvasElement>();

function halfOf(image: CanvasImageSource): HTMLCanvasElement {
  let half = halves.get(image);
  if (!half) {
    const { width, height } = image as { width: number; height: number };
    half = newCanvas(width / 2, height / 2);
    // kept in memory: what lies on the graphics card may be lost while a phone sleeps
    contextOf(half, { willReadFrequently: true }).drawImage(image, 0, 0, half.width, half.height);
    halves.set(image, half);
  }
  return half;
}

/**
 * What to draw of a picture whose bitmap would be scaled so much. Of one that is much too large a canvas either leaves out pixels,
 * so that thin lines flicker, or makes itself a smaller one each time, which is slow.
 */
export function bitmapFor(image: CanvasImageSource, scale: number): CanvasImageSource {
  let bitmap = image;
  for (let left = scale; left < 0.7 && left > 0; left *= 2) bitmap = halfOf(bitmap);
  return bitmap;
}
