/** Four giraffes far away, behind the crest of the ground. */
import { clip, gone, moving, part, still, switching } from '../../../library/index.ts';
import { GROUND, upright } from '../../cast/animals/giraffe-figure.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { travel } from '../../shared/gait.ts';
import { curves } from '../../shared/puppet.ts';
import { finish } from '../../shared/scripts.ts';
import { giraffeHerd } from '../park/layout.ts';
import { walking } from './walk.ts';

const CYCLE = 15;
/** How far she comes in a frame. */
const PACE = 8;

/** One stride, on the spot. */
clip('giraffe_walk_in', {
  frames: CYCLE,
  layers: walking(
    (time) => ({ x: -PACE * time, facing: 1 }),
    { first: -2 * CYCLE, cycle: CYCLE, swing: 7, until: 3 * CYCLE },
    () => upright,
    { onTheSpot: true },
  ),
});

/** They all stand before the teacher has told where we are, and that is when they turn to go. */
const ARRIVED = 80;
const come = travel(0, ARRIVED - 6, { stopping: 20 });

/** One of the herd walks up to her place. */
clip('herdGiraffeWalks', {
  frames: ARRIVED + 1,
  layers: walking(
    (time) => ({ x: 440 * (1 - come(time)), facing: 1 }),
    { first: -40, cycle: 18, swing: 8, until: ARRIVED - 2 },
    curves(upright, { nod: { 60: still, 72: -8, [ARRIVED]: 0 } }),
  ),
});

/** So far down, the crest hides all of her. */
const BELOW = 500;

/** She comes up the far side of the hill, head first, and stands there nodding. The herd's own clip is too short for that. */
clip('herdGiraffe', {
  frames: ARRIVED + 1,
  layers: switching({
    0: moving({ her: part('herdGiraffeWalks', 0, BELOW, { inStep: 0 }) }, { her: { 34: { y: 0, ease: 1 } } }),
    [ARRIVED]: part('giraffeneckanicopy'),
  }),
  scripts: { [ARRIVED]: finish() },
});

const herd = localSpace(giraffeHerd);
const far = { tint: { multiply: [0.9, 0.82, 0.74], add: [22, 20, 30] }, about: [0, GROUND] } as const;

/** Front to back, a calf among them: where each stands on the stage, her size, and how many frames she is ahead. */
const members = [
  [126, 215, 0.135, 2],
  [165, 215, 0.19, 7],
  [50, 217, 0.19, 0],
  [14, 220, 0.16, 4],
] as const;

/** They come while the jeep drives, wait at frame 9, and from frame 10 go back down behind the crest. */
clip('girafbackbunch', {
  frames: 21,
  labels: { blank: 20 },
  layers: members.map(([stageX, stageY, size, ahead]) => {
    const [x, y] = herd.point(stageX, stageY);
    const scale = herd.size(size);
    return moving(
      {
        coming: part('herdGiraffe', x, y, { ...far, scale, flip: true }),
        going: part('giraffe_walk_in', x, y, { ...far, scale }),
      },
      {
        coming: { 0: gone, 1: { inStep: ahead }, 2: { alone: true }, 10: gone },
        going: { 0: gone, 10: { inStep: ahead }, 19: { x: x - 16 * PACE * scale, y: y + BELOW * scale, ease: -0.6 }, 20: gone },
      },
    );
  }),
  scripts: { 0: finish(), 9: finish('grpCame'), 19: finish('grpGone') },
});
