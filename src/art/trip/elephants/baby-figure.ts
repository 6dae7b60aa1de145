/** The baby elephant: nearly all head, eyes and ears, no tusks yet, and a rosy skin that shows against her mother. */
import {
  bone,
  type ClipName,
  clip,
  masked,
  maskShape,
  type Pair,
  type Part,
  part,
  pictures,
  rest,
  smooth,
  switching,
} from '../../../library/index.ts';
import type { Build } from '../../cast/elephant/rig.ts';
import { again } from '../../shared/motions.ts';

/** Both eyes are in each of these pictures. */
const strip = [-59.5, -9, { scale: 0.5 }] as const;

pictures({
  elephantear_001: ['_491', -80, -104.1],
  // the whites; the lids half shut and shut; the brows
  Symbol66: ['Bitmap64_1', ...strip],
  Symbol67: ['_508', ...strip],
  Symbol68: ['_509', ...strip],
  Symbol69: ['Bitmap65_1', -15.7, -8.7, { scale: 0.5 }],
  Symbol71: ['Bitmap66_1', -21.2, -8, { scale: 0.5 }],
});

clip('BABYelephantface', { layers: [part('elephantface'), part('babyElephantCurl', -10, -95, { scale: 0.5 })] });

interface Looks {
  /** the frame at which she blinks, once every two and a half seconds */
  blink: number;
  /** how far the irises are from looking ahead */
  gaze?: Pair;
  /** degrees by which the inner ends of her brows are raised */
  sorrow?: number;
  /** her shut lids; else they are arched, as in a smile */
  shut?: Part;
}

function eyes(
  name: ClipName,
  { blink, gaze: [right, down] = [0, 0], sorrow = 0, shut = part('Symbol68') }: Looks,
): Build['eyes'] {
  const eyeballs = [
    masked(
      maskShape('M-50.5 15a18 20.5 0 1 0 36 0a18 20.5 0 1 0 -36 0M14.5 14.5a15 19.5 0 1 0 30 0a15 19.5 0 1 0 -30 0'),
      part('elepiball', 30 + right, 14.5 + down, { scale: [1.26, 1.62] }),
      part('elepiball', -30.5 + right, 15 + down, { scale: [1.5, 1.7] }),
    ),
    part('Symbol66'),
  ];
  const open = [part('_507', ...strip), eyeballs];
  const halfShut = [part('Symbol67'), eyeballs];
  clip(name, {
    frames: 59,
    layers: [
      part('Symbol71', -34, -19, { turn: -sorrow }),
      part('Symbol69', 30, -18, { turn: sorrow }),
      switching({ 0: open, ...again([blink], { 0: halfShut, 1: shut, 3: halfShut, 4: open }) }),
    ],
  });
  return { clip: name, lids: [blink + 3, blink + 1] };
}

/** Her ears flap wider than her mother's. */
function ear(name: ClipName, width: number, skew: number): void {
  const flapping = smooth(part('elephantear_001', -61.7, -6.4, { about: [-61.7, -6.4] }), {
    10: { scale: [width, 1], skew: [0, skew] },
    19: rest,
  });
  clip(name, { frames: 20, layers: bone(name, flapping) });
}
ear('BABYeliearm', 0.84, 9);
ear('eliearm001', 0.86, 7);

export const baby: Build = {
  body: { y: -94, scale: [0.72, 0.7] },
  head: { x: 60, y: -158, face: 'BABYelephantface' },
  // she blinks, and not when her mother does
  eyes: eyes('BABYelephanteyescopy', { blink: 24 }),
  ears: { near: 'BABYeliearm', far: 'eliearm001', scale: 0.66 },
  flaps: 2,
  legs: { along: 42, across: 30, length: 44, width: 42, lift: 17 },
  trunk: { root: [19, 30], length: 84, widths: [31, 18], grip: 17 },
  mouth: [-3, 42],
  tusks: false,
  skin: { near: { multiply: [0.9, 0.9, 0.8], add: [74, 33, 44] }, far: { multiply: [0.82, 0.77, 0.73], add: [64, 26, 40] } },
};

/** She looks at the children, who are smaller than she. */
export const curious: Build = {
  ...baby,
  eyes: eyes('babyElephantCuriousEyes', { blink: 31, gaze: [4, 2.5] }),
};

/** Her brows are drawn up. */
const sorry: Looks = { blink: 20, gaze: [3, 3], sorrow: 24 };
export const sad: Build = { ...baby, eyes: eyes('babyElephantSadEyes', sorry) };

/** She doesn't smile, not even when she blinks. */
export const concerned: Build = {
  ...baby,
  eyes: eyes('babyElephantConcernedEyes', { ...sorry, shut: part('Symbol68', 0, 34, { scale: [1, -0.75] }) }),
  lips: 'elephantConcernedLips',
};
