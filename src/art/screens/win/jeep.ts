/** The friends and their teacher in the jeep. */

import { clip, type Layers, moving, part, rest } from '../../../library/index.ts';
import { bag, body, chassis, placed, seats, shell, steeringWheel } from '../../cast/jeep/assembly.ts';
import { hand, handling, mouth, withArms } from '../../cast/rilou/figure.ts';
import { type Hand, inClass, moved, performer } from '../../cast/teacher/person.ts';
import { hips, seated } from '../../cast/teacher/seated.ts';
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

const raised: Hand = [74, -66, 160, 'open'];
const laughing = (side: number, left: Hand, right: Hand) =>
  ({ look: 'laughing', nod: -0.4, tilt: 7 * side, lean: 2 * side, stretch: 1 + 0.03 * Math.abs(side), left, right }) as const;
const teacherInSeat = performer(seated(inClass, { body: part('teacherbody', 0, hips) }));
const [inwards, outwards] = [moved(raised, -6, -16, 6), moved(raised, 6, -16, -6)];
const upright = laughing(0, raised, raised);

/** The teacher has let go of the wheel, and sways with her hands in the air. */
clip('partyTeacher', {
  frames: 24,
  layers: teacherInSeat({
    poses: { 0: upright, 6: laughing(1, inwards, outwards), 12: upright, 18: laughing(-1, outwards, inwards), 23: upright },
    mouth: { 0: 'laughing' },
  }),
});

const driver = { ...seats.teacher, y: seats.teacher.y + 22, scale: 0.62 };

const { rilou, teacher, jas, liam } = moving(
  {
    rilou: placed('partyRilou', seats.rilou),
    teacher: placed('partyTeacher', driver),
    jas: placed('J_laugh', seats.jas),
    liam: placed('Mc_Liamlaugh', seats.liam),
  },
  {
    rilou: bouncing(seats.rilou.y, 5),
    teacher: bouncing(driver.y, 3),
    jas: bouncing(seats.jas.y, 6),
    liam: bouncing(seats.liam.y, 6),
  },
);

/** Everybody dances in the jeep. */
clip('Symbol88copy', {
  frames: 24,
  layers: [body<Layers>({ rilou, teacher: [steeringWheel(), teacher], jas, liam, bag: bag() }, shell()), chassis()],
});
