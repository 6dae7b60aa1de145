/*
 * Types the classroom's level by its link buttons and hand cursor.
 */
import type { ClipNames } from '../index.ts';
import { linkButtons } from '../shared/link-bar.ts';

export const room = {
  Level2: { children: { ...linkButtons, bigHand: 'handcursorcopy' } },
} as const satisfies ClipNames;
