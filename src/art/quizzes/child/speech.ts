import type { ClipName, Layers } from '../../../library/index.ts';
import { linesInARow, lipSync } from '../../shared/lip-sync.ts';

type Shapes = Readonly<Record<'.' | 'h' | 'e' | 'a' | 'o', Layers>>;

/**
 * Defines a child's `lips`: a mouth with a label for each of some rows of `voices`, and a shape for each of their letters.
 * A line that is said in another mood has shapes of its own.
 */
export function speechClip<Voice extends string>(
  name: ClipName,
  rows: Readonly<Record<Voice, string>>,
  shapes: Shapes,
  moods: Partial<Record<NoInfer<Voice>, Partial<Shapes>>> = {},
): void {
  // A mouth that is sent to a line moves on in that same tick, so each line starts with a frame to spare.
  const padded = Object.entries(rows).map(([voice, timing]) => [voice, `.${timing}`] as const);
  const shut = shapes['.'];
  linesInARow(name, Object.fromEntries(padded), {
    before: shut,
    saying: (row, start, voice) => lipSync(row, start, { ...shapes, ...moods[voice as Voice] }),
    after: shut,
  });
}
