/** A value over time: { 0: 200, 0.5: 300 } is 200 at first and 300 after half a second. */
export type Keyframes<Value = number> = Record<number, Value>;
/**
 * A plain number stays constant, keyframes are interpolated, and a function is used as it is.
 */
export type Envelope = number | Keyframes | ((seconds: number) => number);

/**
 * Sorting is needed because objects list whole-number keys first: 0, 0.5, 1 comes out as 0, 1,
 * 0.5.
 */
export const pointsOf = <Value>(keyframes: Keyframes<Value>): [seconds: number, value: Value][] =>
  Object.entries(keyframes)
    .map(([seconds, value]): [number, Value] => [Number(seconds), value])
    .sort(([a], [b]) => a - b);

/** Monotone cubic interpolation: smooth, and never overshoots a point. */
export function smooth(envelope: Envelope): (seconds: number) => number {
  if (typeof envelope === 'function') return envelope;
  if (typeof envelope === 'number') return () => envelope;
  const points = pointsOf(envelope);
  const slopes = points.slice(1).map(([at, value], i) => (value - points[i][1]) / (at - points[i][0]));
  // The harmonic mean of the slopes on both sides: 1 and 3 give 1.5. It is 0 at both ends and
  // wherever the direction turns, which prevents overshoot.
  const tangents = points.map((_, i) => {
    const [before, after] = [slopes[i - 1] ?? 0, slopes[i] ?? 0];
    return before * after <= 0 ? 0 : (2 * before * after) / (before + after);
  });
  const last = points.length - 1;
  // Outside the keyframes the nearest end value holds, so the search below always finds a later
  // point. { 0: 200, 0.5: 300 } gives 250 at 0.25. At least one keyframe is required.
  return (seconds) => {
    if (seconds <= points[0][0]) return points[0][1];
    if (seconds >= points[last][0]) return points[last][1];
    const i = points.findIndex(([at]) => at > seconds) - 1;
    const [[from, start], [to, end]] = [points[i], points[i + 1]];
    const [width, t] = [to - from, (seconds - from) / (to - from)];
    const tangentTerm = width * t * (1 - t) * ((1 - t) * tangents[i] - t * tangents[i + 1]);
    return start + (end - start) * t * t * (3 - 2 * t) + tangentTerm;
  };
}
