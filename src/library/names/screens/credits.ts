/*
 * Describes the credits screen as the link bar's buttons plus a back button and a URL clip.
 */
import type { ClipNames } from '../index.ts';
import { linkButtons } from '../shared/link-bar.ts';

/**
 * BtnBack is Symbol158copy3 here but Symbol159_1 on the instruction screen, so the child's name
 * alone doesn't identify the clip.
 */
export const credits = {
  CreditScreen: {
    children: {
      ...linkButtons,
      BtnBack: 'Symbol158copy3',
      velmorURL: 'MC_VelmorURL',
    },
  },
  MC_VelmorURL: {},
} as const satisfies ClipNames;
