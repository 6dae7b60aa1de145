import { clip, named, part, pictures } from '../../../library/index.ts';
import { type Standing, standingAnimal } from '../../cast/toys/lesson-animals.ts';

pictures({ board: ['_248', -128, -62, { scale: 0.52 }] });

/** Each animal fits its hollow in the board's picture, near the child who brings it. */
export const puzzlePlaces = {
  elephant: ['Elephantpuzz', -21, 1, 73, true],
  tiger: ['tigerpuzz', -89, 37, 58, true],
  lion: ['loinpuzz', 66, 10, 62],
} as const satisfies Record<string, Standing>;

const { elephant, tiger, lion } = named({
  elephant: standingAnimal(...puzzlePlaces.elephant),
  tiger: standingAnimal(...puzzlePlaces.tiger),
  lion: standingAnimal(...puzzlePlaces.lion),
});
const board = part('board');

/** The jungle puzzle. */
clip('wildpuzzle', {
  pages: [
    ['start1', board],
    ['start11', lion, board],
    ['', tiger, lion, board],
    ['all_animals', elephant, tiger, lion, board],
    ['blank'],
  ],
  scripts: { 0: (clip) => clip.stop() },
});
