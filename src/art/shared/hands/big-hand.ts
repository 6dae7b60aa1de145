import { pictures } from '../../../library/index.ts';

/** The big hand that follows the mouse; its fingertip is the clip's origin. */
pictures({ handcursorcopy: ['Bitmap6_hand', 0, 0, { scale: 0.3, about: [32, 27], cached: true }] });
