/** The mother while she waits: she smiles at the children, sways her trunk, and looks down to where her baby stands. */
import { clip, rest, still } from '../../../library/index.ts';
import { mother } from '../../cast/elephant/mother.ts';
import { elephantEyes } from '../../cast/elephant/parts.ts';
import { acting, standing } from '../../cast/elephant/pose.ts';
import { type Build, elephantLayers } from '../../cast/elephant/rig.ts';
import { caring } from '../../shared/concern.ts';

const frames = 216;

/**
 * Offsets for her gaze. The look at the baby goes to the other side from the look at the jeep, and
 * lower (5.5 against 1.5).
 */
const [atJeep, atBaby] = [
  { x: 3.5, y: 1.5 },
  { x: -3, y: 5.5 },
];
// Her glances are timed to the pose below: she looks to the baby from 66 to 118, while the bend is
// deepest at 80 to 116, and is back at the jeep by 121 as she straightens up.
elephantEyes('elephantWaitingEyes', frames, [46, 118, 186], {
  28: still,
  31: atJeep,
  62: still,
  66: atBaby,
  118: still,
  121: atJeep,
  186: still,
  189: rest,
});

const swungOut = [1, 30, 26, 24, 70, 165];
const swungIn = [1, 20, 4, -12, 14, 95];

/**
 * Values are repeated where a movement must not start early. Lean and droop are 0 again at 64, so
 * the bend takes just the 16 frames up to 80, and the mouth is 0 at 26 and again at 198, so it
 * opens within six frames. The key at 216 lies one past the last frame, 215, so the loop runs on
 * smoothly into frame 0.
 */
const pose = acting({
  20: { mouth: 0.6, sink: -2, nod: -2, ears: 3, trunk: swungOut },
  26: { mouth: 0 },
  44: { sink: 0, nod: 0, ears: 0, trunk: swungIn },
  64: { lean: 0, droop: 0, nod: -2, sink: -2, spread: 1, trunk: swungOut },
  80: { lean: -4, droop: 6, nod: 11, sink: 1, ears: 7, spread: 1.06, tail: 20, trunk: [1, 30, 20, 0, -10, 30] },
  98: { nod: 8, ears: 2, trunk: [1, 34, 30, 20, 50, 130] },
  116: { lean: -4, droop: 6, nod: 11, sink: 1, ears: 7, spread: 1.06, trunk: [1, 30, 20, 0, 0, 60] },
  134: { lean: 2, droop: 0, nod: -4, sink: -2, ears: -2, spread: 1, tail: 0, trunk: swungOut },
  156: { nod: 1, sink: 0, ears: 4, trunk: swungIn },
  178: { nod: -3, sink: -2, ears: 0, trunk: swungOut },
  198: { mouth: 0, trunk: swungIn },
  204: { mouth: 0.6 },
  [frames]: standing,
});

clip('elephantWaits', {
  frames: frames,
  layers: elephantLayers({ ...mother, eyes: { ...mother.eyes, clip: 'elephantWaitingEyes' } }, { pose }),
});

/** She bends down to whoever cries. */
elephantEyes('elephantConcernedEyes', 70, [46], { 0: { x: -1, y: 5 } }, 20);
/**
 * Mouth, droop and nod are the same at 0 and 60, and 60 is one past the last frame of the clip, so
 * the bend repeats without a jerk.
 */
const bending = acting({
  0: { mouth: 0, droop: 5, nod: 8 },
  30: { mouth: 0, droop: 6, nod: 10, sink: -1.6, ears: 4, trunk: swungOut },
  60: { mouth: 0, droop: 5, nod: 8, sink: 0, ears: 0, trunk: standing.trunk },
});
const concerned: Build = { ...mother, eyes: { ...mother.eyes, clip: 'elephantConcernedEyes' }, lips: 'elephantConcernedLips' };
clip('elephantCares', { frames: 60, layers: elephantLayers(concerned, { pose: bending }) });
caring('Elephantnormal', 'elephantWaits', 'elephantCares');
