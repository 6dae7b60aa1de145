/** Rilou's questions: a food, and then the animal that eats it. */
import { centred, clip, named, pages, part } from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';
import { shadow } from '../animal/shadow.ts';
import { actedQuestion, rim } from './answer.ts';

clip('foodtestpanal', {
  pages: [
    ['quest1', part('feederWithFeathers', -4, -34, { scale: 1.24 })],
    ['quest2', part('carrot', 1, 16, { scale: 1.1, turn: 76, pose: 0 }), shadow(-6, 30, 92)],
    ['quest3', part('gdfgrf', 0, 33, { scale: 1.12, pose: 0 })],
    ['quest4', part('Symbol118', 3, 35, { scale: 1.12 })],
    ['quest5', part('Symbol119', 0, 36, { scale: 1.02 })],
    ['ans3', named({ overMC1: part('doogeat', 17, 1, { scale: 0.58 }) })],
    ['ans2', named({ overMC2: part('Rabbiteat', 21, 2, { scale: 0.58 }) })],
    ['ans5', named({ overMC3: part('hamstercopy', 20, 2, { scale: 0.58 }) })],
    ['ans4', named({ overMC4: part('catcopy', 19, 0, { scale: 0.6 }) })],
    [
      'ans1',
      named({ overMC5: part('birdcopy', 22, 4, { scale: 0.52 }) }),
      part('spiltSeeds', -9, 33, { scale: 0.7 }),
      part('Symbol117', -36, -37, { scale: 0.52 }),
    ],
  ],
  layers: [rim, pages, centred('Bitmap69', 0, 0, { scale: 0.25 })],
  scripts: { 0: finish() },
});

actedQuestion('foodtesticon', {
  frames: 59,
  questMC: part('foodtestpanal', 69.5, 49.8, { scale: 1.14 }),
  grown: { scale: 2.66, ease: 1 },
  shrunk: { scale: 1.14, alpha: 0, ease: -1 },
  acts: {
    ans1: ['overMC5', 'birdEat'],
    ans2: ['overMC2', 'rabbit'],
    ans3: ['overMC1', 'dog'],
    ans4: ['overMC4', 'cat'],
    ans5: ['overMC3', 'hamster'],
  },
});
