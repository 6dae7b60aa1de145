/*
 * Registers the zoom screens of Liam and Rilou, without labels or children.
 */
import type { ClipNames } from '../index.ts';

export const zoom = {
  LiamZoomScreen: {},
  RilouZoomScreen: {},
} as const satisfies ClipNames;
