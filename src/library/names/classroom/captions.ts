import type { ClipNames } from '../index.ts';

export const captions = {
  texb_Brumo: {},
  texb_teacher: {},
  texbrilou2: {},
} as const satisfies ClipNames;
