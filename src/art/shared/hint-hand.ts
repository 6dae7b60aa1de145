import { clip, figure, gone, type Keys, moving, part, pictures, rest, still } from '../../library/index.ts';

pictures({
  /** the big hand that follows the mouse; its fingertip is the clip's origin */
  handcursorcopy: ['Bitmap6_hand', 0, 0, { scale: 0.214, about: [32, 27] }],
  /** the small hand without its pointing finger */
  mc_hand: ['_0127', -27.9, -24.7, { scale: 0.5 }],
  mc_finger: ['_0128', -18.6, -17.2, { scale: 0.5 }],
  mc_wave_handcursor: ['_0130', -11.2, -11.4, { scale: 0.5 }],
  mc_wave_2_handcursor: ['_0129', -10.9, -11, { scale: 0.5 }],
});

const hand = figure(
  {
    palm: part('mc_hand', -14.1, -12.6, { scale: 1.2, turn: 134.7, about: [5.3, 4.5] }),
    finger: part('mc_finger', 4.4, -5.9, { scale: 1.2, turn: 134.7, about: [11.9, 10.3] }),
  },
  { finger: 'palm' },
);
const drawnBack = { x: -23, y: -11, turn: 139.2 };
const touching = { x: -14.1, y: -12.6, turn: 134.7, ease: -1 };
const spreading = (from: number, scale: number): Keys => ({
  0: gone,
  [from]: rest,
  [from + 7]: { scale, alpha: 0 },
  [from + 8]: gone,
});

/** A small hand taps again and again; two rings spread from its fingertip. */
clip('handCursor11', {
  frames: 20,
  layers: [
    hand.moving({ palm: { 0: drawnBack, 1: still, 7: touching, 13: { ...drawnBack, ease: 1 } } }),
    moving(
      {
        smallRing: part('mc_wave_2_handcursor', 38, -7.6, { scale: 0.5 }),
        largeRing: part('mc_wave_handcursor', 38, -7.6, { scale: 0.7 }),
      },
      { smallRing: spreading(9, 1.1), largeRing: spreading(7, 1.8) },
    ),
  ],
  scripts: {
    0: (clip) => {
      clip.mouseEnabled = false;
      clip.mouseChildren = false;
    },
  },
});
