/** An animal's face on a stick. */
import { pictures } from '../../../library/index.ts';

/** The pictures lie mirrored on their diagonal. */
const upright = { scale: 0.5, flip: true, turn: 143 };

// Upright, for whoever holds one: the fist closes at the origin, and the middle of the face, about 65 wide, is 70 above it.
pictures({
  lionOnStick: ['_185', 0, 0, { ...upright, about: [35, 34] }],
  tigerOnStick: ['_188', 0, 0, { ...upright, about: [21, 36] }],
  elephantOnStick: ['_189', 0, 0, { ...upright, about: [38, 34] }],
});
