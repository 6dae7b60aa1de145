/** The cards that are carried: "ans3" answers "quest3", and the "wrong" ones answer nothing. */
import { centred, named, part, quizzes } from '../../../library/index.ts';
import { shadow } from '../animal/shadow.ts';
import { type Card, cardList } from './face.ts';

/**
 * Pairs the rows of a quiz with the pictures for the same labels, giving cards that the panels lay
 * out as pages. A name comes from the quiz's row and the parts from the literal here; `cardList`
 * walks that literal, so the order of its keys becomes the order of the pages. Merging answers and
 * distractors lets one list cover both, and a label found in both would take the distractor's row.
 */
const rowsOf = <Answers, Distractors>(quiz: { answers: Answers; distractors: Distractors }) => ({
  ...quiz.answers,
  ...quiz.distractors,
});

/**
 * Shared by `eaters` (as wrong2) and `dwellers` (as wrong1), so a change here shows in both
 * quizzes.
 */
const fish = [part('fish_001', -1, 3, { scale: 0.98, pose: 0 }), part('fishWater')];

/** Who eats this? */
export const eaters = cardList(rowsOf(quizzes.rilou), {
  ans3: [part('Symbol115', 0, -2, { scale: 0.97 })],
  ans2: [part('Symbol116', 0, 0, { scale: 0.95 })],
  ans5: [part('hamster', 0, -3, { flip: true, pose: 0 })],
  ans4: [part('cat', 1, 0, { scale: 0.94 })],
  ans1: [part('birdcopy', -3, -1, { scale: 0.95, pose: 0 })],

  wrong1: [part('Symbol121', 0, 6)],
  wrong2: fish,

  wrong3: [part('Symbol122', 0, 0, { scale: 0.96 })],
});

/**
 * A "quest" card is named by the `giver` of the answer with the same number, not by a row's own
 * name, so `givers` is written out instead of going through `cardList`.
 */
const gifts = quizzes.liam.answers;

/** Whom Liam asks about. */
export const givers = {
  quest1: [gifts.ans1.giver, part('Symbol130', 0, 0)],
  quest2: [gifts.ans2.giver, part('Hangingtoybee', 0, 0)],
  quest3: [gifts.ans3.giver, part('Symbol131', 0, 0)],
  quest4: [gifts.ans4.giver, part('cow1', 3.5, 4, { scale: 0.255 }), shadow(7, 54, 115)],
  quest5: [gifts.ans5.giver, part('sheep', 0, 0)],
} satisfies Readonly<Record<`quest${number}`, Card>>;

/**
 * Both halves get the same place and scale so that they meet; "ans3" lists the front half, the
 * eggs, then the back half, which puts the eggs inside.
 */
const nest = (half: 'nestFront' | 'nestBack') => centred(half, 0, 33, { scale: 0.25 });

/** What do animals give us? */
export const products = cardList(rowsOf(quizzes.liam), {
  ans1: [named({ beef: part('Symbol15_1', 0, 0) }).beef],
  ans2: [part('Symbol128', 0, 0)],
  ans3: [nest('nestFront'), part('EGG', 24, 3, { turn: 15 }), part('EGG', -23, 0, { turn: -12 }), nest('nestBack')],
  ans4: [named({ milk2: part('Mc_milkbottlecopy3', 0, 0) }).milk2],
  ans5: [part('Symbol129', 0, 0)],
  wrong1: [part('mc_haybox', 0, 0)],
  wrong2: [part('gdfgrf', 0, 53, { scale: 1.6, pose: 0 })],
  wrong3: [part('SUNFLOWER', 0, 0)],
});

/** Who lives here? */
export const dwellers = cardList(rowsOf(quizzes.jas), {
  ans1: [part('squirrelcopy', -1, 0, { scale: 1.6, pose: 0 })],
  ans2: [part('PolarBearcopy', -2, -4, { scale: 1.62, pose: 0 })],
  ans3: [part('gorillacopy', 0, 0, { scale: 1.6, pose: 0 })],
  ans4: [part('Camelcopy', 0, 1, { scale: 1.6, pose: 0 })],
  ans5: [part('owlcopy', 0, 0, { scale: 1.64, pose: 0 })],

  wrong1: fish,
  wrong2: [part('FROGA', 0, -2, { scale: 0.9, pose: 0 })],
  wrong3: [part('Symbol133', 1, -1, { scale: 0.98 }), part('dolphinWater')],
});
