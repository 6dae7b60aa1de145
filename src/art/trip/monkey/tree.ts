/** The monkey on his branch. */
import { clip } from '../../../library/index.ts';
import { caring } from '../../shared/concern.ts';
import { again } from '../../shared/motions.ts';
import type { Script } from '../../shared/scripts.ts';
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

/** He lets his legs hang while she cries. */
const quiet: Pose = { ...perched, body: [0, 0, -5, 0.99], head: -6, ears: -2, face: 'concerned' };
// Only body and head have a key at 25: he leans from -5 to -6 and stretches from 0.99 to 1.005,
// like a slow breath. Hands and feet keep the places they have in `quiet`, and the rig works out
// elbows and knees anew as the body moves. The last frame is `quiet` again, so that starting over
// shows no jump.
clip('monkeyCaresInTree', {
  frames: 50,
  layers: monkeyActing({ 0: quiet, 25: { body: [0, 0, -6, 1.005], head: -9 }, 49: quiet }),
});
// `monkeyInTree` is the clip that the monkey's "normal" frame seats on the branch. The two clips
// given here rest on poses with the same hands, feet and tail, as `quiet` is made from `perched`;
// what sets them apart at their ends is the body, head, ears and face. Keep it so when changing
// either pose, or his limbs will differ between the two moods.
caring('monkeyInTree', 'monkey_normal_step3_lookrilou', 'monkeyCaresInTree');

/** He glances at her funny face and away, starts, and leans out to stare at it. */
clip('monkeyTeased', {
  frames: 42,
  layers: monkeyActing({
    0: perched,
    3: { look: [-1, 0.2] },
    7: { body: [0, 0, 3, 0.98], head: 7, look: [0.8, -0.2], ears: 0 },
    11: {
      body: [0, 0, 4, 0.93],
      head: 8,
      look: [0.9, -0.1],
      ears: -1,
      eyes: 'shut',
      farHand: perched.farHand,
      nearHand: perched.nearHand,
      farFoot: perched.farFoot,
      nearFoot: perched.nearFoot,
      tail: perched.tail,
    },
    13: { face: 'gaping', eyes: 'open', look: [-1.1, 0] },
    15: {
      body: [2, -12, 8, 1.16],
      head: 2,
      ears: 6,
      farHand: [-34, -58, 140],
      nearHand: [46, -54, -135],
      farFoot: [-25, -2, 30],
      nearFoot: [24, 0, -20],
      tail: [-25, 0.4],
    },
    20: { body: [0, 0, 3, 0.95], ears: 1, farFoot: perched.farFoot, nearFoot: perched.nearFoot },
    26: {
      body: [-4, -1, -27, 1.1],
      head: 20,
      farHand: [-42, -6, 40],
      nearHand: [14, -9, -30],
      nearFoot: [20, 10, -10],
      tail: [40, 0.9],
    },
    30: { face: 'cheeky' },
    33: { body: [-5, -1, -30, 1.12], head: 34, ears: -3 },
    41: { body: [-3, -1, -22, 1.05], head: 16, farHand: [-40, -6, 40] },
  }),
});

/** He bounces off the branch and points. */
const pointing: Record<number, Partial<Pose>> = {
  4: {
    body: [-3, -14, -13, 1.1],
    head: 8,
    ears: -2,
    farHand: [-57, -47, 95, 'pointing'],
    nearHand: [34, -62, -150],
    farFoot: [-24, -3, 25],
    nearFoot: [18, -1, -15],
    tail: [40, 0.85],
  },
  9: {
    body: [-1, 0, -8, 0.9],
    head: 0,
    ears: 4,
    farHand: [-46, -30, 90, 'pointing'],
    nearHand: [33, -34, -110],
    farFoot: [-17, 13, -10],
    nearFoot: [14, 14, 20],
    tail: [12, 1.1],
  },
};

/** He sees the banana: he points, bounces, licks his lips and rubs his tummy. */
clip('monkeyTempted', {
  frames: 40,
  layers: monkeyActing({
    ...again([2, 11], pointing),
    0: { ...perched, face: 'gaping' },
    2: { body: [0, 0, 2, 0.9], farHand: [-30, -24, 80, 'pointing'] },
    7: { face: 'licking' },
    25: { body: [-2, -1, -12, 1.04], head: 14, ears: 0, farHand: [-53, -34, 92, 'pointing'], nearHand: [6, -29, 95] },
    26: { eyes: 'happy' },
    29: { nearHand: [0, -24, 90] },
    33: { body: [-1, -1, -8, 1], head: -4, nearHand: [9, -28, 95], eyes: 'open' },
    39: { farHand: [-46, -30, 90, 'pointing'], nearHand: [20, -22, 40] },
  }),
});

/**
 * The frames on which he shouts. Sounds and poses both follow from them: `shouting` begins seven
 * frames earlier, at 0 and 16, so its open mouth at 7 falls on 7 and 23. The second pass ends at
 * 16 + 16 = 32, before the waggling starts at 36. Take care when moving a shout: the clip's own
 * keys replace a repeated key on the same frame. With the second shout at 22, its breath would
 * fall on 15 + 4 = 19 and be lost to the cheeky face there.
 */
const shouts = [7, 23];

/**
 * Runs on both frames of `shouts`, together with the key that opens his mouth. The first shout is
 * still sounding when the second is due 16 frames later, so each one clears the way for itself.
 * The second is cut off on frame 39, where his face turns cheeky, and so nothing is left of it
 * when the clip starts over.
 */
const shout: Script = (_, game) => {
  // This has to come before the new sound starts, as both calls go by the same name. On frame 7
  // there is nothing to stop, and it does no harm.
  game.stopEffect('monkeyShout');
  game.playEffect('monkeyShout');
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
  scripts: { ...again(shouts, { 0: shout }), 39: (_, game) => game.stopEffect('monkeyShout') },
});
