/** Android's side of the phone app. All that runs in the page is real: the bridge script, the plugins' scripts, the game. */
import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Page } from 'playwright-core';

export const origin = 'https://localhost';

const bridgeScript = 'node_modules/@capacitor/android/capacitor/src/main/assets/native-bridge.js';

/** The methods of each plugin that are played here; the page can call no others. */
const methods = {
  App: [],
  Network: ['getStatus'],
  AdMob: ['initialize', 'prepareInterstitial', 'showInterstitial', 'prepareRewardVideoAd', 'showRewardVideoAd'],
} as const;

type Plugin = keyof typeof methods;
type Method = (typeof methods)[Plugin][number];

interface Call {
  callbackId: string;
  pluginId: Plugin;
  methodName: Method | 'addListener';
  options: Record<string, unknown>;
}

type BridgeWindow = typeof globalThis & { androidBridge: { onmessage(event: { data: string }): void } };

/** How the names of each ad's events begin. */
const adEvents = { showInterstitial: 'interstitialAd', showRewardVideoAd: 'onRewardedVideoAd' };

export class Android {
  hasAdPlugin = true;
  connectionType: 'wifi' | 'cellular' | 'none' = 'wifi';
  /** what the ad plugin does when it is started, asked to prepare an ad, and asked to show one */
  onInitialize: () => Promise<void> = async () => {};
  onPrepare: 'load' | 'reject' = 'load';
  onShow: 'show' | 'fail' | 'reject' | 'ignore' = 'show';
  /** the calls to the ad plugin, each with its options */
  readonly adCalls: [method: string, options: object][] = [];
  /** the ad that covers the game */
  ad: string | undefined;
  private readonly tab: Page;
  private readonly listeners: Call[] = [];
  private sent: Promise<unknown> = Promise.resolve();

  constructor(tab: Page) {
    this.tab = tab;
  }

  /** Serves the app's files, and puts the bridge into the page. */
  async install(folder: string): Promise<void> {
    await serve(this.tab, folder);
    await this.tab.exposeFunction('toAndroid', (message: string) => this.receive(JSON.parse(message)));
    const plugins = Object.entries(methods).filter(([name]) => name !== 'AdMob' || this.hasAdPlugin);
    const headers = plugins.map(([name, names]) => ({
      name,
      methods: [{ name: 'addListener' }, ...names.map((method) => ({ name: method, rtype: 'promise' }))],
    }));
    await this.tab.addInitScript(`
      window.androidBridge = { postMessage: (message) => void toAndroid(message) };
      window.Capacitor = { Plugins: {} };
      ${readFileSync(bridgeScript, 'utf8')}
      window.Capacitor.PluginHeaders = ${JSON.stringify(headers)};
    `);
  }

  /** How often a method of the ad plugin has been called. */
  count(method: Method): number {
    return this.adCalls.filter(([name]) => name === method).length;
  }

  /** Messages arrive in the order in which they are sent; those to a closed page are lost. */
  private async send({ callbackId, pluginId, methodName }: Call, result: object): Promise<void> {
    const data = JSON.stringify({ callbackId, pluginId, methodName, save: methodName === 'addListener', ...result });
    this.sent = this.sent
      .then(() => this.tab.evaluate((message) => (globalThis as BridgeWindow).androidBridge.onmessage(message), { data }))
      .catch(() => {});
    await this.sent;
  }

  private resolve(call: Call, data?: object): Promise<void> {
    return this.send(call, { success: true, data });
  }

  private reject(call: Call, message: string): Promise<void> {
    return this.send(call, { success: false, error: { message } });
  }

  private async notify(plugin: Plugin, event: string, data?: object): Promise<void> {
    const listeners = this.listeners.filter(({ pluginId, options }) => pluginId === plugin && options.eventName === event);
    await Promise.all(listeners.map((listener) => this.resolve(listener, data)));
  }

  private async receive(call: Call): Promise<void> {
    const { pluginId, methodName, options } = call;
    if (methodName === 'addListener') return void this.listeners.push(call);
    if (pluginId === 'AdMob') this.adCalls.push([methodName, options]);
    switch (methodName) {
      case 'getStatus':
        return this.resolve(call, this.status);
      case 'initialize':
        return this.onInitialize().then(
          () => this.resolve(call),
          (error) => this.reject(call, String(error)),
        );
      case 'prepareInterstitial':
      case 'prepareRewardVideoAd':
        if (this.onPrepare === 'reject' || !this.status.connected) return this.reject(call, 'No fill');
        return this.resolve(call, { adUnitId: options.adId });
      default:
        return this.show(call, adEvents[methodName]);
    }
  }

  private async show(call: Call, ad: string): Promise<void> {
    if (this.onShow === 'ignore') return;
    if (this.onShow === 'reject') return this.reject(call, 'Not prepared');
    // a reward video's call is answered only when the video is watched to its end, which nobody does here
    if (call.methodName === 'showInterstitial') await this.resolve(call);
    if (this.onShow === 'fail') return this.notify('AdMob', `${ad}FailedToShow`, { code: 3, message: 'Not in the foreground' });
    await this.pause();
    await this.notify('AdMob', `${ad}Showed`, {});
    this.ad = ad;
  }

  dismissAd(): Promise<void> {
    const event = `${this.ad}Dismissed`;
    this.ad = undefined;
    return this.notify('AdMob', event, {});
  }

  pause(): Promise<void> {
    return this.notify('App', 'pause');
  }

  /** On its return the app is told of its network again. */
  async resume(): Promise<void> {
    await this.notify('App', 'resume');
    await this.connect(this.connectionType);
  }

  private get status() {
    return { connected: this.connectionType !== 'none', connectionType: this.connectionType };
  }

  connect(type: Android['connectionType']): Promise<void> {
    this.connectionType = type;
    return this.notify('Network', 'networkStatusChange', this.status);
  }
}

/** Answers the page's requests to the app's origin from a folder. */
export async function serve(tab: Page, folder: string): Promise<void> {
  await tab.route(`${origin}/**`, (route) => {
    const path = join(folder, new URL(route.request().url()).pathname.replace(/\/$/, '/index.html'));
    return route.fulfill(existsSync(path) ? { path } : { status: 404 });
  });
}
