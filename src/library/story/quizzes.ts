import type { Clip } from '../../stage/clip.ts';

/** What clips call in the quizzes: how far a question has come. */
export type QuizCallback =
  'showQuestion' | 'askedQuest' | 'testNextQuest' | 'decideTest2' | 'showFinalAns' | 'test2Done' | 'playersTurn';

/** Odd one out: four that belong together, and the one that doesn't. */
export const oddOneOutLabels = ['wrongOpt1', 'wrongOpt2', 'wrongOpt3', 'wrongOpt4', 'rightOpt'] as const;
export type OddOneOutLabel = (typeof oddOneOutLabels)[number];

/** Drag the answer: "quest3" is answered by the card "ans3", and no question by a distractor. Each child has questions of her own. */
export type Answer = `ans${number}`;
export const distractorLabels = ['wrong1', 'wrong2', 'wrong3'] as const;
export type AnswerCard = Answer | (typeof distractorLabels)[number];

export interface QuizState extends Record<`cLabel${1 | 2 | 3 | 4 | 5}`, string> {
  testScore: number;
  /** odd one out: what the cards show, in their order */
  labelArray: readonly string[];
  /** drag the answer (`cLabel` is what each card shows): the questions not asked yet, the one that is, and its answer */
  questArray2: readonly string[];
  currentQuest: string;
  currentRightAns: string;
  /** the child's praise and replies that haven't been used yet */
  rightExpArr: readonly string[];
  wrongExpArr: readonly string[];
  /** the card that is lit under the mouse, and the one that was picked up last */
  cBtn: Clip | undefined;
  targetObject: Clip | undefined;
  /** an answer is being shown */
  abc1: boolean;
}

export const quizDefaults: QuizState = {
  testScore: 50,
  labelArray: [],
  questArray2: [],
  currentQuest: '',
  currentRightAns: '',
  cLabel1: '',
  cLabel2: '',
  cLabel3: '',
  cLabel4: '',
  cLabel5: '',
  rightExpArr: [],
  wrongExpArr: [],
  cBtn: undefined,
  targetObject: undefined,
  abc1: false,
};
