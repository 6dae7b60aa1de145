import type { ClipNames } from '../index.ts';
import { namedProducts } from './cards.ts';
import { answerLabels, questionLabels } from './story.ts';

const panelLabels = [...questionLabels, ...answerLabels] as const;

export const questions = {
  animalfood_panal: { labels: panelLabels, children: namedProducts },
  animals: {},
  animals_product_question: { labels: questionLabels },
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
  Symbol26_1: { labels: ['goAhd', 'b1'], children: { questMC: 'fdfgrakitobg' } },
} as const satisfies ClipNames;
