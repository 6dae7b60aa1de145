/** One stride of the leopard's easy trot, to the left over the ground at y 0: where its spine, legs and tail are on each frame. */
import type { Pair } from '../../../library/index.ts';
import { stepping } from '../../shared/gait.ts';
import { lerp, radians } from '../../shared/geometry.ts';
import { type Knot, Ribbon } from './ribbon.ts';

export const strideTicks = 11;

/** How far it comes in a frame, and so how far a planted paw moves back under it. */
export const speed = 12;

/** A wave of one stride, from −1 to 1, with its crest at a frame. */
export const wave = (frame: number, crest: number): number => Math.cos((2 * Math.PI * (frame - crest)) / strideTicks);

/** The same twice in a stride: it bounces on every step. */
export const bounce = (frame: number, crest: number): number => wave(2 * frame, 2 * crest);

const hipAt = (frame: number): Pair => [62 + 2 * wave(frame, 0), -101 - 4 * bounce(frame, 0.4)];
export const shoulderAt = (frame: number): Pair => [-56, -96 - 4 * bounce(frame, -0.3)];

/** From the neck to the rump; the back gives a little after each step. */
export function trunk(frame: number): Ribbon {
  const [[frontX, frontY], [backX, backY]] = [shoulderAt(frame), hipAt(frame)];
  const arch = 2 + 2 * bounce(frame, 1);
  const between = (share: number, radius: number): Knot => [
    lerp(frontX, backX, share),
    lerp(frontY, backY, share) - arch,
    radius,
  ];
  return new Ribbon([[frontX - 8, frontY - 6, 39], between(0.3, 41), between(0.66, 33), [backX + 4, backY - 5, 33]]);
}

/** It is carried high, and a wave runs up it to the curl at its tip. */
export function tail(frame: number): Ribbon {
  let [x, y] = hipAt(frame);
  [x, y] = [x + 18, y - 18];
  return new Ribbon(
    [-14, -26, -52, -80, -88, -58, -20].map((curl, index) => {
      const knot: Knot = [x, y, index ? 9.5 : 15];
      const angle = radians(curl + (3 + 2 * index) * wave(frame, index * 0.9));
      [x, y] = [x + 22 * Math.cos(angle), y + 22 * Math.sin(angle)];
      return knot;
    }),
  );
}

/** A paw's place over the ground and its turn. */
type Paw = readonly [x: number, y: number, turn: number];

/** From the sole to the joint of a paw. */
const ankle = 11;

/** The frames for which a paw is in the air. */
const swing = 5;

export interface Leg {
  ribbon: Ribbon;
  paw: Paw;
}

/** A paw that steps about a place under the body, from frame `first` on; it is lifted so high, and folds back by so much. */
function pawAt(frame: number, x: number, first: number, height: number, fold: number): Paw {
  const steps = { first: first - 2 * strideTicks, cycle: strideTicks, swing: swing, until: 4 * strideTicks };
  const { at, lift } = stepping((time) => [x - speed * time, 0], steps)(frame);
  return [at[0] + speed * frame, -ankle - height * lift, -fold * lift];
}

/** The joint between two bones of one length: `side` is 1 where it points forward, −1 where it points back. */
function bend([fromX, fromY]: Pair, [toX, toY]: Pair, bone: number, side: number): Pair {
  const [x, y] = [toX - fromX, toY - fromY];
  const out = side * Math.sqrt(Math.max(0, (bone / Math.hypot(x, y)) ** 2 - 0.25));
  return [fromX + x / 2 - y * out, fromY + y / 2 + x * out];
}

/** Each foreleg steps together with the hind leg across from it. */
export function foreleg(frame: number, far: boolean): Leg {
  const paw = pawAt(frame, far ? -66 : -58, far ? 6 : 0, 28, 70);
  const [x, y] = shoulderAt(frame);
  // the shoulder blade slides after the paw
  const shoulder: Pair = [x + 4 + (paw[0] - x) * 0.12, y + 4];
  const elbow = bend(shoulder, [paw[0], paw[1]], 43, -1);
  return {
    paw,
    ribbon: new Ribbon([
      [...shoulder, 25],
      [...elbow, 15],
      [paw[0], paw[1], 11],
    ]),
  };
}

export function hindLeg(frame: number, far: boolean): Leg {
  const paw = pawAt(frame, far ? 62 : 70, far ? 0 : 6, 18, 55);
  const hip = hipAt(frame);
  const heel = radians(-62 + paw[2] * 0.4);
  const hock: Pair = [paw[0] + 27 * Math.cos(heel), paw[1] + 27 * Math.sin(heel)];
  const knee = bend(hip, hock, 38, 1);
  return {
    paw,
    ribbon: new Ribbon([
      [...hip, 31],
      [...knee, far ? 17 : 20],
      [...hock, 10.5],
      [paw[0], paw[1], 11],
    ]),
  };
}
