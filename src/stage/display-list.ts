/** What things draw with: a canvas, or a list of what is to be drawn on one. */
export interface Pen {
  readonly canvas: { readonly width: number; readonly height: number };
  globalAlpha: number;
  fillStyle: string | CanvasGradient | CanvasPattern;
  strokeStyle: string | CanvasGradient | CanvasPattern;
  lineWidth: number;
  lineCap: CanvasLineCap;
  lineJoin: CanvasLineJoin;
  miterLimit: number;
  setTransform(a: number, b: number, c: number, d: number, e: number, f: number): void;
  drawImage(image: CanvasImageSource, x: number, y: number, width: number, height: number): void;
  fill(path: Path2D): void;
  stroke(path: Path2D): void;
  clip(path: Path2D): void;
  save(): void;
  restore(): void;
  createPattern(image: CanvasImageSource, repetition: string): CanvasPattern | null;
  createLinearGradient(x0: number, y0: number, x1: number, y1: number): CanvasGradient;
  createRadialGradient(x0: number, y0: number, r0: number, x1: number, y1: number, r1: number): CanvasGradient;
}

/** The calls that draw, with the number of their arguments. All else is a property that is set. */
const calls = { setTransform: 6, drawImage: 5, fill: 1, stroke: 1, clip: 1, save: 0, restore: 0 } as const;

/** All that a frame draws, back to front, so that it can be compared with the frame before. */
export class DisplayList implements Pen {
  /** each call's or property's name, followed by its values */
  private readonly steps: unknown[] = [];
  /** where the list can be cut in two: behind each thing that is drawn, outside of masks */
  private readonly cuts: number[] = [];
  private masks = 0;
  private readonly target: Pen;

  /** Gradients and patterns are made by the canvas that the list is for. */
  constructor(target: Pen) {
    this.target = target;
  }

  get canvas(): Pen['canvas'] {
    return this.target.canvas;
  }

  get length(): number {
    return this.steps.length;
  }

  set globalAlpha(value: number) {
    this.steps.push('globalAlpha', value);
  }
  set fillStyle(value: Pen['fillStyle']) {
    this.steps.push('fillStyle', value);
  }
  set strokeStyle(value: Pen['strokeStyle']) {
    this.steps.push('strokeStyle', value);
  }
  set lineWidth(value: number) {
    this.steps.push('lineWidth', value);
  }
  set lineCap(value: CanvasLineCap) {
    this.steps.push('lineCap', value);
  }
  set lineJoin(value: CanvasLineJoin) {
    this.steps.push('lineJoin', value);
  }
  set miterLimit(value: number) {
    this.steps.push('miterLimit', value);
  }

  setTransform(a: number, b: number, c: number, d: number, e: number, f: number): void {
    this.steps.push('setTransform', a, b, c, d, e, f);
  }

  drawImage(image: CanvasImageSource, x: number, y: number, width: number, height: number): void {
    this.steps.push('drawImage', image, x, y, width, height);
    this.allowCut();
  }

  fill(path: Path2D): void {
    this.steps.push('fill', path);
    this.allowCut();
  }

  stroke(path: Path2D): void {
    this.steps.push('stroke', path);
    this.allowCut();
  }

  clip(path: Path2D): void {
    this.steps.push('clip', path);
  }

  save(): void {
    this.steps.push('save');
    this.masks++;
  }

  restore(): void {
    this.steps.push('restore');
    this.masks--;
    this.allowCut();
  }

  private allowCut(): void {
    if (this.masks === 0) this.cuts.push(this.steps.length);
  }

  createPattern(image: CanvasImageSource, repetition: string): CanvasPattern | null {
    return this.target.createPattern(image, repetition);
  }

  createLinearGradient(...line: Parameters<Pen['createLinearGradient']>): CanvasGradient {
    return this.target.createLinearGradient(...line);
  }

  createRadialGradient(...circles: Parameters<Pen['createRadialGradient']>): CanvasGradient {
    return this.target.createRadialGradient(...circles);
  }

  /** How far both lists draw the same. */
  sameAs({ steps: others }: DisplayList): number {
    const { steps } = this;
    let same = 0;
    while (same < steps.length && steps[same] === others[same]) same++;
    return this.cuts.findLast((cut) => cut <= same) ?? 0;
  }

  isSameAs({ steps: others }: DisplayList): boolean {
    return this.steps.length === others.length && this.steps.every((step, index) => step === others[index]);
  }

  /** Draws a part of the list. */
  paint(canvas: Pen, from: number, to: number): void {
    const { steps } = this;
    // most things are opaque, and telling a canvas so each time adds up
    let alpha: unknown;
    for (let at = from; at < to; ) {
      const name = steps[at++] as keyof Pen;
      if (name in calls) {
        const end = at + calls[name as keyof typeof calls];
        (canvas[name] as (...values: unknown[]) => void)(...steps.slice(at, end));
        at = end;
        if (name === 'restore') alpha = undefined;
      } else {
        const value = steps[at++];
        if (name !== 'globalAlpha' || value !== alpha) Reflect.set(canvas, name, value);
        if (name === 'globalAlpha') alpha = value;
      }
    }
  }
}
