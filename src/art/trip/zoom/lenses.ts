/** The look through the binoculars: two joined lenses in the dark, which open and close. */
import { clip, figure, type Layers, part, rectangle, shape, still } from '../../../library/index.ts';

const DARK = '#1E1738';

/** The dark goes on around the picture, so that the stage stays covered while the lenses are small. */
const surround = shape(`${rectangle(-1000, -600, 2000, 1200)}M-397-238v476h794v-476Z`, DARK);

// the lenses about their middle, each with a gleam on its glass
for (const name of ['bin_patch', 'patchmask'] as const) {
  clip(name, {
    layers: [surround, part('Bitmap82', -400, -240), part('Bitmap83', -328, -178), part('Bitmap83', 328, 178, { turn: 180 })],
  });
}

const OPENING = 8;
const CLOSING = 6;

/** The lenses of a close-up of so many frames, on the stage. */
export function lenses(name: 'bin_patch' | 'patchmask', frames: number): Layers {
  const last = frames - 1;
  return figure({
    overlay: part(name, 400, 240, { scale: 0.5 }),
    dusk: shape(rectangle(0, 0, 800, 480), DARK).on([0, OPENING - 1], [last - CLOSING + 1, last]),
  }).moving({
    overlay: { [OPENING]: { scale: 1, ease: 1 }, [last - CLOSING]: still, [last]: { scale: 0.6, ease: -1 } },
    dusk: { [OPENING]: { alpha: 0, ease: 1 }, [last - CLOSING]: still, [last]: { alpha: 1, ease: -1 } },
  });
}
