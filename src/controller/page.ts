import type { PlayingSound, SoundId } from '../library/sounds.ts';
import type { Clip } from '../stage/clip.ts';
import type { Point } from '../stage/transform.ts';

/** Who may ask for silence; the game is heard when nobody does. */
export type Silencer = 'setting' | 'pause' | 'hidden' | 'portrait' | 'ad';

export type AdKind = 'interstitial' | 'rewardvideo';

/** What the game's rules need of the page around the stage; the shell brings it, a test brings its own. */
export interface Page {
  playSound(id: SoundId, loop?: boolean): PlayingSound;
  stopSound(sound: PlayingSound | undefined): void;
  /** Somebody wants silence, or no longer does; the volume follows from everybody's wishes. */
  silence(who: Silencer, wanted: boolean): void;
  /** The system's pointer over the page. */
  showMouse(): void;
  hideMouse(): void;
  /** The cover with "Tap anywhere to start": a tap on it calls `callUnpause`. */
  showBlackPatch(shown: boolean): void;
  /** Whether the game runs where ads can be had at all; if not, nothing is locked behind one. */
  readonly hasAds: boolean;
  readonly isAdPlaying: boolean;
  loadAd(kind: AdKind, autoShow: boolean): void;
  playAd(kind: AdKind, closeAction: 'levelup' | 'welcome'): void;
  /** The link bar of the screen on show: names its buttons and sets what can be pressed. */
  allBtnName(screen: Clip): void;
  allBtnLinks(name: string): void;
  toogleFullScreenBtn(screen: Clip): void;
  /** A phone or tablet: no big hand, no system pointer. */
  readonly isMobile: boolean;
  /** Portrait on a phone: the game waits. */
  readonly lockGame: boolean;
}

/** What the page calls of the game. */
export interface PageCalls {
  /** Everything is there: the welcome screen, with its music. */
  createWelcome(): void;
  /** The level in play, or the one that was last. */
  readonly currentLevel: number;
  /** The screens and levels that may come next, the likeliest first, with no time then to decode their pictures. */
  readonly clipsAhead: readonly string[];
  /** Something is in the player's hand. */
  readonly isCarrying: boolean;
  /** Whether a press at a point of the stage is meant for that: it is given there, or exchanged. */
  isMeant(point: Point): boolean;
  /** Whether another hand that comes down there wants something else in its place. */
  isAlternative(point: Point): boolean;
  callPause(): void;
  callUnpause(): void;
  /** The reward video is on show: the level-up screen's Next button opens. */
  levelupLockUnlock(): void;
}
