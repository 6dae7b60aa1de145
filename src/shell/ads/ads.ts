import type { AdKind } from '../../controller/page.ts';
import type { AdPlugin, Host, Notice } from '../host/host.ts';

/** What the ads need of the game around them. */
export interface AdGame {
  readonly gameStarted: boolean;
  readonly currentLevel: number;
  /** the ad wants silence, or no longer does */
  silence(wanted: boolean): void;
  /** Opens the level-up screen's Next button. */
  unlock(): void;
}

/** After the levels below this one, the next level-up screen needs another reward video. */
const maxLevel = 4;

/**
 * In milliseconds: how long a request to show an ad holds the game. The second half of a double tap falls into this time.
 * If no ad has appeared by then, the sound comes back and the next press asks again.
 */
const showTimeout = 1000;

/** In milliseconds: an ad counts as closed when the app has been back for this long, even if the plugin never says so. */
const dismissalTimeout = 5000;

const rewardIsLoading: Notice = { text: 'Reward is loading...', duration: 'long', button: 'Dismiss' };

/** Keeps at most one ad of each kind prepared, shows it when the game asks, and keeps the game silent meanwhile. */
export class Ads {
  private readonly host: Host;
  private readonly units: Readonly<Record<AdKind, string>>;
  private readonly game: AdGame;
  private readonly states: Record<AdKind, 'idle' | 'loading' | 'prepared'> = { interstitial: 'idle', rewardvideo: 'idle' };
  private actionOnClose: 'levelup' | 'welcome' | undefined;
  private showing: AdKind | undefined;
  /** the ad that is `showing` has really appeared */
  private isPresented = false;
  /** ends `showing` when the plugin stays silent */
  private timer: ReturnType<typeof setTimeout> | undefined;
  /** from the moment when the bridge is ready and the plugin's events are subscribed to */
  private plugin: AdPlugin | undefined;

  constructor(host: Host, units: Readonly<Record<AdKind, string>>, game: AdGame) {
    this.host = host;
    this.units = units;
    this.game = game;
    host.whenReady(() => this.onDeviceReady());
  }

  /** Whether the host has an ad plugin. */
  get areAvailable(): boolean {
    return this.plugin !== undefined;
  }

  /** An ad covers the game. */
  get isAdPlaying(): boolean {
    return this.showing !== undefined;
  }

  private get isRewardLoaded(): boolean {
    return this.states.rewardvideo === 'prepared';
  }

  private onDeviceReady(): void {
    this.host.on('offline', () => this.onOffline());
    this.host.on('online', () => this.onOnline());
    this.host.on('resume', () => this.awaitDismissal());
    this.initAd();
  }

  private onOffline(): void {
    this.host.notice({ text: 'Turn on Data/Wi-Fi!', duration: 'indefinite', button: 'OK' });
  }

  private onOnline(): void {
    if (this.game.gameStarted) this.host.notice({ text: 'Connected', duration: 'short', button: 'Done' });
  }

  private initAd(): void {
    this.plugin = this.host.ads;
    if (this.plugin) this.listen(this.plugin);
    else this.host.alert('admob plugin not ready');
    // the welcome screen asked for one before the bridge was ready
    if (this.game.gameStarted) this.loadAd('rewardvideo', false);
  }

  private listen(plugin: AdPlugin): void {
    const on = (event: Parameters<AdPlugin['onAd']>[0], handle: (kind: AdKind | undefined) => void) =>
      plugin.onAd(event, (name) => {
        const kind = name.toLowerCase();
        handle(kind === 'interstitial' || kind === 'rewardvideo' ? kind : undefined);
      });
    on('loaded', (kind) => {
      if (!kind) return;
      this.states[kind] = 'prepared';
      if (kind === 'interstitial') this.loadAd('rewardvideo', false);
    });
    on('failed', (kind) => {
      // with the ad on show, what failed is a second request for it
      if (!kind || (kind === this.showing && this.isPresented)) return;
      this.states[kind] = 'idle';
      if (kind === this.showing) this.setShowing(undefined);
    });
    on('willPresent', () => this.game.silence(true));
    on('presented', (kind) => {
      if (kind) this.setShowing(kind, true);
      if (kind === 'rewardvideo' && this.actionOnClose === 'levelup') this.game.unlock();
    });
    on('dismissed', (kind) => this.onDismissed(kind));
  }

  private onDismissed(kind: AdKind | undefined): void {
    this.setShowing(undefined);
    if (kind) this.prepareNext(kind);
  }

  private setShowing(kind: AdKind | undefined, isPresented = false): void {
    clearTimeout(this.timer);
    this.showing = kind;
    this.isPresented = isPresented;
    this.game.silence(kind !== undefined);
  }

  private awaitShow(kind: AdKind): void {
    this.setShowing(kind);
    this.timer = setTimeout(() => this.setShowing(undefined), showTimeout);
  }

  private awaitDismissal(): void {
    if (!this.isPresented) return;
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.onDismissed(this.showing), dismissalTimeout);
  }

  private prepareNext(kind: AdKind): void {
    this.states[kind] = 'idle';
    const wasLastLevelUp = kind === 'rewardvideo' && this.actionOnClose === 'levelup' && this.game.currentLevel >= maxLevel;
    this.loadAd(wasLastLevelUp ? 'interstitial' : 'rewardvideo', false);
  }

  /** Prepares an ad unless there is one, or one is on its way. */
  loadAd(kind: AdKind, autoShow: boolean): void {
    const { plugin } = this;
    if (!plugin || this.states[kind] !== 'idle') return;
    this.states[kind] = 'loading';
    const request = { unit: this.units[kind], autoShow, childDirected: 'yes' } as const;
    if (kind === 'interstitial') plugin.prepareInterstitial(request);
    else plugin.prepareRewardVideo(request);
  }

  playAd(kind: AdKind, closeAction: 'levelup' | 'welcome'): void {
    const { plugin } = this;
    // the second half of a double tap shows no second ad
    if (!plugin || this.isAdPlaying) return;
    this.actionOnClose = closeAction;
    if (kind === 'interstitial') {
      plugin.isInterstitialReady((ready) => {
        if (!ready) return;
        this.awaitShow(kind);
        plugin.showInterstitial();
      });
    } else if (this.isRewardLoaded) {
      this.awaitShow(kind);
      plugin.showRewardVideo();
    } else if (closeAction === 'levelup') {
      if (this.host.isOffline) this.startInternet();
      else this.prepareReward();
    }
  }

  private prepareReward(): void {
    this.host.notice(rewardIsLoading);
    this.loadAd('rewardvideo', false);
  }

  /** Asks for a connection until there is one. */
  private startInternet(): void {
    this.host.notice({
      text: 'Internet is required to fetch you the reward',
      duration: 'indefinite',
      button: 'Ok',
      pressed: () => {
        if (this.host.isOffline) this.startInternet();
        else if (this.actionOnClose === 'levelup' && !this.isRewardLoaded) this.prepareReward();
      },
    });
  }
}
