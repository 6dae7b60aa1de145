import { captions } from './captions.ts';
import { cards } from './cards.ts';
import { eaters } from './eaters.ts';
import { farm } from './farm.ts';
import { homes } from './homes.ts';
import { jas } from './jas.ts';
import { levels } from './levels.ts';
import { liam } from './liam.ts';
import { marks } from './marks.ts';
import { pets } from './pets.ts';
import { products } from './products.ts';
import { questions } from './questions.ts';
import { rilou } from './rilou.ts';
import { wild } from './wild.ts';

/** The clips of the quizzes. */
export const quizzes = {
  ...captions,
  ...cards,
  ...eaters,
  ...farm,
  ...homes,
  ...jas,
  ...levels,
  ...liam,
  ...marks,
  ...pets,
  ...products,
  ...questions,
  ...rilou,
  ...wild,
};
