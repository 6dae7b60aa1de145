import type { ClipNames } from '../index.ts';

export const props = {
  apple1: {},
  elephantmask: {},
  giraffe_mask: {},
  Mc_Banana_1: {},
  paperbag: {
    children: { banana: 'Mc_Banana_1', maskG: 'giraffe_mask', apple: 'apple1', apple1: 'apple1', maskE: 'elephantmask' },
  },
} as const satisfies ClipNames;
