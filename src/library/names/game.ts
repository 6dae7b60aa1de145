import type { SoundId } from '../sounds.ts';
import type { State } from './state.ts';

/** One play of a sound; its own volume is scaled by the game's. */
export interface PlayingSound {
  volume: number;
}

/** What clips call at home, mostly at the end of an animation: how far the story has come. */
export type HomeCallback =
  | 'babyComing'
  | 'baby1Came'
  | 'lookCat1Done'
  | 'gudMrng'
  | 'catTookBall'
  | 'actionDone'
  | 'catOnTable'
  | 'gaveHint'
  | 'catAteCookie'
  | 'randomHint_Inside'
  | 'think1Done'
  | 'placedTurtle'
  | 'clayDone'
  | 'saidTurtle'
  | 'lookCat11Done'
  | 'think3Done'
  | 'trainStopped'
  | 'habitatNameDone'
  | 'toyDropped'
  | 'catOnTable1'
  | 'catOnFloor'
  | 'catDropToy'
  | 'monkeyLookDone'
  | 'mom1Came'
  | 'letsGoRilou'
  | 'yesMom'
  | 'wellDoneRilou'
  | 'thankuMom';

/** What the hint bubbles call once they are open: the hinted thing can now be pressed. */
export type HintCallback = 'actHintH' | 'actHintC' | 'actHintT' | 'actHintJ' | 'actHintL';

/** What frame scripts are given: the shared state, the sounds, and the callbacks by which a clip says how far it is. */
export interface Game extends Readonly<Record<HomeCallback | HintCallback, () => void>> {
  readonly state: State;
  /** Plays a sound once, or for ever with `loop`. */
  playSound(id: SoundId, loop?: boolean): PlayingSound;
  stopSound(sound: PlayingSound | undefined): void;
}
