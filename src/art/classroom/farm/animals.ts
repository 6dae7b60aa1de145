/** Cow, pig and sheep on their way to the toy farm: on the cupboard, on the rug, and carried. */
import { clip, part, pressLayer, standStill } from '../../../library/index.ts';
import { toyShadow } from '../../cast/toys/animals.ts';
import { standingAnimal } from '../../cast/toys/lesson-animals.ts';
import { carried } from '../../shared/carried.ts';
import { carriedAnimal, inSet } from '../toys/toy-set.ts';

/** The three close together, about their middle. */
clip('farmAnimals', {
  layers: [
    standingAnimal('pigacopy', 0, 28, 48),
    standingAnimal('sheepcopy', -46, 25, 52, true),
    standingAnimal('cow1', 46, 25, 60),
  ],
});

/** On the cupboard, between the turtle and the pot of sticks. */
clip('farmanicopy', {
  layers: [
    pressLayer('M-57-85H-10V-40H90l30 36v60H-57Z'),
    part('farmAnimals', 31, 6, { scale: 1.2 }),
    [-28, 34, 90].map((x) => toyShadow(x, 36, 52)),
    part('Bitmap93', -58, 22, { scale: 0.84 }),
  ],
  scripts: { 0: standStill },
});

carried('mc_farmanimalsdragobjectstep2', ['', part('farmAnimals', 0, 0, { scale: 0.7 }), 1.05, 0, 14]);

/** In the order of the lesson. */
const set = [
  inSet(['cow1', 54, 22, 50], 'Bitmap16'),
  inSet(['pigacopy', 8, 23, 44], 'Bitmap15'),
  inSet(['sheepcopy', -37, 22, 46, true], 'Bitmap14'),
];
/** beside Liam, and below the test papers */
const touch = pressLayer('M-78-13H-2V-41H105V44H-78Z');

/** On the rug: each frame has one fewer. */
clip('farmani', {
  pages: [...set.map((_, taken) => ['', touch, set.slice(taken)] as const), [''], ['blank']],
  scripts: { 0: standStill },
});

carriedAnimal('mc_farmanimals_cowdragobjectstep2', 'Dcow', 'cow1', 61);
carriedAnimal('pigacopy_frdrag', 'Dpig', 'pigacopy', 54);
carriedAnimal('mc_farmanimals_sheep_dragobjectstep2', 'Dsheep', 'sheepcopy', 56, true);
