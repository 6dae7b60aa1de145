import { pictures } from '../../../library/index.ts';

/** The soft shadow on the ground under whoever stands or sits there. */
for (const name of ['shadow000', 'shadow000_1', 'shadow000copy'] as const) {
  pictures({ [name]: ['_7', -70.6, -15.2, { scale: [0.396, 0.401] }] });
}
