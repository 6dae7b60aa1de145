import type { Build } from './rig.ts';

/** The grown-up elephant: 285 high, and as long from tail to ear. */
export const mother: Build = {
  body: { y: -146, scale: [1.02, 0.94] },
  head: { x: 78, y: -212, face: 'elephantface' },
  eyes: { clip: 'elephanteyes', lids: [49, 47] },
  ears: { near: 'eliearm', far: 'eliearm', scale: 0.7 },
  flaps: 1,
  legs: { along: 64, across: 42, length: 76, width: 52, lift: 20 },
  trunk: { root: [24, 27], length: 142, widths: [42, 20], grip: 17 },
  mouth: [-11, 39],
  tusks: true,
};
