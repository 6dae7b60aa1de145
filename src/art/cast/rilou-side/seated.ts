/**
 * Rilou on the rug, her legs stretched out, turned to the viewer's left: her rest pose, and `seated`, which makes her layers
 * from whole poses. She has the measures of her standing figure; her neck is at 0, 15.
 */
import {
  type Change,
  type ClipName,
  figure,
  gone,
  type Keyframe,
  type Keys,
  type Layer,
  type Pair,
  type Part,
  part,
  pictures,
  transformed,
} from '../../../library/index.ts';
import { Arm } from '../../shared/arm.ts';
import type { EyeName } from './features.ts';
import { eyes } from './head.ts';

pictures({
  /** all of her below the head: without arms, with her hands in her lap, and holding her clay turtle */
  Symbol21_1: ['_107', -145, -10, { scale: 0.5 }],
  Symbol3copy5: ['_106', -145, -10, { scale: 0.5 }],
  Symbol1_1: ['_105', -145, -10, { scale: 0.5 }],
  /** the same in pieces, for bending: chest, skirt over her lap, skirt behind her */
  ID: ['_122', -55, -10, { scale: 0.5 }],
  Baby34sittingDress: ['_120', -90, 100, { scale: 0.5 }],
  bclbodycopy: ['_121', -55, 85, { scale: 0.5 }],
});

/** A hand: where its wrist is, how it is turned (fingers down at 0, forward at 90, up at 180), and which of its stills it shows. */
export type Hand = readonly [x: number, y: number, turn: number, still?: number];

/** How she sits. Whatever a pose leaves out is at rest. */
export interface Pose {
  /** degrees that she leans forward */
  lean?: number;
  /** her height */
  stretch?: number;
  /** degrees that her chin is raised */
  chin?: number;
  /** how far her head sinks between her shoulders */
  duck?: number;
  near?: Hand;
  far?: Hand;
  /** what she holds */
  thing?: Change;
  /** only while she bends: how far she has shuffled towards her feet */
  shuffle?: Pair;
}

export type Eyes = readonly [far: EyeName, near: EyeName];
type ByFrame<Value> = Readonly<Record<number, Value>>;

/** Her face and what else a clip shows. */
export interface Acting {
  /** one pair that blinks by itself, or a pair from each frame on, changed behind a blink */
  eyes?: Eyes | ByFrame<Eyes | 'shut'>;
  /** a still of her mouth, or one from each frame on */
  mouth?: number | ByFrame<number>;
  /** the mouth that speaks, and the frames on which each sound of her voice begins and is over */
  speech?: readonly [mouth: ClipName, sounds: readonly Pair[]];
  /** her arms are drawn into the first two; the last is in pieces */
  body?: 'Symbol3copy5' | 'Symbol1_1' | 'Symbol21_1' | 'ID';
  /** what she holds: behind her near hand, and before the other one unless both hands grip it */
  thing?: Part;
  gripped?: boolean;
  /** her far forearm comes before her body */
  across?: boolean;
  /** more keyframes of that thing */
  thingKeys?: Keys;
  /** other parts for her head, and something more on her face */
  head?: Partial<Record<'mark' | 'lips' | 'face', Part>>;
}

export const idleEyes: Eyes = ['Eyebkink001_1', 'Eyeblink002_1'];

const NECK: Pair = [0, 15];
const HIP: Pair = [5, 128];
const SEAT: Pair = [5, 160];
/** In the clip of her hands. */
const WRIST: Pair = [-2.5, -10.4];
const RESTING_HAND = 7;
const inHerLap = { near: [14, 101, 62], far: [-63, 96, 28] } as const;

/** The frames of her eye clips on which the lids stand so. */
const LIDS = { open: 0, half: 4, shut: 7 };
/** The frame on which her speaking mouths open. */
const OPENING = 4;

export const mouthOf = (name: ClipName, pose?: number): Part =>
  part(name, -29, -6.5, { scale: [1.336, 1.173], flip: true, pose });
export const faceOf = (name: ClipName): Part => part(name, ...NECK, { about: [4.68, 71.9], scale: [1.56, 1.52] });
const hair = part('bhair03', -4.4, -84.3, { scale: 1.17, flip: true });

/** A piece of her body, as it is drawn, that turns about a point. */
const piece = (name: ClipName, pivot: Pair): Part => part(name, ...pivot, { about: pivot });
const hand = ([x, y, turn]: Hand): Part => part('bpaw', x, y, { about: WRIST, scale: 1.2, turn, flip: true, pose: RESTING_HAND });

/** The length of her upper arms, and of her forearms. */
const BONE = 32.7;

/** An arm, rigged as it hangs straight down. */
function arm(upperArm: Part, elbow: readonly [right: number, down: number, near: number]): Arm {
  const { x, y } = upperArm.transform;
  const forearm = part('bhand', x, y + BONE, { about: [0.1, -16.2], scale: 1.076, pose: 1 });
  return new Arm({ body: piece('Symbol21_1', SEAT), upperArm, forearm, hand: hand([x, y + 2 * BONE, 0]), elbow });
}

const arms = {
  near: arm(part('barmcopy', 30.5, 40.8, { about: [1.8, -13.1], scale: 1.076 }), [0.7, 1, 0.5]),
  far: arm(part('barmcopy4', -30, 40.8, { about: [-0.2, -13.7], scale: 1.076 }), [-0.1, 1, 0.4]),
};

const byFrame = <From, To>(values: ByFrame<From>, convert: (value: From) => To): Record<number, To> =>
  Object.fromEntries(Object.entries(values).map(([frame, value]) => [frame, convert(value)]));

/** A part of her face with its keyframes. */
type Feature = readonly [part: Part, keys: Keys];

