import { browser } from './browser.ts';
import type { Host } from './host.ts';

/**
 * Says what the page runs in. This is where a phone app plugs in: write a `Host` over the app's bridge and its plugins, in a
 * file beside simulated-phone.ts, which shows how one behaves, and return it here when that bridge is there. Nothing else in
 * the game knows one host from another. Until then a built game runs as in any browser: no ads, no notices, no padlock.
 */
export async function chooseHost(): Promise<Host> {
  if (import.meta.env.DEV && new URLSearchParams(location.search).has('phone')) {
    const { SimulatedPhone } = await import('./simulated-phone.ts');
    return new SimulatedPhone();
  }
  return browser;
}
