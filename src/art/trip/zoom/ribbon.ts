/** A body, leg or tail that bends without joints to see: an outline around a smooth line of changing thickness. */
import { clamp, lerp } from '../../shared/geometry.ts';

/** A point of the middle line, and half the thickness there. */
export type Knot = readonly [x: number, y: number, radius: number];

const mix = (from: Knot, to: Knot, share: number): Knot => [
  lerp(from[0], to[0], share),
  lerp(from[1], to[1], share),
  lerp(from[2], to[2], share),
];

/** One round of Chaikin's corner cutting; the ends stay. */
const rounded = (knots: readonly Knot[]): Knot[] => [
  knots[0] as Knot,
  ...knots.slice(1).flatMap((to, index) => [0.25, 0.75].map((share) => mix(knots[index] as Knot, to, share))),
  knots.at(-1) as Knot,
];

const text = (...numbers: number[]) => numbers.map((number) => number.toFixed(1)).join(' ');

export const disc = (x: number, y: number, radius: number, height = radius): string =>
  `M${text(x - radius, y)}a${text(radius, height)} 0 1 0 ${text(2 * radius, 0)}a${text(radius, height)} 0 1 0 ${text(-2 * radius, 0)}`;

export class Ribbon {
  private readonly line: readonly Knot[];

  constructor(knots: readonly Knot[]) {
    this.line = rounded(rounded(knots));
  }

  /** A place on it, from 0 to 1 along it and from −1 to 1 across it, and the direction in which it runs there. */
  at(along: number, across = 0): { x: number; y: number; radius: number; turn: number } {
    const [x, y, radius] = this.knotAt(along);
    const [before, after] = [this.knotAt(along - 0.04), this.knotAt(along + 0.04)];
    const angle = Math.atan2(after[1] - before[1], after[0] - before[0]);
    const aside = across * radius;
    return { x: x - Math.sin(angle) * aside, y: y + Math.cos(angle) * aside, radius, turn: (angle * 180) / Math.PI };
  }

  /** A narrower one that lies on it, between two places along it, and tapers at both ends. */
  stripe(from: number, to: number, across: number, thickness: number): Ribbon {
    return new Ribbon(
      [0.3, 0.9, 1, 0.9, 0.3].map((taper, index) => {
        const { x, y, radius } = this.at(from + ((to - from) * index) / 4, across);
        return [x, y, radius * thickness * taper];
      }),
    );
  }

  /** As SVG path text, with round ends. */
  get outline(): string {
    const steps = this.line.length - 1;
    const side = (across: number) => {
      const edge = this.line.map((_, index) => this.at(index / steps, across));
      return rounded(rounded(edge.map(({ x, y }) => [x, y, 0]))).map(([x, y]) => text(x, y));
    };
    const cap = (along: number) => `A${text(this.at(along).radius - 0.2, this.at(along).radius - 0.2)} 0 0 1`;
    const [out, back] = [side(-1), side(1).reverse()];
    return `M${out.join('L')}${cap(1)} ${back.join('L')}${cap(0)} ${out[0]}Z`;
  }

  private knotAt(along: number): Knot {
    const steps = this.line.length - 1;
    const place = clamp(along, 0, 1) * steps;
    const index = Math.min(steps - 1, Math.floor(place));
    return mix(this.line[index] as Knot, this.line[index + 1] as Knot, place - index);
  }
}
