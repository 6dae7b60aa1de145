import type { Effect, PlayingSound, SoundId } from './sounds.ts';
import type { Letter, State } from './state.ts';
import type { ClassroomCallback } from './story/classroom.ts';
import type { HomeCallback } from './story/home.ts';
import type { QuizCallback } from './story/quizzes.ts';
import type { TripCallback } from './story/trip.ts';

/** What the hint bubbles call once they are open: the hinted thing can now be pressed. */
type HintCallback = `actHint${Letter}`;

/** What the level in play answers. */
export type StoryCallback = HomeCallback | ClassroomCallback | QuizCallback | TripCallback;

/** What frame scripts are given: the shared state, the sounds, and the callbacks by which a clip says how far it is. */
export interface Game extends Readonly<Record<StoryCallback | HintCallback, () => void>> {
  /** to read: only the rules write it */
  readonly state: Readonly<State>;
  /** Plays a sound once, or for ever with `loop`. */
  playSound(id: SoundId, loop?: boolean): void;
  /** Plays a sound in place of its last play, so that it can be stopped. */
  playEffect(effect: Effect, loop?: boolean): PlayingSound;
  stopEffect(effect: Effect): void;
}
