/** How Liam laughs and claps, seated or standing: loops of 13 frames. */
import { type Layer, part } from '../../../library/index.ts';
import { inTurn, thereAndBack } from '../../shared/motions.ts';
import { mirrored, palm } from './arms.ts';
import { eyes, mouth } from './head.ts';
import type { Acting } from './poses.ts';

/** Hands that he holds up before his chest hide his cuffs. */
export const handsInFront = ({ leftHand, rightHand, ...behind }: Record<'leftHand' | 'rightHand', Layer>) => [
  leftHand,
  rightHand,
  behind,
];

export const quick = thereAndBack(0, 6, 12);

/** Two bounces a pass. */
export const twice = <const Down, const Up>(down: Down, up: Up) => ({ 0: down, ...inTurn(0, 4, 3, up, down) });

const onBelly = twice({ x: -20, y: 33, turn: -250 }, { x: -20, y: 28, turn: -256 });
const shaking = twice([0, 0], [0, -3]);

/** He holds his belly and shakes. */
export const holdingBelly: Acting = {
  eyes: eyes('liamLaughingEyes'),
  mouth: mouth('laughing'),
  face: quick({ y: -17, turn: 3 }, { y: -19, turn: 9 }),
  body: twice({ scale: [1.01, 0.975], skew: [1, 0] }, { scale: [1, 1.02], skew: [2, 0] }),
  left: { keys: onBelly, shoulder: shaking },
  right: { keys: mirrored(onBelly), shoulder: shaking },
};

const [apart, together] = [
  { x: -38, y: 13, turn: -30 },
  { x: -1.5, y: 18, turn: 8 },
];
const clap = {
  ...quick(apart, together),
  2: { x: -35, y: 16, turn: -32 },
  4: { x: -19, y: 21, turn: -18 },
  7: together,
  9: { x: -19, y: 21, turn: -8 },
};
const flat = (edgeOn = palm('edgeOn'), open = palm('open')) => ({ 0: open, 4: edgeOn, 10: open });

/** He claps: his hands fly wide open, and meet at frame 6. */
export const clapping: Acting = {
  mouth: mouth('open'),
  face: quick({ turn: 0.5 }, { turn: 4 }),
  body: quick({ scale: [1, 1.025] }, { scale: [1, 0.99] }),
  left: { keys: clap, tucked: true, shows: flat(), arm: ['Boy_arm1copy3', 'Boy_handcopy'] },
  right: {
    keys: mirrored(clap),
    tucked: true,
    shows: flat(part('Boy_pam_Rcopy2', 0, 0, { pose: 0 })),
    arm: ['Boy_armlcopy3', 'Boy_handl'],
  },
};
