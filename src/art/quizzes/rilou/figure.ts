/** Rilou on her feet, turned to the viewer's left, where the cards lie: her rest pose, and her layers from whole poses. */
import { bone, type Change, figure, type Layer, type Pair, part, pictures, transformed } from '../../../library/index.ts';
import { glad } from '../../cast/rilou-side/looks.ts';
import {
  armBetween,
  type Elbows,
  type Face,
  type Hand,
  hand,
  handSize,
  handStills,
  head,
  neckAt,
  type Posture,
  piece,
  type Side,
  smooth,
} from '../../cast/rilou-side/rig.ts';
import { mapTrack, stretchedTo, type Track } from '../../shared/motions.ts';
import type { Cue } from '../../shared/voices.ts';
import { captionsFrom } from '../child/caption.ts';
import { saying } from './face.ts';

/** How she stands. Her hands go along with her body, so they are given as if it were at rest. */
export interface Pose extends Posture {
  /** how far she is off the ground */
  height?: number;
  /** degrees that her legs are swung forward */
  legs?: readonly [near: number, far: number];
  /** how far her face is turned from the cards (−1) to us (1) */
  facing?: number;
  /** how much larger her far hand is, held out to us */
  closer?: number;
}

const soles: Pair = [0, 251];
const hanging = { near: [49, 118, 2, handStills.resting], far: [-68, 114, 18, handStills.closed] } as const;
const elbows: Elbows = { near: [1, 1, 0.5], far: [-1, 1, 0.5] };

pictures({ rilouDress: ['rilou_dress', -82.5, -256.5, { scale: 0.5 }] });

/** She leans by a shear, so that her feet stay flat on the ground. */
const stance = ({ lean = 0, stretch = 1, height = 0 }: Pose): Change => ({
  y: soles[1] - height,
  scale: stretchedTo(stretch),
  skew: [-lean, 0],
});

const chest = piece('Symbol23_1', soles);

/** Where a point of her body is in a pose. */
const onHer = (pose: Pose, x: number, y: number) =>
  transformed(chest.at(soles[0], soles[1] - (pose.height ?? 0), stance(pose)).transform.matrix, { x, y });

/** Her body: one picture, or a dress and two legs if these move. */
function body(poses: Track<Pose>): Layer[] {
  const stances = mapTrack(poses, stance);
  if (!Object.values(poses).some(({ legs }) => legs)) return [bone('body', smooth(part('Symbol23_1', ...soles), stances))];
  const leg = (x: number, y: number) => part('rilou_leg', x, y, { scale: 0.71, about: [54, 20] });
  const swung = (which: 0 | 1) => mapTrack(poses, ({ legs }) => ({ turn: legs?.[which] ?? 0 }));
  const { dress, near, far } = figure(
    { dress: part('rilouDress', ...soles), near: leg(17.8, 153.5), far: leg(-17.7, 152.8) },
    { near: 'dress', far: 'dress' },
  ).smooth({ dress: stances, near: swung(0), far: swung(1) });
  return [bone('body', dress, near, far), near, far];
}

function arm(side: Side, poses: Track<Pose>) {
  const reach = (pose: Pose): Change => {
    const [x, y, turn, still = hanging[side][3]]: Hand = pose[side] ?? hanging[side];
    return { ...onHer(pose, x, y), turn, pose: still, scale: handSize * (side === 'far' ? (pose.closer ?? 1) : 1) };
  };
  const shrugged = (pose: Pose) =>
    stance({ ...pose, height: (pose.height ?? 0) + (pose.shoulders?.[side === 'near' ? 0 : 1] ?? 0) });
  // her hands are each other's mirror image
  const wrist = smooth(hand(hanging[side], side === 'near'), mapTrack(poses, reach));
  return armBetween(side, smooth(chest, mapTrack(poses, shrugged)), wrist, elbows);
}

/** Her layers, front to back, from her poses by frame. */
export function standing(poses: Track<Pose>, face: Face): Layer[] {
  const onHerNeck = (pose: Pose): Change => ({
    ...onHer(pose, neckAt[0] + 4 * (pose.facing ?? 0), neckAt[1] + (pose.duck ?? 0)),
    turn: pose.chin ?? 0,
  });
  const gaze = mapTrack(poses, ({ facing = 0 }) => ({ x: 4.5 * facing }));
  const { layers: headLayers, neck } = head(face, mapTrack(poses, onHerNeck), gaze);
  const [near, far] = [arm('near', poses), arm('far', poses)];
  const trunk = body(poses);
  return [near.hand, near.forearm, far.hand, far.forearm, near.upperArm, ...headLayers, ...trunk, neck, far.upperArm];
}

interface Saying extends Face {
  frames: number;
  says: Cue<'rilouInQuiz'>;
  caption: Layer;
  poses: Track<Pose>;
}

/** A short line: one gesture from rest to rest, one word, and its caption. */
export const speaks = ({ frames, says, caption, poses, ...face }: Saying) => ({
  frames,
  says,
  layers: [caption, standing({ 0: {}, ...poses, [frames - 1]: {} }, { eyes: glad, speech: saying(says), ...face })],
});

export const captioned = captionsFrom([-10, -180], 0.11, { x: 0, y: -275, scale: 1 });
