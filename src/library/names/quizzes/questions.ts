/*
 * Types the questions' panels and the frames around them. An outer clip holds its panel as
 * `questMC`, and the panel takes labels from `story.ts` and has numbered children.
 */
import type { ClipNames } from '../index.ts';
import { answerLabels, questionLabels } from './story.ts';

/**
 * Ten labels, so that one panel can show a question and its answer, such as `quest3` and `ans3`.
 */
const panelLabels = [...questionLabels, ...answerLabels] as const;

/**
 * `foodmargeanime` splits the two: `animals_product_question` has only the question labels, and
 * the answers are on `animalfood_panal`, reached by `finalAnsMC`, then `innerMC`.
 */
export const questions = {
  animalfood_panal: {
    labels: panelLabels,
    children: {
      overMC1: 'pigWiggles',
      overMC2: 'beeLoops',
      overMC3: 'henFlaps',
      overMC4: 'cowNods',
      overMC5: 'sheepHops',
      product1: 'meatArrives',
      product2: 'honeyArrives',
      product3: 'eggsArrive',
      product4: 'milkArrives',
      product5: 'woolArrives',
    },
  },
  animals: {},
  animals_product_question: { labels: questionLabels },
  eggsArrive: {},
  fdfgrakitobg: {
    labels: panelLabels,
    children: {
      overMC1: 'PolarBearcopy',
      overMC2: 'Camelcopy',
      overMC3: 'gorillacopy',
      overMC4: 'squirrelcopy',
      overMC5: 'owlcopy',
    },
  },
  foodanswer_anime: { children: { innerMC: 'animalfood_panal' } },
  foodmargeanime: { children: { questMC: 'animals_product_question', finalAnsMC: 'foodanswer_anime' } },
  foodtesticon: { labels: ['goAhd', 'b1'], children: { questMC: 'foodtestpanal' } },
  foodtestpanal: {
    labels: panelLabels,
    children: { overMC1: 'doogeat', overMC2: 'Rabbiteat', overMC3: 'hamstercopy', overMC4: 'catcopy', overMC5: 'birdcopy' },
  },
  honeyArrives: {},
  meatArrives: { children: { beef: 'Symbol15_1' } },
  milkArrives: { children: { milk2: 'Mc_milkbottlecopy3' } },
  Symbol26_1: { labels: ['goAhd', 'b1'], children: { questMC: 'fdfgrakitobg' } },
  woolArrives: {},
} as const satisfies ClipNames;
