/** The far herd: three grown-ups and a calf. */
import { type ClipName, clip } from '../../../library/index.ts';
import { mother } from '../../cast/elephant/mother.ts';
import { standing } from '../../cast/elephant/pose.ts';
import { type Build, elephantLayers } from '../../cast/elephant/rig.ts';
import { type Gait, walking } from '../../cast/elephant/walking.ts';
import { herd, type Stride } from '../park/herd.ts';
import { elephantHerd } from '../park/layout.ts';
import { baby } from './baby-figure.ts';

const CYCLE = 28;
const haze = { multiply: [0.85, 0.85, 0.85], add: [36, 35, 34] } as const;

/** A walk on the spot, over ground that passes at the gait's speed. */
function stride(cycle: ClipName, build: Build, gait: Omit<Gait, 'until'>): Stride {
  const { speed } = gait;
  const { pose, feet } = walking(build, (frame) => ({ ...standing, x: speed * frame }), { ...gait, until: 3 * CYCLE });
  clip(cycle, {
    frames: CYCLE,
    layers: elephantLayers(build, {
      pose: (frame) => ({ ...pose(frame), x: 0 }),
      feet: (frame) => feet(frame).map(({ at: [x, y], ...foot }) => ({ ...foot, at: [x - speed * frame, y] })),
    }),
  });
  return { cycle, speed, placement: { tint: haze } };
}

const grownUp = stride('elephantwalk', mother, { cycle: CYCLE, swing: 11, firsts: [-49, -42, -35, -28], bounce: 1, speed: 2.8 });
const calf = stride('BABYElephant', baby, { cycle: CYCLE / 2, swing: 7, firsts: [-21, -14, -14, -21], bounce: 1, speed: 4.4 });

herd('elephantgroopcome', 'elephantHerdWalks', elephantHerd, [
  [calf, 102, 208, 0.115, 0],
  [grownUp, 141, 207, 0.19, 0],
  [grownUp, 60, 207, 0.18, 9],
  [grownUp, 10, 205, 0.16, 18],
]);
