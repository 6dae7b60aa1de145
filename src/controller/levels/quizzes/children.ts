/** What differs between the three children's pairs of quizzes. */

import type { Effect } from '../../../library/sounds.ts';
import type { Letter } from '../../../library/state.ts';
import type { Answer, AnswerCard, OddOneOutLabel } from '../../../library/story/quizzes.ts';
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
  /** drag the answer: its level */
  secondQuiz: LevelNumber;
  /** the answers to its questions, each with the cards that would be right as well: they never lie beside it. Four must be left */
  answers: { readonly [Label in Answer]: readonly AnswerCard[] };
  /** what an animal says when it is picked up by mistake, and when it is put down at its food */
  protests?: { readonly [Label in Answer]: Effect };
  greetings?: { readonly [Label in Answer]: Effect };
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
  answers: {
    ans1: ['ans2', 'ans5'], // rabbit and hamster eat seeds
    ans2: ['ans5', 'wrong1', 'wrong3'], // hamster, turtle and gorilla eat carrots
    ans3: ['ans4'], // the cat eats dog food
    ans4: ['ans3'], // the dog drinks milk
    ans5: ['ans1', 'ans2', 'wrong3'], // bird, rabbit and gorilla eat nuts and vegetables
  },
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
  answers: {
    ans1: ['wrong2'], // dog food has a bone in it
    ans2: [],
    ans3: ['ans1'], // hen, cow and sheep give meat
    ans4: ['ans1'],
    ans5: ['ans1', 'ans4'], // and the sheep gives milk
  },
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
  answers: {
    ans1: ['ans5', 'wrong2'], // the owl lives in the tree, the frog on the meadow
    ans2: [],
    ans3: ['ans1', 'ans5', 'wrong2'], // squirrel, owl and frog live in the jungle
    ans4: [],
    ans5: ['ans1'], // the squirrel lives in the tree
  },
};
