/** The far herd: three giraffes and a calf. */
import { type ClipName, clip } from '../../../library/index.ts';
import { GROUND, upright } from '../../cast/animals/giraffe-figure.ts';
import { herd, type Stride } from '../park/herd.ts';
import { giraffeHerd } from '../park/layout.ts';
import { walking } from './walk.ts';

const haze = { multiply: [0.9, 0.82, 0.74], add: [22, 20, 30] } as const;

/** One stride, on the spot. */
function stride(cycle: ClipName, frames: number, swing: number, speed: number): Stride {
  clip(cycle, {
    frames,
    layers: walking(
      (time) => ({ x: -speed * time, facing: 1 }),
      { first: -2 * frames, cycle: frames, swing, until: 3 * frames },
      () => upright,
      { onTheSpot: true },
    ),
  });
  return { cycle, speed, placement: { tint: haze, about: [0, GROUND], flip: true } };
}

const grownUp = stride('giraffeAmbles', 36, 14, 2.8);
const calf = stride('giraffe_walk_in', 15, 6, 4.4);

herd('girafbackbunch', 'giraffeHerdWalks', giraffeHerd, [
  [calf, 114, 208, 0.12, 2],
  [grownUp, 150, 207, 0.19, 7],
  [grownUp, 78, 207, 0.18, 20],
  [grownUp, 38, 205, 0.16, 31],
]);
