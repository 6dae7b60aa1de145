/** Whoever is carried from the jeep to the animals, and back: as large as on their feet. */
import { type ClipName, clip, named, type Part, part } from '../../../library/index.ts';
import { carried } from '../../shared/carried.ts';
import { atThePond, car } from '../jeep/layout.ts';

/** Places somebody by a point of the chest, as large as at the pond. */
const asLargeAs =
  ({ transform }: Part, chest: readonly [number, number], size = 1) =>
  (name: ClipName, x = 0, y = 0) =>
    part(name, x, y, { scale: size * transform.scaleX * car.transform.scaleX, about: chest });

const rilou = asLargeAs(atThePond.baby4, [0, 90]);
const jas = asLargeAs(atThePond.jas4, [-4, 36]);
const liam = asLargeAs(atThePond.liam4, [4, 22]);
const teacher = asLargeAs(atThePond.teacher3, [0, 0], 1.2);

clip('carriedFriends', { layers: named({ L: liam('danglingLiam', 39, 0), J: jas('danglingJas', -39, 0) }) });

clip('carriedChildren', {
  layers: named({ J: jas('danglingJas', 0, 22), H: rilou('danglingRilou', -74, 36), L: liam('danglingLiam', 74, 32) }),
});

/** As they stand at the pond: put down where the hand taps, they are nearly in their places. */
clip('carriedClass', {
  layers: named({
    H: rilou('danglingRilouWithTeacher', -63, 63),
    J: jas('danglingJasWithTeacher', -92, -11),
    L: liam('danglingLiamWithTeacher', 88, 14),
    T: teacher('danglingTeacher', 17, -61),
  }),
});

/** Taken up, they start a little small, so that they seem to come towards us. */
function lifted(name: ClipName, frames: Readonly<Record<string, Part>>): void {
  carried(
    name,
    ...Object.values(named(frames)).map(
      (who) => ['', who.by(0, 0, { scale: 0.9 * who.transform.scaleX }), who.transform.scaleX] as const,
    ),
  );
}

lifted('mc_babyriloudragobjectstep3copyggggggggggg', { H: rilou('danglingRilou'), children: part('carriedChildren') });
lifted('Symbol76', { J: jas('danglingJas'), friends: part('carriedFriends') });
lifted('Symbol75', { L: liam('danglingLiam') });
lifted('mc_teacherdragobjectstep2__', { T: teacher('danglingTeacher'), everybody: part('carriedClass') });
