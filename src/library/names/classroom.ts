import type { ClipNames } from './index.ts';
import { linkButtons } from './shared.ts';

/** The clips of the classroom. */
export const classroom = {
  Level2: { children: { ...linkButtons, bigHand: 'handcursorcopy' } },
} as const satisfies ClipNames;
