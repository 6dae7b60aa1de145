import type { Silencer } from '../controller/page.ts';

/** How loud each of them leaves the game; never 0, which some phones take for "stop". */
const left: Record<Silencer, number> = { setting: 0.0001, pause: 0.0001, hidden: 0.0001, portrait: 0.0001, ad: 0.001 };

/** What is heard, given all who want silence: everything when nobody does. */
export function heard(silencers: ReadonlySet<Silencer>): { volume: number; muted: boolean } {
  return {
    volume: Math.min(1, ...[...silencers].map((silencer) => left[silencer])),
    muted: silencers.has('hidden') || silencers.has('ad'),
  };
}
