import type { LevelNumber } from '../../../src/controller/context.ts';
import type { Random } from '../../../src/controller/random.ts';
import type { Thing } from '../../../src/stage/thing.ts';
import type { Eyes } from '../eyes.ts';
import type { Guide } from '../guide.ts';
import { findAll, isLettering, seenIn } from '../seen.ts';

/** By the picture in each question: the card that answers it. */
const answers: { readonly [Level in LevelNumber]?: Readonly<Record<string, string>> } = {
  4: { Bitmap72: 'Bird', _391: 'Rabbit', _263: 'Dog', _393: 'Cat', _394: 'Hamster' },
  6: { _384__: 'Meat', _385__: 'Honey', _67: 'Eggs', _69pngcopy: 'Milk', _386__: 'Wool' },
  8: { BG_008: 'Squirrel', BG_003: 'Polar bear', BG_007: 'Gorilla', BG_001: 'Camel', BG_009: 'Owl' },
};

/** How many questions a level has: odd one out is a single one. */
export const questionsOn = (level: LevelNumber): number => Object.keys(answers[level] ?? {}).length || 1;

/** By an animal that is among the five: the one that doesn't belong with it. */
const strangers = { Parrot: 'Monkey', Goat: 'Giraffe', Fox: 'Dog' };

/** The words that are seen on a thing: a card's name. */
export const nameOn = (thing: Thing): string | undefined => seenIn(thing).find(isLettering)?.text;

/** The paths of the five cards. */
export const cardsIn = (child: Eyes): string[] =>
  [1, 2, 3, 4, 5].map((number) => `${child.game.find('opt') ? 'opt.' : ''}option${number}`);

/** The card that is right by what is seen, and the four others. */
export function sortCards(child: Eyes): { right: string; wrong: string[] } {
  const cards = cardsIn(child);
  const names = cards.map((card) => nameOn(child.find(card)));
  const question = child.game.find('quest');
  const [, answer] =
    (question
      ? Object.entries(answers[child.game.state.currentLevel] ?? {}).find(([picture]) => findAll(question, picture).length > 0)
      : Object.entries(strangers).find(([animal]) => names.includes(animal))) ?? [];
  const right = cards[names.indexOf(answer)];
  if (!answer || !right) throw new Error(`none of ${names} is the answer: ${child.sight}`);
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
