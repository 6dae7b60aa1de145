import type { ClipNames } from '../index.ts';

export const bubbles = {
  textbox: {},
} as const satisfies ClipNames;
