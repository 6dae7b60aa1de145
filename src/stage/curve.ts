/** Numbers that follow keyframes by monotone cubic interpolation: they slow down where they rest or turn back, and run on elsewhere. */

/** How fast a number runs through a key, from its changes a frame before and after that. */
const speedAt = (coming: number, going: number): number => (coming * going > 0 ? (2 * coming * going) / (coming + going) : 0);

/** A number on its way between two keys. `changes` are those a frame: in the stretch before, in this one, and in the next. */
export function cubic(
  from: number,
  frames: number,
  progress: number,
  [before, now, after]: readonly [number, number, number],
): number {
  const left = 1 - progress;
  const steady = now * progress * progress * (3 - 2 * progress);
  return from + frames * (steady + progress * left * (speedAt(before, now) * left - speedAt(now, after) * progress));
}

/** A number by its keyframes, at any frame. */
export function curve(keys: Readonly<Record<number, number>>): (frame: number) => number {
  const frames = Object.keys(keys).map(Number);
  const values = Object.values(keys);
  const [first = 0] = values;
  if (values.every((value) => value === first)) return () => first;
  const span = (index: number) => (frames[index + 1] as number) - (frames[index] as number);
  const changes = values.slice(1).map((value, index) => (value - (values[index] as number)) / span(index));
  return (frame) => {
    const next = frames.findIndex((one) => one > frame);
    if (next < 0) return values.at(-1) as number;
    const from = next - 1;
    if (from < 0) return first;
    const progress = (frame - (frames[from] as number)) / span(from);
    return cubic(values[from] as number, span(from), progress, [
      changes[from - 1] ?? 0,
      changes[from] as number,
      changes[next] ?? 0,
    ]);
  };
}
