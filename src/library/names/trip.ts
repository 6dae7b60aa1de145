import type { ClipNames } from './index.ts';

/** The clips of the jeep trip. */
export const trip = {
  elephantnose: {},
  elephanteyes: {},
  eliearm: {},
  elephantteal: {},
  cartani: {},
  Symbol46_1: {},
  Symbol47_1: {},
  eyejiraf: {},
  girahead_ON: {},
  girahead: {},
  giraffeneckanicopy: {},
  Symbol4_001: {},
  Symbol4: {},
  monkey_normal_step3_uq2e4: {},
  j_lip: {},
  zorvahand1: {},
  Symbol8_1: {},
  Symbol9_1: {},
  Symbol10_1: {},
  Symbol3copy2: {},
  Symbol4copy2: {},
  Symbol7copy: {},
  jaseye01: {},
} as const satisfies ClipNames;
