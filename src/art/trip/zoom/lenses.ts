/** The look through the binoculars: the dark rim of two joined lenses, which closes in from the stage's edges and draws back again. */
import { clip, figure, type Layers, part, rectangle, shape, still } from '../../../library/index.ts';

const DARK = '#1E1738';

/** How far a lens's centre is from the middle of the view. */
const APART = 144;

/** How far above and below the middle two circles about those centres meet. */
const waist = (radius: number) => Math.sqrt(radius ** 2 - APART ** 2);

/** Round a lens to where it meets its twin, above (−1) or below (1). */
const arc = (radius: number, to: number, clockwise = false) =>
  `A${radius} ${radius} 0 1 ${Number(clockwise)} 0 ${to * waist(radius)}`;

const RADIUS = 240;
const CLEAR = 182;

/** Only the ring is painted in which the glass darkens towards its mount. */
const rim = (flip: boolean) =>
  shape(
    `M0 ${-waist(RADIUS)}${arc(RADIUS, 1, true)}V${waist(CLEAR)}${arc(CLEAR, -1)}Z`,
    {
      radial: [APART, 0, 0, APART, 0, RADIUS],
      stops: [
        [CLEAR / RADIUS, 'rgba(191,232,255,0)'],
        [0.84, 'rgba(92,111,184,0.14)'],
        [0.895, 'rgba(46,42,102,0.5)'],
        [0.935, DARK],
        [0.955, '#3D4A94'],
        [0.975, '#2B2C62'],
        [1, DARK],
      ],
    },
    0,
    0,
    { flip },
  );

/** The dark around both lenses reaches a little under their rims. */
const HOLE = RADIUS - 3;
const surround = shape(`${rectangle(-404, -244, 808, 488)}M0 ${waist(HOLE)}${arc(HOLE, -1)}${arc(HOLE, 1)}Z`, DARK);

// the lenses about their middle, each with a gleam on its glass
for (const name of ['bin_patch', 'patchmask'] as const) {
  clip(name, {
    layers: [rim(false), rim(true), surround, part('Bitmap83', -328, -178), part('Bitmap83', 328, 178, { turn: 180 })],
  });
}

const CLOSING_IN = 11;
const DRAWING_BACK = 8;

/** At this size the rim only touches the stage's edges. */
const WIDE = 1.5;

/** The lenses of a close-up of so many frames, on the stage. It is seen from its second frame to its last but one. */
export function lenses(name: 'bin_patch' | 'patchmask', frames: number): Layers {
  const last = frames - 2;
  return figure({ overlay: part(name, 400, 240, { scale: WIDE, cached: true }) }).smooth({
    overlay: {
      1: still,
      [CLOSING_IN]: { scale: 1, ease: 0.8 },
      [last - DRAWING_BACK]: still,
      [last]: { scale: WIDE, ease: -0.8 },
    },
  });
}
