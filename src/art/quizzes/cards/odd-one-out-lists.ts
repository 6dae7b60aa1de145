/** The animals of the three odd-one-out quizzes: "rightOpt" is the one that doesn't belong. */
import { type OddOneOutLabel, part } from '../../../library/index.ts';
import type { Card } from './face.ts';

export type OddOneOutList = Readonly<Record<OddOneOutLabel, Card>>;

export const pets: OddOneOutList = {
  rightOpt: ['Monkey', part('monkeymaincopy', 1, 1, { scale: 0.97, flip: true, pose: 0 })],

  wrongOpt1: ['Rabbit', part('Symbol50_1', 0, 2, { scale: 1.03 })],
  wrongOpt2: ['Hamster', part('hamster', 0, 0, { pose: 0 })],

  wrongOpt3: ['Parrot', part('parrot', 0, 0, { pose: 0 })],
  wrongOpt4: ['Turtle', part('turtle', 0, 13, { pose: 0 })],
};

export const farmAnimals: OddOneOutList = {
  wrongOpt1: ['Goat', part('Goat1copy', -2, 0, { pose: 0 })],
  wrongOpt2: ['Turkey', part('turkeycopy', 0, 0, { pose: 0 })],
  wrongOpt3: ['Horse', part('horse1ani', 0, 0, { pose: 0 })],
  wrongOpt4: ['Donkey', part('Donkeyani', 0, 0, { pose: 0 })],
  rightOpt: ['Giraffe', part('Symbol123', 0, 0)],
};

export const wildAnimals: OddOneOutList = {
  wrongOpt1: ['Bear', part('Symbol132', -2, 1, { scale: 0.98 })],
  wrongOpt2: ['Fox', part('Foxcopy', -2, 2, { scale: 0.96, pose: 0 })],
  wrongOpt3: ['Monkey', part('Symbol54_1', -1, 1, { scale: 0.97 })],
  wrongOpt4: ['Deer', part('Deercopy', 1, 0, { scale: 0.97, pose: 0 })],

  rightOpt: ['Dog', part('doogcopy', 0, 1, { scale: 0.97, pose: 0 })],
};
