/** Jas laughs and claps. Each clip goes round until she is sent on. */
import { clip } from '../../../library/index.ts';
import { giggle } from '../../cast/jas/laughing.ts';
import type { Hand } from '../../cast/jas/posture.ts';
import { type Track, thereAndBack } from '../../shared/motions.ts';
import { acts } from './figure.ts';

/** She laughs with one hand at her cheek and the other on her tummy. */
clip('J_laughcopy', {
  frames: 15,
  layers: acts({
    eyes: { 0: 'laughing' },
    mouth: { 0: 'laughing' },
    head: giggle([7, 3, -3], [3, 3, 2], [9, 3, -3]),
    body: giggle({ dip: -2, lean: 2 }, { dip: 4, lean: -1, flare: 0.06 }, { dip: -2, lean: 3.5, swing: 2 }),
    shoulders: giggle(0, 3.5, 0),
    near: giggle([13, 42, -76, 'open'], [13, 40, -82], [13, 42, -76]),
    far: giggle([32, 3, 188, 'offering'], [32, 3, 194], [32, 3, 188]),
    drawings: { fringe: 'Symbol70_1', backHair: 'jbackhair01_1' },
  }),
});

const beat = thereAndBack(0, 5, 10);
/** Her elbows stay at her sides. Her hands snap together, and stay so for a moment. */
const clapping: Track<Hand> = {
  0: [49, 18, 146],
  1: [50, 19, 142],
  2: [48, 17, 148],
  3: [42, 14, 164],
  4: [11, 25, 190],
  5: [5, 28, 186],
  6: [5, 28, 186],
  7: [11, 25, 182],
  8: [39, 13, 172],
  9: [46, 16, 154],
  10: [49, 18, 146],
};

/** She claps before her chest, and bounces as her hands meet. */
clip('J_clapp_01', {
  frames: 11,
  layers: acts({
    eyes: { 0: 'atPlayer' },
    mouth: { 0: 'laughing' },
    head: beat([6, 4, -2], [3, 4, 1]),
    body: beat({ hop: 4 }, { hop: 0 }),
    near: clapping,
    far: clapping,
    drawings: {
      body: 'Symbol62_1',
      backHair: 'jbackhair01_1',
      nearUpperArm: 'juhandcopy_1',
      farUpperArm: 'jhand01_1',
      nearForearm: 'Symbol127_1',
      farForearm: 'Symbol127_1',
      nearHand: 'Symbol126_1',
      farHand: 'Symbol126copy_1',
    },
  }),
});