function looking(looks: NonNullable<Acting['eyes']>): Feature[] {
  if (Array.isArray(looks)) return Object.values(eyes(...(looks as unknown as Eyes))).map((eye) => [eye, {}]);
  const frames = Object.keys(looks).map(Number);
  return frames.flatMap((from, index) => {
    const look = (looks as ByFrame<Eyes | 'shut'>)[from] as Eyes | 'shut';
    const until = frames[index + 1];
    if (look === 'shut') {
      const shut = Object.values(eyes(...idleEyes, { pose: LIDS.shut }));
      return shut.map((eye): Feature => [eye.on([from, (until ?? from) - 1]), {}]);
    }
    const opens = from > 0 && {
      0: gone,
      [from]: { pose: LIDS.shut },
      [from + 1]: { pose: LIDS.half },
      [from + 2]: { pose: LIDS.open },
    };
    const shuts = until && { [until - 2]: { pose: LIDS.half }, [until - 1]: { pose: LIDS.shut }, [until]: gone };
    const pair = eyes(...look, { pose: LIDS.open });
    return Object.values(pair).map((eye): Feature => [eye, { ...opens, ...shuts } as Keys]);
  });
}

/** The keyframes of a mouth that speaks, which is there only while her voice is heard. */
export function voiced(sounds: readonly Pair[]): Keys {
  const keys: Record<number, Keyframe> = { 0: gone };
  for (const [from, until] of sounds) Object.assign(keys, { [from]: { inStep: OPENING }, [until]: gone });
  return keys;
}

function mouths({ mouth = 0, speech, head }: Acting): Feature[] {
  if (head?.lips) return [[head.lips, {}]];
  const stills = byFrame(typeof mouth === 'number' ? { 0: mouth } : mouth, (pose): Keyframe => ({ pose }));
  if (!speech) return [[mouthOf('leaps34_1', 0), stills]];
  const [speaking, sounds] = speech;
  const silent: Record<number, Keyframe> = { ...stills };
  for (const [from, until] of sounds) Object.assign(silent, { [from]: gone, [until]: stills[until] ?? {} });
  return [
    [mouthOf('leaps34_1', 0), silent],
    [mouthOf(speaking), voiced(sounds)],
  ];
}

/** Her layers, front to back, from her poses by frame. */
export function seated(poses: ByFrame<Pose>, acting: Acting = {}): Layer[] {
  const { body: name = 'Symbol21_1', thing, head = {} } = acting;
  const bends = name === 'ID';
  const pivot = bends ? HIP : SEAT;
  const body = piece(name, pivot);
  const from = ([x, y]: Pair, { shuffle: [right, down] = [0, 0] }: Pose) => ({ x: x + right, y: y + down });
  // in one piece she leans by a shear, so that her legs stay on the rug
  const bent = (pose: Pose): Part => {
    const { lean = 0, stretch = 1 } = pose;
    const { x, y } = from(pivot, pose);
    return body.at(x, y, { scale: [1, stretch], skew: [-lean, bends ? -lean : 0] });
  };
  const onHerNeck = (pose: Pose): Change => {
    const { x, y } = transformed(bent(pose).transform.matrix, { x: NECK[0], y: NECK[1] });
    return { x, y: y + (pose.duck ?? 0), turn: pose.chin ?? 0 };
  };
  const reach = (side: 'near' | 'far') => (pose: Pose) => {
    const [x, y, turn, still = RESTING_HAND] = pose[side] ?? inHerLap[side];
    return { ...(pose[side] ? { x, y } : from([x, y], pose)), turn, pose: still };
  };

  const features: Feature[] = [...looking(acting.eyes ?? idleEyes), [hair, {}], ...mouths(acting)];
  if (head.mark) features.push([head.mark, {}]);
  const onTheFace = <Value>(value: (feature: Feature) => Value) => Object.fromEntries(features.map(value).entries());
  const headLayers = figure<Record<string, Part>>(
    { ...onTheFace(([feature]) => feature), face: head.face ?? faceOf('baby_face') },
    onTheFace(() => 'face'),
  ).smooth({ ...onTheFace(([, keys]) => keys), face: byFrame(poses, onHerNeck) });

  const smooth = (one: Part, keys: Keys): Layer => figure({ one }).smooth({ one: keys }).one;
  const trunk = smooth(body, byFrame(poses, bent));
  if (name === 'Symbol3copy5' || name === 'Symbol1_1') return [...Object.values(headLayers), trunk];

  const [near, far] = (['near', 'far'] as const).map((side) => {
    const wrist = smooth(hand(inHerLap[side]), byFrame(poses, reach(side)));
    return { hand: wrist, ...arms[side].following(wrist, trunk) };
  }) as [Limbs, Limbs];
  const held = thing ? [smooth(thing, { ...byFrame(poses, (pose) => pose.thing ?? {}), ...acting.thingKeys })] : [];
  const below = (one: Part, lean: number) =>
    smooth(
      one,
      byFrame(poses, (pose) => ({ ...from(SEAT, pose), skew: [-lean * (pose.lean ?? 0), 0] })),
    );
  return [
    near.hand,
    near.forearm,
    ...(acting.gripped ? [far.hand, ...held] : [...held, far.hand]),
    ...(acting.across ? [far.forearm] : []),
    ...Object.values(headLayers),
    near.upperArm,
    ...(bends
      ? [
          below(piece('Baby34sittingDress', SEAT), 0.2),
          trunk,
          below(piece('bclbodycopy', SEAT), 0.4),
          part('_123', -145, 100, { scale: 0.5 }),
        ]
      : [trunk]),
    ...(acting.across ? [] : [far.forearm]),
    far.upperArm,
  ];
}

type Limbs = Record<'hand' | 'upperArm' | 'forearm', Layer>;
