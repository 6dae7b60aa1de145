/*
 * Names fifteen clips for the quizzes; near twins such as `gfgfg` and `gfgfgfg` are separate keys.
 */
import type { ClipNames } from '../index.ts';

export const pets = {
  de443: {},
  dfferrv: {},
  fdfrr: {},
  fefert: {},
  fgrtt: {},
  gfgfg: {},
  gfgfgfg: {},
  gftrtrt: {},
  parrot: {},
  Symbol121: {},
  turtle: {},
  Tween16: {},
  vdff: {},
  vvv: {},
  wewe: {},
} as const satisfies ClipNames;
