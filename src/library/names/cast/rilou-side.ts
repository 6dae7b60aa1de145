/*
 * Supplies bare clip names to the cast; `Eyebkink002` and `Eyeblink002_1` are separate keys.
 */
import type { ClipNames } from '../index.ts';

export const rilouSide = {
  bhand: {},
  bpaw: {},
  Eyebkink001_1: {},
  Eyebkink002: {},
  Eyeblink002_1: {},
  leaps34_1: {},
  leaps34lipsync_1: {},
  Symbol160: {},
  Symbol161: {},
  Symbol165: {},
} as const satisfies ClipNames;
