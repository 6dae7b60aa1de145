/** The line of a trunk. */
import type { Pair } from '../../../library/index.ts';
import { angleOf, clamp, radians } from '../../shared/geometry.ts';

/**
 * How far it is stretched, then the way it points at five places from root to tip: in degrees, 0 down, 90 forward, 180 up.
 * In between it bends evenly.
 */
export type Trunk = readonly number[];

export const trunks = {
  hanging: [1, 24, 10, -4, 38, 140],
  /** drawn in before a swing */
  tucked: [0.92, 8, -6, -22, -40, -30],
  swinging: [1, 40, 60, 62, 50, 20],
  raised: [1.24, 54, 88, 132, 158, 108],
  /** its tip comes up to the mouth from below */
  curled: [1, 36, 4, -66, -140, -190],
} as const satisfies Record<string, Trunk>;

export const sectionCount = 16;

/** The direction at a share of the way to the tip: a Catmull-Rom spline through the five. */
function direction(trunk: Trunk, share: number): number {
  const index = Math.floor(share * 4);
  const t = share * 4 - index;
  const at = (offset: number) => trunk[1 + clamp(index + offset, 0, 4)] ?? 0;
  const [a, b, c, d] = [at(-1), at(0), at(1), at(2)];
  return b + (t / 2) * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
}

/** Its joints, from the root at the origin to the tip, and last the middle of what it holds, `grip` beyond that. */
export function joints(trunk: Trunk, length: number, grip: number): Pair[] {
  const points: Pair[] = [[0, 0]];
  let [x, y] = [0, 0];
  for (let section = 0; section <= sectionCount; section++) {
    const angle = radians(direction(trunk, Math.min(section + 0.5, sectionCount) / sectionCount));
    const step = section < sectionCount ? ((trunk[0] ?? 1) * length) / sectionCount : grip;
    x += step * Math.sin(angle);
    y += step * Math.cos(angle);
    points.push([x, y]);
  }
  return points;
}

/** Inverse kinematics: much the same shape, swung and stretched until what it holds lies at a point. */
export function bentTo([toX, toY]: Pair, shape: Trunk, length: number, grip: number): Trunk {
  let trunk = shape;
  for (let round = 0; round < 40; round++) {
    const [x, y] = joints(trunk, length, grip).at(-1) as Pair;
    const swing = angleOf(toX * x + toY * y, toX * y - toY * x);
    const stretch = Math.hypot(toX, toY) / Math.hypot(x, y);
    trunk = trunk.map((value, index) => (index === 0 ? value * Math.sqrt(stretch) : value + swing * (index === 1 ? 0.4 : 0.8)));
  }
  return trunk;
}
