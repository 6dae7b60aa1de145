/** From a row of `voices` to the keyframes of a mouth. */
import { type ClipName, clip, type Layers, type Pair, switching } from '../../library/index.ts';
import type { Track } from './motions.ts';
import { finish, type Script } from './scripts.ts';

/** A key for each tick of a voice that starts at a frame, and the shut one after it. `shapes` has the mouth's key for each letter. */
export function lipSync<Key>(timing: string, start: number, shapes: Readonly<Record<string, Key>>): Track<Key> {
  return Object.fromEntries(
    [...timing, '.'].map((letter, tick) => {
      const shape = shapes[letter];
      if (shape === undefined) throw new Error(`This mouth has no shape for the "${letter}" in "${timing}"`);
      return [start + tick, shape];
    }),
  );
}

/** For a mouth with shapes of its own: each frame at which it opens, with the frame at which it is shut again. */
export const phrases = (timing: string, start = 0): Pair[] =>
  Array.from(timing.matchAll(/[^.]+/g), ({ 0: open, index }) => [start + index, start + index + open.length]);

/**
 * A mouth for a clip whose script chooses the line: `before` on frame 0, then all lines in a row, each from a label of its name
 * to a stop on `after`. Returns where each line starts.
 */
export function linesInARow<Line extends string>(
  name: ClipName,
  lines: Readonly<Record<Line, string>>,
  mouth: { before: Layers; saying(timing: string, start: number, line: Line): Track<Layers>; after: Layers },
): Record<Line, number> {
  const keys: Record<number, Layers> = { 0: mouth.before };
  const starts = {} as Record<Line, number>;
  const scripts: Record<number, Script> = { 0: finish() };
  let frames = 1;
  for (const [line, timing] of Object.entries<string>(lines) as [Line, string][]) {
    const end = frames + timing.length;
    starts[line] = frames;
    Object.assign(keys, mouth.saying(timing, frames, line), { [end]: mouth.after });
    scripts[end] = finish();
    frames = end + 1;
  }
  clip(name, { frames, labels: starts, layers: switching(keys), scripts });
  return starts;
}
