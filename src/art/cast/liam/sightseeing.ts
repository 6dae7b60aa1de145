/** How Liam acts on the trip: his binoculars round his neck, he turns his head to whatever there is to see. */
import { bone, type ClipName, clip, type Layers, type Part, part } from '../../../library/index.ts';
import { carriedBy, motionOf, transformAt } from '../../shared/driven.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import { blinkingOn, type Look, turningHead } from '../../shared/turning-head.ts';
import { eyes as eyesInPlace, head as headAtRest, neck } from './head.ts';
import { type Acting, standing } from './poses.ts';
import { straddles } from './standing.ts';

export interface Sightseeing extends Pick<Acting, 'body' | 'left' | 'right'> {
  head: Track<Look>;
  eyes: Track<Parameters<typeof eyesInPlace>[0]>;
  mouth: Track<Part>;
  /** the hands stay where their keyframes put them, however his body moves */
  steady?: boolean;
  /** what stands for the binoculars while they aren't at his chest */
  lifted?: Layers;
  /** off the ground, his legs swing outwards by so many degrees */
  spread?: Track<number>;
  /** what lies on his left hand */
  offered?: Layers;
}

const mouths = { calm: 0, open: 2, laughing: 3, sobbing: 4, tense: 5, startled: 7 };

/** A still of a mouth clip, in its place. */
export const mouthAt = (name: ClipName, pose: number) => part(name, 2.9, -27.4, { scale: 0.84, pose });
export const lips = (still: keyof typeof mouths) => mouthAt('Mc_boy1lip', mouths[still]);

const trunk = part('Symbol43___', 4, 109.8);

/** His face and ears, over which hair and features slide. */
clip('Boy_face_1', { layers: [part('_221', -59.5, -63.5, { scale: 0.446 }), part('_224', -58.2, 15.9, { scale: 0.446 })] });

/** A piece of his head, by its place in the whole picture. */
const piece = (id: '_222' | '_223', x: number, y: number) =>
  part(id, 10.6 + 0.808 * x, -65.7 + 0.808 * y, { scale: 0.446 * 0.808 });

/** His layers, front to back. */
export function sightseeing({
  head: looks,
  eyes,
  mouth,
  body: keys,
  left,
  right,
  steady,
  lifted,
  spread,
  offered = [],
}: Sightseeing): Layers {
  const acting: Acting = {
    handsRide: !steady,
    body: keys,
    face: mapTrack(looks, ([turn, , nod = 0]) => ({ turn, y: neck.y + Math.max(-0.5, 2.5 * nod) })),
    left: { arm: ['Boy_arm1', 'Boy_hand_1'], shows: part('Boy_pam_R_1', 0, 0, { pose: 0 }), ...left },
    right: { arm: ['Boy_arml', 'Boy_handl_1'], shows: part('Boy_pam_R_1', 0, 0, { pose: 0 }), ...right },
  };
  const [{ face, body, ...limbs }, ...legs] = spread ? straddles(acting, spread) : [standing.wearing(trunk).acting(acting)];
  const head = turningHead(motionOf(face, headAtRest.parts.face), 8, looks, {
    hair: { shows: { 0: piece('_222', -59.5, -63.5) }, middle: 10.6, depth: 1.5 },
    eyes: { shows: blinkingOn(eyes, (name, inStep) => eyesInPlace(name, { inStep })), middle: 4.7, depth: 3.5, sided: true },
    nose: { shows: { 0: piece('_223', -14.9, 34.2) }, middle: 3.5, depth: 5 },
    lips: { shows: mouth, middle: 2.9, depth: 3.5, sided: true },
    face: { shows: { 0: part('Boy_face_1', 10.6, -65.7, { scale: 0.808 }) }, middle: 10.6, depth: 0.5, sided: true },
  });

  // The binoculars dangle from his neck, and bob a little later than he does.
  const moved = motionOf(body, trunk);
  const neckAt = (frame: number) => transformAt(face, Math.max(0, frame)) ?? neck;
  const dangling = carriedBy(part('binoa', 6.4, 11), (frame) => {
    const [, , lean, stretch, x, y] = moved(frame);
    const swing = (neckAt(frame - 2).x - neckAt(frame).x) / 40;
    return [1, 0, swing, 1, x + (lean - swing) * neck.y, y + (stretch - 1) * neck.y];
  });
  const { leftForearm, leftHand, leftUpperArm, rightForearm, rightHand, rightUpperArm } = limbs;
  return [
    [rightHand, leftHand, offered, rightForearm, leftForearm],
    lifted ? [lifted, Object.values(head)] : [Object.values(head), bone('binoculars', dangling)],
    [leftUpperArm, rightUpperArm, body, legs],
  ];
}
