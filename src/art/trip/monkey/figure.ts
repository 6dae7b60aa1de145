/** The monkey's parts, and his figure with its limbs hanging straight. He is 100 high when he sits on the origin. */
import { bone, centred, endBone, figure, type Part, part, pictures, poses, shape } from '../../../library/index.ts';
import { radians } from '../../shared/geometry.ts';
import { drawn, lids } from './head.ts';

const scale = drawn;
const limb = { scale, about: [32, 32] } as const;

// Each hangs from its joint. He leaps to the left, so his far side is the left one.
pictures({
  Symbol5: ['_460', 0, 0, limb],
  Symbol6: ['_461', 0, 0, limb],
  Symbol7: ['_462', 0, 0, { scale, about: [40, 20] }],
  Symbol8: ['_466', 0, 0, { scale, about: [40, 20] }],
  Symbol9: ['_465', 0, 0, limb],
  Symbol10: ['_463', 0, 0, limb],
  Symbol11: ['_459', 0, 0, { scale, about: [95, 235] }],
  Symbol12: ['_468', 0, 0, limb],
  Symbol14: ['_469', 0, 0, limb],
  Symbol16: ['_471', 0, 0, { scale, about: [66, 24] }],
  Symbol17: ['_472', 0, 0, { scale, about: [32, 24] }],
  Symbol18: ['_470', 0, 0, limb],
  Symbol20: ['_467', 0, 0, limb],
});

/** Open, closed round something, and pointing. */
poses('monkeyHand', 3, {
  0: part('Symbol8'),
  1: part('Symbol7'),
  2: part('monkey_pointing_hand', 0, 0, { scale, about: [40, 20] }),
});

export const tailLinks = 28;
const linkLength = 3;

/** How far each link of a curled tail bends: up from the root, then over and ever tighter. */
export const bend = (link: number) => (link < 11 ? -12 : (link - 10) * 2.1);

/** A link is bowed as it is bent, so that the curl has no corners. */
function bowed(link: number): Part {
  const bow = (-linkLength / 2) * Math.tan(radians(bend(link) / 2));
  return shape(
    `M0 0Q${linkLength / 2} ${bow.toFixed(2)} ${linkLength} 0`,
    { stroke: { colour: '#9A5B3A', width: 6 } },
    10 + link * linkLength,
    -8,
  );
}

/** The tail is a chain, from its root to its tip. */
export const tailLink = (link: number) => `tail${link}` as const;
const links = Array.from({ length: tailLinks }, (_, link) => link);
const tail: Record<`tail${number}`, Part> = Object.fromEntries(
  links.map((link) => [tailLink(link), endBone(tailLink(link), bowed(link))]),
);

export const neck = -40;
export const face = neck - 17;

const faces = {
  smiling: part('Symbol4_001', 0, face),
  concerned: part('monkeyConcernedFace', 0, face),
  chattering: part('Symbol4', 0, face),
  cheeky: part('monkeyfacebababa', 0, face),
  grinning: part('monkeyGrin', 0, face),
  gaping: part('monkeyGape', 0, face),
  licking: part('monkeyLicking', 0, face),
  shouting: part('monkeyface_oo1', 0, face),
  biting: part('Symbol4copy', 0, face, { inStep: 0, once: true }),
  chewing: part('Symbol4copy00001', 0, face),
};
export type Face = keyof typeof faces;

const eyes = {
  open: part('monkeyBlink', 0, face),
  shut: lids('monkey_lids_shut').by(0, face),
  happy: lids('monkey_lids_happy').by(0, face),
};
export type Eyes = keyof typeof eyes;

const head = {
  hat: part('monkey_banana_hat', 3, neck - 45, { scale: 0.16, about: [130, 120], turn: 10 }),
  pupils: centred('monkey_pupils', 0, face - 4.8, { scale }),
  head: endBone('head', part('monkey_skull', 0, neck, { scale, about: [140, 237] })),
  tuft: part('monkey_tuft', 1, neck - 45, { scale, about: [36, 60] }),
  farEar: centred('monkey_ear', -26, neck - 20, { scale }),
  nearEar: centred('monkey_ear', 26, neck - 20, { scale, flip: true }),
};
const gluedTo = <Carrier extends string>(carrier: Carrier, parts: object) =>
  Object.fromEntries(Object.keys(parts).map((name) => [name, carrier]));

const parts = {
  // Three carriers, never shown: of all of him, of his head, and of his features, which slide round it.
  ground: part('Symbol11'),
  neck: part('Symbol11', 0, neck),
  features: part('Symbol4_001', 0, face),
  ...faces,
  ...eyes,
  ...head,
  body: endBone('body', part('Symbol11')),
  farUpperArm: bone('farUpperArm', part('Symbol10', -11, -35)),
  farForearm: bone('farForearm', part('Symbol9', -11, -15)),
  farHand: endBone('farHand', part('monkeyHand', -11, 4, { pose: 0, flip: true })),
  nearUpperArm: bone('nearUpperArm', part('Symbol5', 10, -35)),
  nearForearm: bone('nearForearm', part('Symbol6', 10, -15)),
  nearHand: endBone('nearHand', part('monkeyHand', 10, 4, { pose: 0 })),
  farThigh: bone('farThigh', part('Symbol12', -10, -8)),
  farShin: bone('farShin', part('Symbol14', -10, 7)),
  farFoot: endBone('farFoot', part('Symbol16', -10, 21)),
  nearThigh: bone('nearThigh', part('Symbol20', 10, -8)),
  nearShin: bone('nearShin', part('Symbol18', 10, 7)),
  nearFoot: endBone('nearFoot', part('Symbol17', 10, 21)),
};

export const monkey = figure<typeof parts & typeof tail>(
  { ...parts, ...tail },
  {
    ...gluedTo('features', { ...faces, ...eyes }),
    ...Object.fromEntries(links.map((link) => [tailLink(link), link > 0 ? tailLink(link - 1) : 'body'])),
    pupils: 'features',
    features: 'head',
    hat: 'head',
    tuft: 'head',
    farEar: 'head',
    nearEar: 'head',
    head: 'neck',
    neck: 'body',
    body: 'ground',
    farHand: 'ground',
    nearHand: 'ground',
    farFoot: 'ground',
    nearFoot: 'ground',
  },
);
