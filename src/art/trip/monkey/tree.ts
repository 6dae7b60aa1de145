/** The monkey on his branch. */
import { clip } from '../../../library/index.ts';
import { again } from '../../shared/motions.ts';
import { playEffect, type Script, stopEffect } from '../../shared/scripts.ts';
import { perched } from './poses.ts';
import { monkeyActing, type Pose } from './rig.ts';

/** He watches Rilou and swings his legs. */
clip('monkey_normal_step3_lookrilou', {
  frames: 20,
  layers: monkeyActing({
    0: perched,
    10: { body: [0, 0, -4.5, 1.025], head: -7, farFoot: [-12, 19, -40], nearFoot: [15, 13, 12], tail: [27, 1.07] },
    19: perched,
  }),
});

const shouts = [7, 23];

const shout: Script = (_, game) => {
  stopEffect(game, 'monkeyShout');
  playEffect(game, 'monkeyShout');
};

/** From seven frames before a shout: he draws breath, then bounces off the branch and shakes his fists. */
const shouting: Record<number, Partial<Pose>> = {
  4: {
    body: [1, 0, 8, 0.86],
    head: 8,
    ears: -2,
    farHand: [-20, -24, 170, 'closed'],
    nearHand: [22, -22, -170, 'closed'],
    farFoot: [-17, 6, 0],
    nearFoot: [17, 6, 0],
    tail: [35, 1.15],
    eyes: 'shut',
  },
  7: { face: 'shouting', eyes: 'open', ears: -3 },
  9: {
    body: [-3, -13, -13, 1.13],
    head: 4,
    farHand: [-52, -67, 150, 'closed'],
    nearHand: [31, -76, -160, 'closed'],
    farFoot: [-33, -5, 40],
    nearFoot: [27, -2, -25],
    tail: [5, 0.65],
  },
  12: { head: -9, ears: 4, farHand: [-48, -48, 140, 'closed'], nearHand: [34, -58, -140, 'closed'] },
  14: { body: [-2, -5, -11, 1.05], farHand: [-48, -62, 165, 'closed'], nearHand: [30, -68, -175, 'closed'] },
  16: { body: [0, 0, -4, 0.93], head: 3, farFoot: [-18, 13, -10], nearFoot: [15, 14, 20] },
};

/** He shouts back twice, then waggles his hands at his ears as she did. */
clip('monkey_normalstep_001', {
  frames: 56,
  layers: monkeyActing({
    ...again(
      shouts.map((frame) => frame - 7),
      shouting,
    ),
    0: { ...perched, face: 'cheeky' },
    19: { face: 'cheeky' },
    36: { body: [0, 0, 5, 1], head: 7, ears: 0, farHand: [-30, -52, 140], nearHand: [39, -47, -140], tail: [30, 1.1] },
    39: { face: 'cheeky' },
    40: { body: [0, 0, -6, 1], head: -8, farHand: [-39, -47, 175], nearHand: [28, -56, -185], farFoot: [-12, 19, -40] },
    44: { body: [0, 0, 5, 1], head: 7, farHand: [-30, -52, 130], nearHand: [39, -47, -130], nearFoot: [16, 11, 5] },
    48: { body: [0, 0, -6, 1], head: -8, farHand: [-39, -45, 170], nearHand: [30, -52, -175], tail: [14, 0.92] },
    55: perched,
  }),
  scripts: { ...again(shouts, { 0: shout }), 39: (_, game) => stopEffect(game, 'monkeyShout') },
});
