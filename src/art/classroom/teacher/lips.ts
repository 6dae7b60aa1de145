/** The teacher's mouth while her voice is heard. */
import { named, type Part, part } from '../../../library/index.ts';
import { MOUTH, mouths } from '../../cast/teacher/head.ts';
import { linesInARow, lipSync } from '../../shared/lip-sync.ts';
import type { Track } from '../../shared/motions.ts';
import { voices } from '../../shared/voices.ts';

/** Her recordings, and a line that has none: "Who knows this little pet?" */
const lines = { ...voices.teacher, whoKnows: 'ooooo.haaoooh..heeh.heehhoh..eeeehh' };

export type Words = keyof typeof lines;
type Voice = keyof typeof voices.teacher;

const lips = part('liptchr_1');
const shape = (pose: number) => lips.at(0, 0, { pose });
const shapes = { '.': shape(0), e: shape(1), o: shape(2), h: shape(3), a: shape(4) };
/** She says "no, no" with round lips, and no smile in between. */
const [small, round] = [0.85, 1.2].map((scale) => lips.at(0, 0, { pose: 2, scale })) as [Part, Part];
const earnestShapes = { '.': mouths.pursed().by(-MOUTH[0], -MOUTH[1]), e: small, h: small, o: round, a: round };
const smile = part('lipstulkanewcopy', 0, 0, { pose: 5 });

/** Closed at first; then all her lines in a row, each from its label to a smile. */
const starts = linesInARow('teacherSpeech', lines, {
  before: shapes['.'],
  saying: (timing, start, words) => lipSync(timing, start, words === 'noTSound' ? earnestShapes : shapes),
  after: smile,
});

/** Her mouth as the child `lips`, for a clip whose script chooses the line. */
export const scriptedLips = (): Track<Part> => ({ 0: named({ lips: part('teacherSpeech', ...MOUTH) }).lips });

export const lengthOf = (voice: Voice): number => lines[voice].length;

/** Her mouth in step with a recording, from a tick of it. */
export const saying = (voice: Voice, from = 0): Part => part('teacherSpeech', ...MOUTH, { inStep: starts[voice] + from });

/** Her mouth for a "no, no" that starts at a frame: she smiles only when it has sunk in. */
export const sayingNo = (at: number, kindAgain: number): Track<Part> => ({
  0: mouths.pursed(),
  [at]: saying('noTSound'),
  [at + lengthOf('noTSound')]: mouths.pursed(),
  [kindAgain]: mouths.closed(),
});
