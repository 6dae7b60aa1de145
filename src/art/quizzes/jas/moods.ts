/** Jas laughs and claps. Each clip goes round until she is sent on. */
import { clip } from '../../../library/index.ts';
import { thereAndBack } from '../../shared/motions.ts';
import { acts, type Hand, type Head, type Stance } from './figure.ts';

/** Two shakes of laughter in a loop of 15 frames. */
const giggle = <const Key>(up: Key, down: Key, upAgain: Key) => ({ 0: up, 3: down, 7: upAgain, 10: down, 14: up });

/** She laughs with one hand at her cheek and the other on her tummy. */
clip('J_laughcopy', {
  frames: 15,
  layers: acts({
    eyes: { 0: 'laughing' },
    mouth: { 0: 'laughing' },
    head: giggle<Head>([7, 3, -3], [3, 3, 2], [9, 3, -3]),
    body: giggle<Stance>({ dip: -2, lean: 2 }, { dip: 4, lean: -1, flare: 0.06 }, { dip: -2, lean: 3.5, swing: 2 }),
    shoulders: giggle<number>(0, 3.5, 0),
    near: giggle<Hand>([14, 39, -80, 'open'], [14, 37, -86], [14, 39, -80]),
    far: giggle<Hand>([28, 5, 186, 'offering'], [28, 6, 192], [28, 5, 186]),
    drawings: { fringe: 'Symbol70_1', backHair: 'jbackhair01_1' },
  }),
});

const beat = thereAndBack(0, 5, 10);
/** Her hands come together fast, and stay so for a moment. */
const clapping = { 0: [40, 33, 146], 3: [24, 35, 168], 5: [5, 35, 184], 6: [5, 35, 184], 10: [40, 33, 146] } as const;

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
    elbows: 0.7,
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
