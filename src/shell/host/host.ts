/** What the app that the page may run in offers: a phone's events, its ad plugin and its notices. */
export interface Host {
  /** Calls back once, when the app's bridge is ready; in a browser, never. */
  whenReady(ready: () => void): void;
  on(event: HostEvent, listener: () => void): void;
  /** no connection of any kind */
  readonly isOffline: boolean;
  /** read when the bridge is ready, not before */
  readonly ads: AdPlugin | undefined;
  notice(notice: Notice): void;
  alert(text: string): void;
}

export type HostEvent = 'pause' | 'resume' | 'offline' | 'online';

/** A short message at the edge of the screen, with one button. */
export interface Notice {
  text: string;
  duration: 'short' | 'long' | 'indefinite';
  button: string;
  pressed?: () => void;
}

export interface AdRequest {
  /** the ad unit's identifier */
  unit: string;
  autoShow: boolean;
  /** "yes": only ads that are meant for children */
  childDirected: 'yes';
}

export type AdEvent = 'loaded' | 'failed' | 'willPresent' | 'presented' | 'dismissed';

export interface AdPlugin {
  prepareInterstitial(request: AdRequest): void;
  prepareRewardVideo(request: AdRequest): void;
  /** The answer comes later. */
  isInterstitialReady(answer: (ready: boolean) => void): void;
  showInterstitial(): void;
  showRewardVideo(): void;
  /** The listener is told the kind of ad, in whatever case the network writes it. */
  onAd(event: AdEvent, listener: (kind: string) => void): void;
}
