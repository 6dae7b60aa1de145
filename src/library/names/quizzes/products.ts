/*
 * Names the products' clips; `Symbol15_1` and `Mc_milkbottlecopy3` are children of clips in
 * `questions.ts`.
 */
import type { ClipNames } from '../index.ts';

export const products = {
  EGG: {},
  Hangingtoybee: {},
  mc_haybox: {},
  Mc_milkbottlecopy3: {},
  sheep: {},
  SUNFLOWER: {},
  Symbol15_1: {},
  Symbol124: {},
  Symbol125: {},
  Symbol128: {},
  Symbol129: {},
  Symbol130: {},
  Symbol131: {},
} as const satisfies ClipNames;
