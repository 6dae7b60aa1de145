/** Walking with planted feet: a clip says where the body is and when each foot steps, and the footprints are worked out. */
import type { Pair } from '../../library/index.ts';
import { lerp } from './geometry.ts';

/** A foot at one frame. */
export interface Foot {
  /** the point of the ground on which it stands, or over which it swings */
  at: Pair;
  /** how far it is through its swing, from 0 to 1; 0 while it bears weight */
  swing: number;
  /** from 0 on the ground to 1 at the top of its swing */
  lift: number;
}

/** A foot leaves the ground at `first` and then once a `cycle`, for `swing` frames, and has landed for good by `until`. */
export interface Steps {
  first: number;
  cycle: number;
  swing: number;
  until: number;
}

/**
 * One foot of a walk. `home` is where it would stand if the body stood still at a frame; the body may speed up, stop and turn.
 * Each step lands where the body will be half way through that stance, the last one where it is at `until`.
 *
 *     const foot = stepping((frame) => [bodyX(frame) + 40, 0], { first: 3, cycle: 20, swing: 8, until: 59 });
 *     const { at: [x, y], lift } = foot(frame);
 *
 * For a walk that is under way at frame 0, `first` is negative; for one that goes on, `until` lies well after the clip's end.
 */
export function stepping(home: (frame: number) => Pair, { first, cycle, swing, until }: Steps): (frame: number) => Foot {
  const last = Math.floor((until - swing - first) / cycle);
  const footprint = (step: number): Pair => {
    if (step < 0) return home(Math.min(first, 0));
    return home(step >= last ? until : first + step * cycle + (swing + cycle) / 2);
  };
  return (frame) => {
    const step = Math.min(last, Math.floor((frame - first) / cycle));
    const progress = (frame - first - step * cycle) / swing;
    if (step < 0 || progress >= 1) return { at: footprint(step), swing: 0, lift: 0 };
    const [[fromX, fromY], [toX, toY]] = [footprint(step - 1), footprint(step)];
    const way = progress * progress * (3 - 2 * progress);
    return {
      at: [lerp(fromX, toX, way), lerp(fromY, toY, way)],
      swing: progress,
      lift: Math.sin(Math.PI * progress),
    };
  };
}

/**
 * How far a walker has come, from 0 at frame `from` to 1 at frame `to`: at an even speed, but for the frames in which it gets
 * going and slows down. Without such frames it goes on at that speed beyond that end.
 */
export function travel(from: number, to: number, { starting = 0, stopping = 0 } = {}): (frame: number) => number {
  /** the distance covered at full speed 1, so many frames into getting up to it */
  const covered = (frames: number, ramp: number) =>
    frames >= ramp || !ramp ? frames - ramp / 2 : Math.max(0, frames) ** 2 / (2 * ramp);
  const whole = to - from - (starting + stopping) / 2;
  return (frame) => (frame < to - stopping ? covered(frame - from, starting) : whole - covered(to - frame, stopping)) / whole;
}
