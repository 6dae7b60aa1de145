/** What the teacher says from the wheel, and how a line becomes a clip. */
import { type ClipName, clip, named, type Part, type ScriptOf, type SoundId } from '../../../library/index.ts';
import { voiced, type Words } from '../../cast/teacher/lips.ts';
import { type Ending, lineScripts } from '../../shared/scripts.ts';
import { longLine } from '../park/long-line.ts';
import { belowSign, captioned, comesAt, small, speaksAt } from './captions.ts';
import { approving, arriving, beaming, settingOff, wondering } from './gestures.ts';
import { type Acting, atTheWheel } from './seated.ts';

interface Line {
  frames: number;
  caption: Part;
  /** the frame at which the caption begins to shrink */
  goes: number;
  words: Words;
  ends: Ending;
}

const scriptsOf = ({ frames, words, ends }: Line) =>
  lineScripts(frames, words.endsWith('Sound') ? [words as SoundId, speaksAt] : undefined, ends);

const saying = (words: Words, gesture: Acting) => atTheWheel({ mouth: voiced([words, speaksAt]), ...gesture });

/** Defines the clip of a line. */
export function speaks<Name extends ClipName>(
  name: Name,
  line: Line,
  gesture: Acting,
  scripts: Record<number, ScriptOf<Name>> = {},
): void {
  const { frames } = line;
  clip(name, {
    frames,
    layers: [captioned(line.caption, line.goes), saying(line.words, gesture)],
    scripts: { ...scripts, ...scriptsOf(line) },
  });
}

/** A line whose middle, from `again` to where its caption goes, is played twice. */
export function speaksAtLength(
  name: 'Iamtallestanimal' | 'Sokidswhathaveyoulearntonanimals',
  line: Line & { again: number },
  [gestureClip, gesture]: readonly [ClipName, (last: number) => Acting],
): void {
  longLine(name, {
    frames: line.frames,
    middle: ['playA', line.again, line.goes],
    gesture: [gestureClip, (last) => saying(line.words, gesture(last))],
    caption: captioned(line.caption, line.goes),
    scripts: scriptsOf(line),
  });
}

speaks(
  'Youallarestarscopy',
  { frames: 70, caption: belowSign('holdTight'), goes: 52, words: 'holdTight', ends: 'letsAnimalSafari' },
  settingOff,
);

const lands = ['elephant', 'giraffe', 'frog', 'monkey'] as const;

/** She names the land of the animal at whose stop the jeep stands. The herds are at the left, monkey and frog at the right. */
for (const [name, side] of [
  ['Youallarestarscopy2', 'left'],
  ['teacherAnnouncesAtRight', 'right'],
] as const) {
  const { msg1 } = named({ msg1: small('hereWeAre') });
  speaks(name, { frames: 70, caption: msg1, goes: 52, words: 'hereWeAre', ends: 'reachedAnimalZone' }, arriving(side), {
    [comesAt]: (self, { state }) => {
      const land = lands.find((animal) => animal === state.currentAnimal?.instanceName);
      if (land) self.child('msg1').goTo(land);
    },
  });
}

speaksAtLength(
  'Sokidswhathaveyoulearntonanimals',
  { frames: 70, caption: belowSign('whatDoWeKnow'), again: 17, goes: 55, words: 'whatDoWeKnow', ends: 'watLearntToday' },
  ['teacherWonders', wondering],
);

speaks('good', { frames: 56, caption: belowSign('good'), goes: 38, words: 'teacherGoodSound', ends: 'teacherGood' }, approving);

speaks(
  'Youallarestars',
  { frames: 71, caption: belowSign('wellDone'), goes: 53, words: 'welldoneTSound', ends: 'allRStars' },
  beaming,
);
