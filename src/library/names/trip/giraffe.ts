import type { ClipNames } from '../index.ts';

export const giraffe = {
  giraffeneckanicopy: {},
  girahead: {},
} as const satisfies ClipNames;
