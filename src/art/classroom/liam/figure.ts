/** What Liam's seated clips have in common. */
import { type ClipName, part } from '../../../library/index.ts';
import { type CaptionTiming, caption } from '../../shared/motions.ts';
import { liamSays } from '../captions/lines.ts';

/** One of his seated clips in his character clip: his knee is clear of the boards. */
export const does = (name: ClipName) => part(name, 4.7, 1.9);

/** His caption, which grows from the tip of its tail beside his right ear. */
export const captioned = (line: keyof typeof liamSays, timing: CaptionTiming) =>
  caption(liamSays[line].at(66, -64, { scale: 0.14 }), timing, { scale: 0.5 });
