/** One stride of the leopard's gallop, to the left over the ground at y 0: where its spine, legs and tail are on each frame. */
import type { Pair } from '../../../library/index.ts';
import { lerp, radians } from '../../shared/geometry.ts';
import { type Knot, Ribbon } from './ribbon.ts';

export const STRIDE = 11;

/** How far it comes in a frame, and so how far a planted paw moves back under it. */
export const SPEED = 28;

/** A wave of one stride, from −1 to 1, with its crest at a frame. */
export const wave = (frame: number, crest: number): number => Math.cos((2 * Math.PI * (frame - crest)) / STRIDE);

/** 1 in full flight, −1 when it has gathered its legs under it. */
const stretch = (frame: number) => wave(frame, 4.6);
const hipAt = (frame: number): Pair => [64 + 14 * stretch(frame), -102 - 17 * wave(frame, 6.9)];
export const shoulderAt = (frame: number): Pair => [-62 - 8 * stretch(frame), -101 - 17 * wave(frame, 3.2)];

/** From the neck to the rump; the back arches as it gathers and hollows as it flies. */
export function trunk(frame: number): Ribbon {
  const [[frontX, frontY], [backX, backY]] = [shoulderAt(frame), hipAt(frame)];
  const arch = 14 - 21 * stretch(frame);
  const between = (share: number, radius: number): Knot => [
    lerp(frontX, backX, share),
    lerp(frontY, backY, share) - arch,
    radius,
  ];
  return new Ribbon([[frontX - 8, frontY - 6, 39], between(0.3, 41), between(0.66, 29), [backX + 4, backY - 5, 33]]);
}

/** A wave runs down it to the tip, which curls up. */
export function tail(frame: number): Ribbon {
  let [x, y] = hipAt(frame);
  [x, y] = [x + 18, y - 18];
  return new Ribbon(
    [-10, -4, 2, -2, -18, -46, -60].map((curl, index) => {
      const knot: Knot = [x, y, index ? 9.5 : 15];
      const angle = radians(curl - 4 + (15 + 4 * index) * wave(frame, 6.5 + index * 1.25));
      [x, y] = [x + 25 * Math.cos(angle), y + 25 * Math.sin(angle)];
      return knot;
    }),
  );
}

/** A paw's place over the ground and its turn. */
type Paw = readonly [x: number, y: number, turn: number];

/** From the sole to the joint of a paw. */
const ANKLE = 11;

const planted = (x: number): Paw[] => [0, 1, 2, 3].map((frame) => [x + SPEED * frame, 0, 0]);

/** The paws' ways, from the frame on which they land. */
// biome-ignore format: a table
const ways: Record<'fore' | 'hind', readonly Paw[]> = {
  fore: [...planted(-104), [2, -22, -120], [-16, -42, -130], [-60, -48, -90], [-112, -58, -35], [-150, -64, 10], [-154, -48, 15], [-134, -20, 12]],
  hind: [...planted(38), [168, -38, -130], [170, -62, -150], [148, -64, -145], [96, -50, -100], [48, -40, -50], [16, -28, -5], [18, -12, 12]],
};

export interface Leg {
  ribbon: Ribbon;
  paw: Paw;
}

function pawAt(way: keyof typeof ways, frame: number, lands: number, shift: number): Paw {
  const [x, y, turn] = ways[way][(frame - lands + STRIDE) % STRIDE] as Paw;
  return [x + shift, y - ANKLE, turn];
}

/** The joint between two bones of one length: `side` is 1 where it points forward, −1 where it points back. */
function bend([fromX, fromY]: Pair, [toX, toY]: Pair, bone: number, side: number): Pair {
  const [x, y] = [toX - fromX, toY - fromY];
  const out = side * Math.sqrt(Math.max(0, (bone / Math.hypot(x, y)) ** 2 - 0.25));
  return [fromX + x / 2 - y * out, fromY + y / 2 + x * out];
}

/** Of each pair of legs the far one lands a frame earlier. */
export function foreleg(frame: number, far: boolean): Leg {
  const paw = pawAt('fore', frame, far ? 6 : 7, far ? -6 : 0);
  const [x, y] = shoulderAt(frame);
  // the shoulder blade slides after the paw
  const shoulder: Pair = [x + 4 + (paw[0] - x) * 0.12, y + 4];
  const elbow = bend(shoulder, [paw[0], paw[1]], 42, -1);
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
  const paw = pawAt('hind', frame, far ? 0 : 1, far ? -8 : 0);
  const hip = hipAt(frame);
  const heel = radians(-62 + paw[2] * 0.4);
  const hock: Pair = [paw[0] + 27 * Math.cos(heel), paw[1] + 27 * Math.sin(heel)];
  const knee = bend(hip, hock, far ? 37 : 40, 1);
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
