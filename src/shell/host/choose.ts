import { browser } from './browser.ts';
import type { Host } from './host.ts';

/** Says what the page runs in. Nothing else in the game knows one host from another, and a browser loads only its own. */
export async function chooseHost(): Promise<Host> {
  // the app puts its bridge there before any script of the page runs
  if ('Capacitor' in window) {
    const { CapacitorHost } = await import('./capacitor.ts');
    return new CapacitorHost();
  }
  return browser;
}
