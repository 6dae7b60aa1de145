/** The arithmetic of figures that are worked out. Angles are in degrees, clockwise. */
import { type Matrix, type Pair, transformed } from '../../library/index.ts';

export const radians = (degrees: number): number => (degrees * Math.PI) / 180;

/** The direction of a vector, from 0 for one that points to the right. */
export const angleOf = (x: number, y: number): number => (Math.atan2(y, x) * 180) / Math.PI;

export const clamp = (value: number, least: number, most: number): number => Math.min(most, Math.max(least, value));

/** The number that lies a share of the way from one to another. */
export const lerp = (from: number, to: number, share: number): number => from + (to - from) * share;

/** How far a number has come from one to another: 0 before, 1 after. */
export const shareOf = (value: number, from: number, to: number): number => clamp((value - from) / (to - from), 0, 1);

/** The point of a parabola at a share of its time. At half time it is `height` above the straight way. */
export const onArc = (from: Pair, to: Pair, height: number, share: number): Pair => [
  lerp(from[0], to[0], share),
  lerp(from[1], to[1], share) - 4 * height * share * (1 - share),
];

/** The far end of a limb that hangs from a point and is turned about it. */
export const endOf = ([x, y]: Pair, turn: number, length: number): Pair => [
  x - length * Math.sin(radians(turn)),
  y + length * Math.cos(radians(turn)),
];

/** Where a matrix takes a point. */
export function pointIn(space: Matrix, [x, y]: Pair): Pair {
  const point = transformed(space, { x, y });
  return [point.x, point.y];
}

/** The scale and skew that stretch and turn a part as a matrix does. */
export const scaleAndSkew = ([a, b, c, d]: Matrix): { scale: Pair; skew: Pair } => ({
  scale: [Math.hypot(a, b), Math.hypot(c, d)],
  skew: [angleOf(d, -c), angleOf(a, b)],
});

/** The matrix that takes a point to another place, and turns and stretches everything about it. `skew` is the turn of vertical and horizontal lines. */
export function matrixAbout([x, y]: Pair, [toX, toY]: Pair, skew: Pair, [width, height]: Pair = [1, 1]): Matrix {
  const [vertical, horizontal] = [radians(skew[0]), radians(skew[1])];
  const [a, b] = [Math.cos(horizontal) * width, Math.sin(horizontal) * width];
  const [c, d] = [-Math.sin(vertical) * height, Math.cos(vertical) * height];
  return [a, b, c, d, toX - a * x - c * y, toY - b * x - d * y];
}
