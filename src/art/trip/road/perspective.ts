/**
 * The one perspective of the drive. The jeep comes towards us and we go backwards before it, so all that stands by the road
 * comes in from the stage's edges, shrinks towards the far plain and is lost behind the jeep.
 *
 * A place on the ground is `across` from the middle of the road, in pixels at the jeep's front wheels, and has an `age`: the
 * ticks since those wheels passed it.
 */
import { type Layer, type Pair, type Part, type PictureId, part, pictureSizes } from '../../../library/index.ts';
import { driven } from '../../shared/driven.ts';
import { angleOf, lerp, radians, shareOf } from '../../shared/geometry.ts';
import { road } from '../park/layout.ts';

/** Ticks after which the road repeats. */
export const lap = 87;

/** The age at which the meadow meets the far plain, and that at which the outermost tree has gone behind the jeep. */
export const crestAge = 56;
const lastAge = 74;

const stage = { width: 800, height: 480 };
const vanishingPoint = { x: 400, y: 112 };
const eyeHeight = 366;
/** how the hill curves away: with this, its crest lies at y 212 */
const curvature = 9.47;

/** A point of the stage in the road's own coordinates, which all its clips share. */
export const fromStage = (x: number, y: number): Pair => [x - road.transform.x, y - road.transform.y];

const distanceAt = (age: number): number => 1 + 0.055 * age + 0.0007 * age ** 2;

/** From this age on things shrink evenly, to this scale at the last. */
const far = { age: 42, scale: 0.044 };

/** Where a place is seen on the stage, and how large. Far land goes by faster than near, so that one lap leads to the crest. */
export function project(across: number, age: number): { x: number; y: number; scale: number } {
  const distance = distanceAt(Math.min(age, crestAge));
  const scale = lerp(1 / distanceAt(Math.min(age, far.age)), far.scale, shareOf(age, far.age, lastAge));
  const onFarPlain = 9 * shareOf(age, crestAge, lastAge);
  return {
    x: vanishingPoint.x + across * scale,
    y: vanishingPoint.y + (eyeHeight + curvature * (distance - 1) ** 2) / distance - onFarPlain,
    scale,
  };
}

/** The age of a place that the jeep passes once a lap, at a frame of the road. */
export function ageOnLap(passed: number, frame: number): number {
  const firstAge = lastAge - lap;
  return ((((frame - passed - firstAge) % lap) + lap) % lap) + firstAge;
}

/** How much of the distance's paleness lies over what has this age. */
export const haze = (age: number): number => 0.8 * shareOf(age, 40, 70);

/** Something that streams by: its layer, and its age at each frame. */
export interface Passing {
  readonly layer: Layer;
  age(frame: number): number;
}

/** How a thing stands on the ground. */
export interface Footing {
  across: number;
  age(frame: number): number;
  size?: number;
  flip?: boolean;
  /** how far it reaches from its foot to either side and up, at size 1 */
  reach: Pair;
  /** `low` things melt into the meadow on their way; so do `flat` ones, which are drawn from above and laid down here, and `soft` ones, which have no edge that would have to lean. */
  build?: 'solid' | 'low' | 'flat' | 'soft';
  /** whether the jeep is in front at a frame, and not still on its way there from the gate */
  jeepIsNear?(frame: number): boolean;
}

/** What the jeep hides for sure, on its way from the gate and in front: this far to either side, from here down to there. */
const behindJeep = { underWay: { aside: 76, top: 130, bottom: 312 }, near: { aside: 112, top: 90, bottom: 440 } };

/** How long a tick's way is in a picture that is drawn from above. */
const wayOfTick = 55;

/** How such a picture is foreshortened, and leans towards the end of the road. */
function laidDown(across: number, age: number, build: 'flat' | 'soft'): { length: number; lean: number } {
  const [near, far] = [project(across, age - 0.5), project(across, age + 0.5)];
  const [x, y] = [far.x - near.x, near.y - far.y];
  return build === 'soft' ? { length: y / wayOfTick, lean: 0 } : { length: Math.hypot(x, y) / wayOfTick, lean: angleOf(y, x) };
}

/** A part on the ground, there for as long as any of it can be seen. */
export function onGround(
  thing: Part,
  { across, age, size = 1, flip = false, reach, build = 'solid', jeepIsNear }: Footing,
): Passing {
  const layer = driven(thing, [thing], (frame) => {
    const now = age(frame);
    const alpha = build === 'solid' ? 1 : 1 - shareOf(now, 26, 38);
    if (now < lastAge - lap || now >= lastAge || alpha === 0) return undefined;
    const { x, y, scale } = project(across, now);
    const isFlat = build === 'flat' || build === 'soft';
    const { length, lean } = isFlat ? laidDown(across, now, build) : { length: scale, lean: 0 };
    const [width, height] = [scale * size, length * size];
    const aside = reach[0] * width + reach[1] * height * Math.abs(Math.sin(radians(lean)));
    if (Math.abs(x - stage.width / 2) - aside > stage.width / 2 || y - reach[1] * height > stage.height) return undefined;
    const hidden = behindJeep[jeepIsNear?.(frame) ? 'near' : 'underWay'];
    if (Math.abs(x - vanishingPoint.x) + aside < hidden.aside && y - reach[1] * height > hidden.top && y < hidden.bottom)
      return undefined;
    return thing.at(...fromStage(x, y), { scale: [width, height], skew: [lean, flip ? 180 : 0], alpha });
  });
  return { layer, age };
}

/** Upright pictures have their foot this far above the middle of their lower edge, with their shadow around it. */
const footMargin = 12;

/** The same for a picture. */
export function pictureOnGround(id: PictureId, footing: Omit<Footing, 'reach'>): Passing {
  const [width, height] = pictureSizes[id];
  const foot: Pair = [width / 2, footing.build === 'flat' || footing.build === 'soft' ? height / 2 : height - footMargin];
  return onGround(part(id, 0, 0, { about: foot }), { ...footing, reach: foot });
}

/** Things as one layer in which the nearer always hides the further. */
export function byDepth(things: readonly Passing[]): Layer {
  return {
    instances: things.flatMap(({ layer }) => layer.instances),
    lastFrame: Math.max(...things.map(({ layer }) => layer.lastFrame)),
    list: (frame) =>
      [...things].sort((one, other) => one.age(frame) - other.age(frame)).flatMap(({ layer }) => layer.list(frame)),
  };
}

/** The `index`th of a row of numbers from 0 to 1 that lie evenly but show no pattern; each `row` is another one. */
export const scattered = (index: number, row: number): number => ((index + 1) * Math.sqrt([2, 3, 5, 7][row] as number)) % 1;
