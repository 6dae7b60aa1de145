/*
 * Walks the commands of an SVG path with a pen and adds to a box the points where they end. Curves
 * and arcs can bulge past their ends, so points sampled along them go in too, which comes close to
 * the true extent without solving for it. Results are kept by path text, so equal texts share one
 * Box.
 */
import { Box, identityTransform, inverse, makeTransform, type Point, transformed } from './transform.ts';

const parameterCounts: Record<string, number> = { M: 2, L: 2, H: 1, V: 1, C: 6, S: 4, Q: 4, T: 2, A: 7 };

/** Curves are measured at so many points. */
const samples = 32;

function addCurve(box: Box, points: readonly Point[]): void {
  // Interpolating between neighbours until one point is left works for a curve of any degree: a
  // cubic goes from four points to three, two, one. Sample 0 is the pen, already added when the
  // command before ended.
  for (let sample = 1; sample <= samples; sample++) {
    const along = sample / samples;
    let left = points;
    while (left.length > 1) {
      left = left.slice(1).map((to, index) => {
        const from = left[index] as Point;
        return { x: from.x + (to.x - from.x) * along, y: from.y + (to.y - from.y) * along };
      });
    }
    box.add(left[0] as Point);
  }
}

function addArc(box: Box, from: Point, to: Point, [wide = 0, high = 0, degrees = 0, large, clockwise]: readonly number[]): void {
  // where the ellipse is the unit circle, the arc's middle is found on the line across its chord
  const ellipse = makeTransform({ ...identityTransform, scaleX: wide, scaleY: high, rotation: degrees }).matrix;
  const [start, end] = [from, to].map((point) => transformed(inverse(ellipse), point)) as [Point, Point];
  const chord = Math.hypot(end.x - start.x, end.y - start.y);
  if (!wide || !high || !chord) return;
  // Radii too short to span the ends are stretched: with radii of 5 and ends 20 apart the chord is
  // 4 here, so the radius becomes 2, which is 10 outside. This also keeps the root below from
  // going negative.
  const radius = Math.max(1, chord / 2);
  const aside = (Math.sqrt(radius ** 2 - (chord / 2) ** 2) / chord) * (large === clockwise ? -1 : 1);
  const x = (start.x + end.x) / 2 - (end.y - start.y) * aside;
  const y = (start.y + end.y) / 2 + (end.x - start.x) * aside;
  const short = 2 * Math.asin(chord / 2 / radius);
  const sweep = (large ? 2 * Math.PI - short : short) * (clockwise ? 1 : -1);
  for (let sample = 1; sample < samples; sample++) {
    const angle = Math.atan2(start.y - y, start.x - x) + (sweep * sample) / samples;
    box.add(transformed(ellipse, { x: x + radius * Math.cos(angle), y: y + radius * Math.sin(angle) }));
  }
}

function measure(text: string): Box {
  const box = new Box();
  let pen: Point = { x: 0, y: 0 };
  let start = pen;
  /** the latest control point, which a smooth curve mirrors */
  let control = pen;
  for (const [, letter = '', rest = ''] of text.matchAll(/([mlhvcsqtaz])([^mlhvcsqtaz]*)/gi)) {
    const operation = letter.toUpperCase();
    if (operation === 'Z') pen = control = start;
    const numbers = (rest.match(/-?(\d*\.\d+|\d+)(e[-+]?\d+)?/gi) ?? []).map(Number);
    const count = parameterCounts[operation] ?? Infinity;
    // Z has no count, so Infinity skips this loop. Further groups of numbers repeat the command,
    // and an incomplete group is dropped.
    for (let at = 0; at + count <= numbers.length; at += count) {
      const given = numbers.slice(at, at + count);
      const origin = letter === operation ? { x: 0, y: 0 } : pen;
      const point = (index: number) => ({ x: origin.x + (given[index] ?? 0), y: origin.y + (given[index + 1] ?? 0) });
      // V has a single number, which point(-1) reads as its y.
      const end =
        operation === 'H' ? { ...pen, x: point(0).x } : operation === 'V' ? { ...pen, y: point(-1).y } : point(count - 2);
      const mirrored = { x: 2 * pen.x - control.x, y: 2 * pen.y - control.y };
      const controls = { C: [point(0), point(2)], S: [mirrored, point(0)], Q: [point(0)], T: [mirrored] }[operation];
      if (controls) addCurve(box, [pen, ...controls, end]);
      if (operation === 'A') addArc(box, pen, end, given);
      if (operation === 'M' && at === 0) start = end;
      box.add(end);
      // After a line or an arc this is the pen itself, so a following S or T mirrors it onto the
      // pen.
      control = controls?.at(-1) ?? end;
      pen = end;
    }
  }
  return box;
}

const boxes = new Map<string, Box>();

/** The box around an outline, which is SVG path text; it is shared: never change it. */
export function outlineBox(outline: string): Box {
  const box = boxes.get(outline) ?? measure(outline);
  boxes.set(outline, box);
  return box;
}
