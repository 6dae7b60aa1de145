/** Lion, tiger and elephant on their way to the jungle puzzle: on the shelf, on the rug, and carried. */
import { clip, part, pressLayer, standStill } from '../../../library/index.ts';
import { standingAnimal } from '../../cast/toys/lesson-animals.ts';
import { carried } from '../../shared/carried.ts';
import { carriedAnimal, inSet } from '../toys/toy-set.ts';

/** In the order of the lesson. */
const set = [
  inSet(['loinpuzz', 110, 48, 74], 'Bitmap22'),
  inSet(['tigerpuzz', -50, 48, 72, true], 'Bitmap20'),
  inSet(['Elephantpuzz', 30, 46, 90, true], 'Bitmap21'),
];
/** beside Liam, and below the test papers */
const touch = pressLayer('M-104-9H16V-52H185V81H-104Z');

/** On the rug: each frame has one fewer. */
clip('ffrrcopy', {
  pages: [...set.map((_, taken) => ['', touch, set.slice(taken)] as const), ['blank']],
  scripts: { 0: standStill },
});

/** The same on the shelf. The level lays it flat; the skew here stands the animals up again. */
clip('ffrr', {
  frames: 4,
  labels: { blank: 3 },
  layers: part('ffrrcopy', 0, 0, { scale: [1.37 * 0.56, 2.254 * 0.56], skew: [-19.5, 0], about: [30, 30], inStep: 0 }),
  scripts: { 0: standStill },
});

/** The three close together, about their middle. */
clip('wildAnimals', {
  layers: [
    standingAnimal('loinpuzz', 56, 28, 58),
    standingAnimal('tigerpuzz', -56, 28, 56, true),
    standingAnimal('Elephantpuzz', 0, 24, 70, true),
  ],
});
carried('mc_wildanimalstoystep2', ['', part('wildAnimals', 0, 0, { scale: 0.75 }), 1.05, 0, 14]);

carriedAnimal('Symbol112', 'Dlion', 'loinpuzz', 58);
carriedAnimal('Symbol111', 'Dtiger', 'tigerpuzz', 56, true);
carriedAnimal('Symbol113', 'Delephant', 'Elephantpuzz', 70, true);
