/** The look through the binoculars: the dark rim of two joined lenses, which closes in from the stage's edges and draws back again. */
import { clip, type Layers, part, rectangle, shape, smooth, still } from '../../../library/index.ts';

const dark = '#1E1738';

/** How far a lens's centre is from the middle of the view. */
const apart = 144;

/** How far above and below the middle two circles about those centres meet. */
const waist = (radius: number) => Math.sqrt(radius ** 2 - apart ** 2);

/** Round a lens to where it meets its twin, above (−1) or below (1). */
const arc = (radius: number, to: number, clockwise = false) =>
  `A${radius} ${radius} 0 1 ${Number(clockwise)} 0 ${to * waist(radius)}`;

const radius = 240;
const clear = 182;

/** Only the ring is painted in which the glass darkens towards its mount. */
const rim = (flip: boolean) =>
  shape(
    `M0 ${-waist(radius)}${arc(radius, 1, true)}V${waist(clear)}${arc(clear, -1)}Z`,
    {
      radial: [apart, 0, 0, apart, 0, radius],
      stops: [
        [clear / radius, 'rgba(191,232,255,0)'],
        [0.84, 'rgba(92,111,184,0.14)'],
        [0.895, 'rgba(46,42,102,0.5)'],
        [0.935, dark],
        [0.955, '#3D4A94'],
        [0.975, '#2B2C62'],
        [1, dark],
      ],
    },
    0,
    0,
    { flip },
  );

/** The dark around both lenses reaches a little under their rims. */
const hole = radius - 3;
const surround = shape(`${rectangle(-404, -244, 808, 488)}M0 ${waist(hole)}${arc(hole, -1)}${arc(hole, 1)}Z`, dark);

// the lenses about their middle, each with a gleam on its glass
for (const name of ['bin_patch', 'patchmask'] as const) {
  clip(name, {
    layers: [rim(false), rim(true), surround, part('Bitmap83', -328, -178), part('Bitmap83', 328, 178, { turn: 180 })],
  });
}

const closingIn = 11;
const drawingBack = 8;

/** At this size the rim only touches the stage's edges. */
const wide = 1.5;

/** The lenses of a close-up of so many frames, on the stage. It is seen from its second frame to its last but one. */
export function lenses(name: 'bin_patch' | 'patchmask', frames: number): Layers {
  const last = frames - 2;
  return smooth(part(name, 400, 240, { scale: wide, cached: true }), {
    1: still,
    [closingIn]: { scale: 1, ease: 0.8 },
    [last - drawingBack]: still,
    [last]: { scale: wide, ease: -0.8 },
  });
}
