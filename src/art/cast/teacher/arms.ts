/** The teacher's arms and hands. Left and right are the viewer's; every limb has its joint at its origin and hangs down. */
import { part, pictures, poses, type SymbolName } from '../../../library/index.ts';

const limb = { scale: 0.3 };

// upper arms: the right one, the left one, and the left one that holds a stick or a camera
for (const name of ['tchr_arm', 'tchr_arm_1', 'tchr_arm2copy'] as const) pictures({ [name]: ['_175', -15.2, -14, limb] });
for (const name of ['tchr_arm2', 'tchr_arm2_1'] as const) pictures({ [name]: ['_170', -17, -14, limb] });
for (const name of ['tchr_arm2_001', 'tchr_arm2copy_1'] as const) pictures({ [name]: ['_187', -17.1, -14, limb] });
// forearms, right and left
for (const name of ['tchr_hand', 'tchr_hand_1'] as const) pictures({ [name]: ['_174', -16.7, -13, limb] });
for (const name of ['tchr_handcopy', 'tchr_handcopy2'] as const) pictures({ [name]: ['_168', -16.8, -13, limb] });
// the thumb, in front of what stands on her hand
pictures({ rhandpalm_0001: ['_172', 0, -20, limb] });

/** The stills of her hand. Those up to `relaxed` have their fingers down; the others stand as they are held. */
export const hands = {
  opening: 0,
  pointing: 1,
  open: 2,
  none: 3,
  warning: 4,
  resting: 5,
  relaxed: 6,
  carrying: 7,
  lion: 8,
  tiger: 9,
  elephant: 10,
  praying: 11,
  // on the trip, whose hand has none of the sticks; fingers down
  fist: 3,
  onWheel: 8,
  thumbUp: 9,
} as const;

const hand = (picture: SymbolName, x: number, y: number, scale = 0.33) => part(picture, x, y, { scale });

const sticks = { lion: 0.9, tiger: 0.88, elephant: 0.88 };
export type Stick = keyof typeof sticks;

/** A stick as it stands in her fist, placed by her wrist. */
const inFist = (stick: Stick) => part(`${stick}OnStick`, 0, 0, { scale: sticks[stick], about: [6, -4] });

const fist = (stick: Stick) => [hand('_183', -19, -28, 0.25), inFist(stick), hand('_184', -19, -32, 0.25)];

/** The stills that she has in every scene. */
export const plainHands = {
  [hands.opening]: hand('_181', -18, -7),
  [hands.pointing]: hand('_167', -16, -7, 0.38),
  [hands.open]: hand('_169', -21, -7, 0.39),
  [hands.resting]: hand('_179', -12, -7, 0.39),
  [hands.relaxed]: hand('_178', -12, -7, 0.39),
  [hands.carrying]: hand('_173', -8, -30, 0.36),
};

/** A left hand, with the wrist at the origin. */
poses('rhandpalm_1', 12, {
  ...plainHands,
  [hands.warning]: hand('_186', -15, -8, 0.425),
  [hands.lion]: fist('lion'),
  [hands.tiger]: fist('tiger'),
  [hands.elephant]: fist('elephant'),
  [hands.praying]: hand('_190', -12, -41, 0.42),
});
