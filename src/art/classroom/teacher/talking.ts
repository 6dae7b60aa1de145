/** How a line of the teacher's becomes a clip. */
import {
  type ClipName,
  clip,
  type Game,
  type LabelOf,
  type Layer,
  type Part,
  part,
  type ScriptOf,
} from '../../../library/index.ts';
import { MOUTH, mouths } from '../../cast/teacher/head.ts';
import { sitting, type Track } from '../../cast/teacher/seated.ts';
import { caption } from '../../shared/motions.ts';
import type { Gesture } from './gestures.ts';
import { lengthOf, saying, type Voice } from './lips.ts';

type Timing = Parameters<typeof caption>[1];

/** Her caption while it is small; without a frame it is left to a script. */
export const bubble = (pose?: number): Part => part('texb_teacher', 58, -92, { about: [-113.3, 50.1], scale: 0.12, pose });

/** It grows beside her head, above Liam's and clear of her raised hand. */
export const popping = (text: Part, [comes, full, goes, gone]: Timing): Layer =>
  caption(text, [comes, full, goes, gone - 1], { x: 73, y: -101, scale: 0.58 });

/** Her mouth for a recording that starts at a frame; she smiles after it. */
export function voiced(voice: Voice, at: number, last: number): Track<Part> {
  const end = at + lengthOf(voice);
  return { 0: mouths.closed(), [at]: saying(voice), ...(end < last && { [end]: mouths.smiling() }) };
}

/** Her mouth for a line that has no recording. */
function unvoiced(first: number, last: number): Track<Part> {
  const cycle = last - first < 37 ? 'lipstulkanew___' : 'lipstulkanewcopy2';
  return { 0: mouths.closed(), [first]: part(cycle, ...MOUTH, { inStep: 3 }), [last + 1]: mouths.smiling() };
}

type Ending = (game: Game) => void;

export const goesOn =
  (label: LabelOf<'Mc_teachersitting'>): Ending =>
  (game) =>
    game.state.currentTeacher?.goTo(label);

/** She goes back to waiting, and her hint is shown. */
export const waitsAt =
  (label: LabelOf<'Mc_teachersitting'>): Ending =>
  (game) => {
    goesOn(label)(game);
    game.showHintT();
  };

export type Callback = { [Name in keyof Game]: Game[Name] extends () => void ? Name : never }[keyof Game];

interface Line<Name extends ClipName> {
  frames: number;
  gesture: Gesture;
  held?: Part;
  /** a recording and the frame at which she starts it, or the first and last frame of a silent line */
  says?: readonly [Voice, number] | readonly [first: number, last: number];
  /** in place of the mouth that `says` gives her */
  mouth?: Track<Part>;
  /** its frame of `texb_teacher`; then the frames at which it comes, is full, begins to go and is gone */
  caption?: readonly [frame: number, ...Timing];
  /** whatever else is seen, in front of her */
  beside?: Layer;
  scripts?: Readonly<Record<number, ScriptOf<Name>>>;
  /** on the last frame, once the clip has stopped */
  ends: Callback | Ending;
}

/** Defines the clip of a line. */
export function speaks<Name extends ClipName>(name: Name, line: Line<Name>): void {
  const { frames, gesture, held, says, ends } = line;
  const last = frames - 1;
  const scripts = { ...line.scripts };
  let { mouth } = line;
  if (says) {
    const [what, frame] = says;
    if (typeof what === 'string') scripts[frame] = (_, game) => game.playSound(what);
    mouth ??= typeof what === 'string' ? voiced(what, frame, last) : unvoiced(what, frame);
  }
  scripts[last] = (self, game) => {
    self.stop();
    if (typeof ends === 'string') game[ends]();
    else ends(game);
  };
  const [text, ...timing] = line.caption ?? [];
  clip(name, {
    frames,
    layers: [
      line.caption ? popping(bubble(text), timing as unknown as Timing) : [],
      line.beside ?? [],
      // a short line has no room for a blink
      sitting(frames, { blink: frames < 45 ? 48 : 34, held, mouth, ...gesture(last) }),
    ],
    scripts,
  });
}

/** A line with a toy on her hand. Its caption is full when she speaks, at frame 9 at the latest, and goes with the clip. */
export function speaksOfToy(
  name: ClipName,
  frames: number,
  held: Part,
  gesture: Gesture,
  says: readonly [Voice, number],
  text: number,
  ends: Callback | Ending,
): void {
  speaks(name, { frames, held, gesture, says, caption: [text, 0, Math.min(9, says[1]), frames - 9, frames - 1], ends });
}
