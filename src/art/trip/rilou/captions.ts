/** What Rilou says on the trip. */
import { type ClipName, type Layer, type Pair, poses } from '../../../library/index.ts';
import { bubbleAt, speech } from '../../shared/bubbles/speech.ts';
import { type CaptionTiming, caption } from '../../shared/motions.ts';

const says = speech('textbox', 28);

export const ownLines = 'texb_teacher3copy3';

poses(ownLines, 4, {
  0: says('Animals give us milk,|eggs and soft,|warm wool!', 1.42, 1.42),
  1: speech('textbox', 36)('Giraffe', 0.78, 0.76),
  2: says('I saw a hippo|take a bath!', 1, 1.04),
  3: says('Such a small|baby elephant!', 1.08, 1.04),
});

/** Beside her ear, on the side where nobody sits. */
const besideEar: Pair = [-146, -44];

/** A line in a bubble at her left. */
export function captioned(sheet: ClipName, line: number, timing: CaptionTiming): Layer {
  return caption(bubbleAt(sheet, ...besideEar, 0.2, line).by(0, 0, { flip: true }), timing, { scale: 2.2 });
}
