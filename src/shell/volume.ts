import type { Silencer } from '../controller/page.ts';

/** The volume while each silencer is active; never 0, which some phones take for "stop". */
const volumes: Record<Silencer, number> = { setting: 0.0001, pause: 0.0001, hidden: 0.0001, portrait: 0.0001, ad: 0.001 };

/** The master volume and mute for the active silencers; full volume when there are none. */
export function masterVolume(silencers: ReadonlySet<Silencer>): { volume: number; muted: boolean } {
  return {
    volume: Math.min(1, ...[...silencers].map((silencer) => volumes[silencer])),
    muted: silencers.has('hidden') || silencers.has('ad'),
  };
}
