import { type ClipName, type Layers, questionOf } from '../../../library/index.ts';
import { type Cue, linesInARow, lipSync, type Recording, rowsOf, withLine } from '../../shared/lip-sync.ts';
import { lips } from '../../shared/lips.ts';
import type { Track } from '../../shared/motions.ts';

type Shapes = Readonly<Record<'.' | 'h' | 'e' | 'a' | 'o', Layers>>;

/**
 * Defines a child's `lips`: a mouth with a label for each of some recordings, and a shape for each letter of their rows.
 * A line that is said in another mood has shapes of its own.
 */
export function speechClip<Voice extends Recording>(
  name: ClipName,
  voices: readonly Voice[],
  shapes: Shapes,
  moods: Partial<Record<NoInfer<Voice>, Shapes>> = {},
): void {
  linesInARow(name, rowsOf(...voices), {
    before: shapes['.'],
    saying: (row, start, voice) => lipSync(row, start, moods[voice] ?? shapes),
  });
}

/** The voices that ask a child's questions. */
export const questionsBy = <Child extends string, Answer extends string>(
  child: Child,
  answers: Readonly<Record<Answer, unknown>>,
) => (Object.keys(answers) as Answer[]).map((answer) => `${questionOf(answer)}${child}Sound` as const);

/** A child's mouths in a clip with a line. */
export const saying = <Mouth>([voice, start]: Cue, mouth: Track<Mouth>) =>
  withLine(mouth, { [start]: 'speaking', [start + lips[voice].length]: 'speaking' } as const);
