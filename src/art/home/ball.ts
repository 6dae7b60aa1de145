/** The ball of wool. */
import { clip, part, pictures, shape } from '../../library/index.ts';

pictures({
  sball01copy: ['_31', -16.3, -14.3, { scale: 0.2 }],
  ballshadow: ['_7', -19, -4.8, { scale: [0.106, 0.128] }],
});

/** The loose end of the wool: along the floor, hanging from a hand, none. */
clip('gfge', {
  pages: [['', part('_87', -15.3, -20.3, { scale: [0.29, 0.296] })], ['', part('_32', -22.6, -70.9, { scale: 0.3 })], ['']],
});

/** The ball lies on the floor with its loose end and its shadow. */
clip('sball01', {
  layers: [
    shape('M-30 0C-30-13.5-16.6-24.5 0-24.5S30-13.5 30 0 16.6 24.5 0 24.5-30 13.5-30 0Z', 'rgba(255,255,255,0.008)'),
    part('_40', -3.6, -11.3, { scale: 0.2 }),
    part('_31', -16.3, -14.3, { scale: 0.2 }),
    part('_7', -16, 3.4, { scale: [0.059, 0.072] }),
  ],
});
