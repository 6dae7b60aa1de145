/** Outlines are SVG path text. */
import { alphaAtOrigin, newPath } from './canvas.ts';

const paths = new Map<string, Path2D>();

/** The path of an outline, read at its first use. */
export function pathOf(outline: string): Path2D {
  let path = paths.get(outline);
  if (!path) {
    path = newPath(outline);
    paths.set(outline, path);
  }
  return path;
}

export interface Mask {
  readonly outline: string;
  readonly x: number;
  readonly y: number;
}

export const unmasked: readonly Mask[] = [];

/** Whether a point of the clip that has the mask lies inside it. */
export function isInside({ outline, x, y }: Mask, atX: number, atY: number): boolean {
  return (
    alphaAtOrigin((context) => {
      context.setTransform(1, 0, 0, 1, x - atX, y - atY);
      context.fillStyle = '#000000';
      context.fill(pathOf(outline));
    }) > 127
  );
}
