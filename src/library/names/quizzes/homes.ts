/*
 * Names clips for the quizzes, five being children of `fdfgrakitobg`.
 */
import type { ClipNames } from '../index.ts';

export const homes = {
  Camelcopy: {},
  gorillacopy: {},
  owlcopy: {},
  PolarBearcopy: {},
  squirrelcopy: {},
  Symbol122: {},
} as const satisfies ClipNames;
