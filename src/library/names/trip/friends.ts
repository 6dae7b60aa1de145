import type { ClipNames } from '../index.ts';

export const friends = {
  texb_Differentanimalslivesindifferentplace: {},
  texb_liam: {},
  Therearedifferentkindsofanimals: {},
} as const satisfies ClipNames;
