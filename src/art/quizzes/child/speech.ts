import type { ClipName, Layers } from '../../../library/index.ts';
import { linesInARow, lipSync, type Recording } from '../../shared/lip-sync.ts';
import { lips } from '../../shared/lips.ts';

type Shapes = Readonly<Record<'.' | 'h' | 'e' | 'a' | 'o', Layers>>;

/**
 * Defines a child's `lips`: a mouth with a label for each of some recordings, and a shape for each letter of `lips`.
 * A line that is said in another mood has shapes of its own.
 */
export function speechClip<Voice extends Recording>(
  name: ClipName,
  voices: readonly Voice[],
  shapes: Shapes,
  moods: Partial<Record<NoInfer<Voice>, Partial<Shapes>>> = {},
): void {
  // A mouth that is sent to a line moves on in that same tick, so each line starts with a frame to spare.
  const padded = voices.map((voice) => [voice, `.${lips[voice]}`] as const);
  const shut = shapes['.'];
  linesInARow(name, Object.fromEntries(padded), {
    before: shut,
    saying: (row, start, voice) => lipSync(row, start, { ...shapes, ...moods[voice as Voice] }),
    after: shut,
  });
}
