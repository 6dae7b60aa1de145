/*
 * Registers the clips of the wild animal quiz, none with labels or children.
 */
import type { ClipNames } from '../index.ts';

export const wild = {
  Deercopy: {},
  fish_001: {},
  Foxcopy: {},
  FROGA: {},
  monkeymaincopy: {},
  Symbol54_1: {},
  Symbol132: {},
  Symbol133: {},
} as const satisfies ClipNames;
