/*
 * Names three caption clips, one of which has labels.
 */
import type { ClipNames } from '../index.ts';

export const captions = {
  texb_Brumo: {},
  texb_teacher: { labels: ['wat_is_dis', 'who_know', 'mouse', 'correct', 'dog1'] },
  texbrilou2: {},
} as const satisfies ClipNames;
