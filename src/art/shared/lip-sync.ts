/** From a row of `voices` to the keyframes of a mouth. */
import type { Pair } from '../../library/index.ts';
import type { Track } from './motions.ts';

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
