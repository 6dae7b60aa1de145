/*
 * Describes the giraffe, whose main clip has labels for its actions and separate child clips for
 * walking in and out.
 */
import type { ClipNames } from '../index.ts';

/**
 * g1 is the way in and g11 the way out, the same numbering as the elephants' e1 and e11. The neck
 * clip has its own labels, so "neck_down" belongs to `giraffe_main` and "playA" to
 * `giraffeneckani`.
 */
export const giraffe = {
  girafbackbunch: { labels: ['blank'] },
  giraffe_main: {
    labels: ['normal', 'come_in', 'neck_down', 'neck_up', 'make_sound', 'go_out', 'blank'],
    children: { g1: 'mc_giraffe_come_in_screen_step3', g11: 'mc_giraffe_out_in_screen_step3' },
  },
  giraffe_walk_in: {},
  giraffeAmbles: {},
  giraffeHerdWalks: {},
  giraffeLegAfar: {},
  giraffeneckani: { labels: ['playA', 'b1'] },
  giraffeneckani_makesound_step3: {},
  giraffeneckaniBACK: {},
  giraffeneckanicopy: {},
  mc_giraffe_come_in_screen_step3: {},
  mc_giraffe_out_in_screen_step3: {},
} as const satisfies ClipNames;
