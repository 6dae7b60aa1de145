import type { ClipNames } from '../index.ts';
import { childLabels } from './story.ts';

export const rilou = {
  riloutest_petoddmanout_step2: {
    labels: [...childLabels, 'thumbs_up', 'common'],
    children: { msg1: 'texttest_expall_step2', msg2: 'questionapper_02' },
  },
} as const satisfies ClipNames;
