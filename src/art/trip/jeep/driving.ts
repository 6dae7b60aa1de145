/** The jeep on its way: its body bounces and rolls on the springs, and the riders follow a little late. */
import { clip, type Keys, moving, named, type Part, part } from '../../../library/index.ts';
import { bag, body, chassis, MIDDLE } from '../../cast/jeep/assembly.ts';
import { everyFrame } from '../../shared/motions.ts';
import { seated } from './layout.ts';

const FRAMES = 24;
/** The body rolls about the middle of its axle. */
const AXLE = [MIDDLE, 110] as const;

/** A swing of so many times a loop, from 0. */
const wave = (frame: number, times: number): number => Math.sin((2 * Math.PI * times * frame) / FRAMES);

/** Three bumps a loop, no two of them alike. */
const bump = (frame: number): number => 0.75 * wave(frame, 3) + 0.35 * wave(frame, 2);

const jolted = ({ transform }: Part, late: number, height: number, lean: number): Keys =>
  everyFrame(FRAMES, (frame) => ({ y: transform.y - height * bump(frame - late), turn: lean * wave(frame - 2 * late, 1) }));

const { rilou, teacher, jas, liam } = seated();
const riding = named({ baby2: rilou, teacher1: teacher, jas2: jas, liam2: liam, bag: bag() });
const riders = moving(riding, {
  baby2: jolted(rilou, 1.5, 2, 1.5),
  jas2: jolted(jas, 2, 2, 1.5),
  liam2: jolted(liam, 2.6, 2, 1.5),
  bag: jolted(riding.bag, 1, 1.6, 3),
});

/** The body with its riders. The teacher sits firm, with her hands on the wheel. */
clip('carani', {
  frames: FRAMES,
  layers: body({ rilou: riders.baby2, teacher: riders.teacher1, jas: riders.jas2, liam: riders.liam2, bag: riders.bag }),
});

/** A wheel that turns. */
clip('cartair', { layers: part('cartani') });

clip('caranimation1', {
  frames: FRAMES,
  layers: [
    moving(named({ c11: part('carani', ...AXLE, { about: AXLE }) }), {
      c11: everyFrame(FRAMES, (frame) => ({ y: AXLE[1] - 2.4 * bump(frame), turn: 0.6 * wave(frame, 1) })),
    }),
    chassis('cartair'),
  ],
});
