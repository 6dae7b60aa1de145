/*
 * Lists clip names for the cast; `Symbol45` here and `Symbol45_1` in `animals.ts` are separate
 * keys.
 */
import type { ClipNames } from '../index.ts';

export const liam = {
  binoa: {},
  binocular11: {},
  Boy_eyen_1: {},
  Boy_eyenfront_1: {},
  Boy_face_1: {},
  Mc_boy1lip: {},
  Mc_boy1lipsync: {},
  Mc_Liamlaugh: {},
  Symbol45: {},
  Symbol57: {},
  Symbol58: {},
  Symbol59: {},
  Symbol60: {},
  Symbol61: {},
} as const satisfies ClipNames;
