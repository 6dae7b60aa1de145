import { App } from '@capacitor/app';
import { Capacitor } from '@capacitor/core';
import { type ConnectionStatus, Network } from '@capacitor/network';
import { startAdMob } from './admob.ts';
import type { AdPlugin, Host, HostEvent } from './host.ts';
import { Listeners } from './listeners.ts';
import { showNotice } from './notice.ts';

/** The phone app. */
export class CapacitorHost implements Host {
  isOffline = false;
  ads: AdPlugin | undefined;
  readonly notice = showNotice;
  private readonly listeners = new Listeners<HostEvent>();
  private readonly ready = this.startAds();

  constructor() {
    void App.addListener('pause', () => this.listeners.emit('pause'));
    void App.addListener('resume', () => this.listeners.emit('resume'));
    void this.watchNetwork();
  }

  private async startAds(): Promise<void> {
    if (!Capacitor.isPluginAvailable('AdMob')) return;
    try {
      this.ads = await startAdMob();
    } catch (error) {
      console.warn('The ad plugin did not start:', error);
    }
  }

  /** Begins once the host is ready: a start without a connection is an event too, and by then somebody listens. */
  private async watchNetwork(): Promise<void> {
    await this.ready;
    await Network.addListener('networkStatusChange', (status) => this.setStatus(status));
    this.setStatus(await Network.getStatus());
  }

  /** The plugin also reports when nothing has changed, as after every resume. */
  private setStatus({ connectionType }: ConnectionStatus): void {
    const isOffline = connectionType === 'none';
    if (isOffline === this.isOffline) return;
    this.isOffline = isOffline;
    this.listeners.emit(isOffline ? 'offline' : 'online');
  }

  whenReady(ready: () => void): void {
    void this.ready.then(ready);
  }

  on(event: HostEvent, listener: () => void): void {
    this.listeners.add(event, listener);
  }

  alert(text: string): void {
    window.alert(text);
  }
}
