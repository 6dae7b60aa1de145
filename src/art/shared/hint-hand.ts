import { clip, gone, moving, part, pictures, rest } from '../../library/index.ts';

pictures({
  /** the big hand that follows the mouse; its fingertip is the clip's origin */
  handcursorcopy: ['Bitmap6_hand', 0, 0, { scale: 0.214, about: [12, 36] }],
  /** the small hand without its pointing finger */
  mc_hand: ['_0127', -27.9, -24.7, { scale: 0.5 }],
  mc_finger: ['_0128', -18.6, -17.2, { scale: 0.5 }],
  mc_wave_handcursor: ['_0130', -11.2, -11.4, { scale: 0.5 }],
  mc_wave_2_handcursor: ['_0129', -10.9, -11, { scale: 0.5 }],
});

/** A small hand taps again and again; two rings spread from its fingertip. */
clip('handCursor11', {
  frames: 20,
  layers: moving(
    {
      palm: part('mc_hand', -6.6, 6.2, { scale: 0.88, turn: 134.7, about: [20.1, -4.5] }),
      finger: part('mc_finger', 11.6, 11.4, { scale: 0.88, turn: 134.7, about: [18.9, 10.6] }),
      smallRing: part('mc_wave_2_handcursor', 38, -7.6, { scale: 0.4, turn: 134.7, alpha: 1 }),
      largeRing: part('mc_wave_handcursor', 38, -7.6, { scale: 0.6, turn: 134.7, alpha: 1 }),
    },
    {
      palm: { 1: rest, 7: { turn: 130.2 }, 13: rest },
      finger: { 1: rest, 7: { x: 12.9, y: 10, turn: 114.5 }, 13: rest },
      smallRing: { 0: gone, 9: rest, 16: { scale: 0.8, alpha: 0 }, 17: gone },
      largeRing: { 0: gone, 7: rest, 14: { scale: 1.25, alpha: 0 }, 15: gone },
    },
  ),
  scripts: {
    0: (hand) => {
      hand.mouseEnabled = false;
      hand.mouseChildren = false;
    },
  },
});
