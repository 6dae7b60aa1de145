/** The jeep on its way: its body bounces and rolls on the springs, and the riders follow a little late. */
import { clip, type Layer, moving, named, type Part, part, shape, switching } from '../../../library/index.ts';
import { bag, body, chassis, placed, seats } from '../../cast/jeep/assembly.ts';
import { driven } from '../../shared/driven.ts';
import { everyFrame } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { trail } from './dust.ts';
import { bump, bumps, wave } from './ride.ts';

/** The body rolls about its axle. Nothing turns, as that would cost twice as much to paint: what is higher up sways further. */
const axle = 110;
const roll = (height: number, frame: number) => 0.016 * (axle - height) * wave(frame, 1);

const swaying = (name: 'jeepFront' | 'jeepCabin' | 'jeepRear', height: number): Layer =>
  moving(
    part(name, 0, 0, { cached: true }),
    everyFrame(bumps, (frame) => ({ x: roll(height, frame) })),
  );

/** A rider bounces on the seat and sways more than the body, both a little late. */
function jolted(rider: Part, late: number) {
  const { x, y } = rider.transform;
  return moving(
    rider,
    everyFrame(bumps, (frame) => ({ x: x + 1.4 * roll(y - 50, frame - 2 * late), y: y + 3 * bump(frame - late) })),
  );
}

const riders = named({
  baby2: jolted(placed('rilouOnTheRoad', seats.rilou), 1.5),
  teacher1: placed('teacherOnTheRoad', seats.teacher),
  jas2: jolted(placed('jasOnTheRoad', seats.jas), 2),
  liam2: jolted(placed('liamOnTheRoad', seats.liam), 2.6),
  bag: jolted(bag(), 1),
});

/** The body with its riders. The teacher sits firm, with her hands on the wheel. */
clip('carani', {
  frames: bumps,
  layers: body<Layer>(
    { rilou: riders.baby2, teacher: riders.teacher1, jas: riders.jas2, liam: riders.liam2, bag: riders.bag },
    { front: swaying('jeepFront', 40), cabin: swaying('jeepCabin', -30), rear: swaying('jeepRear', -160) },
  ),
});

const turn = 12;

/** Sand on the tread, which comes round once in a turn of the wheel: the blocks alone are too much alike to be followed. */
function sand(x: number, ahead: number) {
  const smear = shape('M-13-4q7-6 14-3t12 2q3 7-4 9t-12 0q-12 2-10-8Z', '#EBCFA0');
  return driven(smear, [smear], (frame) => {
    const angle = Math.PI * (((frame + ahead) % turn) / turn - 0.5);
    return smear.at(x, 47 * Math.sin(angle), { scale: [1, Math.cos(angle)], alpha: 0.75 * Math.cos(angle) });
  });
}

clip('sandOnTyre', { frames: turn, layers: [sand(-15, 0), sand(14, 4), sand(-4, 8)] });

/** A wheel at a frame of its turn. */
const wheelAt = (pose: number) => [part('sandOnTyre', 0, 0, { pose }), part('cartani', 0, 0, { pose: pose % 3 })];

/** It turns, rests, and rolls out when the jeep stops. */
clip('cartair', { layers: [part('sandOnTyre'), part('cartani')] });
clip('sandyWheel', { layers: wheelAt(0) });
clip('wheelRollingOut', {
  frames: 6,
  layers: switching({ 0: wheelAt(9), 1: wheelAt(10), 3: wheelAt(11), 5: part('sandyWheel', 0, 0, { cached: true }) }),
  scripts: { 5: finish() },
});

clip('caranimation1', {
  frames: bumps,
  layers: [
    named({
      c11: moving(
        part('carani'),
        everyFrame(bumps, (frame) => ({ y: 6 * bump(frame) })),
      ),
    }),
    chassis('cartair'),
    trail(),
  ],
});
