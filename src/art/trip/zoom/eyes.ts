import { type Part, part, poses } from '../../../library/index.ts';

export const looks = { open: 0, shut: 1, happy: 2 } as const;

/** An eye of the leopard or the hippo, about its middle. */
poses('closeUpEye', 3, {
  [looks.open]: part('dweller_eye', -32, -35),
  [looks.shut]: part('dweller_eye_shut', -31, -2),
  [looks.happy]: part('dweller_eye_happy', -30, -15),
});

/** The far eye of a turned head is narrower. */
export const eye = (x: number, y: number, size: number, far = false): Part =>
  part('closeUpEye', x, y, { scale: [far ? size * 0.8 : size, size], pose: looks.open });
