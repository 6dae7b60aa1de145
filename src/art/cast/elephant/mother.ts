import type { Build } from './rig.ts';

/** The grown-up elephant: 285 high, and as long from tail to ear. */
export const mother: Build = {
  body: { y: -146, scale: [0.98, 0.92] },
  head: { x: 78, y: -212, face: 'elephantface' },
  eyes: { clip: 'elephanteyes', lids: [4, 7] },
  ears: { near: 'eliearm', far: 'eliearm', scale: 0.7 },
  flaps: 1,
  legs: { along: 66, across: 42, length: 76, width: 52, lift: 20 },
  trunk: { root: [24, 27], length: 142, widths: [42, 20], grip: 17 },
  mouth: [-8, 40],
  tusks: true,
};
