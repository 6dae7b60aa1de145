/** The jeep on its way: its body bounces and rolls on the springs, and the riders follow a little late. */
import { clip, type Keys, moving, named, type Part, part, shape } from '../../../library/index.ts';
import { bag, body, chassis, MIDDLE, placed, seats } from '../../cast/jeep/assembly.ts';
import { driven } from '../../shared/driven.ts';
import { everyFrame } from '../../shared/motions.ts';
import { trail } from './dust.ts';
import { BUMPS, bump, wave } from './ride.ts';

/** The body rolls about the middle of its axle. */
const AXLE = [MIDDLE, 110] as const;

const jolted = ({ transform }: Part, late: number, height: number, lean: number): Keys =>
  everyFrame(BUMPS, (frame) => ({ y: transform.y + height * bump(frame - late), turn: lean * wave(frame - 2 * late, 1) }));

const riding = named({
  baby2: placed('rilouOnTheRoad', seats.rilou),
  teacher1: placed('teacherOnTheRoad', seats.teacher),
  jas2: placed('jasOnTheRoad', seats.jas),
  liam2: placed('liamOnTheRoad', seats.liam),
  bag: bag(),
});
const riders = moving(riding, {
  baby2: jolted(riding.baby2, 1.5, 3, 1.5),
  jas2: jolted(riding.jas2, 2, 3, 1.5),
  liam2: jolted(riding.liam2, 2.6, 3, 1.5),
  bag: jolted(riding.bag, 1, 3, 3),
});

/** The body with its riders. The teacher sits firm, with her hands on the wheel. */
clip('carani', {
  frames: BUMPS,
  layers: body({ rilou: riders.baby2, teacher: riders.teacher1, jas: riders.jas2, liam: riders.liam2, bag: riders.bag }),
});

const TURN = 12;

/** Sand on the tread, which comes round once in a turn of the wheel: the blocks alone are too much alike to be followed. */
function sand(x: number, ahead: number) {
  const smear = shape('M-13-4q7-6 14-3t12 2q3 7-4 9t-12 0q-12 2-10-8Z', '#EBCFA0');
  return driven(smear, [smear], (frame) => {
    const angle = Math.PI * (((frame + ahead) % TURN) / TURN - 0.5);
    return smear.at(x, 47 * Math.sin(angle), { scale: [1, Math.cos(angle)], alpha: 0.75 * Math.cos(angle) });
  });
}

clip('sandOnTyre', { frames: TURN, layers: [sand(-15, 0), sand(14, 4), sand(-4, 8)] });

/** A wheel that turns. */
clip('cartair', { layers: [part('sandOnTyre'), part('cartani')] });

clip('caranimation1', {
  frames: BUMPS,
  layers: [
    moving(named({ c11: part('carani', ...AXLE, { about: AXLE }) }), {
      c11: everyFrame(BUMPS, (frame) => ({ y: AXLE[1] + 6 * bump(frame), turn: 0.9 * wave(frame, 1) })),
    }),
    chassis('cartair'),
    trail(),
  ],
});
