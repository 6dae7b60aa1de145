/** From a row of `lips` to the keyframes of a mouth. */
import { type ClipName, clip, type Layers, switching } from '../../library/index.ts';
import { playedOnce } from './gestures.ts';
import { lips } from './lips.ts';
import type { Track } from './motions.ts';
import { finish, type Script } from './scripts.ts';

export type Recording = keyof typeof lips;

/** A recording, and the frame of a clip at which it starts. */
export type Cue = readonly [recording: Recording, start: number];

/** A key for each tick of a line that starts at a frame, and the shut one after it. `shapes` has the mouth's key for each letter. */
export function lipSync<Key>(timing: string, start: number, shapes: Readonly<Record<string, Key>>): Track<Key> {
  return Object.fromEntries(
    [...timing, '.'].map((letter, tick) => {
      const shape = shapes[letter];
      if (shape === undefined) throw new Error(`This mouth has no shape for the "${letter}" in "${timing}"`);
      return [start + tick, shape];
    }),
  );
}

/** The keys of a mouth with a line among them. Those that fall into the line wait until it is over. */
export function withLine<Key, Shape>(mouth: Track<Key>, line: Track<Shape>): Track<Key | Shape> {
  const frames = Object.keys(line).map(Number);
  const [start, end] = [Math.min(...frames), Math.max(...frames)];
  const keys = Object.entries(mouth).map(([frame, key]) => {
    const waits = Number(frame) >= start && Number(frame) < end;
    return [waits ? end : frame, key] as const;
  });
  return { ...line, ...Object.fromEntries(keys) };
}

/** The shapes of a mouth that can only open and be round. */
export const openOrRound = <const Shape>(open: Shape, round: Shape) => ({ h: open, e: open, a: open, o: round });

/** The shapes of a mouth that has four of them. */
export const fourShapes = { '.': 'smiling', h: 'parted', e: 'parted', a: 'open', o: 'round' } as const;

/** Defines a mouth that says a line by itself, once. */
export function saidOnce(name: ClipName, timing: string, shapes: Readonly<Record<string, Layers>>): void {
  playedOnce(name, timing.length + 1, switching(lipSync(timing, 0, shapes)));
}

/** The rows of some recordings. */
export const rowsOf = <Line extends Recording>(...lines: readonly Line[]) =>
  Object.fromEntries(lines.map((line) => [line, lips[line]])) as Record<Line, string>;

/**
 * A mouth for a clip whose script chooses the line: `before` on frame 0, then all lines in a row, each from a label of its name
 * to a stop, there with the mouth shut or `after` it. Returns where each line starts.
 */
export function linesInARow<Line extends string>(
  name: ClipName,
  lines: Readonly<Record<Line, string>>,
  mouth: { before: Layers; saying(timing: string, start: number, line: Line): Track<Layers>; after?: Layers },
): Record<Line, number> {
  const keys: Record<number, Layers> = { 0: mouth.before };
  const starts = {} as Record<Line, number>;
  const scripts: Record<number, Script> = { 0: finish() };
  const labels = {} as Record<Line, number>;
  let frames = 1;
  for (const [line, timing] of Object.entries<string>(lines) as [Line, string][]) {
    // a mouth that is sent to a line moves on in that same tick
    labels[line] = frames;
    starts[line] = frames + 1;
    const end = starts[line] + timing.length;
    Object.assign(keys, mouth.saying(timing, starts[line], line), mouth.after && { [end]: mouth.after });
    scripts[end] = finish();
    frames = end + 1;
  }
  clip(name, { frames, labels, layers: switching(keys), scripts });
  return starts;
}
