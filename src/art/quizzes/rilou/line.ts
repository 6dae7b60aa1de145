/** A short line of Rilou's: one gesture from rest to rest, one word, and its caption. */
import { type ClipName, clip, type Layer, part } from '../../../library/index.ts';
import { glad } from '../../cast/rilou-side/looks.ts';
import { caption, type Track } from '../../shared/motions.ts';
import type { Cue } from '../../shared/voices.ts';
import type { replyScripts } from '../child/scripts.ts';
import { saying } from './face.ts';
import { type Acting, type Pose, standing } from './figure.ts';

/** A frame of `TESTTESTALL` and its size; the frames at which it has grown and begins to shrink. */
type Caption = readonly [line: number, scale: number, full: number, goes: number];

/** A caption, which grows out of her hair and has gone on the clip's last frame. */
export const captioned = ([line, scale, full, goes]: Caption, frames: number): Layer =>
  caption(part('TESTTESTALL', -10, -180, { scale: 0.11, pose: line }), [0, full, goes, frames - 2], { x: 0, y: -275, scale });

interface Line extends Acting {
  frames: number;
  says: Cue<'rilouInQuiz'>;
  caption: Caption;
  poses: Track<Pose>;
}

export function speaks(name: ClipName, scripts: typeof replyScripts, { frames, says, caption, poses, ...acting }: Line): void {
  clip(name, {
    frames,
    layers: [
      captioned(caption, frames),
      standing({ 0: {}, ...poses, [frames - 1]: {} }, { eyes: glad, speech: saying(says), ...acting }),
    ],
    scripts: scripts(frames, says),
  });
}
