/** Rilou's head, turned to the viewer's left: the same at home and at school, under other names. */
import { type ClipName, clip, moving, type PartOptions, part, pictures } from '../../../library/index.ts';
import { lerp } from '../../shared/geometry.ts';
import { toAndFro } from '../../shared/motions.ts';
import type { EyeName } from './features.ts';

/** What her one-picture clips show. Her body, without arms, stands on its origin. */
export const pieces = {
  face: ['fsdfsd', -59.7, -63.4, { scale: [0.456, 0.454] }],
  standingBody: ['_25', -82.5, -256.5, { scale: 0.5 }],
} as const;

const breath = 24;
const sway = (from: number, to: number) => toAndFro(breath, (amount) => ({ turn: lerp(from, to, amount) }));

/** Her hair. The buns follow her breath a little late. */
export function hair(name: ClipName): void {
  clip(name, {
    frames: breath,
    layers: moving(
      {
        nearBun: part('rilou_near_bun', -70.1, -33.7, { scale: [0.668, 0.672], about: [84, 58] }),
        hair: part('_12', -126.2, -98.2, { scale: [0.668, 0.672] }),
        farBun: part('rilou_far_bun', 65.5, -34.4, { scale: [0.668, 0.672], about: [19, 53] }),
      },
      { nearBun: sway(3, -3), farBun: sway(2, -2) },
    ),
  });
}

/** Her eyes, in their places on her face. */
export const eyeParts = (farEye: EyeName, nearEye: EyeName, placement: PartOptions = {}) => ({
  // one clip serves as both eyes: it is a near eye, and is narrowed to be the far one
  farEye: part(farEye, -63.2, -50.2, {
    ...(farEye === nearEye ? { about: [1.8, 0.5], scale: [0.685, 0.873] } : { about: [5, 0.2], scale: 0.917 }),
    ...placement,
  }),
  nearEye: part(nearEye, 12, -50.2, { about: [1.8, 0.5], scale: 0.9, flip: true, ...placement }),
});
export const eyes = (...look: Parameters<typeof eyeParts>) => Object.values(eyeParts(...look));

hair('bhair03');

pictures({
  baby_face: pieces.face,
  baby_facecopy: pieces.face,
  barmcopy: ['rilou_plump_arm', -15, -28.1, { scale: 0.3 }],
  barmcopy4: ['rilou_plump_arm', -17, -28.7, { scale: 0.3 }],
  Symbol23_1: pieces.standingBody,
  /** the blush on her cheek when she must say no */
  Symbol13_1: ['_118', -27, -18, { scale: 0.6 }],
});
