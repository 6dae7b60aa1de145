/*
 * Ties the level instruction's start button to Symbol158copy2, beside the shared link buttons.
 */
import type { ClipNames } from '../index.ts';
import { linkButtons } from '../shared/link-bar.ts';

export const instructions = {
  LevelInstruction: {
    children: {
      ...linkButtons,
      BtnStart: 'Symbol158copy2',
    },
  },
} as const satisfies ClipNames;
