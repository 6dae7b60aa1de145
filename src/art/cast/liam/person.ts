/** Liam on his feet, turned a little to the left. */
import { type ClipName, clip, part, pictures } from '../../../library/index.ts';
import type { Person } from '../rig/person.ts';
import { hanging, shapes } from './hands.ts';
import { eyesAt, mouths } from './head.ts';

const arm = { shoulder: [20.5, -3], upper: 25, fore: 23, elbow: [1, 1, 0.5] } as const;

/** His hands point up and are drawn for the left side, so one that hangs is seen upside down. */
const hand = () => part('Boy_pam_L', 0, 0, { scale: [1, -1] });

const drawn = { scale: 0.446 };
pictures({
  // his head, and the same in pieces that slide over each other as he turns it
  Boy_face: ['_197', -59.5, -63.5, drawn],
  ffdfd: ['_221', -59.5, -63.5, drawn],
  fe: ['_224', -58.2, 15.9, drawn],
  fdee: ['_223', -14.9, 34.2, drawn],
  cdfdf: ['_222', -59.5, -63.5, drawn],
  Symbol43___: ['_219', -32.7, -140.8, { scale: 0.297 }],
  liamTrunk: ['liamJumper', -32.7, -140.8, { scale: 0.297 }],
});
clip('Boy_face_1', { layers: [part('ffdfd'), part('fe')] });

const onNeck = (name: ClipName) => part(name, 10.6, -65.7, { scale: 0.808 });

export const liam = {
  middle: 4,
  pivot: [4, 109.8],
  turns: 0,
  neck: [5, -18],
  goes: [0, 2.5],
  axis: 8,
  arms: { left: arm, right: arm },
  pieces: {
    // his hands come out of his cuffs
    rightForearm: part('Boy_handl_1'),
    rightHand: hand(),
    leftForearm: part('Boy_hand_1'),
    leftHand: hand(),
    hair: { shows: onNeck('cdfdf'), middle: 10.6, depth: 1.5 },
    eyes: { middle: 4.7, depth: 3.5, sided: true },
    nose: { shows: onNeck('fdee'), middle: 3.5, depth: 5 },
    mouth: { middle: 2.9, depth: 3.5, sided: true },
    face: { shows: onNeck('Boy_face_1'), middle: 10.6, depth: 0.5, sided: true },
    leftUpperArm: part('Boy_arm1'),
    rightUpperArm: part('Boy_arml'),
    body: part('Symbol43___', 4, 109.8),
  },
  things: { binoculars: { shows: part('binoa', 6.4, 11), on: 'neck', behind: 'face' } },
  eyes: { laughing: eyesAt('liamCalmingEyes', 0) },
  mouths,
  shapes,
  hands: { left: hanging, right: hanging },
} satisfies Person;

const leg = (id: 'liamLeftLeg' | 'liamRightLeg', turn: number) => part(id, 0, 0, { scale: 0.297, about: [50.5, 45.5], turn });

/** The same with legs of their own, which can kick. */
export const onLegs = <Him extends Pick<Person, 'pieces'>>(him: Him) => ({
  ...him,
  legs: { hip: [12.5, 43.8], length: 66 } as const,
  pieces: {
    ...him.pieces,
    body: part('liamTrunk', 4, 109.8),
    leftLeg: leg('liamLeftLeg', 2),
    rightLeg: leg('liamRightLeg', -2),
  },
});

const { hair, nose, ...pieces } = liam.pieces;

/** Liam in class and in the quizzes: his head doesn't turn round, so it is one picture, over which eyes and mouth slide. */
export const liamIndoors = {
  ...liam,
  axis: undefined,
  pieces: {
    ...pieces,
    eyes: { middle: 4.7, depth: 3.5 },
    mouth: { middle: 2.9, depth: 3.5 },
    face: { shows: onNeck('Boy_face'), middle: 10.6, depth: 0 },
  },
  things: {},
} satisfies Person;

/** The same with a head in pieces, which slide over each other as he shakes it. */
export function shakingHisHead<Him extends Pick<typeof liamIndoors, 'pieces'>>(him: Him) {
  const { eyes, mouth, face, ...limbs } = him.pieces;
  return { ...him, pieces: { hair, eyes, nose, mouth, face: { ...pieces.face, sided: false }, ...limbs } };
}
