/** Jas laughs and claps. Each clip goes round until she is sent on. */
import { clip, part } from '../../../library/index.ts';
import { giggle } from '../../cast/jas/laughing.ts';
import { type Hand, limb } from '../../cast/jas/person.ts';
import { both } from '../../cast/rig/pose.ts';
import { type Track, thereAndBack } from '../../shared/motions.ts';
import { jas } from './figure.ts';

/** She laughs with one hand at her cheek and the other on her tummy. */
clip('J_laughcopy', {
  frames: 15,
  layers: jas({
    eyes: { 0: 'laughing' },
    mouth: { 0: 'laughing' },
    head: giggle({ tilt: 7, turn: 0.6, nod: -0.35 }, { tilt: 3, turn: 0.6, nod: 0.25 }, { tilt: 9, turn: 0.6, nod: -0.35 }),
    body: giggle({ dip: -2, lean: 2 }, { dip: 4, lean: -1, flare: 0.06 }, { dip: -2, lean: 3.5, swing: 2 }),
    shoulders: giggle(0, 3.5, 0),
    right: giggle([13, 42, -76, 'open'], [13, 40, -82, 'open'], [13, 42, -76, 'open']),
    left: giggle([32, 3, 188, 'offering'], [32, 3, 194, 'offering'], [32, 3, 188, 'offering']),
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
  layers: jas({
    eyes: { 0: 'atPlayer' },
    mouth: { 0: 'laughing' },
    head: beat({ tilt: 6, turn: 0.8, nod: -0.25 }, { tilt: 3, turn: 0.8, nod: 0.1 }),
    body: beat({ hop: 4 }, { hop: 0 }),
    ...both(clapping),
    pieces: {
      rightUpperArm: limb('juhandcopy_1'),
      leftUpperArm: limb('jhand01_1'),
      rightForearm: limb('Symbol127_1'),
      leftForearm: limb('Symbol127_1'),
      rightHand: part('Symbol126_1'),
      leftHand: part('Symbol126copy_1'),
    },
  }),
});
