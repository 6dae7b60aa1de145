/** The bear stands on all fours. The origin is the middle of a card's window. */
import { clip, masked, maskShape, part, pictures, switching } from '../../../library/index.ts';
import { cut, piece } from '../animal/pieces.ts';

pictures({
  bearface: cut('_355', -37, -37),
  bearmouth: ['_356', -24, -3.5, { scale: 0.17 }],
  bearbody: cut('_357', -54.5, -46.5),
  bearpam: ['_358', -18.5, -9.5, { scale: 0.286 }], // front paw
  bearleg: ['_359', -17, -30, { scale: 0.185 }],
  bearlegb: cut('_360', -20.5, -45), // hind leg
  bearteal: cut('Bitmap62', 47, -20.5), // tail
  beariball: cut('_361_1', -6, -7),
  // the lids: open, half shut, shut
  Symbol51_1: cut('Bitmap63', -24.5, -13),
  Symbol52_1: cut('Bitmap64', -24, -12.5),
  Symbol53_1: cut('Bitmap65', -24, -12.5),
});

const openLids = part('Symbol51_1');
const eyeOutlines = maskShape('M5.7-4.5a6 6.7 0 1 0 12 0a6 6.7 0 1 0-12 0ZM-22.8-4.5a5 6.7 0 1 0 10 0a5 6.7 0 1 0-10 0Z');

/** Brows, lids, eyeballs and whites, about the middle of the face. */
clip('beareyes', {
  frames: 40,
  layers: [
    piece('Bitmap67', 6.5, -18.5),
    piece('Bitmap68', -23.5, -18),
    switching({ 0: openLids, 4: part('Symbol52_1'), 7: part('Symbol53_1'), 11: openLids }),
    masked(eyeOutlines, part('beariball', 11.5, -4.5), part('beariball', -18, -4.5, { scale: [0.83, 1] })),
    piece('Bitmap66', -23.5, -12),
  ],
});

const head = (['beareyes', 'bearmouth', 'bearface'] as const).map((name) => part(name, -20.5, -14.5, { turn: -6, pose: 0 }));
const farSide = { scale: 0.92, tint: { multiply: [0.84, 0.8, 0.88] } } as const;

clip('Symbol132', {
  layers: [
    head,
    part('bearpam', -1, 55),
    part('bearleg', -1, 35),
    part('bearlegb', 39.5, 42.5),
    part('bearbody'),
    part('bearteal'),
    part('bearpam', -33, 52.5, farSide),
    part('bearleg', -32, 34, { ...farSide, turn: 3 }),
    part('bearlegb', 22, 40, farSide),
  ],
});
