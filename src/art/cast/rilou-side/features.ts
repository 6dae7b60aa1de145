/** Rilou's eyes as she is turned to the viewer's left, at home and at school. */
import {
  type ClipName,
  clip,
  gone,
  type Keyframe,
  type Keys,
  masked,
  maskShape,
  moving,
  type Pair,
  type Part,
  part,
  switching,
} from '../../../library/index.ts';
import { mapTrack } from '../../shared/motions.ts';

export const restingMouth = part('_14', -13, -9.7, { scale: 0.2 });

export interface Look {
  frames?: number;
  /** from this frame on her eye is shut; half shut from 4, open again from 10 */
  shut?: 6 | 7;
  /** in place of that slow blink, the one of `quickBlink` */
  quick?: boolean;
  /** the pupil's offset from where it is when she looks ahead; negative: in the direction that she faces */
  pupil?: Pair;
  glances?: Readonly<Record<number, Pair>>;
  /** how far the pupil sinks under the half shut lid */
  dip?: number;
  /** how far the brow moves while the eye is half shut, and shut */
  browOffsets?: readonly [half: Pair, shut: Pair];
  worried?: boolean;
  tears?: boolean;
}

/** The frames of her blink in class. */
export const quickBlink = { half: 12, shut: 13, opening: 15, open: 16 };

/** She looks about: first in the direction that she faces, then behind her. */
export const aboutTheRoom: Look = {
  frames: 75,
  shut: 6,
  glances: {
    16: [-2, 0],
    19: [-3.6, 0],
    29: [-2, 0],
    32: [0, 0],
    42: [2.6, 0],
    46: [4.8, 0],
    57: [2.6, 0],
    60: [0, 0],
  },
};

interface Eye {
  centre: Pair;
  /** half the width and height of the opening */
  size: Pair;
  open: Part;
  half: Part;
  closed: Part;
  pupil: Part;
  brow: Part;
  tear: Part;
  /** 1 if to the right in the clip is to the right on her face */
  direction: 1 | -1;
}

/** The far eye, narrower. */
export const far = (): Eye => ({
  centre: [5, 0.2],
  size: [15.9, 23.7],
  open: part('e1', 27.4, -28.3, { scale: [0.533, 0.5], flip: true }),
  half: part('e2', 27.4, -28.3, { scale: [0.533, 0.5], flip: true }),
  closed: part('e3', 27.4, -28.3, { scale: [0.533, 0.5], flip: true }),
  pupil: part('_010_', 3.4, -0.6, { about: [44.5, 47], scale: 0.41, skew: [-38, 128] }),
  brow: part('_011_', -11.2, -39.5, { scale: [0.175, 0.19] }),
  tear: part('sobingdrop', 3, 25, { scale: [0.62, 1.05] }),
  direction: 1,
});

/** The near eye; her clips show it mirrored. */
export const near = (): Eye => ({
  centre: [1.8, 0.5],
  size: [21.3, 24.9],
  open: part('_07_', -34.7, -37.9, { scale: [0.415, 0.38] }),
  half: part('_08_', -34.7, -37.9, { scale: [0.415, 0.38] }),
  closed: part('_09_', -34.7, -37.9, { scale: [0.415, 0.38] }),
  pupil: part('_010_', 4.4, -0.4, { about: [44.5, 47], scale: 0.472, turn: 45 }),
  brow: part('_011_', -18, -40, { scale: [0.21, 0.19] }),
  tear: part('sobingdrop', 3, 26, { scale: [0.68, 1.05] }),
  direction: -1,
});

const oval = ([x, y]: Pair): string =>
  `M${-x} 0C${-x}${-y * 1.33} ${x}${-y * 1.33} ${x} 0 ${x} ${y * 1.33} ${-x} ${y * 1.33} ${-x} 0Z`;
const lowerHalf = ([x, y]: Pair): string =>
  `M${-x} 0C${-x * 0.92} ${y * 1.33} ${x * 0.92} ${y * 1.33} ${x} 0 ${x * 0.6}${-y * 0.6} ${-x * 0.6}${-y * 0.6} ${-x} 0Z`;

const usualBrowOffsets = [
  [0, 2.6],
  [0, 3.8],
] as const;

export type EyeName = Extract<ClipName, `Eyeb${string}`>;

/** One eye with its brow; it blinks once in every round. */
export function eye(
  name: EyeName,
  { centre, size, open, half, closed, pupil, brow, tear, direction }: Eye,
  look: Look = {},
): void {
  const { quick = false, frames = quick ? 75 : 40, shut = 7, pupil: gaze = [0, 0], glances = {} } = look;
  const { dip = 0, browOffsets = usualBrowOffsets, worried = false, tears = false } = look;
  const { x, y } = pupil.transform;
  const looking = ([aside, down]: Pair): { x: number; y: number; jump: true } => ({
    x: x + direction * aside,
    y: y + down,
    jump: true,
  });
  const blinking = <Key>(before: Key, halfShut: Key, whenShut: Key): Record<number, Key> =>
    quick
      ? {
          0: before,
          [quickBlink.half]: halfShut,
          [quickBlink.shut]: whenShut,
          [quickBlink.opening]: halfShut,
          [quickBlink.open]: before,
        }
      : { 0: before, 4: halfShut, [shut]: whenShut, 10: before };
  const pupilKeys: Keys = {
    ...blinking<Keyframe>(looking(gaze), looking([gaze[0], gaze[1] + dip]), gone),
    ...mapTrack(glances, (glance) => looking(glance)),
  };
  const browAtRest = worried ? brow.by(-1.5, 4.5, { turn: -24 }) : brow;
  const sinks = worried ? 0.5 : 1;
  const lowered = ([aside, down]: Pair): Part => browAtRest.by(aside * sinks, down * sinks);
  const opening = maskShape(oval(size), ...centre);
  clip(name, {
    frames,
    layers: [
      tears ? tear : [],
      switching(blinking(browAtRest, lowered(browOffsets[0]), lowered(browOffsets[1]))),
      masked(blinking(opening, maskShape(lowerHalf(size), ...centre), null), moving(pupil, pupilKeys)),
      switching(blinking(open, half, closed)),
    ],
  });
}
