/*
 * Draws one outline on a canvas and tells, for the same outline, how large it is and whether a
 * point hits it. Painting and hit testing share paint(), so a press meets the pixels that painting
 * would give; draw() skips unseen art, while covers() doesn't look at that flag. Colours pass
 * through the painter's tint on their way to the canvas, and one gradient is kept between calls.
 */
import { alphaAtOrigin } from './canvas.ts';
import type { Pen } from './display-list.ts';
import { pathOf } from './outline.ts';
import { outlineBox } from './outline-box.ts';
import { type Painter, Thing, type World } from './thing.ts';
import { type Tint, tintedColour } from './tint.ts';
import { Box, identity, type Matrix } from './transform.ts';

type Stops = readonly (readonly [ratio: number, colour: string])[];

export type Fill =
  | string
  | { linear: readonly [x0: number, y0: number, x1: number, y1: number]; stops: Stops }
  | { radial: readonly [x0: number, y0: number, r0: number, x1: number, y1: number, r1: number]; stops: Stops };

export interface Stroke {
  colour: string;
  width: number;
}

export interface ShapeArt {
  /** SVG path text */
  outline: string;
  /** it is there to be pressed, and never painted */
  unseen?: boolean;
  /** it doesn't count for bounds */
  boundless?: boolean;
  fill?: Fill;
  stroke?: Stroke;
}

/** A vector shape: one outline, filled, stroked or both. */
export class Shape extends Thing {
  readonly art: ShapeArt;
  /** the latest gradient, for the tint under which it was made */
  private gradient: { tint: Tint | undefined; style: CanvasGradient } | undefined;

  constructor(world: World, art: ShapeArt) {
    super(world);
    this.art = art;
  }

  draw(painter: Painter, matrix: Matrix, alpha: number): void {
    if (!this.art.unseen) this.paint(painter, matrix, alpha);
  }

  private paint(painter: Painter, matrix: Matrix, alpha: number): void {
    const { context } = painter;
    const { fill, stroke, outline } = this.art;
    const path = pathOf(outline);
    context.setTransform(...matrix);
    context.globalAlpha = alpha;
    if (fill) {
      const style = this.style(context, fill, painter);
      if (style) {
        context.fillStyle = style;
        context.fill(path);
      }
    }
    if (stroke) {
      // a frame's list may be cut behind the fill
      context.setTransform(...matrix);
      context.globalAlpha = alpha;
      context.strokeStyle = tintedColour(stroke.colour, painter.tint);
      context.lineWidth = stroke.width;
      context.lineCap = 'round';
      context.lineJoin = 'round';
      context.stroke(path);
    }
  }

  private style(context: Pen, fill: Fill, { tint }: Painter): string | CanvasGradient | null {
    if (typeof fill === 'string') return tintedColour(fill, tint);
    if ('radial' in fill) {
      const [x0, y0, r0, x1, y1, r1] = fill.radial;
      // Two equal circles give a canvas gradient nothing to paint. The null makes paint() skip the
      // fill and go on to the stroke.
      if (x0 === x1 && y0 === y1 && r0 === r1) return null;
    }
    // The second test is for the first call without a tint, where undefined on both sides would
    // pass for a match. Tints are compared by identity.
    if (this.gradient?.tint !== tint || !this.gradient) {
      const style =
        'linear' in fill ? context.createLinearGradient(...fill.linear) : context.createRadialGradient(...fill.radial);
      for (const [ratio, colour] of fill.stops) style.addColorStop(ratio, tintedColour(colour, tint));
      this.gradient = { tint, style };
    }
    return this.gradient.style;
  }

  bounds(matrix: Matrix = identity): Box {
    if (this.art.boundless) return new Box();
    // Half of a line's width lies outside the outline: a width of 4 adds 2 on each side.
    return new Box().addBox(matrix, outlineBox(this.art.outline), (this.art.stroke?.width ?? 0) / 2);
  }

  covers(x: number, y: number, alpha: number): boolean {
    // The matrix moves the point asked about to the origin, where the alpha is read. A value of 1
    // is still a miss, 2 is a hit.
    return alphaAtOrigin((context) => this.paint({ context, tint: undefined }, [1, 0, 0, 1, -x, -y], alpha)) > 1;
  }
}
