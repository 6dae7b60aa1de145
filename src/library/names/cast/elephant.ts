/*
 * Adds elephant clip names to the cast; with empty entries, `LabelOf` yields `never` and no child
 * name is typed.
 */
import type { ClipNames } from '../index.ts';

export const elephant = {
  elephantbody: {},
  elephantear: {},
  elephanteyes: {},
  elephantface: {},
  elephantleg1: {},
  elephantleg2: {},
  elephantleg5: {},
  elephantnose: {},
  elephantteal: {},
  elepiball: {},
  eliearm: {},
  SDFGD: {},
  SDFSDFGDF: {},
  Symbol52: {},
  Symbol53: {},
  Symbol54: {},
  Symbol63: {},
  Symbol64: {},
  Symbol65: {},
} as const satisfies ClipNames;
