/*
 * Names the classroom's props, two of them with labels.
 */
import type { ClipNames } from '../index.ts';

/**
 * Both clay copies have `blank`, but `normal` belongs to the first and `clay9` to the second only.
 */
export const props = {
  brownclaycopy: { labels: ['normal', 'blank'] },
  brownclaycopy2: { labels: ['clay9', 'blank'] },
  drag_object_2nd_stepcopy2: {},
  fefefer: {},
  fefefercopy: {},
  feffe: {},
  feffecopy: {},
  mc_testpaperdragobject_Step2: {},
  mc_turtledragobjectstep2: {},
  nnh: {},
  standingBook: {},
  Symbol110: {},
} as const satisfies ClipNames;
