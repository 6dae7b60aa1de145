/**
 * Rilou on the rug, her legs stretched out, turned to the viewer's left: her rest pose, and `seated`, which makes her layers
 * from whole poses. She has the measures of her standing figure; her collar is at 0, 15.
 */
import {
  bone,
  type Change,
  type ClipName,
  endBone,
  figure,
  type Keys,
  type Layer,
  type Pair,
  type Part,
  part,
  pictures,
  shape,
  transformed,
} from '../../../library/index.ts';
import { Arm } from '../../shared/arm.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import { type Expression, type Feature, features } from './expression.ts';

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
type Hand = readonly [x: number, y: number, turn: number, still?: number];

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
  /** how far her shoulders are drawn up */
  shoulders?: readonly [near: number, far: number];
  near?: Hand;
  far?: Hand;
  /** what she holds */
  thing?: Change;
  /** only while she bends: how far she has shuffled towards her feet */
  shuffle?: Pair;
}

/** Her face, and what else a clip shows. */
export interface Acting extends Expression {
  /** her arms are drawn into the first two; the last is in pieces */
  body?: 'Symbol3copy5' | 'Symbol1_1' | 'Symbol21_1' | 'ID';
  /** what she holds, and how many of her hands are before it: the near one, unless more or fewer are given */
  thing?: Part;
  handsBefore?: 0 | 1 | 2;
  /** her far forearm comes before her body */
  across?: boolean;
  /** more keyframes of that thing */
  thingKeys?: Keys;
  /** another clip for her face, and something more on it */
  face?: ClipName;
  mark?: Part;
}

/** Her head turns about the foot of her neck. */
const NECK: Pair = [0, 30];
const HIP: Pair = [5, 128];
const SEAT: Pair = [5, 160];
/** In the clip of her hands. */
const WRIST: Pair = [-2.5, -10.4];
const RESTING_HAND = 7;
const inHerLap = { near: [20, 110, 66], far: [-62, 104, 26] } as const;

const hair = part('bhair03', -4.4, -84.3, { scale: 1.17, flip: true });

/** A piece of her body, as it is drawn, that turns about a point. */
const piece = (name: ClipName, pivot: Pair): Part => part(name, ...pivot, { about: pivot });
const hand = ([x, y, turn]: Hand): Part =>
  part('bpaw', x, y, { about: WRIST, scale: 1.85, turn, flip: true, pose: RESTING_HAND });

/** The length of her upper arms, and of her forearms. */
const BONE = 41;
/** She is seen small, so her arms are plumper than at home. */
const PLUMP: Pair = [1.5, 1.35];

/** An arm, rigged as it hangs straight down. */
function arm(upperArm: Part, elbow: readonly [right: number, down: number, near: number]): Arm {
  const { x, y } = upperArm.transform;
  const forearm = part('bhand', x, y + BONE, { about: [0.1, -16.2], scale: PLUMP, pose: 1 });
  return new Arm({ body: piece('Symbol21_1', SEAT), upperArm, forearm, hand: hand([x, y + 2 * BONE, 0]), elbow });
}

const arms = {
  near: arm(part('barmcopy', 32, 42, { about: [1.8, -13.1], scale: PLUMP }), [0.7, 1, 0.9]),
  far: arm(part('barmcopy4', -34, 42, { about: [-0.2, -13.7], scale: PLUMP }), [-0.25, 1, 0.7]),
};

/** Her head, front to back, and her neck: everything is glued to her face. */
function head({ face: skin = 'baby_face', mark, ...expression }: Acting, keys: Keys): { layers: Layer[]; neck: Layer } {
  const list: Feature[] = [...features(expression, hair), ...(mark ? [[mark, {}] as const] : [])];
  const each = <Value>(value: (feature: Feature) => Value) => Object.fromEntries(list.map(value).entries());
  const parts = {
    ...each(([feature]) => feature),
    face: part(skin, ...NECK, { about: [4.68, 81.8], scale: [1.56, 1.52] }),
    neck: shape('M-22 4h42v20a21 21 0 0 1-42 0Z', '#EFA08A'),
  };
  const glued = figure<Record<string, Part>>(parts, { ...each(() => 'face'), neck: 'face' });
  const { face, neck, ...onFace } = glued.smooth({ ...each(([, own]) => own), face: keys }) as Record<'face' | 'neck', Layer>;
  return { layers: [...Object.values<Layer>(onFace), bone('head', face, onFace, neck)], neck };
}

const smooth = (one: Part, keys: Keys): Layer => figure({ one }).smooth({ one: keys }).one;

/** Her layers, front to back, from her poses by frame. */
export function seated(poses: Track<Pose>, acting: Acting = {}): Layer[] {
  const { body: name = 'Symbol21_1', thing, handsBefore = 1 } = acting;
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
    // bent over, she draws her head in, so that her chin stays before her chest
    const drawnIn = bends ? Math.max(0, pose.lean ?? 0) : 0;
    return { x: x + 0.3 * drawnIn, y: y + 0.16 * drawnIn + (pose.duck ?? 0), turn: pose.chin ?? 0 };
  };
  const reach = (side: 'near' | 'far') => (pose: Pose) => {
    const [x, y, turn, still = RESTING_HAND] = pose[side] ?? inHerLap[side];
    return { ...(pose[side] ? { x, y } : from([x, y], pose)), turn, pose: still };
  };

  const { layers: headLayers, neck } = head(acting, mapTrack(poses, onHerNeck));
  const trunk = bone('body', smooth(body, mapTrack(poses, bent)));
  if (name === 'Symbol3copy5' || name === 'Symbol1_1') return [...headLayers, trunk, neck];

  const limbs = (side: 'near' | 'far') => {
    const wrist = smooth(hand(inHerLap[side]), mapTrack(poses, reach(side)));
    const shrugged = (pose: Pose) => bent(pose).by(0, -(pose.shoulders?.[side === 'near' ? 0 : 1] ?? 0));
    const { upperArm, forearm } = arms[side].following(wrist, smooth(body, mapTrack(poses, shrugged)));
    return {
      hand: endBone(`${side}Hand`, wrist),
      forearm: bone(`${side}Forearm`, forearm),
      upperArm: bone(`${side}UpperArm`, upperArm),
    };
  };
  const [near, far] = [limbs('near'), limbs('far')];
  const handled = Object.entries(poses).flatMap(([frame, pose]) => (pose.thing ? [[frame, pose.thing]] : []));
  const held = thing ? [bone('held', smooth(thing, { ...Object.fromEntries(handled), ...acting.thingKeys }))] : [];
  /** A piece of her skirt, which takes on some of her lean. */
  const skirt = (cloth: ClipName, share: number) =>
    smooth(
      piece(cloth, SEAT),
      mapTrack(poses, (pose) => ({ ...from(SEAT, pose), skew: [-share * (pose.lean ?? 0), 0] })),
    );
  return [
    ...[[near.hand, near.forearm], [far.hand]].toSpliced(handsBefore, 0, held).flat(),
    ...(acting.across ? [far.forearm] : []),
    near.upperArm,
    ...headLayers,
    ...(bends ? [skirt('Baby34sittingDress', 0.2), trunk, skirt('bclbodycopy', 0.4)] : [trunk]),
    ...(acting.across ? [] : [far.forearm]),
    neck,
    far.upperArm,
    ...(bends ? [part('_123', -145, 100, { scale: 0.5 })] : []),
  ];
}
