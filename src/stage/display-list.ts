/** What things draw with: a canvas, or a list of what is to be drawn on one. */
export interface Pen {
  readonly canvas: { readonly width: number; readonly height: number };
  globalAlpha: number;
  fillStyle: string | CanvasGradient | CanvasPattern;
  strokeStyle: string | CanvasGradient | CanvasPattern;
  lineWidth: number;
  lineCap: CanvasLineCap;
  lineJoin: CanvasLineJoin;
  setTransform(a: number, b: number, c: number, d: number, e: number, f: number): void;
  drawImage(image: CanvasImageSource, x: number, y: number, width: number, height: number): void;
  fill(path: Path2D): void;
  stroke(path: Path2D): void;
  clip(path: Path2D): void;
  save(): void;
  restore(): void;
  createLinearGradient(x0: number, y0: number, x1: number, y1: number): CanvasGradient;
  createRadialGradient(x0: number, y0: number, r0: number, x1: number, y1: number, r1: number): CanvasGradient;
}

/** All that a frame draws, thing by thing and back to front, so that it can be compared with the frame before. */
export class DisplayList implements Pen {
  /** each call's or property's name, followed by what it is given, but for its numbers: those lie together, which is much faster */
  private readonly steps: unknown[] = [];
  private readonly numbers: number[] = [];
  /** where each thing ends in both; what is masked counts as one */
  private readonly ends: { step: number; number: number }[] = [];
  private masks = 0;
  private readonly target: Pen;

  /** Gradients are made by the canvas that the list is for. */
  constructor(target: Pen) {
    this.target = target;
  }

  get canvas(): Pen['canvas'] {
    return this.target.canvas;
  }

  /** How many things it draws. */
  get length(): number {
    return this.ends.length;
  }

  set globalAlpha(value: number) {
    this.steps.push('globalAlpha');
    this.numbers.push(value);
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

  setTransform(a: number, b: number, c: number, d: number, e: number, f: number): void {
    this.steps.push('setTransform');
    this.numbers.push(a, b, c, d, e, f);
  }

  drawImage(image: CanvasImageSource, x: number, y: number, width: number, height: number): void {
    this.steps.push('drawImage', image);
    this.numbers.push(x, y, width, height);
    this.endThing();
  }

  fill(path: Path2D): void {
    this.steps.push('fill', path);
    this.endThing();
  }

  stroke(path: Path2D): void {
    this.steps.push('stroke', path);
    this.endThing();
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
    this.endThing();
  }

  private endThing(): void {
    if (this.masks === 0) this.ends.push({ step: this.steps.length, number: this.numbers.length });
  }

  createLinearGradient(...line: Parameters<Pen['createLinearGradient']>): CanvasGradient {
    return this.target.createLinearGradient(...line);
  }

  createRadialGradient(...circles: Parameters<Pen['createRadialGradient']>): CanvasGradient {
    return this.target.createRadialGradient(...circles);
  }

  /** How many things both lists draw alike before the first that differs. */
  sameAs(other: DisplayList): number {
    const step = sameItems(this.steps, other.steps);
    const number = sameItems(this.numbers, other.numbers);
    return this.ends.filter((end) => end.step <= step && end.number <= number).length;
  }

  /** Draws some of the things. */
  paint(canvas: Pen, from: number, to: number): void {
    const { steps, numbers, ends } = this;
    let { step, number } = ends[from - 1] ?? { step: 0, number: 0 };
    const last = ends[to - 1]?.step ?? 0;
    const nextStep = () => steps[step++];
    const next = () => numbers[number++] as number;
    // most things are opaque, and telling a canvas so each time adds up
    let alpha: number | undefined;
    while (step < last) {
      const name = nextStep() as keyof Pen;
      if (name === 'globalAlpha') {
        const value = next();
        if (value !== alpha) canvas.globalAlpha = value;
        alpha = value;
      } else if (name === 'setTransform') canvas.setTransform(next(), next(), next(), next(), next(), next());
      else if (name === 'drawImage') canvas.drawImage(nextStep() as CanvasImageSource, next(), next(), next(), next());
      else if (name === 'fill' || name === 'stroke' || name === 'clip') canvas[name](nextStep() as Path2D);
      else if (name === 'save') canvas.save();
      else if (name === 'restore') {
        canvas.restore();
        alpha = undefined;
      } else Reflect.set(canvas, name, nextStep());
    }
  }
}

/** How many items two lists begin with alike. */
function sameItems(one: readonly unknown[], other: readonly unknown[]): number {
  let same = 0;
  while (same < one.length && one[same] === other[same]) same++;
  return same;
}
