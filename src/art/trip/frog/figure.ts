/** The frog: his parts, how they hang together, and his still poses. */
import { clip, type Layer, type Pair, type Part, part, pictures, switching } from '../../../library/index.ts';
import { endOf, lerp } from '../../shared/geometry.ts';
import { mountedOn, puppet } from '../../shared/puppet.ts';

/** How far below his origin he sits on the ground. */
export const feet = 30;

/** The scale of his parts, which are measured from the ground between his feet. */
const unit = 0.17;

pictures({
  fhead: ['frogHead', -172, -140],
  feye: ['frogIris', -33, -36],
  fbodycopy: ['frogBody', -116, -110],
  // limbs hang down from their joints: front leg, thigh, shin, hind foot
  fhand: ['frogArm', -52, -28],
  flegup: ['frogThigh', -52, -38],
  flegdown: ['frogShin', -32, -28],
  fleg: ['frogFoot', -48, -18],
  // his shadow
  Symbol74: ['_7', -39, -9, { scale: [0.22, 0.24] }],
  // all of him in one picture, for the pointer
  Symbol159: ['_455', -27, -34, { scale: 0.25 }],
});

const eye = [83, -74] as const;
const lids = (id: 'frogLidHalf' | 'frogLidShut') => [-1, 1].map((side) => part(id, side * eye[0], eye[1], { about: [50, 50] }));

clip('frogEyesShut', { layers: lids('frogLidShut') });

const halfShut = lids('frogLidHalf');
clip('frogBlink', { frames: 77, layers: switching({ 0: [], 40: halfShut, 41: part('frogEyesShut'), 43: halfShut, 44: [] }) });

export const sitting = {
  x: 0,
  y: 0,
  /** taller and thinner above 1, flatter and wider below */
  stretch: 1,
  /** hind legs, from folded (0) to straight (1) */
  legs: 0,
  /** degrees by which the front legs are spread */
  arms: 0,
  /** where he looks, from left (−1) to right (1) */
  facing: -0.7,
  tilt: -4,
  /** how far his head sinks between his shoulders */
  duck: 0,
  /** how far his throat is blown up, to 1: he shuts his mouth for it, then his eyes */
  throat: 0,
};

export type Pose = typeof sitting;

/** The legs of one side, left (−1) or right (1). */
function limbs(side: number) {
  const parts = { arm: part('fhand'), foot: part('fleg'), thigh: part('flegup'), shin: part('flegdown') };
  const onSide = (limb: Part, [x, y]: Pair, turn: number) => limb.at(side * x, y, { turn: side * turn, flip: side < 0 });
  return ({ legs, arms }: Pose) => {
    const unfolded = (folded: number, straight: number) => lerp(folded, straight, legs);
    const [thigh, shin] = [unfolded(-124, -10), unfolded(24, 6)];
    const hip = [unfolded(72, 50), -52] as const;
    const knee = endOf(hip, thigh, 108);
    return {
      front: onSide(parts.arm, [80, -122], 11 - arms),
      hind: [
        onSide(parts.foot, endOf(knee, shin, 100), unfolded(-84, -14)),
        onSide(parts.thigh, hip, thigh),
        onSide(parts.shin, knee, shin),
      ],
    };
  };
}

/** The jointed frog, in the pose that is given for each frame, if any. */
export function jointed(poseAt: (frame: number) => Pose | undefined): Layer {
  const [head, body, leftEye, rightEye] = [part('fhead'), part('fbodycopy', 0, -112), part('feye'), part('feye')];
  const [blinking, squeezed, balloon] = [part('frogBlink'), part('frogEyesShut'), part('frogThroat')];
  const [laugh, smile] = [part('frogMouthOpen'), part('frogMouthShut')];
  const sides = [limbs(-1), limbs(1)];

  function posed(pose: Pose): Part[] {
    const { x, y, stretch, facing, tilt, duck, throat } = pose;
    const whole = body.at(x, y + feet, { scale: [unit / stretch ** 0.7, unit * stretch] });
    const onNeck = head.at(12 * facing, duck - 244, { turn: tilt });
    const face = [
      throat > 0.5 ? squeezed : blinking,
      leftEye.at(10 * facing + 1 - eye[0], eye[1] + 2),
      rightEye.at(10 * facing - 1 + eye[0], eye[1] + 2),
      (throat > 0 ? smile : laugh).at(17 * facing, 14, { about: [110, 44] }),
      ...(throat > 0
        ? [balloon.at(14 * facing, 82 - 34 * throat, { scale: [0.6 + 0.6 * throat, 0.2 + 0.9 * throat], about: [120, 4] })]
        : []),
    ];
    const legs = sides.map((side) => side(pose));
    return [
      ...face.map((feature) => mountedOn(onNeck, feature)),
      onNeck,
      ...legs.map(({ front }) => front),
      body,
      ...legs.flatMap(({ hind }) => hind),
    ].map((one) => mountedOn(whole, one));
  }

  return puppet([...posed(sitting), squeezed, smile, balloon], (frame) => {
    const pose = poseAt(frame);
    return pose ? posed(pose) : [];
  });
}

const stills = {
  // at rest
  Symbol9bmnb: {},
  // pushing off, rising, at the top of a leap, reaching for the ground
  Symbol47: { legs: 0.8, arms: 26, stretch: 1.14, duck: 8, tilt: 0 },
  Symbol12vbnv: { legs: 1, arms: 68, stretch: 1.08, tilt: 6 },
  Symbol1mm1: { legs: 0.6, arms: 104, duck: -8, tilt: 8 },
  Symbbnol14: { legs: 0.26, arms: 78, stretch: 1.1, duck: -14, tilt: 0 },
} satisfies Record<string, Partial<Pose>>;

export type Still = keyof typeof stills;

for (const [name, pose] of Object.entries(stills)) clip(name as Still, { layers: jointed(() => ({ ...sitting, ...pose })) });
