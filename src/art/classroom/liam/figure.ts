/** What Liam's seated clips have in common. */
import { type ClipName, type Keys, type Part, part, pictures, poses } from '../../../library/index.ts';
import { relaxedHand } from '../../cast/liam/arms.ts';
import { bubbleAt } from '../../shared/bubbles/speech.ts';
import { type CaptionTiming, caption, mapTrack, type Track } from '../../shared/motions.ts';

poses('Boy_pam_Lcopy2', 10, {
  1: part('_212', -12, -21, { scale: 0.3 }),
  5: part('_227', -16, -21, { scale: 0.25 }),
  6: part('_226', -14, -22.4, { scale: 0.26 }),
});

pictures({
  liamFist: ['liamClenchedHand', -10, -17, { scale: 0.2 }],
  liamThumbUp: ['liamRaisedThumb', -10, -17, { scale: 0.2 }],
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

/** The right hand's keyframes, doing what the left one does. */
export const mirrored = (keys: Track<{ x: number; y: number; turn: number }>): Keys =>
  mapTrack(keys, ({ x, y, turn }) => ({ x: 8 - x, y, turn: -turn }));

/** One of his seated clips in his character clip: his knee is clear of the boards. */
export const does = (name: ClipName) => part(name, 4.7, 1.9);

/** His caption, which grows from the tip of its tail beside his right ear. */
export const captioned = (line: number, timing: CaptionTiming) =>
  caption(bubbleAt('texb_Brumo', 66, -64, 0.14, line), timing, { scale: 0.5 });
