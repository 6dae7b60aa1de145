import { pictures } from '../../../library/index.ts';

/** The soft shadow on the ground under whoever stands there. */
pictures({ shadow000: ['_7', -70.6, -15.2, { scale: [0.396, 0.401] }] });
