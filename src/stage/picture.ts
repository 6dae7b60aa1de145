import { alphaAtOrigin } from './canvas.ts';
import { type Painter, Thing, type World } from './thing.ts';
import { tintedPicture } from './tint.ts';
import { Box, type Matrix } from './transform.ts';

/** One loaded picture, its top left corner at its origin, at the size its id has whatever the file's own. */
export class Picture extends Thing {
  readonly id: string;
  readonly width: number;
  readonly height: number;

  constructor(world: World, id: string, size: readonly [width: number, height: number]) {
    super(world);
    this.id = id;
    [this.width, this.height] = size;
  }

  draw(painter: Painter, a: number, b: number, c: number, d: number, e: number, f: number, alpha: number): void {
    let image = this.world.picture(this.id);
    if (!image) return;
    if (painter.tint) image = tintedPicture(image, painter.tint);
    const { context } = painter;
    context.setTransform(a, b, c, d, e, f);
    context.globalAlpha = alpha;
    context.drawImage(image, 0, 0, this.width, this.height);
  }

  protected measure(matrix: Matrix): Box {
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
