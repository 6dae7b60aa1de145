import type { Clip } from '../../stage/clip.ts';
import type { Tween } from '../../stage/tweens.ts';
import type { SoundId } from '../sounds.ts';
import type { PlayingSound } from './game.ts';
import type { Actor } from './index.ts';

/** Who can wait for the player: Rilou, her cat Vivo, the teacher, Jas and Liam. Their letter ends the names of what is theirs. */
export type Letter = 'H' | 'C' | 'T' | 'J' | 'L';

/** Handles that keep a playing sound, so that it can be stopped: named after the sound ("talkSound" is kept in `talkSND`). */
export type EffectHandle =
  | 'watchSND'
  | 'tenseSND'
  | 'sobbingSND'
  | 'jasWatchSND'
  | 'jasTenseSND'
  | 'jasSobbingSND'
  | 'liamWatchSND'
  | 'liamTenseSND'
  | 'liamSobbingSND'
  | 'laughSND'
  | 'clapSND'
  | 'levelupSND'
  | 'talkSND'
  | 'appearSND'
  | 'ballSND'
  | 'jumpSND'
  | 'catEatSND'
  | 'eatSND'
  | 'trainSND'
  | 'birdSND'
  | 'horseSND'
  | 'henSND'
  | 'lionSND'
  | 'cowSND'
  | 'dogSND'
  | 'monkeyToySND'
  | 'momLaughSND';

/** A step of the story that comes after so many ticks of play. */
export interface Wait {
  ticks: number;
  step(): void;
}

/**
 * Of each character:
 * - `nextAction`: what the character waits for: its letter, `_`, then `D` and an object to carry, or a thing to tap;
 * - `showBubble`, `bubbleCnt`: the hint bubble is to open, and the ticks that it has been about to;
 * - `canAct`: the hint is understood, and the player can do what it asks for;
 * - `isWaiting`, `waitingTime`: it grows impatient, and the ticks since its mood last changed;
 * - `loopCnt`: passes that the character's clip has played.
 */
export type Waiting = Record<`nextAction${Letter}`, string> &
  Record<`showBubble${Letter}` | `canAct${Letter}` | `isWaiting${Letter}`, boolean> &
  Record<`bubbleCnt${Letter}` | `waitingTime${Letter}` | `loopCnt${Letter}`, number>;

/** What begins anew with every level. */
export interface LevelState extends Waiting {
  /** the clip that stands for each character now */
  currentBaby: Clip | undefined;
  currentCat: Clip | undefined;
  currentTeacher: Clip | undefined;
  currentJas: Clip | undefined;
  currentLiam: Clip | undefined;
  /** what follows the pointer, and the action for which it was taken */
  dragObject: Clip | undefined;
  dragAction: string;
  /** ticks since the player last did something that was asked for, or was asked for something new; more for presses in vain */
  idle: number;
  /** the hand that then shows what to press */
  helper: Clip | undefined;
  /** Rilou waits for somebody else than the player: she looks about, and doesn't grow sad */
  normalWatch: boolean;
  /** what comes by itself, and the end of the clapping or laughter that goes on now */
  waits: readonly Wait[];
  happy: Wait | undefined;
  /** passes that a clip counts for itself */
  loopCnt: number;
  /** the toy train's next stop, from 1 */
  toyCnt: number;
  /** hints still to be drawn by chance */
  randArray: readonly string[];
}

/** What the rules and the frame scripts share: one flat table. */
export interface State extends LevelState, Partial<Record<EffectHandle, PlayingSound>> {
  /** what is heard under everything else */
  music: { readonly id: SoundId; readonly playing: PlayingSound } | undefined;
  /** the player's sound setting */
  isSound: boolean;
  Paused: boolean;
  currentLevel: number;
  /** the screen or level clip on show */
  currentScreen: Clip | undefined;
  /** the same while it is a level in play */
  currentStep: Actor<'Level1'> | undefined;
  /** the panel over a finished level */
  levelUp: Actor<'Levelup'> | undefined;
  /** the welcome screen's settings menu, and its last slide up or down */
  setting_open: boolean;
  menuSlide: Tween | undefined;
}
