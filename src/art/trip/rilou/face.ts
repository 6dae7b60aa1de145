/** Where Rilou looks on the trip, and the face that she pulls at the monkey. */
import { clip, figure, part, pictures, poses, rest } from '../../../library/index.ts';
import { eyes } from '../../cast/rilou/eyes.ts';

/** Up into the trees at the right, and across at the teacher or the elephant. */
eyes('Rilou1momkey', { pupils: [-22.1, 27.6, 2.8] });
eyes('Rilou1Eyeelephant', { pupils: [-22.1, 27.6, 6.3], shutBrows: -19.5 });

export const look = {
  upLeft: 'Rilou4st4rtablebackl',
  upRight: 'Rilou1momkey',
  across: 'Rilou1Eyeelephant',
  right: 'Rilou4st4rtable_side',
  downRight: 'Rilou1Eyeegle',
  down: 'Rilou4st4rtable',
} as const;

/** Her tongue, by its root. */
pictures({ tttt: ['_440', -18, -4, { scale: 0.3 }] });

/** It wags. */
clip('tankk', {
  frames: 9,
  layers: figure({ tongue: part('tttt', 0, 0, { skew: [24, 5] }) }).smooth({
    tongue: { 4: { scale: [1, 1.1], skew: [-24, -5] }, 8: rest },
  }),
});

/** Her mouth, stretched wide, with the tongue out. */
poses('Babymouth_funy', 16, { 1: [part('tankk', 0, 0), part('_439', -36, -18, { scale: 0.3 })] });
