/** Rilou's head, turned to the viewer's left, and the parts of her body that she has in class and in her quizzes. */
import { clip, moving, type Part, type PartOptions, part, pictures } from '../../../library/index.ts';
import { lerp } from '../../shared/geometry.ts';
import { toAndFro } from '../../shared/motions.ts';
import type { EyeName } from './features.ts';

const breath = 24;
const sway = (from: number, to: number) => toAndFro(breath, (amount) => ({ turn: lerp(from, to, amount) }));

/** Her hair. The buns follow her breath a little late. */
clip('bhair03', {
  frames: breath,
  layers: {
    nearBun: moving(part('rilou_near_bun', -70.1, -33.7, { scale: [0.668, 0.672], about: [84, 58] }), sway(3, -3)),
    hair: part('_12', -126.2, -98.2, { scale: [0.668, 0.672] }),
    farBun: moving(part('rilou_far_bun', 65.5, -34.4, { scale: [0.668, 0.672], about: [19, 53] }), sway(2, -2)),
  },
});

/** Her eyes, in their places on her face. */
export const eyes = (farEye: EyeName, nearEye: EyeName, placement: PartOptions = {}): Part[] => [
  // one clip serves as both eyes: it is a near eye, and is narrowed to be the far one
  part(farEye, -63.2, -50.2, {
    ...(farEye === nearEye ? { about: [1.8, 0.5], scale: [0.685, 0.873] } : { about: [5, 0.2], scale: 0.917 }),
    ...placement,
  }),
  part(nearEye, 12, -50.2, { about: [1.8, 0.5], scale: 0.9, flip: true, ...placement }),
];

pictures({
  baby_face: ['fsdfsd', -59.7, -63.4, { scale: [0.456, 0.454] }],
  /** without arms; it stands on its origin */
  Symbol23: ['_25', -82.5, -256.5, { scale: 0.5 }],
  barmcopy: ['rilou_plump_arm', -15, -28.1, { scale: 0.3 }],
  barmcopy4: ['rilou_plump_arm', -17, -28.7, { scale: 0.3 }],
  /** the blush on her cheek when she must say no */
  Symbol13_1: ['_118', -27, -18, { scale: 0.6 }],
});
