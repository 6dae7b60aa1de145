/*
 * Registers the hand and finger clips that scenes share, all without labels or children.
 */
import type { ClipNames } from '../index.ts';

export const hands = {
  handCursor11: {},
  handcursorcopy: {},
  mc_finger: {},
  mc_hand: {},
  mc_wave_2_handcursor: {},
  mc_wave_handcursor: {},
} as const satisfies ClipNames;
