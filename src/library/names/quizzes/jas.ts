/*
 * Gives Jas the ten labels shared by the children, and two captions.
 */
import type { ClipNames } from '../index.ts';
import { childLabels } from './story.ts';

export const jas = {
  Jasmine_test_exp: { labels: childLabels, children: { msg1: 'texttest_expall_step2', msg2: 'questionapper_jasmine_step2' } },
} as const satisfies ClipNames;
