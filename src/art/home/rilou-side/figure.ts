/** Rilou seen from the side: how she stands, and how her arms bend. Her clips at the door and at the back table are changes from this. */
import { type Change, figure, type Keys, type Part, type PartOptions, part, rest, type still } from '../../../library/index.ts';

type Point = readonly [x: number, y: number];

const head = {
  farEye: part('Eyebkink001', -63.2, -50.2, { about: [5, 0.2], scale: 0.917 }),
  nearEye: part('Eyeblink002', 12, -50.2, { about: [1.8, 0.5], scale: 0.9, flip: true }),
  hair: part('bhair03_1', -4.4, -84.3, { scale: 1.17, flip: true }),
  lips: part('leaps34', -29, -6.5, { scale: [1.336, 1.173], flip: true, pose: 0 }),
  face: part('baby_face_1', -7.3, -94.3, { scale: [1.56, 1.52] }),
};
const onTheFace = { farEye: 'face', nearEye: 'face', hair: 'face', lips: 'face' } as const;

/** Where her clips stand in the clip that the room places. */
export const BODY: Point = [-2.4, -55.2];
const FEET: Point = [0, 251];

/** She stands with her arms down; arms and body are one picture. */
export const standing = figure({ ...head, body: part('Symbol22', ...FEET) }, onTheFace);

/** From joint to joint of an arm, and the wrist in the clip of her hands. */
const UPPER_ARM = 32.7;
const FOREARM = 32.7;
const WRIST: Point = [-2.5, -10.4];

interface Joints {
  /** degrees, clockwise: the arm from hanging, the forearm from the arm, the hand from the forearm */
  arm: number;
  elbow: number;
  wrist: number;
}

const below = ([x, y]: Point, length: number, turn: number): Point => {
  const angle = (turn * Math.PI) / 180;
  return [x - length * Math.sin(angle), y + length * Math.cos(angle)];
};

function arm(upper: Part, shoulder: Point, forearm: Part, hand: Part, { arm: turn, elbow, wrist }: Joints): [Part, Part, Part] {
  const bend = below(shoulder, UPPER_ARM, turn);
  return [
    upper.at(...shoulder, { turn, scale: 1.076 }),
    forearm.at(...bend, { turn: turn + elbow, scale: 1.076 }),
    hand.at(...below(bend, FOREARM, turn + elbow), { turn: turn + elbow + wrist, scale: 1.076 }),
  ];
}

const atRest = { near: { arm: -20, elbow: 12, wrist: 0 }, far: { arm: 34, elbow: -4, wrist: 0 } } satisfies Record<
  string,
  Joints
>;

const [nearArm, nearForearm, nearHand] = arm(
  part('barmcopy_1', 0, 0, { about: [1.8, -13.1] }),
  [30.5, 40.8],
  part('bhand_1', 0, 0, { about: [0.1, -16.2], pose: 3 }),
  part('bpaw_1', 0, 0, { about: WRIST, pose: 0, flip: true }),
  atRest.near,
);
const [farArm, farForearm, farHand] = arm(
  part('barmcopy4_1', 0, 0, { about: [-0.2, -13.7], pose: 0 }),
  [-26.3, 40.8],
  part('bhand_1', 0, 0, { about: [0.1, -16.6], pose: 0 }),
  part('bpaw_1', 0, 0, { about: WRIST, pose: 14 }),
  atRest.far,
);

/** She stands with free arms: the near one before her body, the far one behind it. Each half of an arm rides on the one above. */
export const acting = figure(
  { ...head, nearHand, nearForearm, nearArm, body: part('Symbol23', ...FEET), farHand, farForearm, farArm },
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

const shoulders = { near: nearArm, far: farArm } as const;

/** Where a hand goes: its wrist, how it is turned (fingers down at 0, up at 180), and its pose. */
type Reach = { to: Point; turn: number; hand?: number; elbow?: 'forward' } & Pick<Change, 'ease'>;
type ArmKeys<Side extends 'near' | 'far'> = Record<`${Side}Arm` | `${Side}Forearm` | `${Side}Hand`, Keys>;

/** The same direction, as close to the turn before as it can be told. */
const nearest = (turn: number, before: number): number => turn - 360 * Math.round((turn - before) / 360);

/** The turns of both halves of an arm whose wrist is there. Her elbows point down and behind her, unless told otherwise. */
function joints(side: 'near' | 'far', { to, turn, elbow }: Reach, before: Joints): Joints {
  const shoulder = shoulders[side].transform;
  const [x, y] = [to[0] - shoulder.x, to[1] - shoulder.y];
  const distance = Math.min(Math.hypot(x, y), UPPER_ARM + FOREARM);
  const degrees = (angle: number): number => (angle * 180) / Math.PI;
  const corner = degrees(Math.acos((distance ** 2 + UPPER_ARM ** 2 - FOREARM ** 2) / (2 * distance * UPPER_ARM)));
  const way = elbow === 'forward' ? 1 : -1;
  const upper = nearest(degrees(Math.atan2(-x, y)) + way * corner, before.arm);
  const bend = -way * 2 * corner;
  return { arm: upper, elbow: bend, wrist: nearest(turn - upper - bend, before.wrist) };
}

/** Lets an arm follow its hand, from key to key. */
export function reaching<Side extends 'near' | 'far'>(
  side: Side,
  reaches: Readonly<Record<number, Reach | typeof rest | typeof still>>,
): ArmKeys<Side> {
  const start = atRest[side];
  const keys: Record<'arm' | 'forearm' | 'hand', Record<number, Keys[number]>> = { arm: {}, forearm: {}, hand: {} };
  let now: Joints = start;
  for (const [text, reach] of Object.entries(reaches)) {
    const frame = Number(text);
    if (typeof reach !== 'object') {
      if (reach === rest) now = start;
      for (const one of Object.values(keys)) one[frame] = reach;
      continue;
    }
    now = joints(side, reach, now);
    const ease = reach.ease !== undefined && { ease: reach.ease };
    keys.arm[frame] = { turn: now.arm, ...ease };
    keys.forearm[frame] = { turn: start.arm + now.elbow, ...ease };
    keys.hand[frame] = {
      turn: start.arm + start.elbow + now.wrist,
      ...ease,
      ...(reach.hand !== undefined && { pose: reach.hand }),
    };
  }
  return { [`${side}Arm`]: keys.arm, [`${side}Forearm`]: keys.forearm, [`${side}Hand`]: keys.hand } as ArmKeys<Side>;
}

/** Her open hands before her chest, apart and together. */
export const clapping = {
  near: { apart: { to: [8, 78], turn: 155, hand: 16 }, together: { to: [-24, 72], turn: 165 } },
  far: { apart: { to: [-70, 70], turn: 150, hand: 5 }, together: { to: [-44, 72], turn: 185 } },
} as const;

type EyeName = Extract<Parameters<typeof part>[0], `Eyeb${string}`>;

/** Her eyes, with another look. */
export const eyes = (farEye: EyeName, nearEye: EyeName, placement: PartOptions = {}) => ({
  farEye: part(farEye, -63.2, -50.2, { about: [5, 0.2], scale: 0.917, ...placement }),
  nearEye: part(nearEye, 12, -50.2, { about: [1.8, 0.5], scale: 0.9, flip: true, ...placement }),
});
/** Her mouth, in another pose. */
export const mouth = (pose: number, scale: readonly [number, number] = [1.403, 1.232]) => ({
  lips: part('leaps34', -29, -6.5, { scale, flip: true, pose }),
});
