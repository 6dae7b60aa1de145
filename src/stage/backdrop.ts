import { contextOf, newCanvas } from './canvas.ts';
import type { DisplayList } from './display-list.ts';

/** What hasn't moved for so many frames is expected to go on standing still. */
const patience = 3;

/** Paints frames. Whatever stands still behind all that moves is painted only once, and then shown as one bitmap. */
export class Backdrop {
  private latest: DisplayList | undefined;
  private bitmap: CanvasRenderingContext2D | undefined;
  /** how far the list is on the bitmap */
  private kept = 0;
  /** how far it has been the same, and for how many frames */
  private still = Number.POSITIVE_INFINITY;
  private frames = 0;

  paint(context: CanvasRenderingContext2D, list: DisplayList): void {
    const { width, height } = context.canvas;
    const same = this.latest ? list.sameAs(this.latest) : 0;
    this.latest = list;
    this.still = Math.min(this.still, same);
    this.frames++;
    // kept in memory: what lies on the graphics card may be lost while a phone sleeps
    this.bitmap ??= contextOf(newCanvas(width, height), { willReadFrequently: true });
    const { canvas } = this.bitmap;
    if (canvas.width !== width || canvas.height !== height) {
      Object.assign(canvas, { width, height });
      this.kept = 0;
    } else if (same < this.kept) this.keep(list, same);
    if (this.frames >= patience) {
      if (this.still > this.kept) this.keep(list, this.still);
      this.still = Number.POSITIVE_INFINITY;
      this.frames = 0;
    }

    context.setTransform(1, 0, 0, 1, 0, 0);
    context.globalAlpha = 1;
    context.clearRect(0, 0, width, height);
    if (this.kept > 0) context.drawImage(canvas, 0, 0);
    list.paint(context, this.kept, list.length);
  }

  forget(): void {
    this.latest = undefined;
  }

  private keep(list: DisplayList, end: number): void {
    const bitmap = this.bitmap as CanvasRenderingContext2D;
    const isLonger = end > this.kept;
    if (!isLonger) {
      bitmap.setTransform(1, 0, 0, 1, 0, 0);
      bitmap.clearRect(0, 0, bitmap.canvas.width, bitmap.canvas.height);
    }
    list.paint(bitmap, isLonger ? this.kept : 0, end);
    this.kept = end;
  }
}
