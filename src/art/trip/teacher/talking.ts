/** What the teacher says from the wheel, and how a line becomes a clip. */
import { type ClipName, clip, type Layer, named, type Part, part, type ScriptOf, type SoundId } from '../../../library/index.ts';
import { voiced, type Words } from '../../cast/teacher/lips.ts';
import { bubbleAt } from '../../shared/bubbles/speech.ts';
import { caption } from '../../shared/motions.ts';
import { type Ending, finish, lineScripts } from '../../shared/scripts.ts';
import { approving, arriving, beaming, settingOff, wondering } from './gestures.ts';
import { type AtTheWheel, atTheWheel } from './seated.ts';

/** Her caption comes at the one frame, and is full at the other, when she begins to speak. */
const COMES = 11;
export const SPEAKS = 17;

/** Her caption while it is small, by its tail: beside her head, above her hand and clear of Liam. Without a line it is left to a script. */
export const bubble = (captions: ClipName, line?: number, x = 62, y = -104): Part => bubbleAt(captions, x, y, 0.05, line);

const popping = (text: Part, goes: number): Layer =>
  caption(text, [COMES, SPEAKS, goes, goes + 6], { x: text.transform.x + 16, y: text.transform.y - 8, scale: 0.82 });

interface Line {
  frames: number;
  caption: Part;
  /** the frame at which the caption begins to shrink */
  goes: number;
  words: Words;
  ends: Ending;
}

const scriptsOf = ({ frames, words, ends }: Line) =>
  lineScripts(frames, words.endsWith('Sound') ? [words as SoundId, SPEAKS] : undefined, ends);

const saying = (frames: number, words: Words, gesture: AtTheWheel) =>
  atTheWheel(frames, { mouth: voiced([words, SPEAKS], frames - 1), ...gesture });

/** Defines the clip of a line. */
export function speaks<Name extends ClipName>(
  name: Name,
  line: Line,
  gesture: AtTheWheel,
  scripts: Record<number, ScriptOf<Name>> = {},
): void {
  const { frames } = line;
  clip(name, {
    frames,
    layers: [popping(line.caption, line.goes), saying(frames, line.words, gesture)],
    scripts: { ...scripts, ...scriptsOf(line) },
  });
}

/**
 * A line whose middle, from `again` to where its caption goes, plays twice. Its gesture is a clip of its own, which runs
 * on through both passes and so tells which one this is.
 */
export function speaksAtLength(
  name: 'Iamtallestanimal' | 'Sokidswhathaveyoulearntonanimals',
  line: Line & { again: number },
  [gestureClip, gesture]: readonly [ClipName, (last: number) => AtTheWheel],
): void {
  const { frames, goes, again } = line;
  const ticks = frames + goes - again;
  clip(gestureClip, { frames: ticks, layers: saying(ticks, line.words, gesture(ticks - 1)), scripts: { [ticks - 1]: finish() } });
  clip(name, {
    frames,
    labels: { playA: again, b1: again + 1 },
    layers: [popping(line.caption, goes), named({ gesture: part(gestureClip) })],
    scripts: {
      ...scriptsOf(line),
      [goes]: (self) => {
        if (self.child('gesture').currentFrame <= goes) self.playFrom('playA');
      },
    },
  });
}

speaks(
  'Youallarestarscopy',
  { frames: 70, caption: bubble('texb_teachergoodcopy', 1), goes: 52, words: 'holdTight', ends: 'letsAnimalSafari' },
  settingOff,
);

const lands = ['elephant', 'giraffe', 'frog', 'monkey'] as const;
const { msg1 } = named({ msg1: bubble('texb_teachergood_animalzone') });

/** She names the land of the animal at whose stop the jeep stands. */
speaks('Youallarestarscopy2', { frames: 70, caption: msg1, goes: 52, words: 'hereWeAre', ends: 'reachedAnimalZone' }, arriving, {
  [COMES]: (self, { state }) => {
    const land = lands.find((animal) => animal === state.currentAnimal?.name);
    if (land) self.child('msg1').goTo(land);
  },
});

speaksAtLength(
  'Sokidswhathaveyoulearntonanimals',
  { frames: 70, caption: bubble('texb_teacher3copy2', 0), again: 17, goes: 55, words: 'whatDoWeKnow', ends: 'watLearntToday' },
  ['teacherWonders', wondering],
);

speaks(
  'good',
  { frames: 56, caption: bubble('texb_teachergood', 0), goes: 38, words: 'teacherGoodSound', ends: 'teacherGood' },
  approving,
);

speaks(
  'Youallarestars',
  { frames: 71, caption: bubble('texb_teachergoodcopy', 0), goes: 53, words: 'welldoneSound', ends: 'allRStars' },
  beaming,
);
