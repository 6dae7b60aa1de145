import { type ClipName, clip, type Layers, part, switching } from '../../library/index.ts';

/** What is given to somebody glides there, and is in the hand from this frame of the clip on. */
export const received = 5;

/** Hands come up for a thing while it glides to them; then another clip shows them with it. */
export function receiving(name: ClipName, ready: Layers, holding: ClipName): void {
  clip(name, {
    frames: received + 1,
    layers: switching({ 0: ready, [received]: part(holding) }),
    scripts: { [received]: (self) => self.stop() },
  });
}
