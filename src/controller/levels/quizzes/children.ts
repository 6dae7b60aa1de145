/** What differs between the three children's pairs of quizzes. */

import type { Effect, Letter } from '../../../library/state.ts';
import type { Answer, OddOneOutLabel } from '../../../library/story/quizzes.ts';
import type { LevelNumber } from '../../context.ts';
import type { HappyMoment } from '../../rules/timers.ts';

export interface QuizChild {
  /** begins the names of the child's clips on her two levels */
  name: 'baby' | 'liam' | 'jas';
  letter: Letter;
  /** her labels after a right answer, and after a wrong one */
  praise: readonly string[];
  replies: readonly string[];
  laugh: HappyMoment;
  /** odd one out: what the animal on each card says when it is tapped */
  calls: { readonly [Label in OddOneOutLabel]?: Effect };
  /** drag the answer: its level, and where the star rises after a wrong card */
  secondQuiz: LevelNumber;
  starX: number;
  /** what an animal says when it is picked up by mistake, and when it is put down at its food */
  protests?: { readonly [Label in Answer]: Effect };
  greetings?: { readonly [Label in Answer]?: Effect };
}

const praise = ['correct', 'awesome', 'superb'];
const replies = ['no', 'wrong'];

/** Pets, then who eats what. */
export const rilou: QuizChild = {
  name: 'baby',
  letter: 'H',
  praise: [...praise, 'thumbs_up'],
  replies: [...replies, 'common'],
  laugh: { loop: ['laugh'] },
  calls: { rightOpt: 'chimp', wrongOpt1: 'rabbit', wrongOpt2: 'hamster', wrongOpt3: 'parrot', wrongOpt4: 'turtle' },
  secondQuiz: 4,
  starX: 438.3,
  protests: { ans1: 'bird', ans2: 'rabbit', ans3: 'dog', ans4: 'cat', ans5: 'hamster' },
  greetings: { ans1: 'bird', ans3: 'dog' },
};

/** Farm animals, then what they give us. The giraffe has no call. */
export const liam: QuizChild = {
  name: 'liam',
  letter: 'L',
  praise,
  replies,
  laugh: { once: ['liamLaugh'] },
  calls: { wrongOpt1: 'goat', wrongOpt2: 'turkey', wrongOpt3: 'horse', wrongOpt4: 'donkey' },
  secondQuiz: 6,
  starX: 434.5,
};

/** Wild animals, then who lives where. */
export const jas: QuizChild = {
  name: 'jas',
  letter: 'J',
  praise,
  replies,
  laugh: { once: ['jasLaugh'] },
  calls: { rightOpt: 'dog', wrongOpt1: 'bear', wrongOpt2: 'fox', wrongOpt3: 'chimp', wrongOpt4: 'deer' },
  secondQuiz: 8,
  starX: 439.1,
};
