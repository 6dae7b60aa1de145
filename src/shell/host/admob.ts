import { AdMob, InterstitialAdPluginEvents, RewardAdPluginEvents } from '@capacitor-community/admob';
import type { AdKind } from '../../controller/page.ts';
import type { AdEvent, AdPlugin, AdRequest } from './host.ts';
import { Listeners } from './listeners.ts';

const calls = {
  interstitial: { prepare: AdMob.prepareInterstitial, show: AdMob.showInterstitial },
  rewardvideo: { prepare: AdMob.prepareRewardVideoAd, show: AdMob.showRewardVideoAd },
};

/** Child-directed is set here, once for all requests. None can go out before, as this is the only way to the plugin. */
export async function startAdMob(): Promise<AdPlugin> {
  await AdMob.initialize({ tagForChildDirectedTreatment: true });
  return new AdMobPlugin();
}

/** Adds what the plugin lacks: the ready query, the about-to-present event, and an event for every failure. */
class AdMobPlugin implements AdPlugin {
  private readonly listeners = new Listeners<AdEvent, [AdKind]>();
  private interstitialIsReady = false;

  constructor() {
    void AdMob.addListener(InterstitialAdPluginEvents.Showed, () => this.report('presented', 'interstitial'));
    void AdMob.addListener(InterstitialAdPluginEvents.FailedToShow, () => this.report('failed', 'interstitial'));
    void AdMob.addListener(InterstitialAdPluginEvents.Dismissed, () => this.report('dismissed', 'interstitial'));
    void AdMob.addListener(RewardAdPluginEvents.Showed, () => this.report('presented', 'rewardvideo'));
    void AdMob.addListener(RewardAdPluginEvents.FailedToShow, () => this.report('failed', 'rewardvideo'));
    void AdMob.addListener(RewardAdPluginEvents.Dismissed, () => this.report('dismissed', 'rewardvideo'));
  }

  private report(event: AdEvent, kind: AdKind): void {
    // an ad stays ready until the plugin answers a request to show it
    if (kind === 'interstitial' && event !== 'willPresent') this.interstitialIsReady = event === 'loaded';
    this.listeners.emit(event, kind);
  }

  /** The promise tells the outcome: some failures send no event. */
  private prepare(kind: AdKind, { unit, autoShow }: AdRequest): void {
    calls[kind].prepare({ adId: unit, immersiveMode: true }).then(
      () => {
        this.report('loaded', kind);
        if (autoShow) this.show(kind);
      },
      () => this.report('failed', kind),
    );
  }

  /** Only a rejection counts: the promise never settles for a reward video that is closed early. */
  private show(kind: AdKind): void {
    this.report('willPresent', kind);
    calls[kind].show().catch(() => this.report('failed', kind));
  }

  prepareInterstitial(request: AdRequest): void {
    this.prepare('interstitial', request);
  }

  prepareRewardVideo(request: AdRequest): void {
    this.prepare('rewardvideo', request);
  }

  isInterstitialReady(answer: (ready: boolean) => void): void {
    queueMicrotask(() => answer(this.interstitialIsReady));
  }

  showInterstitial(): void {
    this.show('interstitial');
  }

  showRewardVideo(): void {
    this.show('rewardvideo');
  }

  onAd(event: AdEvent, listener: (kind: string) => void): void {
    this.listeners.add(event, listener);
  }
}
