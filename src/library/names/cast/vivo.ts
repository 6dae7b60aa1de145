/*
 * Contributes clip names to the cast, none of them with labels or children to address.
 */
import type { ClipNames } from '../index.ts';

export const vivo = {
  catface: {},
  catlip: {},
  cattablenormal: {},
  cattealstancopy: {},
  mirseleye_cat: {},
  Symbol30: {},
  Symbol31: {},
  Symbol156: {},
  Symbol162: {},
  Symbol163: {},
  Symbol164: {},
} as const satisfies ClipNames;
