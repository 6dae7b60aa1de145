import type { Clip } from '../../../stage/clip.ts';

/** What clips call in the quizzes: how far a question has come. */
export type QuizCallback = 'askedQuest' | 'testNextQuest' | 'decideTest2' | 'showFinalAns' | 'test2Done';

/** Odd one out: four that belong together, and the one that doesn't. */
export const oddOneOutLabels = ['wrongOpt1', 'wrongOpt2', 'wrongOpt3', 'wrongOpt4', 'rightOpt'] as const;

/** Drag the answer: a question is answered by the answer with its digit, and by none of the distractors. */
export const questionLabels = ['quest1', 'quest2', 'quest3', 'quest4', 'quest5'] as const;
export const answerLabels = ['ans1', 'ans2', 'ans3', 'ans4', 'ans5'] as const;
export const distractorLabels = ['wrong1', 'wrong2', 'wrong3'] as const;

/** What each of the three children does in a quiz. */
export const childLabels = [
  'normal',
  'ask_quest',
  'give_intro',
  'laugh',
  'clap',
  'correct',
  'awesome',
  'superb',
  'no',
  'wrong',
] as const;

export interface QuizState extends Record<`cLabel${1 | 2 | 3 | 4 | 5}`, string> {
  testScore: number;
  /** odd one out: the cards and their labels in their order, and the labels still to be dealt */
  optArray1: readonly Clip[];
  labelArray: readonly string[];
  questArray1: readonly string[];
  /** carry the answer: the tiles (`cLabel` is what each shows), those still to be dealt, questions and answers not used yet */
  optArray2: readonly Clip[];
  optArr: readonly Clip[];
  questArray2: readonly string[];
  rightArray2: readonly string[];
  currentQuest: string;
  currentRightAns: string;
  /** how the child may praise, and say no */
  rightExpArr: readonly string[];
  wrongExpArr: readonly string[];
  /** the option under the pointer, the one that it left, and the one that was pressed */
  cBtn: Clip | undefined;
  cBtn1: Clip | undefined;
  cBtn11: Clip | undefined;
  isOnBtn: boolean;
  /** an answer is being shown */
  abc1: boolean;
}

export const quizDefaults: QuizState = {
  testScore: 50,
  optArray1: [],
  labelArray: [],
  questArray1: [],
  optArray2: [],
  optArr: [],
  questArray2: [],
  rightArray2: [],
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
  cBtn1: undefined,
  cBtn11: undefined,
  isOnBtn: false,
  abc1: false,
};
