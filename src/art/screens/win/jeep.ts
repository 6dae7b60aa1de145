/** The friends and their teacher in the jeep. */

import { clip, type Layers, moving, part, rest } from '../../../library/index.ts';
import { bag, body, chassis, placed, seats, shell, steeringWheel } from '../../cast/jeep/assembly.ts';
import { hand, handling, mouth, withArms } from '../../cast/rilou/figure.ts';
import { mouths } from '../../cast/teacher/head.ts';
import { type Bearing, type Hand, moved, rigged } from '../../cast/teacher/rig.ts';
import { hips } from '../../cast/teacher/seated.ts';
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
const waving = (out: number) => ({
  0: raised,
  6: moved(raised, out, -16, -out),
  12: raised,
  18: moved(raised, -out, -16, out),
  23: raised,
});
const laughing = (side: number): Bearing => ({
  look: 'laughing',
  nod: -0.6,
  tilt: 7 * side,
  lean: 2 * side,
  rise: 3 * Math.abs(side),
});
const cheering = rigged(
  24,
  {
    head: { 0: laughing(0), 6: laughing(1), 12: laughing(0), 18: laughing(-1), 23: laughing(0) },
    mouth: { 0: mouths.laughing() },
    left: waving(-6),
    right: waving(6),
  },
  part('teacherbody', 0, hips),
);

/** The teacher has let go of the wheel, and sways with her hands in the air. */
clip('partyTeacher', { frames: 24, layers: [cheering.front, cheering.layer('body'), cheering.layer('hair')] });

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
