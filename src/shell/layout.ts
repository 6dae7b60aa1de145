import { stageHeight, stageWidth } from '../stage/stage.ts';

export interface Layout {
  /** the canvas's own size, in device pixels */
  canvas: { width: number; height: number };
  /** where in the container it is shown, in CSS pixels */
  box: { left: number; top: number; width: number; height: number };
}

/**
 * Fits the stage to its container: as large as its proportions allow, or stretched over all of it. Every pixel of the
 * canvas falls on a device pixel, also at a pixel ratio such as 2.6.
 */
export function layoutOf(width: number, height: number, pixelRatio: number, stretch: boolean): Layout {
  if (stretch) {
    const canvas = { width: Math.round(width * pixelRatio), height: Math.round(height * pixelRatio) };
    return { canvas, box: { left: 0, top: 0, width, height } };
  }
  const scale = Math.min(width / stageWidth, height / stageHeight) * pixelRatio;
  const canvas = { width: Math.floor(stageWidth * scale + 1e-6), height: Math.floor(stageHeight * scale + 1e-6) };
  const margin = (window: number, own: number) => Math.floor((window * pixelRatio - own) / 2 + 1e-6) / pixelRatio;
  const box = {
    left: margin(width, canvas.width),
    top: margin(height, canvas.height),
    width: canvas.width / pixelRatio,
    height: canvas.height / pixelRatio,
  };
  return { canvas, box };
}
