import { type Pair, part } from '../../../library/index.ts';
import { type CaptionTiming, caption } from '../../shared/motions.ts';
import { frameOfLine, type Line } from '../captions/lines.ts';

type Shown = Record<'x' | 'y' | 'scale', number>;

/** Makes a child's captions. They grow out of a point in the hair to where they are usually shown, or to a place of their own. */
export const captionsFrom =
  (hair: Pair, scale: number, usually: Shown) =>
  (line: Line, timing: CaptionTiming, shown: Partial<Shown> = {}) =>
    caption(part('TESTTESTALL', ...hair, { scale, pose: frameOfLine(line) }), timing, { ...usually, ...shown });
