import type { Clip } from '../../stage/clip.ts';
import type { PlayingSound } from './game.ts';
import type { Actor } from './index.ts';

/** Handles that keep a playing sound, so that it can be stopped: named after the sound ("talkSound" is kept in `talkSND`). */
export type EffectHandle =
  | 'watchSND'
  | 'tenseSND'
  | 'sobbingSND'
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

export type MusicHandle = 'welcomeMSC' | 'ingame1MSC' | 'ingame2MSC' | 'ingame21MSC' | 'ingame3MSC' | 'winMSC';

/** What the rules and the frame scripts share: one flat table. */
export interface State extends Record<EffectHandle | MusicHandle, PlayingSound | undefined> {
  /** the level clip in play */
  currentStep: Actor<'Level1'> | undefined;
  currentLevel: number;
  /** the clip that stands for each character now */
  currentBaby: Clip | undefined;
  currentCat: Clip | undefined;
  currentMom: Clip | undefined;
  /** what a character waits for: its letter, `_`, then `D` and an object to carry, or a thing to tap */
  nextActionH: string;
  nextActionC: string;
  /** the tick counter of the step timers */
  loopCnt: number;
  /** passes that a character's clip has played */
  loopCntH: number;
  loopCntC: number;
  waitingTimeH: number;
}
