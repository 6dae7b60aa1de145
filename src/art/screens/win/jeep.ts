/** The friends and their teacher in the jeep. */

import { clip, type Layers, moving, part, rest } from '../../../library/index.ts';
import { bag, body, chassis, placed, seats, steeringWheel } from '../../cast/jeep/assembly.ts';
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

const { rilou, teacher, jas, liam } = moving(
  {
    rilou: placed('partyRilou', seats.rilou),
    teacher: placed('teacher_shock', seats.teacher),
    jas: placed('J_laugh', seats.jas),
    liam: placed('Mc_Liamlaugh', seats.liam),
  },
  {
    rilou: bouncing(seats.rilou.y, 5),
    teacher: bouncing(seats.teacher.y, 3),
    jas: bouncing(seats.jas.y, 6),
    liam: bouncing(seats.liam.y, 6),
  },
);

/** Everybody dances in the jeep. */
clip('Symbol88copy', {
  frames: 24,
  layers: [body<Layers>({ rilou, teacher: [steeringWheel(), teacher], jas, liam, bag: bag() }), chassis()],
});
