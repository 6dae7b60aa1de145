/** The friends and their teacher in the jeep. */

import { clip, type Layers, moving, part } from '../../../library/index.ts';
import { bag, body, chassis, placed, seats, shell, steeringWheel } from '../../cast/jeep/assembly.ts';
import { both } from '../../cast/rig/pose.ts';
import { rilou } from '../../cast/rilou/at-home.ts';
import { camera, worn } from '../../cast/rilou/person.ts';
import { type Hand, inClass, moved, performer } from '../../cast/teacher/person.ts';
import { hips, seated } from '../../cast/teacher/seated.ts';
import { bouncing } from './party.ts';

/** Rilou waves both hands in time with the music. */
const upright = both([116, 24, 125, 'spread', 1.2] as const);
const higher = both([112, 4, 145, 'spread', 1.2] as const);
// The pose at 24 lies one past the last frame, 23, and repeats the one at 0, so the wave runs on
// into the next round.
clip('partyRilou', {
  frames: 24,
  layers: rilou({
    poses: { 0: { tilt: -3, ...upright }, 6: higher, 12: { tilt: 3, ...upright }, 18: higher, 24: { tilt: -3, ...upright } },
    eyes: { 0: 'ahead' },
    mouth: { 0: 'laughing' },
    things: worn(camera('he_cam')),
    loops: true,
  }),
});

const raised: Hand = [74, -66, 160, 'open'];
/**
 * A side of 1 gives tilt 7, lean 2 and stretch 1.03; -1 turns tilt and lean round but keeps 1.03,
 * because the stretch takes the absolute value.
 */
const laughing = (side: number, left: Hand, right: Hand) =>
  ({ look: 'laughing', nod: -0.4, tilt: 7 * side, lean: 2 * side, stretch: 1 + 0.03 * Math.abs(side), left, right }) as const;
const teacherInSeat = performer(seated(inClass, { body: part('teacherbody', 0, hips) }));
const [inwards, outwards] = [moved(raised, -6, -16, 6), moved(raised, 6, -16, -6)];
const still = laughing(0, raised, raised);

/** The teacher has let go of the wheel, and sways with her hands in the air. */
clip('partyTeacher', {
  frames: 24,
  layers: teacherInSeat({
    poses: { 0: still, 6: laughing(1, inwards, outwards), 12: still, 18: laughing(-1, outwards, inwards), 23: still },
    mouth: { 0: 'laughing' },
  }),
});

/**
 * The bounce sets y outright, so the lowered seat must serve both for placing her and for her
 * bounce; keys made from seats.teacher.y would lift her by 22 again.
 */
const driver = { ...seats.teacher, y: seats.teacher.y + 22, scale: 0.62 };

/**
 * The bounces peak at 6 and 18, together with Rilou's higher hands and the teacher's sideways
 * lean. The wheel comes before her in the list to be drawn in front of her, and like the bag it
 * does not bounce.
 */
const friends = {
  rilou: moving(placed('partyRilou', seats.rilou), bouncing(seats.rilou.y, 5)),
  teacher: [steeringWheel(), moving(placed('partyTeacher', driver), bouncing(driver.y, 3))],
  jas: moving(placed('J_laugh', seats.jas), bouncing(seats.jas.y, 6)),
  liam: moving(placed('Mc_Liamlaugh', seats.liam), bouncing(seats.liam.y, 6)),
  bag: bag(),
};

/** Everybody dances in the jeep. */
clip('Symbol88copy', {
  frames: 24,
  layers: [body<Layers>(friends, shell()), chassis()],
});
