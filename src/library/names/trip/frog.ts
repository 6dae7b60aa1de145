/*
 * Registers the frog's clips; the pond clip holds the jump on the grass as frog1.
 */
import type { ClipNames } from '../index.ts';

export const frog = {
  frogjumpongrasscopy: {},
  frogjumponpond: {},
  mc_frogpond_step3: { labels: ['blank'], children: { frog1: 'frogjumpongrasscopy' } },
  Symbol159: {},
} as const satisfies ClipNames;
