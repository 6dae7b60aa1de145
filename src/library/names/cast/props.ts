/*
 * Names the cast's props and what the paper bag holds.
 */
import type { ClipNames } from '../index.ts';

/**
 * In `paperbag`, two children, `apple` and `apple1`, are the same clip, `apple1`.
 */
export const props = {
  apple1: {},
  binocular: {},
  elephantmask: {},
  giraffe_mask: {},
  Mc_Banana_1: {},
  paperbag: {
    children: { banana: 'Mc_Banana_1', maskG: 'giraffe_mask', apple: 'apple1', apple1: 'apple1', maskE: 'elephantmask' },
  },
  Symbol154: {},
} as const satisfies ClipNames;
