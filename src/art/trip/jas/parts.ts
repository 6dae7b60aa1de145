import { pictures } from '../../../library/index.ts';

/** Jas's arm, for what she does on the trip. */
pictures({
  jhand01: ['_377', 18.2, -25.7, { scale: 0.3, flip: true }],
});
