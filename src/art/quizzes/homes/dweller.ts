/** What the five animals of Jas's questions share: their eyes, their jaws and how an act begins and ends. */
import {
  type ClipName,
  centred,
  clip,
  type Keys,
  type Layers,
  type Part,
  part,
  pictures,
  poses,
} from '../../../library/index.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { goAhead } from '../questions/answer.ts';

pictures({
  dwellerEyeOpen: ['dweller_eye', -4.8, -5.25, { scale: 0.15 }],
  dwellerEyeShut: ['dweller_eye_shut', -4.65, -0.3, { scale: 0.15 }],
  dwellerEyeHappy: ['dweller_eye_happy', -4.5, -2.25, { scale: 0.15 }],
});

const looks = { open: 0, narrow: 1, shut: 2, happy: 3 } as const;

/** Defines the stills of an eye from the open one. */
export function eyeStills(name: ClipName, open: ClipName): void {
  poses(name, 4, {
    [looks.open]: part(open),
    [looks.narrow]: part(open, 0, 0.8, { scale: [1, 0.55] }),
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

/** A blink of four frames. */
export const blink = (from: number) =>
  ({ [from]: 'narrow', [from + 1]: 'shut', [from + 3]: 'narrow', [from + 4]: 'open' }) as const;

/** The keyframes of a jaw, from how far it has dropped out from behind the muzzle. */
export const dropping = (jaw: Part, track: Track<number>): Keys => mapTrack(track, (drop) => jaw.by(0, drop));

/** The shadow under an animal's feet. */
export const groundShadow = (x: number, width: number): Part => centred('_7', x, 32.6, { scale: [width / 356, 0.11] });

/** An animal rests until it is played from frame 1, when its call starts. It acts once, and lets the question go on. */
export function homeClip(name: ClipName, frames: number, layers: Layers): void {
  clip(name, {
    frames,
    layers,
    scripts: {
      0: finish(),
      [frames - 1]: (self, game) => {
        goAhead(game);
        self.goTo(0);
      },
    },
  });
}
