/** What Rilou says on the trip. */
import type { Layer, Pair } from '../../../library/index.ts';
import { captions, speech } from '../../shared/bubbles/speech.ts';
import { type CaptionTiming, caption } from '../../shared/motions.ts';
import { friendsSay } from '../friends/captions.ts';

const says = speech('textbox', 28);

const lines = {
  ...friendsSay,
  ...captions('texb_teacher3copy3', {
    milkEggsWool: says('Animals give us milk,|eggs and soft,|warm wool!', 1.42, 1.42),
    giraffe: speech('textbox', 36)('Giraffe', 0.78, 0.76),
    hippo: says('I saw a hippo|take a bath!', 1, 1.04),
    smallElephant: says('Such a small|baby elephant!', 1.08, 1.04),
  }),
};

/** Beside her ear, on the side where nobody sits. */
const besideEar: Pair = [-146, -44];

/** A line in a bubble at her left. */
export function captioned(line: keyof typeof lines, timing: CaptionTiming): Layer {
  return caption(lines[line].at(...besideEar, { scale: 0.2, flip: true }), timing, { scale: 2.2 });
}
