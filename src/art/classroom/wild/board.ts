import { clip, named, part, pictures } from '../../../library/index.ts';
import { standingAnimal } from '../../cast/toys/lesson-animals.ts';

pictures({ board: ['_248', -128, -62, { scale: 0.52 }] });

// Each fits its hollow in the board's picture, near the child who brings it. `handOvers` has their places on the stage.
const { elephant, tiger, lion } = named({
  elephant: standingAnimal('Elephantpuzz', -21, 1, 73, true),
  tiger: standingAnimal('tigerpuzz', -89, 37, 58, true),
  lion: standingAnimal('loinpuzz', 66, 10, 62),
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
