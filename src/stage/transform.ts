/** An affine matrix as canvas takes it: x' = a·x + c·y + e, y' = b·x + d·y + f. */
export type Matrix = readonly [a: number, b: number, c: number, d: number, e: number, f: number];

export const identity: Matrix = [1, 0, 0, 1, 0, 0];

/** The matrix that first does `inner`, then `outer`. */
export function multiply(outer: Matrix, inner: Matrix): Matrix {
  return [
    outer[0] * inner[0] + outer[2] * inner[1],
    outer[1] * inner[0] + outer[3] * inner[1],
    outer[0] * inner[2] + outer[2] * inner[3],
    outer[1] * inner[2] + outer[3] * inner[3],
    outer[0] * inner[4] + outer[2] * inner[5] + outer[4],
    outer[1] * inner[4] + outer[3] * inner[5] + outer[5],
  ];
}

export function inverse([a, b, c, d, e, f]: Matrix): Matrix {
  const area = a * d - b * c || 1e-9;
  return [d / area, -b / area, -c / area, a / area, (c * f - d * e) / area, (b * e - a * f) / area];
}

export interface Point {
  x: number;
  y: number;
}

export function transformed([a, b, c, d, e, f]: Matrix, { x, y }: Point): Point {
  return { x: a * x + c * y + e, y: b * x + d * y + f };
}

/** A thing's position, scale, rotation and alpha in its clip. Transforms are shared between frames and instances: never change one. */
export interface TransformValues {
  x: number;
  y: number;
  scaleX: number;
  scaleY: number;
  /** degrees, clockwise on screen */
  rotation: number;
  /** turn of the thing's own vertical, and of its horizontal; 180 apart is a mirror image */
  skewX: number;
  skewY: number;
  /** the point of the thing, in its own coordinates, that lies at x, y */
  regX: number;
  regY: number;
  alpha: number;
}

export interface Transform extends TransformValues {
  readonly matrix: Matrix;
}

export type TransformKey = keyof TransformValues;

export const transformKeys = ['x', 'y', 'scaleX', 'scaleY', 'rotation', 'skewX', 'skewY', 'regX', 'regY', 'alpha'] as const;

/** The same direction in degrees, as close to another angle as it can be. */
export const nearestTurn = (turn: number, near: number): number => turn - 360 * Math.round((turn - near) / 360);

const radians = Math.PI / 180;

function matrixOf({ x, y, scaleX, scaleY, rotation, skewX, skewY, regX, regY }: TransformValues): Matrix {
  let a = scaleX;
  let b = 0;
  let c = 0;
  let d = scaleY;
  if (rotation) {
    const cos = Math.cos(rotation * radians);
    const sin = Math.sin(rotation * radians);
    [a, b, c, d] = [cos * a, sin * a, -sin * d, cos * d];
  }
  if (skewX || skewY) {
    const cosY = Math.cos(skewY * radians);
    const sinY = Math.sin(skewY * radians);
    const cosX = Math.cos(skewX * radians);
    const sinX = Math.sin(skewX * radians);
    [a, b, c, d] = [cosY * a - sinX * b, sinY * a + cosX * b, cosY * c - sinX * d, sinY * c + cosX * d];
  }
  return [a, b, c, d, x - a * regX - c * regY, y - b * regX - d * regY];
}

export function makeTransform(numbers: TransformValues): Transform {
  const { x, y, scaleX, scaleY, rotation, skewX, skewY, regX, regY, alpha } = numbers;
  return { x, y, scaleX, scaleY, rotation, skewX, skewY, regX, regY, alpha, matrix: matrixOf(numbers) };
}

export const identityTransform = makeTransform({
  x: 0,
  y: 0,
  scaleX: 1,
  scaleY: 1,
  rotation: 0,
  skewX: 0,
  skewY: 0,
  regX: 0,
  regY: 0,
  alpha: 1,
});

/** The transform that puts a thing where a matrix puts it. */
export function transformFrom(matrix: Matrix, alpha: number): Transform {
  const [a, b, c, d, x, y] = matrix;
  const skewY = Math.atan2(b, a) / radians;
  const skewX = Math.atan2(-c, d) / radians;
  return { ...identityTransform, x, y, scaleX: Math.hypot(a, b), scaleY: Math.hypot(c, d), skewX, skewY, alpha, matrix };
}

/** A rectangle that grows over every point given to it. */
export class Box {
  left = Infinity;
  top = Infinity;
  right = -Infinity;
  bottom = -Infinity;

  add({ x, y }: Point): this {
    this.left = Math.min(this.left, x);
    this.top = Math.min(this.top, y);
    this.right = Math.max(this.right, x);
    this.bottom = Math.max(this.bottom, y);
    return this;
  }

  /** Adds a rectangle of the thing that the matrix places. */
  addRectangle(matrix: Matrix, x: number, y: number, width: number, height: number): this {
    for (const corner of [
      { x, y },
      { x: x + width, y },
      { x, y: y + height },
      { x: x + width, y: y + height },
    ]) {
      this.add(transformed(matrix, corner));
    }
    return this;
  }

  /** Keeps only what lies in the other one too. */
  intersect(other: Box): this {
    this.left = Math.max(this.left, other.left);
    this.top = Math.max(this.top, other.top);
    this.right = Math.min(this.right, other.right);
    this.bottom = Math.min(this.bottom, other.bottom);
    return this;
  }

  /** Adds the box of the thing that the matrix places, with a margin around it. */
  addBox(matrix: Matrix, { left, top, width, height, empty }: Box, margin = 0): this {
    return empty ? this : this.addRectangle(matrix, left - margin, top - margin, width + 2 * margin, height + 2 * margin);
  }

  get empty(): boolean {
    return this.right < this.left || this.bottom < this.top;
  }

  get width(): number {
    return this.empty ? 0 : this.right - this.left;
  }

  get height(): number {
    return this.empty ? 0 : this.bottom - this.top;
  }
}
