import type { Page, Silencer } from '../../src/controller/page.ts';
import type { PlayingSound, SoundId } from '../../src/library/sounds.ts';

interface Heard extends PlayingSound {
  id: SoundId;
  loop: boolean;
}

/** The page around the stage as tests see it: it remembers what the game asked of it. */
export class TestPage implements Page {
  hasAds = false;
  isAdPlaying = false;
  isMobile = false;
  lockGame = false;
  mouse = true;
  patch = false;
  /** every sound that was started, and those that go on until somebody stops them */
  readonly heard: SoundId[] = [];
  loops: Heard[] = [];
  readonly silencers = new Set<Silencer>();
  readonly ads: string[] = [];

  playSound(id: SoundId, loop = false): PlayingSound {
    const sound = { id, loop, volume: 1 };
    this.heard.push(id);
    if (loop) this.loops.push(sound);
    return sound;
  }
  stopSound(sound: PlayingSound | undefined): void {
    this.loops = this.loops.filter((other) => other !== sound);
  }
  silence(who: Silencer, wanted: boolean): void {
    if (wanted) this.silencers.add(who);
    else this.silencers.delete(who);
  }
  showMouse(): void {
    this.mouse = true;
  }
  hideMouse(): void {
    this.mouse = false;
  }
  showBlackPatch(shown: boolean): void {
    this.patch = shown;
  }
  loadAd(): void {}
  playAd(kind: string, closeAction: string): void {
    this.ads.push(`${kind} ${closeAction}`);
  }
  allBtnName(): void {}
  allBtnLinks(): void {}
  toogleFullScreenBtn(): void {}
}
