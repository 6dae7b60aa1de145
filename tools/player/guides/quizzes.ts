import type { LevelNumber } from '../../../src/controller/context.ts';
import type { Random } from '../../../src/controller/random.ts';
import type { Eyes } from '../eyes.ts';
import type { Guide } from '../guide.ts';
import { findAll, wordsOn } from '../seen.ts';

/** A card's name, and its picture for who can't read. */
type Answer = readonly [name: string, picture: string];

/** By the picture in each question: the card that answers it. */
const answers: { readonly [Level in LevelNumber]?: Readonly<Record<string, Answer>> } = {
  4: {
    Bitmap72: ['Bird', 'birdcopy'],
    _391: ['Rabbit', 'Symbol116'],
    _263: ['Dog', 'Symbol115'],
    _393: ['Cat', 'cat'],
    _394: ['Hamster', 'hamster'],
  },
  6: {
    _384__: ['Meat', 'Symbol15_1'],
    _385__: ['Honey', 'Symbol128'],
    _67: ['Eggs', 'EGG'],
    _69pngcopy: ['Milk', 'Mc_milkbottlecopy3'],
    _386__: ['Wool', 'Symbol129'],
  },
  8: {
    BG_008: ['Squirrel', 'squirrelcopy'],
    BG_003: ['Polar bear', 'PolarBearcopy'],
    BG_007: ['Gorilla', 'gorillacopy'],
    BG_001: ['Camel', 'Camelcopy'],
    BG_009: ['Owl', 'owlcopy'],
  },
};

/** How many questions a level has: odd one out is a single one. */
export const questionsOn = (level: LevelNumber): number => Object.keys(answers[level] ?? {}).length || 1;

/** By an animal that is among the five: the one that doesn't belong with it. */
const strangers: Readonly<Record<string, Answer>> = {
  Parrot: ['Monkey', 'monkeymaincopy'],
  Goat: ['Giraffe', 'Symbol123'],
  Fox: ['Dog', 'doogcopy'],
};

/** The paths of the five cards. */
export const cardsIn = (child: Eyes): string[] =>
  [1, 2, 3, 4, 5].map((number) => `${child.game.find('opt') ? 'opt.' : ''}option${number}`);

/** The card that is right by what is seen, and the four others. */
export function sortCards(child: Eyes): { right: string; wrong: string[] } {
  const cards = cardsIn(child);
  const names = cards.map((card) => wordsOn(child.find(card)));
  const question = child.game.find('quest');
  const [, [name, picture] = ['', '']] =
    (question
      ? Object.entries(answers[child.game.state.currentLevel] ?? {}).find(([picture]) => findAll(question, picture).length > 0)
      : Object.entries(strangers).find(([animal]) => names.includes(animal))) ?? [];
  const right = cards.find((card, index) => names[index] === name && findAll(child.find(card), picture).length > 0);
  if (!right) throw new Error(`none of ${names} is the answer: ${child.sight}`);
  return { right, wrong: cards.filter((card) => card !== right) };
}

/** The question has been asked, and nobody speaks. */
export const isAsked = ({ game: { state }, level }: Eyes): boolean =>
  level.scene === 'quizzes' && state.canPick && state.currentChar?.currentLabel === 'normal';

/** A child who knows the animals. Given a source of chance, she takes a wrong card now and then. */
export function quizGuide(chance?: Random): Guide {
  return {
    pictures: {},
    choose(child) {
      if (child.carries) return 'hitAns';
      if (!isAsked(child)) return undefined;
      const { right, wrong } = sortCards(child);
      return wrong[Math.floor((chance?.next() ?? 1) * 8)] ?? right;
    },
  };
}
