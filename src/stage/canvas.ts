/** What the stage needs of the machine it runs on: a browser has it, a test brings its own. */
interface CanvasMaker {
  canvas(width: number, height: number): HTMLCanvasElement;
  path(text: string): Path2D;
}

let maker: CanvasMaker = {
  canvas(width, height) {
    const canvas = document.createElement('canvas');
    canvas.width = width;
    canvas.height = height;
    return canvas;
  },
  path: (text) => new Path2D(text),
};

export function useCanvasMaker(other: CanvasMaker): void {
  maker = other;
}

export function newCanvas(width: number, height: number): HTMLCanvasElement {
  return maker.canvas(Math.max(1, Math.ceil(width)), Math.max(1, Math.ceil(height)));
}

export function newPath(text: string): Path2D {
  return maker.path(text);
}

export function contextOf(canvas: HTMLCanvasElement, options?: CanvasRenderingContext2DSettings): CanvasRenderingContext2D {
  const context = canvas.getContext('2d', options);
  if (!context) throw new Error('this browser has no canvas to draw on');
  return context;
}

let probe: CanvasRenderingContext2D | undefined;

/**
 * Browsers that guard against fingerprinting return noise in place of pixels. There nothing is painted: an outline at the origin
 * counts as its pixel, and a picture's outline is its rectangle.
 */
function probeOutlines(context: CanvasRenderingContext2D): void {
  let alpha = 0;
  const paint = (isHit: boolean) => {
    if (isHit) alpha = 255 * context.globalAlpha;
  };
  const [x, y] = [0.5, 0.5];
  Object.assign(context, {
    clearRect: () => {
      alpha = 0;
    },
    fill: (path: Path2D) => paint(context.isPointInPath(path, x, y)),
    stroke: (path: Path2D) => paint(context.isPointInStroke(path, x, y)),
    drawImage(_: CanvasImageSource, ...box: [number, number, number, number]) {
      const rectangle = newPath('');
      rectangle.rect(...box);
      paint(context.isPointInPath(rectangle, x, y));
    },
    getImageData: () => ({ data: [0, 0, 0, alpha] }),
  });
}

/** To be called before the first touch: some browsers would answer to a touch that reads pixels by asking for permission. */
export function prepareProbe(): CanvasRenderingContext2D {
  if (probe) return probe;
  probe = contextOf(newCanvas(1, 1), { willReadFrequently: true });
  const colour = [51, 102, 153, 255];
  probe.fillStyle = `rgb(${colour.slice(0, 3)})`;
  probe.fillRect(0, 0, 1, 1);
  const { data } = probe.getImageData(0, 0, 1, 1);
  // a little noise does no harm
  if (colour.some((value, channel) => Math.abs(value - (data[channel] as number)) > 3)) probeOutlines(probe);
  return probe;
}

/** The alpha, 0 to 255, of the pixel that `draw` paints at the origin. */
export function alphaAtOrigin(draw: (context: CanvasRenderingContext2D) => void): number {
  const context = prepareProbe();
  context.setTransform(1, 0, 0, 1, 0, 0);
  context.globalAlpha = 1;
  context.clearRect(0, 0, 1, 1);
  draw(context);
  return context.getImageData(0, 0, 1, 1).data[3] as number;
}
