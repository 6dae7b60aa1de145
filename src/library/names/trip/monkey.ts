/*
 * Registers the monkey's clips for the trip; the Symbol numbers have gaps, and Symbol13 and
 * Symbol19 belong to the screens' buttons.
 */
import type { ClipNames } from '../index.ts';

export const monkey = {
  monkey_normal_step3_uq2e4: {},
  Symbol4: {},
  Symbol4_001: {},
  Symbol5: {},
  Symbol6: {},
  Symbol7: {},
  Symbol8: {},
  Symbol9: {},
  Symbol10: {},
  Symbol11: {},
  Symbol12: {},
  Symbol14: {},
  Symbol16: {},
  Symbol17: {},
  Symbol18: {},
  Symbol20: {},
} as const satisfies ClipNames;
