import type { Host } from './host.ts';

/** A browser: no bridge, no ads. */
export const browser: Host = {
  whenReady() {},
  on() {},
  get isOffline() {
    return !navigator.onLine;
  },
  ads: undefined,
  notice() {},
  alert: (text) => window.alert(text),
};
