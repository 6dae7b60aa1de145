/** The animals of the three odd-one-out quizzes: "rightOpt" is the one that doesn't belong. */
import { part, quizzes } from '../../../library/index.ts';
import { cardList } from './face.ts';

/**
 * Gives the animals of each quiz their pictures, under the labels of the quiz's own rows. All
 * three lists use the same five labels, which lets one function build a panel from any of them.
 * The order of the keys is that of the panel's pages.
 */
export const pets = cardList(quizzes.rilou.animals, {
  rightOpt: [part('monkeymaincopy', 1, 1, { scale: 0.97, flip: true, pose: 0 })],

  wrongOpt1: [part('Symbol50_1', 0, 2, { scale: 1.03 })],
  wrongOpt2: [part('hamster', 0, 0, { pose: 0 })],

  wrongOpt3: [part('parrot', 0, 0, { pose: 0 })],
  wrongOpt4: [part('turtle', 0, 13, { pose: 0 })],
});

/**
 * With "rightOpt" last, this panel's first page is "wrongOpt1", whereas that of `pets` is the odd
 * one out.
 */
export const farmAnimals = cardList(quizzes.liam.animals, {
  wrongOpt1: [part('Goat1copy', -2, 0, { pose: 0 })],
  wrongOpt2: [part('turkeycopy', 0, 0, { pose: 0 })],
  wrongOpt3: [part('horse1ani', 0, 0, { pose: 0 })],
  wrongOpt4: [part('Donkeyani', 0, 0, { pose: 0 })],
  rightOpt: [part('Symbol123', 0, 0)],
});

export const wildAnimals = cardList(quizzes.jas.animals, {
  wrongOpt1: [part('Symbol132', -2, 1, { scale: 0.98 })],
  wrongOpt2: [part('Foxcopy', -2, 2, { scale: 0.96, pose: 0 })],
  wrongOpt3: [part('Symbol54_1', -1, 1, { scale: 0.97 })],
  wrongOpt4: [part('Deercopy', 1, 0, { scale: 0.97, pose: 0 })],

  rightOpt: [part('doogcopy', 0, 1, { scale: 0.97, pose: 0 })],
});
