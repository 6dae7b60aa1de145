import type { Clip } from '../../stage/clip.ts';
import type { Tween } from '../../stage/tweens.ts';
import type { SoundId } from '../sounds.ts';
import type { PlayingSound } from './game.ts';
import type { Actor } from './index.ts';

/** Who can wait for the player: Rilou, her cat Vivo, the teacher, Jas and Liam. Their letter ends the names of what is theirs. */
export type Letter = 'H' | 'C' | 'T' | 'J' | 'L';

type NameOf<Id> = Id extends `${infer Name}Sound` ? Name : never;

/** A sound by its name: "talk" is the sound "talkSound". While it plays it is kept in `talkSND`, so that it can be stopped. */
export type Effect = NameOf<SoundId>;
export type EffectHandle = `${Effect}SND`;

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
  /** what follows the pointer, the action for which it was taken, and the ticks since then */
  dragObject: Clip | undefined;
  dragAction: string;
  dragTime: number;
  /** Rilou waits for somebody else than the player: she looks about, and doesn't grow sad */
  normalWatch: boolean;
  /** what comes by itself, and the end of the clapping or laughter that goes on now */
  waits: readonly Wait[];
  happy: Wait | undefined;
  /** passes that a clip counts for itself */
  loopCnt: number;
}

interface HomeState {
  /** the toy train's next stop, from 1 */
  toyCnt: number;
  /** hints still to be drawn by chance: cookies here, turns at the pet wheel in class */
  randArray: readonly string[];
}

interface ClassroomState {
  /** the class is entered again after a pair of quizzes */
  backToMainScreen: boolean;
  knockStart: boolean;
  /** the chosen lesson's button; the buttons not chosen yet and their props, by name, as the room is built anew after a quiz */
  currentToy: string;
  hudArray: readonly string[];
  hudToyArr: readonly string[];
  farmDone: boolean;
  wildDone: boolean;
  petDone: boolean;
  /** the pet wheel: spins asked for, laps of this one, the teacher's hint that was put aside, the pet that she holds up */
  randomCnt: number;
  loopCnt1: number;
  nextAction1: string;
  cAnim: string;
}

interface QuizState extends Record<`cLabel${1 | 2 | 3 | 4 | 5}`, string> {
  testScore: number;
  /** odd one out: the cards and their labels in their order, and the labels still to be dealt */
  optArray1: readonly Clip[];
  labelArray: readonly string[];
  questArray1: readonly string[];
  /** carry the answer: the tiles (`cLabel` is what each shows), those still to be dealt, questions and answers not used yet */
  optArray2: readonly Clip[];
  optArr: readonly Clip[];
  questArray2: readonly string[];
  rightArray2: readonly string[];
  currentQuest: string;
  currentRightAns: string;
  /** how the child may praise, and say no */
  rightExpArr: readonly string[];
  wrongExpArr: readonly string[];
  /** the option under the pointer, the one that it left, and the one that was pressed */
  cBtn: Clip | undefined;
  cBtn1: Clip | undefined;
  cBtn11: Clip | undefined;
  isOnBtn: boolean;
  /** an answer is being shown */
  abc1: boolean;
}

interface TripState extends Record<`is${'Frog' | 'Monkey' | 'Giraffe' | 'Elephant'}Done`, boolean> {
  /** the animal of this stop, and those still to be met */
  currentAnimal: Clip | undefined;
  hudAnimalArr: readonly Clip[];
  /** the jeep is to stop on this lap; laps since it last did */
  stopCar: boolean;
  loopCntG: number;
  /** the road passes the pond, the monkey's trees */
  isFrog: boolean;
  isMonkey: boolean;
  /** Liam has looked through his binoculars */
  isBino: boolean;
  /** still in the bag */
  isApple: boolean;
  isBanana: boolean;
}

/** How far a level's story has come. It lasts through the quizzes, which lead back to the class. */
export interface StoryState extends HomeState, ClassroomState, QuizState, TripState {}

/** What the rules and the frame scripts share: one flat table. */
export interface State extends StepState, StoryState, Partial<Record<EffectHandle, PlayingSound>> {
  /** what is heard under everything else */
  music: { readonly id: SoundId; readonly playing: PlayingSound } | undefined;
  /** the player's sound setting */
  isSound: boolean;
  Paused: boolean;
  /** 1 at home, 2 in class, 3 to 8 the quizzes, 9 the trip */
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
