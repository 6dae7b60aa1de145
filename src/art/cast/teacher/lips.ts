/** The teacher's mouth while her voice is heard. */
import { named, type Part, part } from '../../../library/index.ts';
import { linesInARow, lipSync, type Recording, rowsOf, withLine } from '../../shared/lip-sync.ts';
import type { Track } from '../../shared/motions.ts';
import { type Mouth, mouthAt, mouths } from './head.ts';

/** Her recordings, and lines that have none. */
const lines = {
  ...rowsOf(
    'teacherGoodMorningSound',
    'focusSound',
    'teacherThankuSound',
    'teacherGoodSound',
    'okKidsSound',
    'petTSound',
    'wildTSound',
    'farmTSound',
    'whichAnimTSound',
    'watZDisSound',
    'yesTSound',
    'brilliantTSound',
    'noTSound',
    'rightTeacherSound',
    'veryGoodTSound',
    'correctTSound',
    'mouseTSound',
    'whoMISound',
    'welldoneTSound',
  ),
  whoKnows: 'ooooo.haaoooh..heeh.heehhoh..eeeehh',
  holdTight: 'hoooh.aaaeh...hh.ha.aaahee..eeheeeh',
  hereWeAre: 'heeeh.oee.aaah.eeh.aaheehah..haaaah',
  whatDoWeKnow: 'ooaaah..hoo.oeee..haoooooh......ah.aaoooh..aaahee..ooohhh..haaaaoooo',
};

export type Words = keyof typeof lines;

/** A recording of hers, and the frame of a clip at which it starts. */
export type Cue = readonly [voice: Extract<Words, Recording>, start: number];

const lips = part('liptchr_1');
const shape = (pose: number) => lips.at(0, 0, { pose });
/** Her mouth for each letter. */
export const shapes = { '.': shape(0), e: shape(1), o: shape(2), h: shape(3), a: shape(4) };
/** She says "no, no" with round lips, and no smile in between. */
const rounded = (scale: number) => lips.at(0, 0, { pose: 2, scale });
const [small, round] = [rounded(0.85), rounded(1.2)];
const earnestShapes = { '.': mouths.pursed.by(-mouthAt[0], -mouthAt[1]), e: small, h: small, o: round, a: round };
const smile = part('lipstulkanewcopy', 0, 0, { pose: 5 });

/** Closed at first; then all her lines in a row, each from its label to a smile. */
const starts = linesInARow('teacherSpeech', lines, {
  before: shapes['.'],
  saying: (timing, start, words) => lipSync(timing, start, words === 'noTSound' ? earnestShapes : shapes),
  after: smile,
});

/** Her mouth as the child `lips`, for a clip whose script chooses the line. */
export const scriptedLips = (): Track<Part> => ({ 0: named({ lips: part('teacherSpeech', ...mouthAt) }).lips });

/** Her mouth through a line that starts at a frame, and after it. */
const saying = <After>(voice: Words, at: number, after: After): Track<Part | After> => ({
  [at]: part('teacherSpeech', ...mouthAt, { inStep: starts[voice] }),
  [at + lines[voice].length]: after,
});

/** Her mouth for a "no, no" that starts at a frame: she smiles only when it has sunk in. */
export const sayingNo = (at: number, kindAgain: number): Track<Mouth | Part> =>
  withLine({ 0: 'pursed', [kindAgain]: 'closed' } as const, saying('noTSound', at, 'pursed'));

/** Her mouth for a line that starts at a frame; she smiles after it. */
export const voiced = ([voice, at]: readonly [words: Words, start: number]): Track<Mouth | Part> => ({
  0: 'closed',
  ...saying(voice, at, 'smiling'),
});
