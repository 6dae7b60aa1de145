/*
 * Names the quiz's eaters, five of which `foodtestpanal` in `questions.ts` takes as its `overMC`
 * children.
 */
import type { ClipNames } from '../index.ts';

export const eaters = {
  birdcopy: {},
  carrot: {},
  cat: {},
  catcopy: {},
  doogcopy: {},
  doogeat: {},
  gdfgrf: {},
  hamster: {},
  hamstercopy: {},
  Rabbiteat: {},
  Symbol50_1: {},
  Symbol115: {},
  Symbol116: {},
  Symbol117: {},
  Symbol118: {},
  Symbol119: {},
} as const satisfies ClipNames;
