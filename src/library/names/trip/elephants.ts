/*
 * Describes the grown elephant and the baby, each as a main clip with labels for its actions and
 * child clips for coming and going.
 */
import type { ClipNames } from '../index.ts';

/**
 * In both main clips e1 is the arrival and e11 the departure. Their labels differ for the apple:
 * "take_apple" for the grown one, "eat_apple" for the baby.
 */
export const elephants = {
  BABYElephantnormal: {},
  BABYElephantnormal_eatapple_11111: { children: { apple: 'apple1' } },
  elecome: {},
  elegoback: {},
  Elephant_puttrunkup_01: {},
  elephantbabyall: {
    labels: ['normal', 'come_in', 'go_out', 'eat_apple', 'blank'],
    children: { e1: 'elephantbabyentry', e11: 'elephantbabyexit' },
  },
  elephantbabyentry: {},
  elephantbabyexit: {},
  elephantgroopcome: { labels: ['blank'] },
  Elephantnormal: {},
  Elephantnormalcopy: {},
  Mc_Elephant: {
    labels: ['normal', 'make_sound', 'come_in', 'take_apple', 'go_out', 'blank'],
    children: { e1: 'elecome', e11: 'elegoback' },
  },
} as const satisfies ClipNames;
