/*
 * Plays both the host and its ad plugin with plain page elements and timers. The panel's buttons
 * change the connection and the ads' luck, and listeners hear of it through two separate lists. An
 * ad goes from a delayed load, which marks its kind as prepared, to a full-screen card that
 * reports its own opening and closing.
 */
import type { AdKind } from '../../controller/page.ts';
import type { AdEvent, AdPlugin, Host, HostEvent } from './host.ts';
import { Listeners } from './listeners.ts';
import { showNotice } from './notice.ts';

/**
 * The panel lies one layer above the card, so its buttons can still be pressed while an ad is
 * open.
 */
const style = {
  panel: 'left:0;bottom:0;z-index:9;display:flex;gap:4px;align-items:center;padding:4px;background:#fffc;font-size:13px',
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
 * Simulates a phone during development: open the page with `?phone`. Buttons at the lower left send the app to the
 * background, take it offline and let ads fail; an ad is a plain card.
 */
export class SimulatedPhone implements Host, AdPlugin {
  isOffline = false;
  readonly ads: AdPlugin = this;
  readonly notice = showNotice;
  private adsFail = false;
  private readonly hostListeners = new Listeners<HostEvent>();
  private readonly adListeners = new Listeners<AdEvent, [AdKind]>();
  private readonly prepared = new Set<AdKind>();

  constructor() {
    box(style.panel, 'phone:', {
      pause: () => this.hostListeners.emit('pause'),
      resume: () => this.hostListeners.emit('resume'),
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
    // Set before the event goes out, so that a listener that reads it sees the new state. Each
    // press emits, even if nothing has changed.
    this.isOffline = !online;
    this.hostListeners.emit(online ? 'online' : 'offline');
  }

  whenReady(ready: () => void): void {
    setTimeout(ready, 500);
  }

  on(event: HostEvent, listener: () => void): void {
    this.hostListeners.add(event, listener);
  }

  onAd(event: AdEvent, listener: (kind: string) => void): void {
    this.adListeners.add(event, listener);
  }

  alert(text: string): void {
    window.alert(text);
  }

  private prepare(kind: AdKind): void {
    setTimeout(() => {
      // Both are read when the second is over, not when the ad was asked for: going offline in
      // between makes this load fail.
      if (this.adsFail || this.isOffline) {
        this.adListeners.emit('failed', kind);
        return;
      }
      this.prepared.add(kind);
      this.adListeners.emit('loaded', kind);
    }, 1000);
  }

  prepareInterstitial(): void {
    this.prepare('interstitial');
  }

  prepareRewardVideo(): void {
    this.prepare('rewardvideo');
  }

  isInterstitialReady(answer: (ready: boolean) => void): void {
    // The timeout keeps the promise that the answer comes later, after the caller's own code has
    // finished; the set is read only then.
    setTimeout(() => answer(this.prepared.has('interstitial')));
  }

  private show(kind: AdKind): void {
    // Showing uses the ad up: the ready query answers no until another load succeeds. The events
    // then keep the order willPresent, presented, dismissed, the last only when the card's button
    // is pressed.
    this.prepared.delete(kind);
    this.adListeners.emit('willPresent', kind);
    const card = box(style.card, `An ad (${kind})`, {
      Close: () => {
        card.remove();
        this.adListeners.emit('dismissed', kind);
      },
    });
    this.adListeners.emit('presented', kind);
  }

  showInterstitial(): void {
    this.show('interstitial');
  }

  showRewardVideo(): void {
    this.show('rewardvideo');
  }
}
