import { named, part } from '../../../library/index.ts';

const SIDE = 76;

/** A rectangle of the stage that nobody sees. */
const hit = (left: number, top: number, right: number, bottom: number) =>
  part('hitForSoundBnMusiccopy', (left + right) / 2, (top + bottom) / 2, {
    scale: [(right - left) / SIDE, (bottom - top) / SIDE],
  });

/** What is pressed on the trip, and where things and people are put down. */
export const hitAreas = named({
  // the riders in the parked jeep, and the bag between them
  hitJas: hit(320.6, 146.3, 410.6, 258.8),
  hitStuff: hit(353, 238.5, 437.4, 297.7),
  hitBaby: hit(277.1, 200.8, 376.1, 324.5),
  hitLiam: hit(394.2, 123.1, 484.2, 235.6),
  hitTeacher: hit(396.5, 185.9, 509, 326.5),
  maskBag: hit(353.4, 222.4, 428.6, 312.4),
  // the whole jeep, and its seats
  hitTeacher1: hit(260.6, 118.7, 542.3, 364.3),
  hitBaby1: hit(273.4, 127.9, 478.6, 331.5),
  // at the pond: the bank, the teacher on it, the frog
  hitTeacher3: hit(486, 82, 721.8, 327.6),
  hitTeacherFrog: hit(568.2, 84.9, 667.5, 373.5),
  hitFrog: hit(646.3, 348.8, 751.5, 457),
  // by the elephants
  hitLiam3: hit(664.7, 168.9, 753.6, 338.8),
  hitJas3: hit(601.8, 187.9, 781.4, 417.9),
  hitBaby3: hit(507.7, 199.3, 596.7, 369.3),
});
