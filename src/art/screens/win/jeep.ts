/** The friends and their teacher in the jeep. */

import { backToFront, clip, moving, part, rest } from '../../../library/index.ts';
import { hand, handling, mouth, withArms } from '../../cast/rilou/figure.ts';
import { bouncing } from './party.ts';

/** Rilou waves both hands in time with the music. */
const overHead = {
  leftHand: hand(-116, 24, 19, { turn: 125, flip: true, scale: 1.2 }),
  rightHand: hand(116, 24, 19, { turn: -125, scale: 1.2 }),
};
clip('partyRilou', {
  frames: 24,
  layers: withArms(
    handling(overHead)
      .with({ ...mouth(7), camera: part('he_cam', 2.2, 69.8) })
      .smooth({
        face: { 0: { turn: -3 }, 12: { turn: 3 }, 23: { turn: -2.5 } },
        leftHand: { 6: { x: -112, y: 4, turn: 145 }, 12: rest, 18: { x: -112, y: 4, turn: 145 }, 23: rest },
        rightHand: { 6: { x: 112, y: 4, turn: -145 }, 12: rest, 18: { x: 112, y: 4, turn: -145 }, 23: rest },
      }),
  ),
});

const riders = moving(
  {
    jas: part('J_laugh', -22, -97.7, { scale: 0.46 }),
    liam: part('Mc_Liamlaugh', 44, -102, { scale: 0.54, flip: true }),
    rilou: part('partyRilou', -66, -35, { scale: 0.33 }),
    teacher: part('teacher_shock', 58, -35.2, { scale: 1.198, about: [0.1, -0.2] }),
  },
  { jas: bouncing(-97.7, 6), liam: bouncing(-102, 6), rilou: bouncing(-35, 5), teacher: bouncing(-35.2, 3) },
);

/** Everybody dances in the jeep; its windscreen is folded down. */
clip('Symbol88copy', {
  frames: 24,
  layers: backToFront(
    part('Tween19', 25.1, 115.8, { inStep: 0, scale: [1.289, 0.921] }),
    part('cartani', -104.1, 112.3, { pose: 0, scale: 0.921 }),
    part('cartani', 113.1, 112.3, { pose: 0, scale: 0.921, flip: true }),
    part('_414', -124.4, -74.8, { scale: 0.461 }),
    part('_422', -81.9, -115.2, { scale: 0.461 }),
    part('_7', -48.2, -44.6, { scale: [0.091, 0.138] }),
    riders.jas,
    part('shadow000', 40.2, -33.5, { scale: [0.266, 0.348], flip: true, about: [0, -0.1] }),
    riders.liam,
    part('_421', -81.4, -59.6, { scale: 0.461 }),
    part('shadow000', 29.2, -18.9, { scale: [0.254, 0.333], flip: true, about: [-0.2, 0] }),
    part('paperbag', -0.4, -12.1, { scale: 1.244, about: [28.2, 38.1] }),
    part('_7', -78.4, 37.9, { scale: [0.129, 0.124] }),
    riders.rilou,
    riders.teacher,
    part('_442', 20.4, -28.4, { scale: 0.461 }),
    part('_412', -140.2, 6.6, { scale: 0.461 }),
  ),
});
