/*
 * Names the farm lesson's clips, with the labels of two.
 */
import type { ClipNames } from '../index.ts';

/**
 * In `farmanimaltoyset`, `pig` is both a label and a child, whose clip is in `cast/toys.ts`.
 */
export const farm = {
  farmani: { labels: ['blank'] },
  farmanicopy: {},
  farmAnimals: {},
  farmanimaltoyset: { labels: ['start1', 'cow', 'pig', 'sheep', 'all_animals'], children: { pig: 'pigacopy' } },
  mc_farmanimals_cowdragobjectstep2: {},
  mc_farmanimals_sheep_dragobjectstep2: {},
  mc_farmanimalsdragobjectstep2: {},
  pigacopy_frdrag: {},
} as const satisfies ClipNames;
