import type { Clip } from '../stage/clip.ts';
import type { Point } from '../stage/transform.ts';
import type { Tween } from '../stage/tweens.ts';
import type { Actor } from './names.ts';
import type { Effect, PlayingSound, SoundId } from './sounds.ts';
import type { ClassroomState } from './story/classroom.ts';
import type { HomeState } from './story/home.ts';
import type { QuizState } from './story/quizzes.ts';
import type { TripState } from './story/trip.ts';

/** Who can wait for the player: Rilou, her cat Vivo, the teacher, Jas and Liam. Their letter ends the names of what is theirs. */
export type Letter = 'H' | 'C' | 'T' | 'J' | 'L';

/** While the sound "talk" plays it is kept in `talkSND`, so that it can be stopped. */
export type EffectHandle = `${Effect}SND`;

/** A step of the story that comes after so many ticks of play. */
export interface StepTimer {
  ticks: number;
  step(): void;
  /** it keeps time with the clips, which no pause holds up */
  withClips?: boolean;
}

/**
 * Of each character:
 * - `nextAction`: what the character waits for, mostly the label of a picture in its bubble;
 * - `showBubble`, `bubbleCnt`: the hint bubble is to open, and the ticks that it has been about to;
 * - `canAct`: the hint is understood, and the player can do what it asks for;
 * - `isWaiting`, `waitingTime`: it grows impatient, and the ticks since its mood last changed.
 */
export type Waiting = Record<`nextAction${Letter}`, string> &
  Record<`showBubble${Letter}` | `canAct${Letter}` | `isWaiting${Letter}`, boolean> &
  Record<`bubbleCnt${Letter}` | `waitingTime${Letter}`, number>;

/** What goes on in one level clip, and begins anew with the next one. */
export interface StepState extends Waiting {
  /** the clip that stands for each character now, and for the child who answers a quiz */
  currentBaby: Clip | undefined;
  currentCat: Clip | undefined;
  currentTeacher: Clip | undefined;
  currentJas: Clip | undefined;
  currentLiam: Clip | undefined;
  currentChar: Clip | undefined;
  /** off: nothing can be taken up or tapped, though what is carried can be put down */
  canPick: boolean;
  /** what follows the pointer, for whose hint it was picked up (a quiz card: nobody's), and where, until it is moved from there */
  dragObject: Clip | undefined;
  dragFor: { readonly letter: Letter; readonly action: string } | undefined;
  takenAt: Point | undefined;
  /** Rilou waits for somebody else than the player: she looks about, and doesn't grow sad */
  normalWatch: boolean;
  /** the look through the binoculars that is on show */
  liamZoomScreen: Clip | undefined;
  rilouZoomScreen: Clip | undefined;
  timers: readonly StepTimer[];
  /** the clapping or laughter that goes on now: its sounds, and the timer that ends it */
  happy: { readonly sounds: readonly Effect[]; readonly timer: StepTimer } | undefined;
}

/** How far a level's story has come. It lasts through the quizzes, which lead back to the class. */
export interface StoryState extends HomeState, ClassroomState, QuizState, TripState {
  /** hints still to be picked at random: cookies at home, spins of the pet wheel in class */
  randArray: readonly string[];
  /** the puzzle piece that a child places in class, the animal of this stop on the trip */
  currentAnimal: Clip | undefined;
}

/** What the rules and the frame scripts share: one flat table. */
export interface State extends StepState, StoryState, Partial<Record<EffectHandle, PlayingSound>> {
  /** what is heard under everything else */
  music: { readonly id: SoundId; readonly playing: PlayingSound } | undefined;
  /** what the clips on show have played: it ends with them */
  clipSounds: readonly PlayingSound[];
  /** the player's sound setting */
  isSound: boolean;
  Paused: boolean;
  /** 1 at home, 2 in class, 3 to 8 the quizzes, 9 the trip */
  currentLevel: number;
  /** the screen or level clip on show */
  currentScreen: Clip | undefined;
  /** the same while it is a level in play; `stepOf` gives it that level's type */
  currentStep: Clip | undefined;
  /** the panel over a finished level */
  levelUp: Actor<'Levelup'> | undefined;
  /** the welcome screen's settings menu, and its last slide up or down */
  setting_open: boolean;
  menuSlide: Tween | undefined;
}
