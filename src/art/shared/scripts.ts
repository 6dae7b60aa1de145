/** Frame scripts that many clips share. */
import type { ClipName, Game, LabelOf, SoundId } from '../../library/index.ts';

export type Callback = { [Name in keyof Game]: Game[Name] extends () => void ? Name : never }[keyof Game];

/** How the story goes on: a callback by its name, or a function. */
export type Ending = Callback | ((game: Game) => void);

/** A script that fits any clip. */
export type Script = (clip: { readonly pass: number; stop(): void }, game: Game) => void;

/** The last frame's script of a clip that plays once: it stops, and goes on with the story. */
export const finish =
  (ending?: Ending): Script =>
  (clip, game) => {
    clip.stop();
    if (typeof ending === 'string') game[ending]();
    else ending?.(game);
  };

/** The same for a loop, after so many passes. */
export const passes =
  (count: number, ending: Ending): Script =>
  (clip, game) => {
    if (clip.pass >= count) finish(ending)(clip, game);
  };

/** Makes the endings by which a character, wherever she is by then, goes on to another label of her clip. */
export const goingOn =
  <Name extends ClipName>(who: `current${'Baby' | 'Jas' | 'Liam' | 'Teacher'}`) =>
  (label: LabelOf<Name>) =>
  ({ state }: Game): void =>
    state[who]?.goTo(label);

/** The scripts of a spoken line: its voice starts, if the clip itself plays one, and its last frame finishes it. */
export function lineScripts(
  frames: number,
  voice: readonly [sound: SoundId, start: number] | undefined,
  ending: Ending,
): Record<number, Script> {
  const scripts = { [frames - 1]: finish(ending) };
  if (voice) scripts[voice[1]] = (_, game) => game.playSound(voice[0]);
  return scripts;
}
