/** Turns the monkey's poses into layers: elbows and knees are worked out, his head turns, his tail curls. */
import { type Change, type Keys, type Layer, type Layers, type Pair, switching } from '../../../library/index.ts';
import { Arm } from '../../shared/arm.ts';
import type { Track } from '../../shared/motions.ts';
import { bend, type Eyes, type Face, face, monkey, neck, tailLink, tailLinks } from './figure.ts';

const grips = { open: 0, closed: 1, pointing: 2 };

/** A wrist or an ankle. Turned by 0, fingers point down and a foot stands flat. Arms reach 39, legs 29. */
type Reach = readonly [x: number, y: number, turn: number, grip?: keyof typeof grips];

export interface Pose {
  /** his seat; stretched by less than 1, he is squashed */
  body: readonly [x: number, y: number, lean: number, stretch: number];
  /** the tilt of his head on his body */
  head: number;
  /** where face and eyes turn, from −1 to 1: right and down */
  look: Pair;
  /** how far his ears and tuft are lifted */
  ears: number;
  farHand: Reach;
  nearHand: Reach;
  farFoot: Reach;
  nearFoot: Reach;
  /** at 0 and 0 it sticks straight out to the right; curled by 1, it rises and ends in a spiral */
  tail: readonly [swing: number, curl: number];
  face: Face;
  eyes: Eyes;
}

/** A whole pose at frame 0, then what changes. Each thing moves smoothly between the keys that name it. */
export type Acting = { readonly 0: Pose } & Track<Partial<Pose>>;

interface Extras {
  /** moves all of him */
  travel?: Keys;
  /** what he holds, given the layer of his far hand */
  holding?: (hand: Layer) => Layers;
  /** the frame from which he wears the banana's skin */
  hatFrom?: number;
}

const { parts } = monkey;
const { body } = parts;
const limbs = {
  farArm: new Arm({ body, upperArm: parts.farUpperArm, forearm: parts.farForearm, hand: parts.farHand, elbow: [-1, 0.7, 0.4] }),
  nearArm: new Arm({
    body,
    upperArm: parts.nearUpperArm,
    forearm: parts.nearForearm,
    hand: parts.nearHand,
    elbow: [1, 0.7, 0.4],
  }),
  farLeg: new Arm({ body, upperArm: parts.farThigh, forearm: parts.farShin, hand: parts.farFoot, elbow: [-1, -0.6, 0.4] }),
  nearLeg: new Arm({ body, upperArm: parts.nearThigh, forearm: parts.nearShin, hand: parts.nearFoot, elbow: [1, -0.6, 0.4] }),
};

const reaching = ([x, y, turn, grip = 'open']: Reach): Change => ({ x, y, turn, pose: grips[grip] });
const stepping = ([x, y, turn]: Reach): Change => ({ x, y, turn });

/** His layers, front to back. */
export function monkeyActing(acting: Acting, { travel = {}, holding, hatFrom }: Extras = {}): Layers {
  function track<Name extends keyof Pose, Key>(name: Name, convert: (value: Pose[Name]) => Key): Track<Key> {
    const keys = Object.entries<Partial<Pose>>(acting).filter(([, pose]) => name in pose);
    return Object.fromEntries(keys.map(([frame, pose]) => [frame, convert(pose[name] as Pose[Name])]));
  }
  const ear = (side: number) => track('ears', (lift) => ({ x: side * (26.5 + lift / 4), y: neck - 20 - lift }));
  const tail = Array.from({ length: tailLinks }, (_, link) => [
    tailLink(link),
    track('tail', ([swing, curl]) => ({ turn: link > 0 ? bend(link) * curl : swing })),
  ]);
  const he = monkey.smooth({
    ...Object.fromEntries(tail),
    ground: travel,
    body: track('body', ([x, y, turn, stretch]) => ({ x, y, turn, scale: [stretch ** -0.7, stretch] })),
    // his head gives way less than his body
    neck: track('body', ([, , , stretch]) => ({ scale: [stretch ** 0.45, stretch ** -0.65] })),
    head: track('head', (turn) => ({ turn })),
    features: track('look', ([x, y]) => ({ x: x * 5.4, y: face + y * 2.4 - 0.6, scale: [1 - Math.abs(x) * 0.08, 1] })),
    pupils: track('look', ([x, y]) => ({ x: x * 1.4, y: face - 4.8 + y * 1.2 })),
    tuft: track('ears', (lift) => ({ turn: -lift * 6 })),
    farEar: ear(-1),
    nearEar: ear(1),
    farHand: track('farHand', reaching),
    nearHand: track('nearHand', reaching),
    farFoot: track('farFoot', stepping),
    nearFoot: track('nearFoot', stepping),
  });
  const farArm = limbs.farArm.following(he.farHand, he.body);
  const nearArm = limbs.nearArm.following(he.nearHand, he.body);
  const farLeg = limbs.farLeg.following(he.farFoot, he.body);
  const nearLeg = limbs.nearLeg.following(he.nearFoot, he.body);
  return [
    [he.nearHand, nearArm.forearm, he.farHand, holding?.(he.farHand) ?? [], farArm.forearm],
    hatFrom === undefined ? [] : switching({ 0: [], [hatFrom]: he.hat }),
    [switching(track('eyes', (eyes) => he[eyes])), he.pupils, switching(track('face', (face) => he[face]))],
    [he.head, he.tuft, he.nearEar, he.farEar, nearArm.upperArm, farArm.upperArm],
    [he.nearFoot, nearLeg.forearm, nearLeg.upperArm, he.farFoot, farLeg.forearm, farLeg.upperArm, he.body],
    Array.from({ length: tailLinks }, (_, link) => he[tailLink(link)] as Layer),
  ];
}
