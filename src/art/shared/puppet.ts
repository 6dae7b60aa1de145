/** For a figure that is worked out from a few numbers, such as where its head is and how far its wings are spread. */
import { curve, type Layer, multiply, type Part, still } from '../../library/index.ts';
import { scaleAndSkew } from './geometry.ts';
import { mapTrack, type Track } from './motions.ts';

/** Keyframes for some of a figure's numbers. */
export type Curves<Pose> = { readonly [Name in keyof Pose]?: Track<number | typeof still> };

/** The numbers at each frame: those of `start`, some of them following keyframes with cubic interpolation. */
export function curves<Pose extends Record<keyof Pose, number>>(start: Pose, keys: Curves<Pose>): (frame: number) => Pose {
  const moved = (Object.keys(keys) as (keyof Pose)[]).map((name) => {
    let value: number = start[name];
    const values = mapTrack<number | typeof still, number>({ 0: still, ...keys[name] }, (key) => {
      if (key !== still) value = key;
      return value;
    });
    return [name, curve(values)] as const;
  });
  return (frame) => ({ ...start, ...Object.fromEntries(moved.map(([name, at]) => [name, at(frame)])) });
}

/** A layer that shows on each frame those of its parts that `pose` gives, front to back. */
export function puppet(parts: readonly Part[], pose: (frame: number) => readonly Part[]): Layer {
  return {
    instances: parts.map(({ instance }) => instance),
    lastFrame: 0,
    list: (frame) => pose(frame).flatMap((part) => part.list(0)),
  };
}

/** A part that is given in the coordinates of another, where that one carries it. */
export function mountedOn(carrier: Part, part: Part): Part {
  const matrix = multiply(carrier.transform.matrix, part.transform.matrix);
  return part.at(matrix[4], matrix[5], { about: [0, 0], ...scaleAndSkew(matrix) });
}
