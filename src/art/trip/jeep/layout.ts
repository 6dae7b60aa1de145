/**
 * Who is where in and beside the jeep. Places are in the coordinates of `car`, and the same in the far, the driving and
 * the parked jeep. `localSpace(car, riders.baby1)` leads from the stage into Rilou's clips, `onStage` the other way.
 */
import { type Pair, type Part, part } from '../../../library/index.ts';
import { placed, seats } from '../../cast/jeep/assembly.ts';
import { pointIn } from '../../shared/geometry.ts';

/** The jeep in the level. */
export const car = part('car', 408.7, 318.4, { scale: 0.978, about: [0.9, 0.1] });

/** The four in their seats; each jeep has its own. The windscreen's top edge is at y 2, the rail before the back row at −98. */
export const seated = () => ({
  rilou: placed('Mc_Babystandingstep03', seats.rilou),
  teacher: placed('teachercar', seats.teacher),
  jas: placed('Jasminecopy2', seats.jas),
  liam: placed('Mc_Liam', seats.liam),
});

const { rilou, teacher, jas, liam } = seated();

/** Those of the parked jeep. */
export const riders = { baby1: rilou, teacher1: teacher, jas1: jas, liam1: liam };

/** The children are as large on their feet as in their seats. */
const standing = {
  rilou: (x: number, y: number) => part('Mc_Babystandingstep03', x, y, { scale: seats.rilou.scale }),
  jas: (x: number, y: number) => part('Jasminecopy2', x, y, { scale: seats.jas.scale }),
  liam: (x: number, y: number) => part('Mc_Liam', x, y, { scale: seats.liam.scale }),
};

/** Front to back. They stand well forward, so that both elephants look over their heads. */
export const byTheElephant = { jas3: standing.jas(287, 52), liam3: standing.liam(355, 62), baby3: standing.rilou(198, 40) };

/** Front to back. They stand round the teacher, and leave the way from her hand to the water free. */
export const atThePond = {
  frog2: part('frogjumponpond', 230.2, -112.9, { scale: 0.5 }),
  baby4: standing.rilou(189, 10),
  liam4: standing.liam(352, -46),
  teacher3: part('Mc_teacher_3rdlevelstand', 272, -130, { scale: 0.607 }),
  jas4: standing.jas(168, -82),
};

/** Where a point of a part of `car` is on the stage. */
export function onStage({ transform }: Part, x = 0, y = 0): Pair {
  return pointIn(car.transform.matrix, pointIn(transform.matrix, [x, y]));
}
