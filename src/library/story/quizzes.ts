import type { Clip } from '../../stage/clip.ts';
import type { Effect } from '../sounds.ts';

/** What clips call in the quizzes: how far a question has come. */
export type QuizCallback =
  'showQuestion' | 'askedQuest' | 'testNextQuest' | 'decideTest2' | 'showFinalAns' | 'test2Done' | 'playersTurn';

type OddOneOutLabel = `wrongOpt${1 | 2 | 3 | 4}` | 'rightOpt';
type Distractor = `wrong${1 | 2 | 3}`;

/** "quest3" is answered by the card "ans3". */
export type Answer = `ans${number}`;
type QuestionOf<Label> = Label extends `ans${infer Question}` ? `quest${Question}` : never;
export const questionOf = <Label extends string>(answer: Label) => answer.replace('ans', 'quest') as QuestionOf<Label>;

interface AnswerRow {
  /** what the card shows, and in Liam's quiz the animal that gives it */
  name: string;
  giver?: string;
  /** what the animal says, and whether it does so as it is put down at its food */
  call: Effect;
  greets?: boolean;
  question: string;
  /** the cards that would be right as well: they never lie beside it. Four must be left */
  alsoRight?: readonly (Answer | Distractor)[];
}

/** A child's two quizzes. */
export interface Quizzes {
  /** odd one out: four that belong together, and the one that doesn't */
  animals: Readonly<Record<OddOneOutLabel, { name: string; call?: Effect }>>;
  /** drag the answer: the distractors answer no question */
  answers: Readonly<Record<Answer, AnswerRow>>;
  distractors: Readonly<Record<Distractor, { name: string }>>;
}

/** Pets, then who eats what. */
const rilou = {
  animals: {
    wrongOpt1: { name: 'Rabbit', call: 'rabbit' },
    wrongOpt2: { name: 'Hamster', call: 'hamster' },
    wrongOpt3: { name: 'Parrot', call: 'parrot' },
    wrongOpt4: { name: 'Turtle', call: 'turtle' },
    rightOpt: { name: 'Monkey', call: 'chimp' },
  },
  answers: {
    // rabbit and hamster eat seeds
    ans1: { name: 'Bird', call: 'bird', greets: true, question: 'Peck, peck!|Who eats seeds?', alsoRight: ['ans2', 'ans5'] },
    // hamster, turtle and gorilla eat carrots
    ans2: { name: 'Rabbit', call: 'rabbit', question: 'Hop, hop!|Who eats carrots?', alsoRight: ['ans5', 'wrong1', 'wrong3'] },
    // the cat eats dog food
    ans3: { name: 'Dog', call: 'dog', greets: true, question: 'Wag, wag!|Who eats this?', alsoRight: ['ans4'] },
    // the dog drinks milk
    ans4: { name: 'Cat', call: 'cat', question: 'Purr, purr!|Who eats this?', alsoRight: ['ans3'] },
    // bird, rabbit and gorilla eat nuts and vegetables
    ans5: { name: 'Hamster', call: 'hamster', question: 'Squeak, squeak!|Who eats this?', alsoRight: ['ans1', 'ans2', 'wrong3'] },
  },
  distractors: { wrong1: { name: 'Turtle' }, wrong2: { name: 'Fish' }, wrong3: { name: 'Gorilla' } },
} satisfies Quizzes;

/** Farm animals, then what they give us. */
const liam = {
  animals: {
    wrongOpt1: { name: 'Goat', call: 'goat' },
    wrongOpt2: { name: 'Turkey', call: 'turkey' },
    wrongOpt3: { name: 'Horse', call: 'horse' },
    wrongOpt4: { name: 'Donkey', call: 'donkey' },
    rightOpt: { name: 'Giraffe' },
  },
  answers: {
    // dog food has a bone in it
    ans1: { name: 'Meat', giver: 'Pig', call: 'pig', question: 'What do we get|from the pig?', alsoRight: ['wrong2'] },
    ans2: { name: 'Honey', giver: 'Bee', call: 'bee', question: 'What does|the bee make?' },
    // hen, cow and sheep give meat, and the sheep gives milk
    ans3: { name: 'Eggs', giver: 'Hen', call: 'hen', question: 'What does|the hen lay?', alsoRight: ['ans1'] },
    ans4: { name: 'Milk', giver: 'Cow', call: 'cow', question: 'What does the cow|give us to drink?', alsoRight: ['ans1'] },
    ans5: { name: 'Wool', giver: 'Sheep', call: 'sheep', question: 'What grows|on the sheep?', alsoRight: ['ans1', 'ans4'] },
  },
  distractors: { wrong1: { name: 'Hay' }, wrong2: { name: 'Dog food' }, wrong3: { name: 'Sunflower' } },
} satisfies Quizzes;

/** Wild animals, then who lives where. */
const jas = {
  animals: {
    wrongOpt1: { name: 'Bear', call: 'bear' },
    wrongOpt2: { name: 'Fox', call: 'fox' },
    wrongOpt3: { name: 'Monkey', call: 'chimp' },
    wrongOpt4: { name: 'Deer', call: 'deer' },
    rightOpt: { name: 'Dog', call: 'dog' },
  },
  answers: {
    // the owl lives in the tree, the frog on the meadow
    ans1: { name: 'Squirrel', call: 'squirrel', question: 'Who lives here|and hides nuts?', alsoRight: ['ans5', 'wrong2'] },
    ans2: { name: 'Polar bear', call: 'bear', question: 'Who walks here|in the ice and snow?' },
    // squirrel, owl and frog live in the jungle
    ans3: {
      name: 'Gorilla',
      call: 'gorilla',
      question: 'Who is big and lives|in the jungle?',
      alsoRight: ['ans1', 'ans5', 'wrong2'],
    },
    ans4: { name: 'Camel', call: 'camel', question: 'Who lives here|in the hot desert?' },
    // the squirrel lives in the tree
    ans5: { name: 'Owl', call: 'owl', question: 'Who lives here|and flies at night?', alsoRight: ['ans1'] },
  },
  distractors: { wrong1: { name: 'Fish' }, wrong2: { name: 'Frog' }, wrong3: { name: 'Dolphin' } },
} satisfies Quizzes;

export const quizzes = { rilou, liam, jas };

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
