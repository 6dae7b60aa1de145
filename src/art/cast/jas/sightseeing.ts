/** How Jas acts on the trip: her camera round her neck, she turns her head to whatever there is to see. */
import { bone, type ClipName, figure, type Keys, type Layers, type Part, part } from '../../../library/index.ts';
import { carriedBy, motionOf, transformAt } from '../../shared/driven.ts';
import { radians } from '../../shared/geometry.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import { blinkingOn, type Look, turningHead } from '../../shared/turning-head.ts';
import { looseNose } from './head.ts';
import { type Posture, posing } from './posture.ts';

export interface Sightseeing extends Omit<Posture, 'head'> {
  head: Track<Look>;
  eyes: Track<ClipName>;
  mouth: Track<Part>;
  /** the one that hangs at her chest, if she has it */
  camera?: ClipName | null;
  /** its keyframes while she holds it, as if her body stood still */
  lifted?: Keys;
  fringe?: ClipName;
  /** in the jeep, which hides her legs */
  seated?: boolean;
}

/** One of her mouths, in its place. */
export const lips = (name: ClipName, pose?: number) => part(name, -13.5, -22.7, { pose });

const arms = { nearUpperArm: 'jhand01', farUpperArm: 'jhand01', nearForearm: 'jlhand', farForearm: 'jhand02' } as const;

/** Her layers, front to back. */
export function sightseeing({
  head: looks,
  eyes,
  mouth,
  camera = 'camj',
  lifted,
  fringe = 'Symbo988',
  seated = false,
  drawings,
  ...posture
}: Sightseeing): Layers {
  const { layers, atRest } = posing({
    ...posture,
    head: mapTrack(looks, ([tilt, , nod = 0]) => [tilt, 0, 4 * nod]),
    drawings: { ...arms, ...drawings },
  });

  // Her hair hangs from her crown, and follows her head a little late.
  const tilt = (frame: number) => transformAt(layers.face, Math.max(0, frame))?.skewX ?? 0;
  const hair = carriedBy(part('jbackhair01', 5.4, -56.1), (frame) => {
    const swing = Math.tan(radians(tilt(frame) - 0.55 * tilt(frame - 2)));
    return [1, 0, swing, 1, 85 * swing, 0];
  });
  const inPlace = (name: ClipName, inStep?: number) => part(name, -7.7, -54.1, { scale: 1.064, turn: 5.5, inStep });
  const { backHair, ...head } = turningHead(motionOf(layers.face, atRest.face), -1.5, looks, {
    fringe: { shows: { 0: part(fringe, -4, -91.4) }, middle: -4, depth: 1.5 },
    lips: { shows: mouth, middle: -13.5, depth: 1.8, sided: true },
    nose: { shows: { 0: looseNose() }, middle: -13, depth: 3.6, sided: true },
    eyes: { shows: blinkingOn(eyes, inPlace), middle: -8.5, depth: 3.2, sided: true },
    face: { shows: { 0: part('jface01copy', 1.9, -59.7) }, middle: 1.9, depth: 0.5, sided: true },
    backHair: { shows: { 0: hair }, middle: 4, depth: -1, sided: true },
  });

  // The camera dangles from her neck: it stays upright when she leans, and swings with her skirt.
  const dangling = mapTrack(posture.body, ({ lean = 0, swing = 0 }) => ({ turn: 1.5 * swing - lean }));
  const carried = (name: ClipName) => {
    const hanging = part(name, -5.4, -4, { about: [0, -28] });
    const moved = figure({ hanging }).smooth({ hanging: lifted ?? dangling }).hanging;
    return bone('camera', carriedBy(moved, motionOf(layers.body, atRest.body)));
  };
  const worn = camera ? carried(camera) : [];
  const { nearHand, farHand, nearForearm, farForearm, nearUpperArm, farUpperArm, body, skirt, nearLeg, farLeg } = layers;
  return [
    [nearHand, farHand, nearForearm, farForearm],
    lifted ? [worn, Object.values(head)] : [Object.values(head), worn],
    [nearUpperArm, farUpperArm, body, skirt, seated ? [] : [nearLeg, farLeg], backHair],
  ];
}
