/** Rilou seen from the side: her rest pose, and her arms. Her clips at the door and at the back table are changes from this. */

import { bone, figure, type Keys, type Pair, part } from '../../../library/index.ts';
import { eyeParts as eyes } from '../../cast/rilou-side/head.ts';
import { Arm, type Reaches } from '../../shared/arm.ts';

const head = {
  ...eyes('Eyebkink001', 'Eyeblink002'),
  hair: part('bhair03_1', -4.4, -84.3, { scale: 1.17, flip: true }),
  lips: part('leaps34', -29, -6.5, { scale: [1.336, 1.173], flip: true, pose: 0 }),
  face: bone('head', part('baby_face_1', -7.3, -94.3, { scale: [1.56, 1.52] })),
};
const onTheFace = { farEye: 'face', nearEye: 'face', hair: 'face', lips: 'face' } as const;

/** Where her clips stand in the clip that the room places. */
export const bodyAt: Pair = [-2.4, -55.2];
const feet: Pair = [0, 251];

/** She stands with her arms down; arms and body are one picture. */
export const standing = figure({ ...head, body: bone('body', part('Symbol22', ...feet)) }, onTheFace);

const body = bone('body', part('Symbol23', ...feet));

/** In the clip of her hands. */
const wrist: Pair = [-2.5, -10.4];
const scale = 1.076;

const nearArm = part('barmcopy_1', 30.5, 40.8, { about: [1.8, -13.1], scale, turn: -20 });
const nearForearm = part('bhand_1', 41.68, 71.53, { about: [0.1, -16.2], scale, turn: -8, pose: 3 });
const nearHand = part('bpaw_1', 46.23, 103.91, { about: wrist, scale, turn: -8, pose: 0, flip: true });
const farArm = part('barmcopy4_1', -26.3, 40.8, { about: [-0.2, -13.7], scale, turn: 34, pose: 0 });
const farForearm = part('bhand_1', -44.59, 67.91, { about: [0.1, -16.6], scale, turn: 30, pose: 0 });
const farHand = part('bpaw_1', -60.94, 96.23, { about: wrist, scale, turn: 30, pose: 14 });

/** She stands with free arms: the near one before her body, the far one behind it. Each limb is glued to the one above. */
export const acting = figure(
  { ...head, nearHand, nearForearm, nearArm, body, farHand, farForearm, farArm },
  {
    ...onTheFace,
    nearHand: 'nearForearm',
    nearForearm: 'nearArm',
    nearArm: 'body',
    farHand: 'farForearm',
    farForearm: 'farArm',
    farArm: 'body',
  },
);

/** The same figure with some of her parts before all others, the foremost first. */
export function inFront(...names: (keyof typeof acting.parts)[]): typeof acting {
  const parts = [...names, ...Object.keys(acting.parts)].map((name) => [name, acting.parts[name as keyof typeof acting.parts]]);
  return figure(Object.fromEntries(parts) as typeof acting.parts, acting.glue);
}

/** Her elbows point down and behind her. */
const elbow = [1, 1, 0] as const;
const arms = {
  near: new Arm({ body, upperArm: nearArm, forearm: nearForearm, hand: nearHand, elbow }),
  far: new Arm({ body, upperArm: farArm, forearm: farForearm, hand: farHand, elbow }),
};

type ArmKeys<Side extends keyof typeof arms> = Record<`${Side}${'Arm' | 'Forearm' | 'Hand'}`, Keys>;

/** The keyframes of an arm, from those of its hand; fingers point down at turn 0, up at 180. */
export function reaching<Side extends keyof typeof arms>(side: Side, reaches: Reaches): ArmKeys<Side> {
  const { upperArm, forearm, hand } = arms[side].keyframes(reaches);
  return { [`${side}Arm`]: upperArm, [`${side}Forearm`]: forearm, [`${side}Hand`]: hand } as ArmKeys<Side>;
}

/** Her open hands before her chest, apart and together. */
export const clapping = {
  near: { apart: { to: [8, 78], turn: 155, pose: 16 }, together: { to: [-24, 72], turn: 165 } },
  far: { apart: { to: [-70, 70], turn: 150, pose: 5 }, together: { to: [-44, 72], turn: 185 } },
} as const;

/** Her mouth, in another pose. */
export const mouth = (pose: number, scale: Pair = [1.403, 1.232]) => ({
  lips: part('leaps34', -29, -6.5, { scale, flip: true, pose }),
});
