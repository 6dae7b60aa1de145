/** Jas on her feet, turned a little to the left. */
import { type ClipName, clip, part, pictures } from '../../../library/index.ts';
import { softLips } from '../../shared/concern.ts';
import type { Person, Thing } from '../rig/person.ts';
import type { Hand as AnyHand } from '../rig/pose.ts';
import { hand } from './hands.ts';
import { looseNose } from './head.ts';

export type Hand = AnyHand<keyof typeof hand>;

/** A limb's picture, by its joint. */
const drawnBy = (x: number, y: number) => ({ scale: 1 / 3.6, about: [x, y] }) as const;

// Limbs have their joint at the origin, and point down; her top has it between her feet. Skirt and legs move by themselves.
for (const name of ['juhand_1', 'jhand01', 'jhand01_1'] as const) pictures({ [name]: ['_377', 0, 0, drawnBy(60.5, 40)] });
for (const name of ['jlhand', 'jlhand_1', 'jhand02', 'jhand03333'] as const)
  pictures({ [name]: ['_378', 0, 0, drawnBy(25, 23)] });
pictures({ Symbol55_1: ['_376', 50.1, -166.6, { scale: 0.297, flip: true }] });

// For clapping: upper arm, forearm and flat hands, on the trip and in the quizzes.
for (const set of ['', '_1'] as const) {
  pictures({
    [`juhandcopy${set}`]: ['_380', 0, 0, drawnBy(45, 40)],
    [`Symbol127${set}`]: ['_381', 0, 0, drawnBy(25, 23)],
    [`Symbol126${set}`]: ['_382pngcopy', 0, 0, drawnBy(50, 10)],
    [`Symbol126copy${set}`]: ['_383___', 0, 0, drawnBy(50, 10)],
  });
}

// Her body in one piece: without arms, and with both hanging.
pictures({
  Symbol56: ['_379', 50.6, -168.3, { scale: 0.3, flip: true }],
  Symbol37___1: ['_196', -52.1, -166.6, { scale: 0.297 }],
});
clip('Symbol62', { layers: part('Symbol56', -0.1, -83.3, { scale: 0.99, about: [-0.1, -84.2] }) });

/** A limb by its joint. */
export const limb = (name: ClipName) => part(name, 0, 0, { scale: 0.88 });
const leg = () => part('jasLeg', 0, 0, { scale: 0.297, about: [45, 27] });
const arm = { shoulder: [20.1, 9.3], upper: 26, fore: 24.2, elbow: [1, 1, 0.5] } as const;
/** Where her hands hang. */
export const down = [33.2, 57.2, 6, 'resting'] as const satisfies Hand;

/** A pair of her eyes, and one of her mouths, in their place. */
export const eyesAt = (name: ClipName, pose?: number) => part(name, -7.7, -54.1, { scale: 1.064, turn: 5.5, pose });
export const mouthAt = (name: ClipName, pose?: number) => part(name, -13.5, -22.7, { pose });

for (const name of ['camj', 'Tween29', 'Tween30', 'Symbol44'] as const) {
  pictures({ [name]: ['_443', -24.4, -29, { scale: 0.3 }] });
}
/** Her camera, hanging on its strap. */
export const camera = (name: ClipName) => part(name, -5.4, -4, { about: [0, -28] });
export const worn = (name: ClipName): Record<'camera', Thing> => ({
  camera: { shows: camera(name), on: 'neck', behind: 'face' },
});

export const jas = {
  middle: -4.7,
  pivot: [-4.7, 46],
  turns: 1,
  neck: [-3, -10],
  goes: [0, 2.4],
  axis: -1.5,
  arms: { left: arm, right: arm },
  legs: { hip: [11.1, 80], length: 63 },
  pieces: {
    rightHand: part('zorvapam'),
    leftHand: part('zorvapam'),
    rightForearm: limb('jlhand'),
    leftForearm: limb('jhand02'),
    fringe: { shows: part('Symbo988', -4, -91.4), middle: -4, depth: 1.5 },
    mouth: { middle: -13.5, depth: 1.8, sided: true },
    nose: { shows: looseNose(), middle: -13, depth: 3.6, sided: true },
    eyes: { middle: -8.5, depth: 3.2, sided: true },
    face: { shows: part('jface01copy', 1.9, -59.7), middle: 1.9, depth: 0.5, sided: true },
    rightUpperArm: limb('jhand01'),
    leftUpperArm: limb('jhand01'),
    body: part('Symbol55_1', -4.7, 150.1),
    skirt: part('jasSkirt', -4.7, 46, { scale: 0.297, about: [145, 20] }),
    rightLeg: leg(),
    leftLeg: leg(),
    backHair: { shows: part('jbackhair01', 5.4, -56.1), middle: 4, depth: -1, sided: true, hangsFrom: -85 },
  },
  things: worn('camj'),
  eyes: { laughing: eyesAt('jasCalmingEyes', 0) },
  mouths: { laughing: mouthAt('j_lip_lough', 0), soft: softLips([-13.5, -22.7], 1.7, '#B5405A') },
  shapes: hand,
  hands: { left: down, right: down },
  // a hand that does something is a little larger, so that it can be read
  handSize: (y: number) => (y > 45 ? 0.88 : 1.05),
} satisfies Person;

const { nose, face } = jas.pieces;

/** In class and in the quizzes she has no camera, and her head doesn't turn round: its pieces slide. */
export const indoors = { ...jas, axis: undefined, goes: [0, 5], things: {} } as const;
export const slidingHead = {
  fringe: { shows: part('Symbol70_1', -4, -91.4), middle: -4, depth: 1.5 },
  mouth: { middle: -13.5, depth: 5 },
  nose: { ...nose, depth: 6, sided: false },
  eyes: { middle: -8.5, depth: 5 },
  face: { ...face, depth: 0, sided: false },
};
/** The same with her nose drawn on her face: one thing less, as long as she doesn't shake her head. */
export const calmHead = {
  ...slidingHead,
  nose: { ...slidingHead.nose, shows: [] },
  face: { ...slidingHead.face, shows: part('jface01_1', 1.9, -59.7) },
};
export const slidingHair = { shows: part('jbackhair01_1', 5.4, -56.1), middle: 4, depth: -2 };
