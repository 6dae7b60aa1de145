/*
 * Registers the clips for things carried on the trip; one of them shows its different objects by
 * label.
 */
import type { ClipNames } from '../index.ts';

/**
 * "apple1" is a label here, while the baby elephant's table uses the same word for a clip.
 */
export const carried = {
  Baby_take_flash_01: {},
  drag_object_3rd_step: { labels: ['maskE', 'maskG', 'apple', 'apple1', 'banana', 'bino1', 'camera', 'frog', 'blank1'] },
  mc_babyriloudragobjectstep3copyggggggggggg: {},
  mc_teacherdragobjectstep2__: {},
  Symbol75: {},
  Symbol76: {},
} as const satisfies ClipNames;
