/** Two of the monkey's family make off into the crown of a tree as the jeep passes. Their origin is the foot of the tree. */
import { type Change, type ClipName, clip, type Keys, switching } from '../../../library/index.ts';
import { again } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { perched } from '../monkey/poses.ts';
import { type Acting, monkeyActing, type Pose } from '../monkey/rig.ts';

/** The frame on which both have gone into the leaves. */
const hidden = 15;

const gathered: Pose = {
  ...perched,
  body: [0, 0, 0, 0.88],
  head: 6,
  ears: 2,
  farHand: [-24, -30, 150, 'closed'],
  nearHand: [24, -26, -150, 'closed'],
  farFoot: [-22, -6, 30],
  nearFoot: [22, -2, -30],
  tail: [40, 1.1],
  face: 'chattering',
};

const stretched: Partial<Pose> = {
  body: [0, 0, 0, 1.15],
  head: -6,
  ears: -3,
  farHand: [-32, -72, 175],
  nearHand: [32, -70, -175],
  farFoot: [-10, 20, -50],
  nearFoot: [11, 19, 50],
  tail: [85, 0.55],
};

function climber(name: ClipName, frames: number, acting: Acting, travel: Keys): void {
  clip(name, {
    frames,
    layers: switching({ 0: monkeyActing(acting, { travel }), [hidden]: [] }),
    scripts: { [frames - 1]: finish() },
  });
}

const at = (x: number, y: number, turn: number, scale = 0.85): Change => ({ x, y, turn, scale });

/** Up the trunk in three bounds. */
climber('monkeyontreeclimp_002', 19, again([0, 5, 10], { 0: gathered, 3: stretched }) as Acting, {
  0: at(2, -24, 0),
  4: at(-2, -112, -6),
  5: at(0, -120, 0),
  9: at(-8, -222, -9),
  10: at(-10, -232, -5),
  14: at(-26, -372, 0, 0.55),
});

/** He sits on the bough, crouches, and leaps into the leaves above it. */
climber(
  'monkeyontreeclimp',
  16,
  { 0: { ...perched, face: 'chattering' }, 5: perched, 8: gathered, 11: stretched, 14: gathered },
  { 0: at(-84, -144, 0), 8: at(-84, -144, 0), 11: at(-100, -222, -10), 14: at(-118, -310, -14, 0.45) },
);
