/** Liam's arms and hands. An arm's parts hang from their joint; a hand points up from its wrist, drawn for the arm on our left. */
import { type Keys, type Part, part, pictures, poses } from '../../../library/index.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';

const fine = { scale: 0.2 };

// Upper arms and forearms, on our left and on our right: for the class, for his "no" in the quizzes, and for the trip.
for (const [leftUpperArm, rightUpperArm, leftForearm, rightForearm] of [
  ['Boy_arm1copy2', 'Boy_armlcopy2', 'Boy_handcopy3', 'Boy_handlcopy2'],
  ['Boy_arm1copy', 'Boy_armlcopy', 'Boy_handcopy2', 'Boy_handlcopy'],
  ['Boy_arm1', 'Boy_arml', 'Boy_hand_1', 'Boy_handl_1'],
] as const) {
  pictures({
    [leftUpperArm]: ['_214', -8, -8, fine],
    [rightUpperArm]: ['_216', -8, -8, fine],
    [leftForearm]: ['_213', -8, -7.5, fine],
    [rightForearm]: ['_215', -8, -7.5, fine],
  });
}

pictures({
  // the same, lit for when they are raised
  Boy_arm1copy3: ['_208', -8, -8, fine],
  Boy_armlcopy3: ['_211', -8, -8, fine],
  Boy_hand: ['_220', -8, -7.5, fine],
  Boy_handcopy: ['_206', -8, -7.5, fine],
  Boy_handcopy_1: ['_206', -8, -7.5, fine],
  Boy_handl: ['_210', -8, -7.5, fine],
});

const relaxed = part('_209', -11, -19.5, fine);
const open = part('_212', -12, -21, { scale: 0.3 });

for (const name of ['Boy_pam_R', 'Boy_pam_R_1', 'Boy_pam_Rcopy2'] as const) poses(name, 9, { 0: relaxed });
poses('Boy_pam_L', 12, {
  1: part('_256', -12.2, -21, fine),
  2: part('_207', -14, -21, { scale: 0.27 }),
  8: open,
  10: part('_218', -10, -21.3, fine),
});

/** His hand as it hangs or lies. */
export const relaxedHand = () => part('Boy_pam_R', 0, 0, { pose: 0 });

const palms = { spread: 1, edgeOn: 2, open: 8, praying: 10 };

/** His hand when it does something; `praying` shows both, palm to palm. */
export const palm = (still: keyof typeof palms) => part('Boy_pam_L', 0, 0, { pose: palms[still] });

poses('Boy_pam_Lcopy2', 10, {
  1: open,
  5: part('_227', -16, -21, { scale: 0.25 }),
  6: part('_226', -14, -22.4, { scale: 0.26 }),
});

pictures({
  liamFist: ['liamClenchedHand', -10, -17, { scale: 0.2 }],
  liamThumbUp: ['liamRaisedThumb', -10, -17, { scale: 0.2 }],
});

const leftPalms = { open: 1, cupped: 5, pointing: 6 };

/** The hand with which he talks, carries and points. */
export const leftPalm = (still: keyof typeof leftPalms) => part('Boy_pam_Lcopy2', 0, 0, { pose: leftPalms[still] });

/** A hand that shows another drawing from a frame on, once it has left its rest, and until another, if it goes back. */
export const lifted = (drawing: Part, from: number, until?: number): Record<number, Part> => ({
  0: relaxedHand(),
  [from]: drawing,
  ...(until ? { [until]: relaxedHand() } : {}),
});

/** The right hand's keyframes, doing what the left one does. */
export const mirrored = (keys: Track<{ x: number; y: number; turn: number }>): Keys =>
  mapTrack(keys, (key) => ({ ...key, x: 8 - key.x, turn: -key.turn }));
