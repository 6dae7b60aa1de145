/*
 * Names the chooser's clips and ties its two panels to their three parts each.
 */
import type { ClipNames } from '../index.ts';

/**
 * `toy1` is a label of `hud0019` but a child of `mc_hudstep2`.
 */
export const chooser = {
  dfw: {},
  fsdf: {},
  fsdfwild: {},
  fsdfwildcopy: {},
  hud0019: { labels: ['toy2', 'toy1', 'toy3', 'blank'], children: { m1: 'fsdfwild', m2: 'fsdf', m3: 'fsdfwildcopy' } },
  mc_hudfarmstep2: {},
  mc_hudpetstep2: {},
  mc_hudstep2: { labels: ['blank'], children: { toy1: 'mc_hudwildstep2', toy2: 'mc_hudfarmstep2', toy3: 'mc_hudpetstep2' } },
  mc_hudwildstep2: {},
  Symbol135: {},
  Symbol136: {},
  Symbol137: {},
  Symbol138: {},
  Symbol166: {},
  Symbol172: {},
} as const satisfies ClipNames;
