/** The cards that are carried: "ans3" answers "quest3", and the "wrong" ones answer nothing. */
import { type AnswerCard, centred, named, type PartOptions, part } from '../../../library/index.ts';
import { shadow } from '../animal/shadow.ts';
import type { Card } from './face.ts';

type AnswerList = Readonly<Record<AnswerCard, Card>>;

const fish: Card = ['Fish', part('fish_001', -1, 3, { scale: 0.98, pose: 0 }), part('fishWater')];

/** Who eats this? */
export const eaters = {
  ans3: ['Dog', part('Symbol115', 0, -2, { scale: 0.97 })],
  ans2: ['Rabbit', part('Symbol116', 0, 0, { scale: 0.95 })],
  ans5: ['Hamster', part('hamster', 0, -3, { flip: true, pose: 0 })],
  ans4: ['Cat', part('cat', 1, 0, { scale: 0.94 })],
  ans1: ['Bird', part('birdcopy', -3, -1, { scale: 0.95, pose: 0 })],

  wrong1: ['Turtle', part('Symbol121', 0, 6)],
  wrong2: fish,

  wrong3: ['Gorilla', part('Symbol122', 0, 0, { scale: 0.96 })],
} satisfies AnswerList;

/** Whom Liam asks about. */
export const givers = {
  quest1: ['Pig', part('Symbol130', 0, 0)],
  quest2: ['Bee', part('Hangingtoybee', 0, 0)],
  quest3: ['Hen', part('Symbol131', 0, 0)],
  quest4: ['Cow', part('cow1', 3.5, 4, { scale: 0.255 }), shadow(7, 54, 115)],
  quest5: ['Sheep', part('sheep', 0, 0)],
} satisfies Readonly<Record<`quest${number}`, Card>>;

export const sunflower = (options?: PartOptions): Card => ['Sunflower', part('SUNFLOWER', 0, 0, options)];

const nest = (half: 'nestFront' | 'nestBack') => centred(half, 0, 33, { scale: 0.25 });

/** What do animals give us? */
export const products = {
  ans1: ['Meat', named({ beef: part('Symbol15_1', 0, 0) }).beef],
  ans2: ['Honey', part('Symbol128', 0, 0)],
  ans3: ['Eggs', nest('nestFront'), part('EGG', 24, 3, { turn: 15 }), part('EGG', -23, 0, { turn: -12 }), nest('nestBack')],
  ans4: ['Milk', named({ milk2: part('Mc_milkbottlecopy3', 0, 0) }).milk2],
  ans5: ['Wool', part('Symbol129', 0, 0)],
  wrong1: ['Hay', part('mc_haybox', 0, 0)],
  wrong2: ['Dog food', part('gdfgrf', 0, 53, { scale: 1.6, pose: 0 })],
  wrong3: sunflower(),
} satisfies AnswerList;

/** Who lives here? */
export const dwellers = {
  ans1: ['Squirrel', part('squirrelcopy', -1, 0, { scale: 1.6, pose: 0 })],
  ans2: ['Polar bear', part('PolarBearcopy', -2, -4, { scale: 1.62, pose: 0 })],
  ans3: ['Gorilla', part('gorillacopy', 0, 0, { scale: 1.6, pose: 0 })],
  ans4: ['Camel', part('Camelcopy', 0, 1, { scale: 1.6, pose: 0 })],
  ans5: ['Owl', part('owlcopy', 0, 0, { scale: 1.64, pose: 0 })],

  wrong1: fish,
  wrong2: ['Frog', part('FROGA', 0, -2, { scale: 0.9, pose: 0 })],
  wrong3: ['Dolphin', part('Symbol133', 1, -1, { scale: 0.98 }), part('dolphinWater')],
} satisfies AnswerList;
