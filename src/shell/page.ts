/*
 * Joins the browser page to the game in both directions. The game's rules call it for sound, ads,
 * the mouse pointer, full screen and the link bar; page events such as hiding, turning or tapping
 * are passed on to the game. It is built before the game exists, and `connect` supplies the game
 * later, so calls to the game before then do nothing. A pause begins when the page goes to the
 * background and ends only with a tap or key press on the patch, not with the return itself.
 */
import type { AdKind, Page, PageCalls, Silencer } from '../controller/page.ts';
import type { PlayingSound, SoundId } from '../library/sounds.ts';
import type { Clip } from '../stage/clip.ts';
import { Ads } from './ads/ads.ts';
import { isPhoneOrTablet } from './device.ts';
import { element, onTap } from './element.ts';
import type { Host } from './host/host.ts';
import { hideFullScreenButton, type Icon, setLinkBar } from './links/bar.ts';
import { checkLinkStatus, type LinkChoice } from './links/links.ts';
import type { Pictures } from './pictures.ts';
import { settings } from './settings.ts';
import type { Sounds } from './sound.ts';

/** The page around the stage, as the game's rules see it, and what the page tells the game. */
export class GamePage implements Page {
  readonly isMobile: boolean;
  /** a window higher than wide: the game waits behind the portrait hint */
  lockGame = false;
  /**
   * Undefined until `connect`, hence the `?.` at each call.
   */
  private game: PageCalls | undefined;
  private readonly host: Host;
  private readonly sounds: Sounds;
  private readonly ads: Ads;
  /**
   * `checkLinkStatus` writes into this very object, and `allBtnName` passes it on, so until an
   * answer comes the link bar gets these values.
   */
  private readonly links: LinkChoice = { showLink: true, btn2Img: undefined };
  private icon: Icon | undefined;

  constructor(host: Host, sounds: Sounds, pictures: Pictures) {
    this.host = host;
    this.sounds = sounds;
    this.isMobile = isPhoneOrTablet(navigator.userAgent, navigator.maxTouchPoints, navigator.userAgentData?.platform);
    // Inside the getters below `this` would be the object literal, so they reach the page through
    // this constant. Being getters, they also see a game that is connected later.
    const page = this;
    this.ads = new Ads(host, settings.adUnits, {
      get gameStarted() {
        return page.game !== undefined;
      },
      get currentLevel() {
        return page.game?.currentLevel ?? 1;
      },
      silence: (wanted) => this.silence('ad', wanted),
      unlock: () => this.game?.levelupLockUnlock(),
    });
    host.whenReady(() => this.onDeviceReady());
    document.addEventListener('visibilitychange', () => this.handleVisibilityChange());
    // sound may start only as a finger lifts
    onTap(element('blackpatch'), () => this.endPause());
    addEventListener('keydown', ({ key }) => (key === 'Enter' || key === ' ') && this.endPause());
    void this.loadLinkSettings(pictures);
  }

  private async loadLinkSettings(pictures: Pictures): Promise<void> {
    const { linkSite: site, defaultUrl, hostAlias: alias } = settings;
    // In an iframe the own address is not that of the hosting page, so the referrer is used, or
    // the default where the browser gives none.
    const page = window.parent === window ? location.href : document.referrer || defaultUrl;
    await checkLinkStatus(this.links, { site, page, alias });
    // Nobody awaits this method, so a picture that fails to load is caught here and just leaves
    // `icon` undefined.
    if (this.links.btn2Img) this.icon = await pictures.addFromUrl(this.links.btn2Img).catch(() => undefined);
  }

  /** From now on the game is told what happens to the page. */
  connect(game: PageCalls): void {
    this.game = game;
  }

  private onDeviceReady(): void {
    this.host.on('pause', () => this.onPause());
    this.host.on('resume', () => this.onResume());
  }

  private handleVisibilityChange(): void {
    if (document.hidden) this.onPause();
    else this.onResume();
  }

  /** The app or the page goes to the background. */
  private onPause(): void {
    // Silence is asked for under a name of its own, as an ad or the portrait hint may want it at
    // the same time.
    this.silence('hidden', true);
    // During an ad or behind the portrait hint the game is not told to pause; only the sound is
    // silenced.
    if (!this.isAdPlaying && !this.lockGame) this.game?.callPause();
  }

  private onResume(): void {
    this.silence('hidden', false);
    this.sounds.resume();
  }

  private endPause(): void {
    // Key presses arrive here at any time, so without this check Enter or space would unpause a
    // game that isn't paused, or one still behind the portrait hint.
    if (this.lockGame || element('blackpatch').hidden) return;
    this.playSound('clickSound');
    this.showBlackPatch(false);
    this.game?.callUnpause();
  }

  /** The window is higher than wide, or no longer is. */
  setPortraitLock(portrait: boolean): void {
    // The shell calls this on every frame; only a real change goes further.
    if (portrait === this.lockGame) return;
    this.lockGame = portrait;
    this.silence('portrait', portrait);
    element('portraitHint').hidden = !portrait;
  }

  /** The portrait hint or the pause patch hides the stage. */
  get isCovered(): boolean {
    // The patch's `hidden` attribute is itself the record of the pause; no field repeats it.
    return this.lockGame || !element('blackpatch').hidden;
  }

  playSound(id: SoundId, loop = false): PlayingSound {
    return this.sounds.play(id, loop);
  }

  stopSound(sound: PlayingSound | undefined): void {
    this.sounds.stop(sound);
  }

  silence(who: Silencer, wanted: boolean): void {
    this.sounds.silence(who, wanted);
  }

  showMouse(): void {
    document.documentElement.classList.remove('no-mouse');
  }

  hideMouse(): void {
    document.documentElement.classList.add('no-mouse');
  }

  showBlackPatch(shown: boolean): void {
    element('blackpatch').hidden = !shown;
  }

  get hasAds(): boolean {
    return this.ads.areAvailable;
  }

  get isAdPlaying(): boolean {
    return this.ads.isAdPlaying;
  }

  loadAd(kind: AdKind, autoShow: boolean): void {
    this.ads.loadAd(kind, autoShow);
  }

  playAd(kind: AdKind, closeAction: 'levelup' | 'welcome'): void {
    this.ads.playAd(kind, closeAction);
  }

  allBtnName(screen: Clip): void {
    setLinkBar(screen, this.links, this.icon);
  }

  allBtnLinks(name: string): void {
    if (name !== 'fullScreenBtn' || !document.fullscreenEnabled) return;
    // On a phone or tablet a press never leaves full screen, it only asks for it.
    const exits = document.fullscreenElement && !this.isMobile;
    const change = exits ? document.exitFullscreen() : document.documentElement.requestFullscreen();
    // Both calls return promises that reject when the browser refuses, and the player is then
    // told.
    change.catch(() => this.host.alert('Please try after sometime'));
  }

  toogleFullScreenBtn(screen: Clip): void {
    hideFullScreenButton(screen);
  }
}
