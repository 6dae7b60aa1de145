import { clip, hitArea, named, part } from '../../../library/index.ts';

const side = 76;

/** A rectangle of the stage that nobody sees. */
const hit = (left: number, top: number, right: number, bottom: number) =>
  part('hitForSoundBnMusiccopy', (left + right) / 2, (top + bottom) / 2, {
    scale: [(right - left) / side, (bottom - top) / side],
  });

/** The big pond at the frog's stop, with the reeds behind it. */
clip('pondArea', { layers: hitArea('M0 228H92L112 296C180 294 214 306 205 336C188 372 140 420 122 480H0Z') });

const onBag = () => hit(362, 224, 432, 334);

/** What is pressed on the trip, and where things and people are put down. */
export const hitAreas = named({
  // the riders in the parked jeep, and the bag between them
  hitJas: hit(304, 108, 398, 222),
  hitStuff: onBag(),
  hitBaby: hit(272, 222, 362, 340),
  hitLiam: hit(398, 102, 492, 214),
  hitTeacher: hit(432, 215, 526, 340),
  maskBag: onBag(),
  // the whole jeep, and its seats
  hitTeacher1: hit(250, 90, 545, 400),
  hitBaby1: hit(266, 100, 528, 345),
  // at the ponds: the big one, the frog's with its bank, the teacher there, the frog
  hitPond: part('pondArea'),
  hitTeacher3: hit(566, 110, 800, 480),
  hitTeacherFrog: hit(628, 92, 724, 388),
  hitFrog: hit(678, 368, 790, 474),
  // by the elephants
  hitLiam3: hit(725, 288, 798, 464),
  hitJas3: hit(648, 288, 725, 464),
  hitBaby3: hit(555, 278, 648, 448),
});
