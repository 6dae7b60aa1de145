/** The teacher's mouth while her voice is heard. */
import { clip, type Layer, named, type Part, part, switching } from '../../../library/index.ts';
import { MOUTH } from '../../cast/teacher/head.ts';

/** The frames of `liptchr_1`: closed, "ee", "oh", half open, "ah". */
const SHAPES = '.eoha';

/** Each recording with her mouth's shape on every tick of it. */
const recordings = {
  teacherGoodMorningSound: 'hoo..ooooohheeeehh.....hheeehhooaaeehhh',
  focusSound: 'hheeehhooaaeehhhh.....eehh....heeh.oo.heaaaahee..ooooohhhhhh',
  teacherThankuSound: '.haaahh.hooooooo.....heeehheeehooooooo....oeehhhaaahee..ooohhehheehhhh',
  teacherGoodSound: 'hooooh',
  okKidsSound: 'ooo..haaaeeehh....heehh.hhhhaaaah.aaaoooh.haaaaahhhhh',
  petTSound: 'eeehh.eeeehh..hh..eeh...aaaahee..oooohhh',
  wildTSound: 'eeehh.eeeeh...hhooaaaaehh..aaahee..oooohhhh',
  farmTSound: 'eeehh.eeeeh...hh..aaaah...aaahee..oooohhh',
  whichAnimTSound: 'oeehhhaaahee..ooohhehheeehhhh',
  watZDisSound: 'ooaahheeh.heeehhhh',
  yesTSound: 'heeeehhhh......aaaeehheeeeehhh',
  brilliantTSound: '.oeehheeeaahhhh',
  noTSound: 'haaoooooo.....haaoooooo',
  rightTeacherSound: 'haaaehhh.ooaaahhh....hhaaahhhh',
  veryGoodTSound: '.eeehheeh.hooooh',
  correctTSound: '.hooheeehh',
  mouseTSound: 'eehhha.aaaaoooohhhh',
  // not recorded: "Who knows this little pet?"
  whoKnows: 'ooooo.haaoooh..heeh.heehhoh..eeeehh',
} as const;

export type Words = keyof typeof recordings;
export type Voice = Exclude<Words, 'whoKnows'>;

const lips = part('liptchr_1');
const smile = part('lipstulkanewcopy', 0, 0, { pose: 5 });
const stills: Layer[] = [lips.at(0, 0, { pose: 0 })];
const starts = {} as Record<Words, number>;
const ends = [0];
for (const [voice, shapes] of Object.entries(recordings)) {
  starts[voice as Words] = stills.length;
  stills.push(...[...shapes].map((shape) => lips.at(0, 0, { pose: SHAPES.indexOf(shape) })));
  ends.push(stills.push(smile) - 1);
}

/** Closed at first; then all her lines in a row, each from its label to a smile. */
clip('teacherSpeech', {
  frames: stills.length,
  labels: starts,
  layers: switching({ ...stills }),
  scripts: Object.fromEntries(ends.map((end) => [end, (lips: { stop(): void }) => lips.stop()])),
});

/** Her mouth as the child `lips`, for a clip whose script chooses the line. */
export const scriptedLips = (): Record<number, Part> => ({ 0: named({ lips: part('teacherSpeech', ...MOUTH) }).lips });

export const lengthOf = (voice: Voice): number => recordings[voice].length;

/** Her mouth in step with a recording, from a tick of it. */
export const saying = (voice: Voice, from = 0): Part => part('teacherSpeech', ...MOUTH, { inStep: starts[voice] + from });
