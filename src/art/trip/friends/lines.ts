/** What the spoken lines of Jas and Liam have in common. */
import { type ClipName, clip, type Layers, named, type Pair, part } from '../../../library/index.ts';
import { bubbleAt } from '../../shared/bubbles/speech.ts';
import type { LocalSpace } from '../../shared/coordinates.ts';
import { playedOnce } from '../../shared/gestures.ts';
import { type CaptionTiming, caption } from '../../shared/motions.ts';
import { type Callback, finish } from '../../shared/scripts.ts';

export const SHEET = 'texb_Differentanimalslivesindifferentplace';

/** The size of a caption on the stage. */
const SIZE = 0.66;

/** A caption with the tip of its tail at a point of the stage, from where it opens to one side. */
export function bubble(
  space: LocalSpace,
  [sheet, line]: readonly [ClipName, number],
  tip: Pair,
  opens: 'left' | 'right',
  timing: CaptionTiming,
) {
  const mirrored = space.point(1, 0)[0] < space.point(0, 0)[0];
  const small = bubbleAt(sheet, ...space.point(...tip), space.size(0.05), line);
  return caption(small.by(0, 0, { flip: mirrored === (opens === 'right') }), timing, { scale: space.size(SIZE) });
}

interface LongLine {
  frames: number;
  /** the label at which the stretch begins that is played twice, and the frames at which it begins and ends */
  stretch: readonly [label: 'playA' | 'talkA', begins: number, ends: number];
  /** what is seen: one clip, which runs on through both passes and so tells them apart */
  acted: readonly [name: ClipName, layers: Layers];
  ending: Callback;
}

/** A closing answer, whose middle is played twice. */
export function longLine(
  name: 'Differentanimalslivesindifferentplace' | 'Mc_Therearedifferentkindsofanimals',
  { frames, stretch: [label, begins, ends], acted: [acted, layers], ending }: LongLine,
): void {
  playedOnce(acted, frames + ends - begins, layers);
  clip(name, {
    frames,
    labels: { [label]: begins, b1: begins + 1 },
    layers: named({ line: part(acted) }),
    scripts: {
      [ends]: (self) => {
        if (self.child('line').currentFrame <= ends) self.playFrom(begins);
      },
      [frames - 1]: finish(ending),
    },
  });
}
