/** What Liam's seated clips have in common. */
import { type ClipName, type Pair, type Part, part, poses } from '../../../library/index.ts';
import { relaxedHand } from '../../cast/liam/arms.ts';
import { seated, seatedBody } from '../../cast/liam/poses.ts';
import { bubbleAt } from '../../shared/bubbles/speech.ts';

poses('Boy_pam_Lcopy2', 10, {
  1: part('_212', -12, -21, { scale: 0.3 }),
  5: part('_227', -16, -21, { scale: 0.25 }),
  6: part('_226', -14, -22.4, { scale: 0.26 }),
});

const PALMS = { open: 1, cupped: 5, pointing: 6 };

/** The hand with which he talks, carries and points. */
export const leftPalm = (still: keyof typeof PALMS) => part('Boy_pam_Lcopy2', 0, 0, { pose: PALMS[still] });

/** A hand that shows another drawing from a frame on, once it has left his knee, and until another, if it goes back. */
export const lifted = (drawing: Part, from: number, until?: number): Record<number, Part> => ({
  0: relaxedHand(),
  [from]: drawing,
  ...(until ? { [until]: relaxedHand() } : {}),
});

export const withFreeArms = seated.wearing(seatedBody('Symbol42_1'));
export const withLeftArmFree = seated.wearing(seatedBody('Symbol44_1'));

/** Where his seated clips stand in his character clip: his knee is clear of the boards. */
export const SEAT: Pair = [4.7, 1.9];
export const does = (name: ClipName) => part(name, ...SEAT);

/** His caption, by the tip of its tail beside his right ear. */
export const bubble = (line: number, scale: number) => bubbleAt('texb_Brumo', 66, -64, scale, line);
