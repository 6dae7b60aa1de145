/*
 * Registers the two text box clips that scenes share, without labels or children.
 */
import type { ClipNames } from '../index.ts';

export const bubbles = {
  textbox: {},
  textbox_1: {},
} as const satisfies ClipNames;
