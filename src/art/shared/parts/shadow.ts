import { type Part, part, pictures } from '../../../library/index.ts';

/** The soft shadow on the ground under whoever stands or sits there. */
for (const name of ['shadow000', 'shadow000_1', 'shadow000copy'] as const) {
  pictures({ [name]: ['_7', -70.6, -15.2, { scale: [0.396, 0.401], cached: true }] });
}

/** The same shadow by its middle, 356 wide, for a figure that moves and sizes it frame by frame. */
export const contactShadow = (): Part => part('_7', 0, 0, { about: [178, 37] });
