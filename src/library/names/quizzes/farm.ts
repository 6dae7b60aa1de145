/*
 * Names five farm clips for the quizzes, without labels or children.
 */
import type { ClipNames } from '../index.ts';

export const farm = {
  Donkeyani: {},
  Goat1copy: {},
  horse1ani: {},
  Symbol123: {},
  turkeycopy: {},
} as const satisfies ClipNames;
