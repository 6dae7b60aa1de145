/*
 * Types the quizzes' captions: each paper wraps a text clip as `quest_text`, and that inner clip
 * has the question's or reaction's labels.
 */
import type { ClipNames } from '../index.ts';
import { questionLabels } from './story.ts';

/**
 * Kept as literals so that spreading them below gives `TESTTESTALLcopy` exactly nine labels, three
 * for the tests and these six.
 */
const reactions = ['wrong', 'superb', 'no', 'common', 'correct', 'awesome'] as const;

export const captions = {
  questionapper: { labels: ['play2', 'b1'], children: { quest_text: 'textbox_test_12liam' } },
  questionapper_02: { labels: ['play2', 'b1'], children: { quest_text: 'textbox_test_12' } },
  questionapper_jasmine_step2: { labels: ['play2', 'b1'], children: { quest_text: 'textbox_test_12_jas' } },
  TESTTESTALL: { labels: reactions },
  TESTTESTALLcopy: { labels: ['liamTest1', 'babyTest1', 'jasTest1', ...reactions] },
  textbox_test_001: {},
  textbox_test_12: { labels: questionLabels },
  textbox_test_12_jas: { labels: questionLabels },
  textbox_test_12liam: { labels: questionLabels },
  texttest_expall_step2: { labels: ['play1', 'b1'], children: { quest_text: 'TESTTESTALLcopy' } },
} as const satisfies ClipNames;
