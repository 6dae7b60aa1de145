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

/** The alpha, 0 to 255, of the pixel that `draw` paints at the origin. */
export function alphaAtOrigin(draw: (context: CanvasRenderingContext2D) => void): number {
  probe ??= contextOf(newCanvas(1, 1), { willReadFrequently: true });
  probe.setTransform(1, 0, 0, 1, 0, 0);
  probe.globalAlpha = 1;
  probe.clearRect(0, 0, 1, 1);
  draw(probe);
  return probe.getImageData(0, 0, 1, 1).data[3] as number;
}
