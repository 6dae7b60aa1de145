/** The paper bag that stands between the jeep's front seats, and what sticks out of it. */
import { clip, named, part, pictures } from '../../../library/index.ts';

pictures({
  apple1: ['_418', -11.8, -12.9, { scale: 0.3 }],
  giraffe_mask: ['_417', -32.6, -51.4, { scale: 0.5 }],
  elephantmask: ['_419', -32.6, -38.8, { scale: 0.5 }],
});

const bunch = { scale: [0.149, 0.156] } as const;

clip('paperbag', {
  layers: [
    part('_415', 3.8, 31.3, { scale: 0.3 }),
    part('Mc_Banana_1', 13.4, 27.8, { ...bunch, skew: [18.4, -153.7] }),
    part('Mc_Banana_1', 14, 29.5, { ...bunch, skew: [3.4, -168.7] }),
    named({
      banana: part('Mc_Banana_1', 12.9, 25.1, { ...bunch, skew: [33.4, -138.7] }),
      maskG: part('giraffe_mask', 34.7, 34.1, { scale: 0.473, turn: 15, about: [-0.1, -0.1] }),
      apple: part('apple1', 10.7, 25.6, { scale: [0.495, 0.462] }),
      apple1: part('apple1', 19, 25.1, { scale: [0.495, 0.462] }),
      maskE: part('elephantmask', 21.3, 17.6, { scale: 0.496, turn: -15, about: [-0.1, -0.1] }),
    }),
    part('_420', 3.8, 14.1, { scale: 0.297 }),
  ],
});
