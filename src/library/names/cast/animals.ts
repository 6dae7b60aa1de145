import type { ClipNames } from '../index.ts';

export const animals = {
  dfwe_1: {},
  eyejiraf: {},
  girabody: {},
  giraew: {},
  girahair: {},
  girahead_ON: {},
  giranes: {},
  mhjjer: {},
  Rabbit: {},
  Symbol45_1: {},
  Symbol46_1: {},
  Symbol47_1: {},
  Symbol48: {},
} as const satisfies ClipNames;
