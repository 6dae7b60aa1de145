/** Liam's arms and hands. An arm's parts hang from their joint; a hand points up from its wrist, drawn for the arm on our left. */
import { part, pictures, poses } from '../../../library/index.ts';

const fine = { scale: 0.2 };

pictures({
  // upper arms and forearms, on our left and on our right
  Boy_arm1copy2: ['_214', -8, -8, fine],
  Boy_armlcopy2: ['_216', -8, -8, fine],
  Boy_handcopy3: ['_213', -8, -7.5, fine],
  Boy_handlcopy2: ['_215', -8, -7.5, fine],
  // the same, lit for when they are raised
  Boy_arm1copy3: ['_208', -8, -8, fine],
  Boy_armlcopy3: ['_211', -8, -8, fine],
  Boy_hand: ['_220', -8, -7.5, fine],
  Boy_handcopy: ['_206', -8, -7.5, fine],
  Boy_handl: ['_210', -8, -7.5, fine],
});

const relaxed = part('_209', -11, -19.5, fine);
const open = part('_212', -12, -21, { scale: 0.3 });

poses('Boy_pam_R', 9, { 0: relaxed });
poses('Boy_pam_Rcopy2', 9, { 0: relaxed });
poses('Boy_pam_L', 12, {
  1: part('_256', -12.2, -21, fine),
  2: part('_207', -14, -21, { scale: 0.27 }),
  8: open,
  10: part('_218', -10, -21.3, fine),
});

/** His hand as it hangs or lies. */
export const relaxedHand = () => part('Boy_pam_R', 0, 0, { pose: 0 });

const PALMS = { spread: 1, edgeOn: 2, open: 8, praying: 10 };

/** His hand when it does something; `praying` shows both, palm to palm. */
export const palm = (still: keyof typeof PALMS) => part('Boy_pam_L', 0, 0, { pose: PALMS[still] });
