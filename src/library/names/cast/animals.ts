/*
 * Registers the animals' clip names for the cast, with no labels or children.
 */
import type { ClipNames } from '../index.ts';

/**
 * An annotation instead of `satisfies` would widen the keys to `string`, and misspelt names would
 * compile.
 */
export const animals = {
  dfwe_1: {},
  eyejiraf: {},
  eyejirafcopydvsjhk: {},
  giraew: {},
  giraf_back_leg_01: {},
  giraf_back_leg_02: {},
  giraf_body: {},
  giraf_frint_leg_01: {},
  giraf_frint_leg_02: {},
  giraffeNeck: {},
  girahair: {},
  girahead: {},
  girahead_frient: {},
  girahead_ON: {},
  Rabbit: {},
  Symbol45_1: {},
  Symbol46_1: {},
  Symbol47_1: {},
  Symbol48: {},
  Symbol50: {},
} as const satisfies ClipNames;
