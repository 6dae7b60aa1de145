/** Liam's questions: an animal, and then the animal beside what it gives. */
import {
  clip,
  type Effect,
  gone,
  type Layers,
  moving,
  named,
  part,
  poses,
  rest,
  standStill,
  still,
} from '../../../library/index.ts';
import { finish, playEffect, stopEffect } from '../../shared/scripts.ts';
import { givers, products } from '../cards/answer-lists.ts';
import { type Card, cardPages, nameAt, scaledTo, tileAt } from '../cards/face.ts';
import type { Answer } from './answer.ts';

const tile = tileAt(-5.4, 6.2, [0.814, 0.814], 'uipanal_stage');

clip('animals_product_question', { pages: cardPages(tile, givers), layers: tile.background, scripts: { 0: finish() } });

/** One half of the wide card. Whatever its scale, the picture stands on the same ground. */
const half = ([name, ...picture]: Card, x: number, scale = 0.75): Layers => [
  nameAt(name, x, 58.5, 18),
  picture.map((one) => scaledTo(one, x, 35 - 55 * scale, scale)),
];

const [LEFT, RIGHT] = [-69, 21];

/** The animals of the wide card but the bee, a still a frame. */
poses('animals', 11, {
  0: half(givers.quest1, 0),
  2: half(givers.quest3, 0),
  3: half(givers.quest4, 0),
  4: half(givers.quest5, 0),
});

const animals = part('animals', RIGHT, 0);
const giver = (number: 1 | 2 | 3 | 4 | 5) => (number === 2 ? half(givers.quest2, RIGHT) : animals.by(0, 0, { pose: number - 1 }));

clip('animalfood_panal', {
  pages: ([1, 2, 3, 4, 5] as const).flatMap((number) => [
    [`quest${number}`, giver(number)] as const,
    [`ans${number}`, giver(number), half(products[`ans${number}`], LEFT, 0.65)] as const,
  ]),
  layers: part('Bitmap2copy2', -121.4, -62, { scale: 0.25 }),
  scripts: { 0: standStill },
});

/** The middle of the wide card, in the final answer's clip. */
const MIDDLE = [100.3, 71] as const;

const calls: Readonly<Record<Answer, Effect>> = { ans1: 'pig', ans2: 'bee', ans3: 'hen', ans4: 'cow', ans5: 'sheep' };

/** The final answer: the wide card grows, its animal calls, and it shrinks again. */
clip('foodanswer_anime', {
  frames: 60,
  layers: moving(named({ innerMC: part('animalfood_panal', ...MIDDLE, { about: [-21.2, 9] }) }), {
    innerMC: { 1: still, 19: { scale: 2 }, 39: still, 59: rest },
  }),
  scripts: {
    0: standStill,
    1: (self, { state }) => state.currentRightAns && self.child('innerMC').goTo(state.currentRightAns as Answer),
    14: (self, game) => playEffect(game, calls[self.child('innerMC').currentLabel as Answer]),
    59: finish((game) => {
      for (const call of Object.values(calls)) stopEffect(game, call);
      game.test2Done();
    }),
  },
});

/** The question, which fades over into the wide card once it is answered. */
clip('foodmargeanime', {
  frames: 35,
  layers: moving(
    named({
      questMC: part('animals_product_question', 24.8, 63, { scale: 0.917 }),
      finalAnsMC: part('foodanswer_anime', 21, 74, { about: MIDDLE, scale: 1.05, alpha: 0 }),
    }),
    {
      questMC: { 9: { x: 25.9, y: 76, scale: 1, alpha: 0 }, 10: gone },
      finalAnsMC: { 9: { y: 81, alpha: 0.5 }, 17: { y: 86.5, alpha: 1 } },
    },
  ),
  scripts: {
    0: standStill,
    1: (self, { state }) =>
      self
        .child('finalAnsMC')
        .child('innerMC')
        .goTo(state.currentRightAns as Answer),
    34: finish('showFinalAns'),
  },
});
