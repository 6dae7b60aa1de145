/** The paper bag that stands between the jeep's front seats, and what sticks out of it. */
import { clip, named, part, pictures } from '../../../library/index.ts';

/** A mask's origin lies between its eye holes, which are 21 apart; its stick runs down 15 to one side. */
pictures({
  apple1: ['_418', -11.8, -12.9, { scale: 0.3 }],
  giraffe_mask: ['_417', -41, -39, { scale: 0.5 }],
  elephantmask: ['_419', -44, -26, { scale: 0.5 }],
});

const banana = (x: number, y: number, turn: number) =>
  part('Mc_Banana_1', x, y, { scale: 0.24, turn, about: [-42, -42], cached: true });

export const masksInBag = named({
  maskE: part('elephantmask', -12, -40, { scale: 0.53, turn: -14, cached: true }),
  maskG: part('giraffe_mask', 15, -57, { scale: 0.53, turn: 9, cached: true }),
});

/** Its origin is the middle of its rim. */
clip('paperbag', {
  layers: [
    part('_415', -29.5, -5, { scale: [0.36, 0.32], cached: true }),
    named({
      apple: part('apple1', -19, -7, { scale: 0.85, turn: -12, cached: true }),
      apple1: part('apple1', -3, -6, { scale: 0.8, turn: 10, cached: true }),
    }),
    banana(6, -21, 44),
    banana(7, -21, 18),
    named({ banana: banana(8, -21, -8) }),
    masksInBag,
    part('_420', -29.5, -16, { scale: [0.36, 0.32], cached: true }),
  ],
});
