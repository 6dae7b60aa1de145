/*
 * Registers the button clips that screen tables name as the values of their children, so a key
 * renamed here must be renamed there too.
 */
import type { ClipNames } from '../index.ts';

/**
 * BtnSound on the welcome screen leads to Symbol154copy, whose s1 is Symbol13 and s2 Symbol19.
 */
export const buttons = {
  invitingRings: {},
  Symbol13: {},
  Symbol19: {},
  Symbol113_1: { labels: ['locked', 'unlocked'] },
  Symbol114_1: {},
  Symbol115_1: {},
  Symbol116_1: {},
  Symbol151_1: {},
  Symbol152_1: {},
  Symbol153_1: {},
  Symbol154_1: {},
  Symbol154copy: { children: { s1: 'Symbol13', s2: 'Symbol19' } },
  Symbol158copy2: {},
  Symbol158copy3: {},
  Symbol159_1: {},
} as const satisfies ClipNames;
