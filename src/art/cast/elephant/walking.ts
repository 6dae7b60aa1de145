/** An elephant's walk: her feet keep to their footprints, and all the rest of her swings with the step. */
import type { Pair } from '../../../library/index.ts';
import { stepping } from '../../shared/gait.ts';
import type { Acting } from './pose.ts';
import { type Build, footprintUnder, type Performance } from './rig.ts';

export interface Gait {
  /** frames of a whole stride, and those of them for which a foot is in the air */
  cycle: number;
  swing: number;
  /** the frames at which her feet first step: near hind, near front, far hind, far front */
  firsts: readonly [number, number, number, number];
  /** the frame by which she stands again */
  until: number;
  /** how much she swings at full speed, and that speed in units a frame */
  bounce: number;
  speed: number;
}

export function walking(build: Build, way: Acting, { cycle, swing, firsts, until, bounce, speed }: Gait): Required<Performance> {
  const feet = firsts.map((first, leg) =>
    stepping((frame): Pair => footprintUnder(build, way(frame), leg), { first, cycle, swing, until }),
  );
  return {
    feet: (frame) => feet.map((foot) => foot(frame)),
    pose(frame) {
      const pose = way(frame);
      const effort = Math.min(1, Math.abs(way(frame + 0.01).x - pose.x) / (0.01 * speed)) * bounce;
      /** once a stride, or twice; highest as a front foot lands, but for a lag in strides */
      const wave = (times: number, lag: number) =>
        effort * Math.cos(2 * Math.PI * times * ((frame - firsts[1] - swing) / cycle - lag));
      return {
        ...pose,
        sink: pose.sink + 3 * effort + 3.2 * wave(2, 0.04),
        pitch: pose.pitch + 1.2 * wave(1, 0),
        droop: pose.droop + 2.4 * wave(2, 0.14),
        nod: pose.nod + 2.4 * wave(1, 0.15),
        ears: pose.ears + 6 * wave(build.flaps, 0.2),
        spread: pose.spread - 0.06 * effort + 0.07 * wave(build.flaps, 0.32),
        tail: pose.tail + 12 * effort + 8 * wave(1, 0.3),
        trunk: pose.trunk.map((value, index) => value + index * 4.5 * wave(1, 0.1 * index)),
      };
    },
  };
}
