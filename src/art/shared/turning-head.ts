/** A head that looks to either side, up and down: its pieces slide over each other, also from one pose into the next. */
import { bone, figure, type Layer, type Layers, type Matrix, multiply, shape, switching } from '../../library/index.ts';
import { carriedBy, transformAt } from './driven.ts';
import { clamp } from './geometry.ts';
import { mapTrack, type Track } from './motions.ts';

/**
 * `tilt` is in degrees, clockwise. `turn` is −1 as the head is drawn, a little to the left, and 1 as far to the right; ±2 is a
 * look to the side. `nod` goes from −1, up, to 1.
 */
export type Look = readonly [tilt: number, turn: number, nod?: number];

export interface HeadPiece {
  /** its drawings in their places, from each frame on */
  shows: Track<Layers>;
  /** the x of its middle */
  middle: number;
  /** how far it goes for a look to the side or a nod: what is nearest to us goes furthest */
  depth: number;
  /** it is drawn for a head that is turned to the left, and mirrored for the other side */
  sided?: boolean;
}

const point = (x = 0) => shape('M0 0', '#000000', x, 0, { alpha: 0 });

/** The layers of a head's pieces. `moved` is how the whole head moves; `axis` is the x about which it turns. */
export function turningHead<Name extends string>(
  moved: (frame: number) => Matrix,
  axis: number,
  looks: Track<Look>,
  pieces: Readonly<Record<Name, HeadPiece>>,
): Record<Name, Layer[]> {
  const { gaze } = figure({ gaze: point() }).smooth({ gaze: mapTrack(looks, ([, turn, nod = 0]) => ({ x: turn, y: nod })) });
  const gazeAt = (frame: number) => transformAt(gaze, frame) ?? { x: -1, y: 0 };

  function layers(name: string, { shows, middle, depth, sided }: HeadPiece): Layer[] {
    const placed =
      (mayMirror = false) =>
      (frame: number) => {
        const { x: turn, y: nod } = gazeAt(frame);
        const asDrawn = clamp(turn, -1, 1);
        const x = axis + (axis - middle) * asDrawn + depth * (turn - asDrawn);
        const side = mayMirror && turn > 0 ? -1 : 1;
        return multiply(moved(frame), [side, 0, 0, 1, x - side * middle, depth * nod]);
      };
    const drawings = carriedBy(switching(shows), placed(sided));
    // A mirrored bone doesn't blend, so an unseen point leads the drawings.
    return [bone(name, carriedBy(point(middle), placed()), drawings), drawings];
  }

  const all = Object.entries<HeadPiece>(pieces).map(([name, piece]) => [name, layers(name, piece)]);
  return Object.fromEntries(all);
}

/** Eyes that take turns keep one rhythm of blinks. The first pair runs by itself, so it also blinks in a short loop. */
export const blinkingOn = <Eyes, Shown>(track: Track<Eyes>, show: (eyes: Eyes, inStep?: number) => Shown): Track<Shown> =>
  Object.fromEntries(Object.entries(track).map(([frame, eyes]) => [frame, show(eyes, Number(frame) || undefined)]));
