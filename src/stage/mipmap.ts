import { contextOf, newCanvas } from './canvas.ts';
import { SpareBitmaps } from './spare-bitmaps.ts';

/** Pictures at half their size, at a quarter and so on; each is made when it is needed. */
const smaller: SpareBitmaps<CanvasImageSource, CanvasRenderingContext2D>[] = [];

function halved(image: CanvasImageSource, times: number): CanvasImageSource {
  if (times === 0) return image;
  smaller[times] ??= new SpareBitmaps();
  let half = smaller[times].get(image);
  if (!half) {
    const larger = halved(image, times - 1);
    const { width, height } = larger as { width: number; height: number };
    // kept in memory: what lies on the graphics card may be lost while a phone sleeps
    half = contextOf(newCanvas(width / 2, height / 2), { willReadFrequently: true });
    half.drawImage(larger, 0, 0, half.canvas.width, half.canvas.height);
    smaller[times].set(image, half);
  }
  return half.canvas;
}

/**
 * What to draw of a picture whose bitmap would be scaled so much. Of one that is much too large a canvas either leaves out pixels,
 * so that thin lines flicker, or makes itself a smaller one each time, which is slow.
 */
export function bitmapFor(image: CanvasImageSource, scale: number): CanvasImageSource {
  let times = 0;
  for (let left = scale; left < 0.7 && left > 0; left *= 2) times++;
  return halved(image, times);
}
