/** How a line of the teacher's becomes a clip. */
import {
  type ClipName,
  clip,
  type Game,
  type LabelOf,
  type Layer,
  type Layers,
  type Part,
  part,
  type ScriptOf,
} from '../../../library/index.ts';
import { type Mouth, mouthAt } from '../../cast/teacher/head.ts';
import { type Cue, voiced } from '../../cast/teacher/lips.ts';
import { onPalm } from '../../cast/teacher/person.ts';
import { type CaptionTiming, caption, type Track } from '../../shared/motions.ts';
import { type Ending, goingOn, lineScripts } from '../../shared/scripts.ts';
import { teacherSays } from '../captions/lines.ts';
import type { Gesture } from './gestures.ts';
import { type Acting, sitting } from './seated.ts';

/** Her caption grows beside her head, above Liam's and clear of her raised hand. */
export const popping = (text: Part, [comes, full, goes, gone]: CaptionTiming): Layer =>
  caption(text.at(58, -92, { scale: 0.12 }), [comes, full, goes, gone - 1], { x: 73, y: -101, scale: 0.58 });

/** Her mouth from the first to the last frame of a line that has no recording. */
export function unvoiced(first: number, last: number): Track<Mouth | Part> {
  const cycle = last - first < 37 ? 'lipstulkanew___' : 'lipstulkanewcopy2';
  return { 0: 'closed', [first]: part(cycle, ...mouthAt, { inStep: 3 }), [last + 1]: 'smiling' };
}

export const goesOn = goingOn<'Mc_teachersitting'>('currentTeacher');

/** She goes back to waiting, and her hint is shown. */
export const waitsAt = (label: LabelOf<'Mc_teachersitting'>) => (game: Game) => {
  goesOn(label)(game);
  game.showHintT();
};

/** A line, and when it is seen. */
type Caption = readonly [line: keyof typeof teacherSays, ...CaptionTiming];

interface Line<Name extends ClipName> {
  frames: number;
  gesture: Gesture;
  /** what she holds */
  holding?: Partial<Acting>;
  says?: Cue;
  /** for a line that her clip doesn't sound, or in place of the mouth that `says` gives her */
  mouth?: Acting['mouth'];
  caption?: Caption;
  /** whatever else is seen, in front of her */
  beside?: Layers;
  scripts?: Readonly<Record<number, ScriptOf<Name>>>;
  /** on the last frame, once the clip has stopped */
  ends: Ending;
}

const captioned = ([line, ...timing]: Caption): Layer => popping(teacherSays[line], timing);

/** Defines the clip of a line. */
export function speaks<Name extends ClipName>(name: Name, line: Line<Name>): void {
  const { frames, gesture, holding, says, ends } = line;
  const last = frames - 1;
  const mouth = line.mouth ?? (says && voiced(says));
  clip(name, {
    frames,
    layers: [line.caption ? captioned(line.caption) : [], line.beside ?? [], sitting({ mouth, ...holding, ...gesture(last) })],
    scripts: { ...line.scripts, ...lineScripts(frames, says, ends) },
  });
}

/** A line with a toy on her hand. Its caption is full when she speaks, at frame 9 at the latest, and goes with the clip. */
export function speaksOfToy(
  name: ClipName,
  frames: number,
  toy: Part,
  gesture: Gesture,
  says: Cue,
  line: Caption[0],
  ends: Ending,
): void {
  speaks(name, {
    frames,
    holding: onPalm(toy),
    gesture,
    says,
    caption: [line, 0, Math.min(9, says[1]), frames - 9, frames - 1],
    ends,
  });
}
