/** Four giraffes far away, behind the crest of the ground. */
import { clip, moving, part, still, switching } from '../../../library/index.ts';
import { GROUND, upright } from '../../cast/animals/giraffe-figure.ts';
import { travel } from '../../shared/gait.ts';
import { curves } from '../../shared/puppet.ts';
import { finish } from '../../shared/scripts.ts';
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

/** She has arrived before the teacher has told where we are, however far she is ahead of the others. */
const ARRIVED = 80;
const come = travel(0, ARRIVED - 6, { stopping: 20 });

/** One of the herd walks up to her place and stands. */
clip('herdGiraffe', {
  frames: ARRIVED + 1,
  layers: walking(
    (time) => ({ x: 480 * (1 - come(time)), facing: 1 }),
    { first: -40, cycle: 18, swing: 8, until: ARRIVED - 2 },
    curves(upright, { nod: { 60: still, 72: -8, [ARRIVED]: 0 } }),
  ),
  scripts: { [ARRIVED]: finish() },
});

clip('girafbackbunch', { frames: 21, labels: { blank: 20 }, scripts: { 0: finish(), 9: finish('grpCame'), 19: finish('grpGone') } });
