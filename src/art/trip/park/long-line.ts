import { type ClipName, clip, type Game, type Layers, named, part } from '../../../library/index.ts';
import { playedOnce } from '../../shared/gestures.ts';
import type { Script } from '../../shared/scripts.ts';

interface LongLine {
  frames: number;
  /** the stretch that is played twice: its label, its first frame and its last */
  middle: readonly [label: 'playA' | 'talkA', first: number, last: number];
  /** a clip of its own, which runs on through both passes and so tells them apart; it is given its last frame */
  gesture: readonly [name: ClipName, layers: (last: number) => Layers];
  /** a caption that goes by the frames of the line, not of the gesture */
  caption?: Layers;
  /** what happens when the middle has been played for the second time */
  afterMiddle?: (game: Game) => void;
  scripts: Record<number, Script>;
}

/** Defines a spoken line whose middle is played twice. */
export function longLine(
  name:
    | 'Babynormal_checklepord'
    | 'Differentanimalslivesindifferentplace'
    | 'Iamtallestanimal'
    | 'Mc_Therearedifferentkindsofanimals'
    | 'Sokidswhathaveyoulearntonanimals',
  { frames, middle: [label, first, last], gesture: [gesture, layers], caption = [], afterMiddle, scripts }: LongLine,
): void {
  const ticks = frames + last - first;
  playedOnce(gesture, ticks, layers(ticks - 1));
  clip(name, {
    frames,
    labels: { [label]: first, b1: first + 1 },
    layers: [caption, named({ gesture: part(gesture) })],
    scripts: {
      ...scripts,
      [last]: (self, game) => {
        if (self.child('gesture').currentFrame <= last) self.playFrom(first);
        else afterMiddle?.(game);
      },
    },
  });
}
