/*
 * Turns a pose told in near and far limbs into the layers of an actor built from `jas`, whose
 * limbs go by left and right. Near becomes right and far becomes left, for arms, kicks and swapped
 * drawings alike. If she is seated, the leg layers are taken out at the end.
 */
import { type ClipName, figure, type Keys, type Layers, type Part, part } from '../../../library/index.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import type { Look } from '../../shared/turning-head.ts';
import { actor } from '../rig/actor.ts';
import { eyesAt, hanging, jas } from './person.ts';
import type { Posture } from './posture.ts';

export interface Sightseeing extends Omit<Posture, 'head'> {
  head: Track<Look>;
  eyes: Track<ClipName>;
  mouth: Track<Part>;
  /**
   * Left out, this falls back to `camj`; null takes the camera away, and `lifted` then has no
   * effect.
   */
  camera?: ClipName | null;
  lifted?: Keys;
  fringe?: ClipName;
  seated?: boolean;
}
export const lips = (name: ClipName, pose?: number) => part(name, -13.5, -22.7, { pose });
const her = actor(jas);

export function sightseeing({
  head,
  eyes,
  mouth,
  camera = 'camj',
  lifted,
  fringe,
  seated,
  drawings = {},
  body,
  near,
  far,
  shoulders,
}: Sightseeing): Layers {
  // A key without a shape keeps the last one named, starting from `resting`: open, none, none
  // gives open three times. This needs the keys to be visited in frame order.
  const shaped = (track: Track<any>) => {
    let shape = 'resting';
    return mapTrack(track, ([out, y, turn, next, size]: any) => {
      shape = next ?? shape;
      return [out, y, turn, shape, size];
    });
  };
  const names = {
    nearHand: 'rightHand',
    farHand: 'leftHand',
    nearForearm: 'rightForearm',
    farForearm: 'leftForearm',
    nearUpperArm: 'rightUpperArm',
    farUpperArm: 'leftUpperArm',
  } as any;
  const pieces = Object.fromEntries(
    Object.entries(drawings).map(([name, symbol]) => [
      names[name],
      part(symbol as ClipName, 0, 0, { scale: name.endsWith('Hand') ? 1 : 0.88 }),
    ]),
  );
  // Only the picture is swapped; the fringe's other settings stay as `jas` has them.
  if (fringe) (pieces as any).fringe = { ...jas.pieces.fringe, shows: part(fringe, -4, -91.4) };
  const layers = her({
    head: mapTrack(head, ([tilt, turn, nod = 0]) => ({ tilt, turn, nod })),
    body: mapTrack(body, ({ nearKick = 0, farKick = 0, ...pose }) => ({ ...pose, rightLeg: [nearKick], leftLeg: [farKick] })),
    left: shaped(far) as any,
    right: shaped(near) as any,
    shoulders,
    eyes: mapTrack(eyes, eyesAt),
    mouth,
    pieces,
    things: {
      camera: !camera
        ? undefined
        : lifted
          ? {
              shows: figure({ camera: part(camera, -5.4, -4, { about: [0, -28] }) }).smooth({ camera: lifted }),
              on: 'body',
              behind: 'leftForearm',
            }
          : hanging(camera),
    },
  } as any);
  // Kicks given in `body` don't show when she is seated, as both legs are dropped.
  if (!seated) return layers;
  const { leftLeg, rightLeg, ...inJeep } = layers;
  return inJeep;
}
