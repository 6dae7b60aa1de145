/** What Liam's seated clips have in common. */
import { type ClipName, part } from '../../../library/index.ts';
import { bubbleAt } from '../../shared/bubbles/speech.ts';
import { type CaptionTiming, caption } from '../../shared/motions.ts';

/** One of his seated clips in his character clip: his knee is clear of the boards. */
export const does = (name: ClipName) => part(name, 4.7, 1.9);

/** His caption, which grows from the tip of its tail beside his right ear. */
export const captioned = (line: number, timing: CaptionTiming) =>
  caption(bubbleAt('texb_Brumo', 66, -64, 0.14, line), timing, { scale: 0.5 });
