/** The dust that the jeep's wheels raise. */
import { type Layer, part, pictures } from '../../../library/index.ts';
import { middle } from '../../cast/jeep/assembly.ts';
import { driven } from '../../shared/driven.ts';
import { bumps, settling } from './ride.ts';

pictures({ dustCloud: ['dustPuff', -36, -30] });

/** A cloud by a wheel. As its `age` goes from 0 to 1 it swells, drifts off by so much outwards and upwards, and thins away. */
function cloud(side: number, outwards: number, upwards: number, age: (frame: number) => number): Layer {
  const one = part('dustCloud');
  return driven(one, [one], (frame) => {
    const now = age(frame);
    if (now >= 1) return undefined;
    const gone = now * (2 - now);
    return one.at(middle + side * (158 + outwards * gone), 146 - upwards * gone, {
      scale: 0.45 + 0.75 * gone,
      flip: side < 0,
      alpha: 0.95 * (1 - now ** 3),
    });
  });
}

/** Each wheel leaves three clouds behind, twice in a round of bumps. */
export const trail = (): Layer[] =>
  [0, 1, 2, 3, 4, 5].map((index) =>
    cloud(
      index % 2 ? 1 : -1,
      34 + 14 * (index % 3),
      84 - 20 * (index % 3),
      (frame) => ((frame + 2 * index) % (bumps / 2)) / (bumps / 2),
    ),
  );

/** When it brakes, the last of them roll out sideways. */
export const brakingDust = (): Layer[] =>
  [-1, 1].flatMap((side) => [
    cloud(side, 70, 6, (frame) => 0.1 + frame / settling),
    cloud(side, 62, 44, (frame) => 0.35 + frame / settling),
    cloud(side, 40, 76, (frame) => 0.6 + frame / settling),
  ]);
