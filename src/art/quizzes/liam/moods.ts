/** Liam waits, laughs and claps. Each clip goes round until he is sent on. */
import { bone, type Change, type ClipName, clip, figure, part } from '../../../library/index.ts';
import { mirrored } from '../../cast/liam/arms.ts';
import { eyes, mouth } from '../../cast/liam/head.ts';
import { clapping, handsInFront, holdingBelly, quick, twice } from '../../cast/liam/joy.ts';
import { acts, hand, stance } from '../../cast/liam/standing.ts';
import { radians } from '../../shared/geometry.ts';
import { loopWithLeadIn } from '../../shared/gestures.ts';
import { inTurn, mapTrack } from '../../shared/motions.ts';
import { looking } from './face.ts';

const behindHisBack = { 12: hand(-18, 35, -248) };

const { leftHand, leftForearm, rightHand, rightForearm, ...inFront } = acts({
  eyes: {
    0: looking('Boy_eyenfront'),
    4: looking('liamSidewaysEyes'),
    183: looking('liamEagerEyes'),
    223: looking('liamSidewaysEyes'),
  },
  gaze: { 12: [-3, 0], 179: [-3, 0], 189: [1.5, 0], 221: [1.5, 0], 234: [-3, 0] },
  face: { ...inTurn(-16, 7, 28, { turn: -2 }, { turn: -5 }), 191: { turn: 5 }, 220: { turn: 6 }, 234: { turn: -2 } },
  body: {
    ...inTurn(-16, 7, 28, stance(-2), stance(-2.6, 1.016)),
    200: stance(0.3, 1.016),
    220: stance(0),
    234: stance(-2),
  },
  left: { keys: behindHisBack },
  right: { keys: mirrored(behindHisBack) },
});

/**
 * His hands behind his back, he watches the middle of the stage, and no one card; now and then he looks round at the player.
 * A round is as long as three of his blinks.
 */
loopWithLeadIn('liamWatching', 235, 12, [inFront, leftForearm, rightForearm, leftHand, rightHand]);

/** He shakes with laughter down to his knees. */
clip('Mc_Liamlaugh_withoutbino_01', {
  frames: 13,
  layers: acts({ ...holdingBelly, body: twice(stance(0.5, 0.965), stance(1.5, 1.015)) }),
});

/** How far apart his hands are on each frame of a clap. */
const apart = { ...[1, 0.97, 0.86, 0.66, 0.4, 0.14, 0, 0, 0.2, 0.5, 0.78, 0.94, 1] };
const forearmSeen = 0.85;

const end = ({ x, y, turn }: Record<'x' | 'y' | 'turn', number>, length: number) => ({
  x: x - length * Math.sin(radians(turn)),
  y: y + length * Math.cos(radians(turn)),
});

/** His arm on our left. The elbow stays low, and the forearm swings about it where we see it, not towards us. */
const swings = mapTrack(apart, (amount) => {
  const upperArm = { x: -16.5, y: -3, turn: 6 + 20 * amount };
  const forearm = { ...end(upperArm, 25), turn: 243 - 100 * amount };
  return { upperArm, forearm, wrist: { ...end(forearm, 23 * forearmSeen), turn: 8 - 42 * amount } };
});
const keysOf = (limb: 'upperArm' | 'forearm' | 'wrist') => mapTrack(swings, (swing) => swing[limb]);

const bobbing = quick<Change, Change>(stance(0, 0.97), stance(0, 1.025));
const forearm = (name: ClipName) => part(name, 0, 0, { scale: [1, forearmSeen] });
const { body: _, ...arms } = figure(
  {
    leftForearm: forearm('Boy_handcopy'),
    rightForearm: forearm('Boy_handl'),
    leftUpperArm: part('Boy_arm1copy3'),
    rightUpperArm: part('Boy_armlcopy3'),
    body: part('Symbol43____1', 4, 109.8),
  },
  { leftForearm: 'body', rightForearm: 'body', leftUpperArm: 'body', rightUpperArm: 'body' },
).smooth({
  leftForearm: keysOf('forearm'),
  rightForearm: mirrored(keysOf('forearm')),
  leftUpperArm: keysOf('upperArm'),
  rightUpperArm: mirrored(keysOf('upperArm')),
  body: bobbing,
});
for (const [name, limb] of Object.entries(arms)) bone(name, limb);

/** He bobs up as his hands meet. */
clip('Mc_Liamclap_02', {
  frames: 13,
  layers: handsInFront({
    ...acts({
      ...clapping,
      eyes: eyes('liamEagerEyes'),
      mouth: mouth('laughing'),
      body: bobbing,
      left: { ...clapping.left, keys: keysOf('wrist') },
      right: { ...clapping.right, keys: mirrored(keysOf('wrist')) },
    }),
    ...arms,
  }),
});
