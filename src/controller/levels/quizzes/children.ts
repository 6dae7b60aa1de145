/** What differs between the three children's pairs of quizzes, beside their animals and questions. */

import type { Letter } from '../../../library/state.ts';
import { type Quizzes, quizzes } from '../../../library/story/quizzes.ts';
import type { LevelNumber } from '../../context.ts';
import type { HappyMoment } from '../../rules/timers.ts';

export interface QuizChild extends Quizzes {
  /** begins the names of the child's clips on her two levels */
  name: 'baby' | 'liam' | 'jas';
  letter: Letter;
  /** her labels after a right answer, and after a wrong one */
  praise: readonly string[];
  replies: readonly string[];
  laugh: HappyMoment;
  /** drag the answer: its level */
  secondQuiz: LevelNumber;
  /** an animal calls when it is picked up by mistake */
  protests?: boolean;
}

const praise = ['correct', 'awesome', 'superb'];
const replies = ['no', 'wrong'];

export const rilou: QuizChild = {
  ...quizzes.rilou,
  name: 'baby',
  letter: 'H',
  praise: [...praise, 'thumbs_up'],
  replies: [...replies, 'common'],
  laugh: { loop: ['laugh'] },
  secondQuiz: 4,
  protests: true,
};

export const liam: QuizChild = {
  ...quizzes.liam,
  name: 'liam',
  letter: 'L',
  praise,
  replies,
  laugh: { once: ['liamLaugh'] },
  secondQuiz: 6,
};

export const jas: QuizChild = {
  ...quizzes.jas,
  name: 'jas',
  letter: 'J',
  praise,
  replies,
  laugh: { once: ['jasLaugh'] },
  secondQuiz: 8,
};
