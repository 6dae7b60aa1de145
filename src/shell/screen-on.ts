import { onPressEnd } from './element.ts';

/** In milliseconds: so long after the last press nobody plays any more. */
const patience = 5 * 60_000;

/** Phones go dark after some seconds without a touch, and a small child can't unlock them. So each press keeps the screen on. */
export function keepScreenOn(): void {
  onPressEnd(async () => {
    // a phone that is low on power refuses
    const lock = await navigator.wakeLock?.request('screen').catch(() => undefined);
    setTimeout(() => lock?.release(), patience);
  });
}
