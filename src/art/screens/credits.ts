import { clip, named, part, rectangle, shape, standStill } from '../../library/index.ts';
import { linkBar } from './link-bar.ts';

/** Over the middle of the credits: can't be seen, yet takes presses. */
clip('MC_VelmorURL', {
  layers: shape(rectangle(-68.9, -129.9, 137.9, 259.9), 'rgba(0,0,0,0.008)'),
  scripts: { 0: standStill },
});

/** Who made the game: one picture, the way back, and the links. */
clip('CreditScreen', {
  layers: [
    linkBar(),
    named({
      BtnBack: part('Symbol158copy3', 752.9, 431.8),
      velmorURL: part('MC_VelmorURL', 399.8, 240.5, { scale: [2.171, 0.712], about: [0.1, 0.1] }),
    }),
    part('credit_screen800X480', -4, -2.4, { scale: 1.01 }),
  ],
});
