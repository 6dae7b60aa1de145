/** Rilou on her feet, turned to the viewer's left, as in class and in her quizzes. Her collar is at 0, 15. */
import { type ClipName, type Pair, type Part, part, shape } from '../../../library/index.ts';
import { calmingDown } from '../../shared/gestures.ts';
import type { Person, Thing } from '../rig/person.ts';
import { quickBlink } from './features.ts';
import { eyes } from './head.ts';

/** The stills of her hands. */
const shapes = {
  gripping: 3,
  holding: 4,
  resting: 0,
  flat: 13,
  closed: 14,
  pointing: 15,
  praying: 17,
  fist: 18,
  fingerUp: 19,
  open: 20,
  thumbUp: 21,
};

/** She is seen small, so her arms are plumper than at home. */
const plump: Pair = [1.5, 1.35];
/** Her limbs and hands, by their joint. Whatever her hand does, it is drawn alike: `flip` it for the side that is nearer to us. */
const upperArm = (name: ClipName, about: Pair) => part(name, 0, 0, { about, scale: plump });
const forearm = () => part('bhand', 0, 0, { about: [0.1, -16.2], scale: plump });
export const hand = (flip = true) => part('bpaw', 0, 0, { about: [-2.5, -10.4], scale: 1.85, flip });

/** Her mouth in its place, at a still of its own. */
export const mouthAt = (name: ClipName, pose?: number, size = 1): Part =>
  part(name, -29, -6.5, { scale: [1.336 * size, 1.173 * size], flip: true, pose });

/** The stills of her mouth. */
export const mouthStills = { smiling: 0, open: 1, sad: 3, halfOpen: 4, overjoyed: 5, round: 8, eager: 9, pouting: 13 };
const still = (name: keyof typeof mouthStills) => mouthAt('leaps34_1', mouthStills[name]);

calmingDown('EyebkinkCalming', 7, { 0: part('EyebkinkLaughing'), 4: part('Eyebkink002', 0, 0, { pose: quickBlink.half }) });
const calming = (name: ClipName, laughs: 'open' | 'overjoyed') => {
  const mouth = (still: keyof typeof mouthStills) => part('leaps34_1', 0, 0, { pose: mouthStills[still] });
  calmingDown(name, 11, { 0: mouth(laughs), 4: mouth('eager') });
  return mouthAt(name, 0);
};

const bones = { upper: 41, fore: 41, elbow: [1, 1, 0.5] } as const;

/** The blush on her cheek when she must say no. */
export const blushing: Record<'blush', Thing> = {
  blush: { shows: part('Symbol13_1', 38, -12), on: 'head', behind: 'mouth' },
};

export const rilou = {
  middle: 0,
  pivot: [0, 251],
  turns: 0,
  neck: [0, 30],
  goes: [4, 0],
  arms: { left: { ...bones, shoulder: [34, 42] }, right: { ...bones, shoulder: [32, 42] } },
  pieces: {
    rightHand: hand(),
    rightForearm: forearm(),
    leftHand: hand(),
    leftForearm: forearm(),
    rightUpperArm: upperArm('barmcopy', [1.8, -13.1]),
    eyes: { middle: -25, depth: 4.5 },
    hair: { shows: part('bhair03', -4.4, -84.3, { scale: 1.17, flip: true }), middle: -4.4, depth: 0 },
    mouth: { middle: -29, depth: 4.5 },
    head: part('baby_face', 0, 30, { about: [4.68, 81.8], scale: [1.56, 1.52] }),
    body: part('Symbol23', 0, 251),
    neck: { shows: shape('M-22 4h42v20a21 21 0 0 1-42 0Z', '#EFA08A'), middle: 0, depth: 0 },
    leftUpperArm: upperArm('barmcopy4', [-0.2, -13.7]),
  },
  lids: quickBlink,
  eyes: {
    ahead: eyes('Eyebkink001_1', 'Eyeblink002_1'),
    atUs: eyes('Eyebkink002', 'Eyebkink002'),
    aside: eyes('Eyebkink001copy', 'Eyeblink002copy'),
    laughing: eyes('EyebkinkCalming', 'EyebkinkCalming', { pose: 0 }),
    shut: eyes('Eyebkink001_1', 'Eyeblink002_1', { pose: quickBlink.shut }),
  },
  mouths: {
    smiling: still('smiling'),
    open: still('open'),
    // with these she laughs and claps; the others speak, too
    laughing: calming('rilouCalmingMouth', 'overjoyed'),
    clapping: calming('rilouClappingMouth', 'open'),
    sad: still('sad'),
    halfOpen: still('halfOpen'),
    overjoyed: still('overjoyed'),
    round: still('round'),
    eager: still('eager'),
    pouting: still('pouting'),
  },
  shapes,
  hands: { left: [68, 114, 18, 'closed'], right: [49, 118, -2, 'resting'] },
} satisfies Person;
