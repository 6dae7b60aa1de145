import { clip, gone, type Keys, moving, named, type PartOptions, part, pictures, rest, still } from '../../../library/index.ts';

pictures({
  /** the small hand without its pointing finger */
  mc_hand: ['_0127', -27.9, -24.7, { scale: 0.5 }],
  mc_finger: ['_0128', -18.6, -17.2, { scale: 0.5 }],
  mc_wave_handcursor: ['_0130', -11.2, -11.4, { scale: 0.5 }],
  mc_wave_2_handcursor: ['_0129', -10.9, -11, { scale: 0.5 }],
});

/** It comes from below, as the child's own does; both pictures are placed by the fingertip. */
const hand = {
  finger: part('mc_finger', 38, -7.6, { scale: 1.8, turn: 58, about: [0.4, -16] }),
  palm: part('mc_hand', 38, -7.6, { scale: 1.29, turn: 58, about: [-3.9, -48.7] }),
};
/** pulls back, touches, and rests a little away */
const tapping: Keys = {
  0: { x: 26, y: 0, turn: 52 },
  3: { x: 21, y: 3, turn: 49, ease: 1 },
  7: { x: 38, y: -7.6, turn: 58, ease: -1 },
  9: still,
  14: { x: 26, y: 0, turn: 52, ease: 1 },
};
const spreading = (from: number, scale: number): Keys => ({
  0: gone,
  [from]: rest,
  [from + 10]: { scale, alpha: 0, ease: 1 },
  [from + 11]: gone,
});

/** A hand taps again and again; two rings spread from its fingertip. */
clip('handCursor11', {
  frames: 20,
  layers: [
    Object.values(hand).map((one) => moving(one, tapping)),
    moving(part('mc_wave_2_handcursor', 38, -7.6, { scale: 0.8 }), spreading(8, 2)),
    moving(part('mc_wave_handcursor', 38, -7.6, { scale: 1 }), spreading(7, 3.2)),
  ],
  scripts: {
    0: (clip) => {
      clip.mouseEnabled = false;
      clip.mouseChildren = false;
    },
  },
});

/** For a level's hand clip, which is placed mirrored: the fingertip taps on a point of the stage, from the lower right. */
export function handOfLevel() {
  const { hand1 } = named({ hand1: part('handCursor11', 0, 0, { scale: 0.861, about: [38, -7.6] }) });
  return (x: number, y: number, placement?: PartOptions) => hand1.at(962.6 - x, y - 362.4, placement);
}

// from elsewhere, where it would hide a face or a neighbour, or be cut off by the stage's edge
export const fromTheLeft = { flip: true };
export const fromBelow = { turn: -45 };
export const fromTheSide = { turn: 30 };
