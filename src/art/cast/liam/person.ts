/** Liam on his feet, turned a little to the left. */
import { type ClipName, clip, part, pictures } from '../../../library/index.ts';
import type { Person } from '../rig/person.ts';
import { eyes } from './head.ts';

const arm = { shoulder: [20.5, -3], upper: 25, fore: 23, elbow: [1, 1, 0.5] } as const;

/** His hands point up and are drawn for the left side, so one that hangs is seen upside down. */
export const hangingHand = (name: ClipName) => part(name, 0, 0, { scale: [1, -1] });

/** A still of a mouth clip, in its place. */
export const mouthAt = (name: ClipName, pose: number) => part(name, 2.9, -27.4, { scale: 0.84, pose });

/** His face and ears, over which hair and features slide. */
clip('Boy_face_1', { layers: [part('_221', -59.5, -63.5, { scale: 0.446 }), part('_224', -58.2, 15.9, { scale: 0.446 })] });

/** A piece of his head, by its place in the whole picture. */
const piece = (id: '_222' | '_223', x: number, y: number) =>
  part(id, 10.6 + 0.808 * x, -65.7 + 0.808 * y, { scale: 0.446 * 0.808 });

export const liam = {
  middle: 4,
  pivot: [4, 109.8],
  turns: 0,
  neck: [5, -18],
  goes: [0, 2.5],
  axis: 8,
  arms: { left: arm, right: arm },
  pieces: {
    rightHand: hangingHand('Boy_pam_R_1'),
    leftHand: hangingHand('Boy_pam_R_1'),
    rightForearm: part('Boy_handl_1'),
    leftForearm: part('Boy_hand_1'),
    hair: { shows: piece('_222', -59.5, -63.5), middle: 10.6, depth: 1.5 },
    eyes: { middle: 4.7, depth: 3.5, sided: true },
    nose: { shows: piece('_223', -14.9, 34.2), middle: 3.5, depth: 5 },
    mouth: { middle: 2.9, depth: 3.5, sided: true },
    face: { shows: part('Boy_face_1', 10.6, -65.7, { scale: 0.808 }), middle: 10.6, depth: 0.5, sided: true },
    leftUpperArm: part('Boy_arm1'),
    rightUpperArm: part('Boy_arml'),
    body: part('Symbol43___', 4, 109.8),
  },
  things: { binoculars: { shows: part('binoa', 6.4, 11), on: 'neck', behind: 'face' } },
  eyes: { laughing: eyes('liamLaughingEyes') },
  mouths: { laughing: mouthAt('Mc_boy1lip', 3) },
  shapes: { relaxed: 0 },
  hands: { left: [34, 42.5, 4, 'relaxed'], right: [34, 42.5, 4, 'relaxed'] },
} satisfies Person;

pictures({ liamTrunk: ['liamJumper', -32.7, -140.8, { scale: 0.297 }] });

const leg = (id: 'liamLeftLeg' | 'liamRightLeg', turn: number) => part(id, 0, 0, { scale: 0.297, about: [50.5, 45.5], turn });

/** The same with legs of their own, which can kick. */
export const onLegs = <Him extends typeof liam>(him: Him) => ({
  ...him,
  legs: { hip: [12.5, 43.8], length: 66 } as const,
  pieces: {
    ...him.pieces,
    body: part('liamTrunk', 4, 109.8),
    leftLeg: leg('liamLeftLeg', 2),
    rightLeg: leg('liamRightLeg', -2),
  },
});
