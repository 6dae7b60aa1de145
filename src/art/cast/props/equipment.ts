import { pictures } from '../../../library/index.ts';

/** Liam's binoculars and Jas's camera, by their middles. */
pictures({
  binocular: ['_451', -15.8, -17, { scale: 0.3 }],
  Symbol154: ['_519', -30, -22, { scale: 0.3 }],
});
