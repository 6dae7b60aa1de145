import type { ClipNames } from '../index.ts';

export const pets = {
  parrot: {},
  Symbol121: {},
  turtle: {},
} as const satisfies ClipNames;
