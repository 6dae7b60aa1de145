import type { ClipName, Layers } from '../../../library/index.ts';
import { linesInARow, lipSync } from '../../shared/lip-sync.ts';

/** Defines a child's `lips`: a mouth with a label for each of some rows of `voices`, and a shape for each of their letters. */
export function speechClip(
  name: ClipName,
  rows: Readonly<Record<string, string>>,
  shapes: Readonly<Record<'.' | 'h' | 'e' | 'a' | 'o', Layers>>,
): void {
  // A mouth that is sent to a line moves on in that same tick, so each line starts with a frame to spare.
  const padded = Object.entries(rows).map(([voice, timing]) => [voice, `.${timing}`] as const);
  const shut = shapes['.'];
  linesInARow(name, Object.fromEntries(padded), {
    before: shut,
    saying: (row, start) => lipSync(row, start, shapes),
    after: shut,
  });
}
