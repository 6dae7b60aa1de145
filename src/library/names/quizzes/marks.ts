import type { ClipNames } from '../index.ts';

export const marks = {
  blackbatchbackside: {},
  dwwr: {},
  marks_001: {},
  ramarks1: {},
  Starmain33: {},
  Starmain33_2: {},
} as const satisfies ClipNames;
