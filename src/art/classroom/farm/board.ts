import { clip, named, part, standStill, switching } from '../../../library/index.ts';
import { type Standing, standingAnimal } from '../../cast/toys/lesson-animals.ts';

/** Each animal's place is near the child who fills it, and open towards her hand. */
export const farmPlaces = {
  // where her stable's picture has her
  cow: ['cow1', -43.7, -8.1, 59.6],
  pig: ['pigacopy', 70, 26, 52],
  sheep: ['sheepcopy', -96, 43, 54, true],
} as const satisfies Record<string, Standing>;

const stable = (id: '_234' | '_235') => part(id, -84, -96, { scale: 0.4 });

/** The toy farm. */
clip('farmanimaltoyset', {
  pages: [['start1'], ['cow'], ['pig'], ['sheep'], ['all_animals']],
  layers: (at) => [
    part('_233', -147.1, 35, { scale: 0.443 }),
    // the pen
    standingAnimal(...farmPlaces.sheep).on([at.sheep, at.all_animals]),
    part('Bitmap11', -120, 36, { scale: [0.72, 0.45] }).on([at.sheep, at.all_animals]),
    part('_236', -134, 4, { scale: 0.297 }),
    part('Bitmap13', -136, 22, { scale: [0.265, 0.22] }),
    // the sty
    part('_238', 22, 17, { scale: 0.15 }),
    named({ pig: standingAnimal(...farmPlaces.pig) }).pig.on([at.pig, at.all_animals]),
    part('_237', 27, -5, { scale: [0.176, 0.19] }),
    part('Bitmap12', 27, 12, { scale: 0.22 }),
    // the stable stands well forward, clear of the teacher's legs
    switching({ [at.start1]: stable('_234'), [at.cow]: stable('_235') }),
    part('Bitmap3', -42, 27, { scale: [0.16, 0.14] }),
    part('_232', -146.3, -34.9, { scale: 0.444 }),
  ],
  scripts: { 0: standStill },
});
