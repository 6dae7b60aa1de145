import type { ClipNames } from '../index.ts';
import { childLabels } from './story.ts';

export const liam = {
  test_li: { labels: childLabels, children: { msg1: 'texttest_expall_step2', msg2: 'questionapper' } },
} as const satisfies ClipNames;
