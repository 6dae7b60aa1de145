/*
 * Adds three clip names, without labels or children, to the cast.
 */
import type { ClipNames } from '../index.ts';

export const jeep = {
  cartani: {},
  gcartbbag: {},
  Tween19: {},
} as const satisfies ClipNames;
