/** What the five animals of Jas's questions share: their eyes and their jaws. */
import {
  type ClipName,
  clip,
  type Keys,
  type Layers,
  type Part,
  type PictureId,
  part,
  pictures,
  poses,
} from '../../../library/index.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import { actScripts } from '../animal/act.ts';
import { cut } from '../animal/pieces.ts';

/** A picture with its joint at the origin, as a row for `pictures`. */
export const fromJoint = (id: PictureId, x: number, y: number) => cut(id, x, y, 0.15);

pictures({
  dwellerEyeOpen: fromJoint('dweller_eye', -4.8, -5.25),
  dwellerEyeShut: fromJoint('dweller_eye_shut', -4.65, -0.3),
  dwellerEyeHappy: fromJoint('dweller_eye_happy', -4.5, -2.25),
});

/** No look is half shut: on these large eyes it would seem sly. */
const looks = { open: 0, shut: 1, happy: 2 } as const;

/** Defines the stills of an eye from the open one. */
export function eyeStills(name: ClipName, open: ClipName): void {
  poses(name, 3, {
    [looks.open]: part(open),
    [looks.shut]: part('dwellerEyeShut'),
    [looks.happy]: part('dwellerEyeHappy'),
  });
}

eyeStills('dwellerEye', 'dwellerEyeOpen');

/** The keyframes of both eyes. */
export function looking(track: Track<keyof typeof looks>): { leftEye: Keys; rightEye: Keys } {
  const keys = mapTrack(track, (look) => ({ pose: looks[look] }));
  return { leftEye: keys, rightEye: keys };
}

/** The keyframes of a jaw, from how far it has dropped out from behind the muzzle. */
export const dropping = (jaw: Part, track: Track<number>): Keys => mapTrack(track, (drop) => jaw.by(0, drop));

/** Where the feet stand. */
export const ground = 32.6;

/** An animal that acts once, while its call is heard. */
export function dweller(name: ClipName, frames: number, layers: Layers): void {
  clip(name, { frames, layers, scripts: actScripts(frames, 1) });
}
