/** Rilou's questions: a food, and then the animal that eats it. */
import { centred, clip, named, part } from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';
import { actedQuestion } from './answer.ts';

clip('foodtestpanal', {
  pages: [
    ['quest1', part('Symbol117')],
    ['quest2', part('carrot', 0, 0, { pose: 0 })],
    ['quest3', part('gdfgrf')],
    ['quest4', part('Symbol118')],
    ['quest5', part('Symbol119')],
    ['ans3', named({ overMC1: part('doogeat', 0, 0, { scale: 0.68 }) })],
    ['ans2', named({ overMC2: part('Rabbiteat', 0, 0, { scale: 0.72 }) })],
    ['ans5', named({ overMC3: part('hamstercopy', 0, 0, { scale: 0.9 }) })],
    ['ans4', named({ overMC4: part('catcopy') })],
    ['ans1', named({ overMC5: part('birdcopy') })],
  ],
  layers: centred('Bitmap69', 0, 0, { scale: 0.25 }),
  scripts: { 0: finish() },
});

actedQuestion('foodtesticon', {
  frames: 59,
  questMC: part('foodtestpanal', 69.5, 49.8, { scale: 1.18 }),
  grown: { scale: 3.36, ease: 1 },
  shrunk: { scale: 1.18, alpha: 0, ease: -1 },
  acts: {
    ans1: ['overMC5', 'birdEat'],
    ans2: ['overMC2', 'rabbit'],
    ans3: ['overMC1', 'dog'],
    ans4: ['overMC4', 'cat'],
    ans5: ['overMC3', 'hamster'],
  },
});
