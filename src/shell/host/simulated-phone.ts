import type { AdEvent, AdPlugin, Host, HostEvent, Notice } from './host.ts';

type Kind = 'interstitial' | 'rewardvideo';

const style = {
  panel: 'left:0;top:0;z-index:9;display:flex;gap:4px;align-items:center;padding:4px;background:#fffc;font-size:13px',
  notice:
    'left:20%;right:20%;bottom:8px;z-index:9;display:flex;justify-content:space-between;padding:12px;background:#333;color:#fff',
  card: 'inset:0;z-index:8;display:grid;place-content:center;gap:12px;background:#cfe3ff;font-size:24px',
};

function box(css: string, text: string, buttons: Readonly<Record<string, () => void>>): HTMLElement {
  const element = document.createElement('div');
  element.style.cssText = `position:fixed;${css}`;
  element.append(text);
  for (const [label, press] of Object.entries(buttons)) {
    const button = document.createElement('button');
    button.textContent = label;
    button.addEventListener('click', press);
    element.append(button);
  }
  document.body.append(element);
  return element;
}

/**
 * Simulates a phone during development: open the page with `?phone`. Buttons at the upper left send the app to the
 * background, take it offline and let ads fail; an ad is a plain card.
 */
export class SimulatedPhone implements Host, AdPlugin {
  isOffline = false;
  readonly ads: AdPlugin = this;
  private adsFail = false;
  private lastNotice: HTMLElement | undefined;
  private readonly hostListeners: [HostEvent, () => void][] = [];
  private readonly adListeners: [AdEvent, (kind: string) => void][] = [];
  private readonly prepared = new Set<Kind>();

  constructor() {
    box(style.panel, 'phone:', {
      pause: () => this.emit('pause'),
      resume: () => this.emit('resume'),
      offline: () => this.setOnline(false),
      online: () => this.setOnline(true),
      'ads fail': () => {
        this.adsFail = true;
      },
      'ads work': () => {
        this.adsFail = false;
      },
    });
  }

  private setOnline(online: boolean): void {
    this.isOffline = !online;
    this.emit(online ? 'online' : 'offline');
  }

  private emit(event: HostEvent): void {
    for (const [subscribed, listener] of this.hostListeners) if (subscribed === event) listener();
  }

  private emitAd(event: AdEvent, kind: Kind): void {
    for (const [subscribed, listener] of this.adListeners) if (subscribed === event) listener(kind);
  }

  whenReady(ready: () => void): void {
    setTimeout(ready, 500);
  }

  on(event: HostEvent, listener: () => void): void {
    this.hostListeners.push([event, listener]);
  }

  onAd(event: AdEvent, listener: (kind: string) => void): void {
    this.adListeners.push([event, listener]);
  }

  /** As on a phone, a notice takes the place of the one before. */
  notice({ text, duration, button, pressed }: Notice): void {
    this.lastNotice?.remove();
    const shown = box(style.notice, text, {
      [button]: () => {
        shown.remove();
        pressed?.();
      },
    });
    this.lastNotice = shown;
    if (duration !== 'indefinite') setTimeout(() => shown.remove(), duration === 'long' ? 3500 : 2000);
  }

  alert(text: string): void {
    window.alert(text);
  }

  private prepare(kind: Kind): void {
    setTimeout(() => {
      if (this.adsFail || this.isOffline) {
        this.emitAd('failed', kind);
        return;
      }
      this.prepared.add(kind);
      this.emitAd('loaded', kind);
    }, 1000);
  }

  prepareInterstitial(): void {
    this.prepare('interstitial');
  }

  prepareRewardVideo(): void {
    this.prepare('rewardvideo');
  }

  isInterstitialReady(answer: (ready: boolean) => void): void {
    setTimeout(() => answer(this.prepared.has('interstitial')));
  }

  private show(kind: Kind): void {
    this.prepared.delete(kind);
    this.emitAd('willPresent', kind);
    const card = box(style.card, `An ad (${kind})`, {
      Close: () => {
        card.remove();
        this.emitAd('dismissed', kind);
      },
    });
    this.emitAd('presented', kind);
  }

  showInterstitial(): void {
    this.show('interstitial');
  }

  showRewardVideo(): void {
    this.show('rewardvideo');
  }
}
