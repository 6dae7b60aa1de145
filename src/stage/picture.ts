import { alphaAtOrigin } from './canvas.ts';
import { bitmapFor } from './mipmap.ts';
import { type Painter, Thing, type World } from './thing.ts';
import { tintedPicture } from './tint.ts';
import { Box, identity, type Matrix } from './transform.ts';

type Size = readonly [width: number, height: number];

let sizes: Readonly<Record<string, Size>> = {};

export function definePictures(more: typeof sizes): void {
  sizes = { ...sizes, ...more };
}

export function pictureSize(id: string): Size | undefined {
  return sizes[id];
}

/** One loaded picture, its top left corner at its origin, at the size its id has whatever the file's own. */
export class Picture extends Thing {
  readonly id: string;
  readonly width: number;
  readonly height: number;
  private latest: CanvasImageSource | undefined;
  /** how many of the latest bitmap's pixels make one of the picture's own */
  private density = 1;

  constructor(world: World, id: string, size: Size) {
    super(world);
    this.id = id;
    [this.width, this.height] = size;
  }

  draw(painter: Painter, [a, b, c, d, e, f]: Matrix, alpha: number): void {
    let image = this.world.picture(this.id);
    if (!image) return;
    if (painter.tint) image = tintedPicture(image, painter.tint);
    const { context } = painter;
    // a picture that is turned at all costs a canvas twice as much, and a mirrored one may be so by a rounding error
    if (Math.abs(b) * this.width < 0.25 && Math.abs(c) * this.height < 0.25) context.setTransform(a, 0, 0, d, e, f);
    else context.setTransform(a, b, c, d, e, f);
    context.globalAlpha = alpha;
    if (image !== this.latest) {
      this.latest = image;
      this.density = (image as { width: number }).width / this.width;
    }
    const scale = Math.sqrt(Math.max(a * a + b * b, c * c + d * d)) / this.density;
    context.drawImage(bitmapFor(image, scale), 0, 0, this.width, this.height);
  }

  bounds(matrix: Matrix = identity): Box {
    return new Box().addRectangle(matrix, 0, 0, this.width, this.height);
  }

  covers(x: number, y: number, alpha: number): boolean {
    if (x < 0 || y < 0 || x >= this.width || y >= this.height) return false;
    const image = this.world.picture(this.id);
    if (!image) return false;
    return (
      alphaAtOrigin((context) => {
        context.globalAlpha = alpha;
        context.drawImage(image, -x, -y, this.width, this.height);
      }) > 1
    );
  }
}
