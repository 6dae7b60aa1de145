/** Liam's questions: an animal, and then the animal beside what it gives. */
import {
  clip,
  gone,
  type Layers,
  moving,
  named,
  type Pair,
  type Part,
  part,
  poses,
  quizzes,
  rest,
  smooth,
  standStill,
  still,
} from '../../../library/index.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { givers, products } from '../cards/answer-lists.ts';
import { type Card, cardPages, nameAt, scaledTo, tileAt } from '../cards/face.ts';
import { call, frames, ground } from '../products/giver.ts';

const tile = tileAt(-5.4, 6.2, [0.814, 0.814], 'uipanal_stage');

clip('animals_product_question', { pages: cardPages(tile, givers), layers: tile.background, scripts: { 0: finish() } });

const { answers } = quizzes.liam;

/** The middles of the wide card's halves, the ground that both share, and how large animal and product stand on it. */
const [left, right, meadow, animal, product] = [-67, 18, 36, 0.7, 0.63];

const nameUnder = ([name]: Card, x: number) => nameAt(name, x, 57.7, 16);
const standing = (one: Part, x: number) => scaledTo(one, x, meadow - ground * animal, animal);

function half(card: Card, x: number): Layers {
  const [, ...picture] = card;
  return [nameUnder(card, x), picture.map((one) => standing(one, x))];
}

/** The animals of the wide card but the bee, a still a frame. */
poses('animals', 11, {
  0: half(givers.quest1, 0),
  2: half(givers.quest3, 0),
  3: half(givers.quest4, 0),
  4: half(givers.quest5, 0),
});

const animals = part('animals', right, 0);

/** For each question: its animal's act, and the clip in which its product arrives. */
const scenes = [
  [1, 'pigWiggles', 'meatArrives'],
  [2, 'beeLoops', 'honeyArrives'],
  [3, 'henFlaps', 'eggsArrive'],
  [4, 'cowNods', 'milkArrives'],
  [5, 'sheepHops', 'woolArrives'],
] as const;

/** The frame at which the card that turns over is seen edge on. */
const turned = 5;

/** The width and height of a product that springs up from the meadow, by the frames of the question. */
const bounce: Track<Pair> = {
  1: [0, 0],
  [turned + 4]: [0, 0],
  14: [0.88, 1.22],
  18: [1.12, 0.85],
  22: [0.95, 1.08],
  26: [1.03, 0.97],
  30: [1, 1],
};

function springing(one: Part): Layers {
  const { x, y, scaleX, scaleY } = one.transform;
  const sized = ([width, height]: Pair) => one.at(x * width, y * height, { scale: [scaleX * width, scaleY * height] });
  return smooth(one, mapTrack(bounce, sized));
}

// on frame 0 a product simply stands there
for (const [number, , arrival] of scenes) {
  const card = products[`ans${number}`];
  const [, ...picture] = card;
  clip(arrival, {
    frames: 32,
    layers: [
      moving(nameUnder(card, 0).by(0, -meadow), { 1: { alpha: 0 }, [turned + 4]: still, 14: rest }),
      picture.map((one) => springing(scaledTo(one, 0, -ground * product, product))),
    ],
    scripts: { 0: finish(), 31: (self) => self.goTo(0) },
  });
}

clip('animalfood_panal', {
  pages: scenes.flatMap(([number, act, arrival]) => [
    [`quest${number}`, number === 2 ? half(givers.quest2, right) : animals.by(0, 0, { pose: number - 1 })] as const,
    [
      `ans${number}`,
      nameUnder(givers[`quest${number}`], right),
      named({ [`overMC${number}`]: standing(part(act), right), [`product${number}`]: part(arrival, left, meadow) }),
    ] as const,
  ]),
  layers: part('Bitmap2copy2', -121.4, -62, { scale: 0.25 }),
  scripts: { 0: standStill },
});

const sceneAt = (label: string | undefined) => scenes.find(([number]) => label === `ans${number}`);

/** The middle of the wide card, in the final answer's clip. */
const middle = [100.3, 71] as const;

/** The final answer: the wide card grows, its animal calls and acts, and it shrinks and fades. */
clip('foodanswer_anime', {
  frames: frames,
  layers: named({
    innerMC: moving(part('animalfood_panal', ...middle, { about: [-21.2, 9] }), {
      1: still,
      5: { scale: 1.22, ease: -1 },
      19: { scale: 2, ease: 1 },
      43: still,
      53: { scale: 1.65, ease: -1 },
      [frames - 1]: { scale: 1, alpha: 0 },
    }),
  }),
  scripts: {
    0: standStill,
    1: (self, { state }) => {
      const [number] = sceneAt(state.currentRightAns) ?? [];
      if (!number) return;
      self.child('innerMC').goTo(`ans${number}`);
      self.child('innerMC').child(`overMC${number}`).playFrom(1);
    },
    [call]: (self, game) => {
      const [number] = sceneAt(self.child('innerMC').currentLabel) ?? [];
      if (number) game.playEffect(answers[`ans${number}`].call);
    },
    [frames - 1]: finish((game) => {
      for (const { call } of Object.values(answers)) game.stopEffect(call);
      game.test2Done();
    }),
  },
});

/**
 * The question, as large as the place where a card is put down. Once answered it turns over into the wide card, and ends
 * just where the level's final answer begins.
 */
clip('foodmargeanime', {
  frames: 35,
  layers: named({
    questMC: moving(part('animals_product_question', 20, 69.3, { scale: 1.018, about: [-5.4, 8.2] }), {
      [turned]: { y: 72, scale: [0.12, 1.08], skew: [0, -14], ease: -0.7 },
      [turned + 1]: gone,
    }),
    finalAnsMC: moving(part('foodanswer_anime', 20, 73, { about: middle, scale: [0.2, 1.15], skew: [0, 14], alpha: 0 }), {
      [turned + 1]: { alpha: 1, jump: true },
      13: { x: 21.17, y: 86.52, scale: [1.11, 1.04], skew: [0, 0], ease: 1 },
      18: { scale: 1.05 },
    }),
  }),
  scripts: {
    0: standStill,
    1: (self, { state }) => {
      const [number] = sceneAt(state.currentRightAns) ?? [];
      if (!number) return;
      const panel = self.child('finalAnsMC').child('innerMC');
      panel.goTo(`ans${number}`);
      panel.child(`product${number}`).playFrom(1);
    },
    34: finish('showFinalAns'),
  },
});
