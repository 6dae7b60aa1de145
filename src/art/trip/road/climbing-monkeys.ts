/** Two of the monkey's family make off into the crown of a tree as the jeep passes. Their origin is the foot of the tree. */
import {
  type Change,
  type ClipName,
  clip,
  type Keys,
  moving,
  type Part,
  part,
  poses,
  switching,
} from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';

/** The frame on which both have gone into the leaves. */
const hidden = 15;

const still = { perched: 0, gathered: 1, stretched: 2 } as const;

/** They are seen so briefly that three pictures are enough. */
poses('climbingMonkey', 3, {
  [still.perched]: part('climbingMonkeyPerched', -47, -103),
  [still.gathered]: part('climbingMonkeyGathered', -43, -96),
  [still.stretched]: part('climbingMonkeyStretched', -47, -113),
});

/** `leaves` are those of the tree in which he hides. */
function climber(name: ClipName, frames: number, leaves: Part, travel: Keys): void {
  clip(name, {
    frames,
    layers: switching({
      0: [leaves, moving(part('climbingMonkey'), travel)],
      [hidden]: [],
    }),
    scripts: { [frames - 1]: finish() },
  });
}

const at = (pose: keyof typeof still, x: number, y: number, turn: number, scale: number | [number, number] = 0.85): Change => ({
  x,
  y,
  turn,
  scale,
  pose: still[pose],
});

/** Up the trunk in three bounds. */
climber('monkeyontreeclimp_002', 19, part('parkTopLeaves', 73 - 222, 5 - 455), {
  0: at('gathered', 2, -24, 0),
  2: at('stretched', 0, -68, -3, [0.88, 0.8]),
  4: at('gathered', -2, -112, -6, [0.82, 0.92]),
  5: at('gathered', 0, -120, 0),
  7: at('stretched', -4, -170, -4, [0.88, 0.8]),
  9: at('gathered', -8, -222, -9, [0.82, 0.92]),
  10: at('gathered', -10, -232, -5),
  12: at('stretched', -18, -300, -4, [0.78, 0.72]),
  14: at('stretched', -26, -372, 0, 0.55),
});

/** He sits on the bough, crouches, and leaps into the leaves above it. */
climber('monkeyontreeclimp', 16, part('parkSideLeaves', 6 - 222, 89 - 455), {
  0: at('perched', -84, -144, 0),
  5: at('perched', -84, -144, 0),
  7: at('gathered', -84, -142, 0, [0.9, 0.8]),
  8: at('gathered', -84, -144, 0),
  10: at('stretched', -94, -198, -7),
  14: at('stretched', -118, -310, -14, 0.45),
});
