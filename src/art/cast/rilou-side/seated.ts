/**
 * Rilou on the rug, her legs stretched out, turned to the viewer's left: her rest pose, and `seated`, which makes her layers
 * from whole poses. She has the measures of her standing figure; her collar is at 0, 15.
 */
import {
  bone,
  type Change,
  type ClipName,
  type Keys,
  type Layer,
  type Pair,
  type Part,
  part,
  pictures,
  transformed,
} from '../../../library/index.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import { armBetween, type Elbows, type Face, hand, handStills, head, neckAt, type Posture, piece, smooth } from './rig.ts';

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

/** How she sits. Whatever a pose leaves out is at rest. */
export interface Pose extends Posture {
  /** what she holds */
  thing?: Change;
  /** only while she bends: how far she has shuffled towards her feet */
  shuffle?: Pair;
}

/** Her face, and what else a clip shows. */
export interface Acting extends Face {
  /** her arms are drawn into the first two; the last is in pieces */
  body?: 'Symbol3copy5' | 'Symbol1_1' | 'Symbol21_1' | 'ID';
  /** what she holds, and how many of her hands are before it: the near one, unless more or fewer are given */
  thing?: Part;
  handsBefore?: 0 | 1 | 2;
  /** her far forearm comes before her body */
  across?: boolean;
  /** more keyframes of that thing */
  thingKeys?: Keys;
}

const hip: Pair = [5, 128];
const seat: Pair = [5, 160];
const inHerLap = { near: [20, 110, 66], far: [-62, 104, 26] } as const;
const elbows: Elbows = { near: [0.7, 1, 0.9], far: [-0.25, 1, 0.7] };

/** Her layers, front to back, from her poses by frame. */
export function seated(poses: Track<Pose>, acting: Acting = {}): Layer[] {
  const { body: name = 'Symbol21_1', thing, handsBefore = 1 } = acting;
  const bends = name === 'ID';
  const pivot = bends ? hip : seat;
  const body = piece(name, pivot);
  const from = ([x, y]: Pair, { shuffle: [right, down] = [0, 0] }: Pose) => ({ x: x + right, y: y + down });
  // in one piece she leans by a shear, so that her legs stay on the rug
  const bent = (pose: Pose): Part => {
    const { lean = 0, stretch = 1 } = pose;
    const { x, y } = from(pivot, pose);
    return body.at(x, y, { scale: [1, stretch], skew: [-lean, bends ? -lean : 0] });
  };
  const onHerNeck = (pose: Pose): Change => {
    const { x, y } = transformed(bent(pose).transform.matrix, { x: neckAt[0], y: neckAt[1] });
    // bent over, she draws her head in, so that her chin stays before her chest
    const drawnIn = bends ? Math.max(0, pose.lean ?? 0) : 0;
    return { x: x + 0.3 * drawnIn, y: y + 0.16 * drawnIn + (pose.duck ?? 0), turn: pose.chin ?? 0 };
  };
  const reach = (side: 'near' | 'far') => (pose: Pose) => {
    const [x, y, turn, still = handStills.resting] = pose[side] ?? inHerLap[side];
    return { ...(pose[side] ? { x, y } : from([x, y], pose)), turn, pose: still };
  };

  const { layers: headLayers, neck } = head(acting, mapTrack(poses, onHerNeck));
  const trunk = bone('body', smooth(body, mapTrack(poses, bent)));
  if (name === 'Symbol3copy5' || name === 'Symbol1_1') return [...headLayers, trunk, neck];

  const limbs = (side: 'near' | 'far') => {
    const wrist = smooth(hand(inHerLap[side]), mapTrack(poses, reach(side)));
    const shrugged = (pose: Pose) => bent(pose).by(0, -(pose.shoulders?.[side === 'near' ? 0 : 1] ?? 0));
    return armBetween(side, smooth(body, mapTrack(poses, shrugged)), wrist, elbows);
  };
  const [near, far] = [limbs('near'), limbs('far')];
  const handled = Object.entries(poses).flatMap(([frame, pose]) => (pose.thing ? [[frame, pose.thing]] : []));
  const held = thing ? [bone('held', smooth(thing, { ...Object.fromEntries(handled), ...acting.thingKeys }))] : [];
  /** A piece of her skirt, which takes on some of her lean. */
  const skirt = (cloth: ClipName, share: number) =>
    smooth(
      piece(cloth, seat),
      mapTrack(poses, (pose) => ({ ...from(seat, pose), skew: [-share * (pose.lean ?? 0), 0] })),
    );
  const hands = [[near.hand, near.forearm], [far.hand]];
  return [
    ...[...hands.slice(0, handsBefore), held, ...hands.slice(handsBefore)].flat(),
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
