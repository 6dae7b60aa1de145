/** The jeep of the trip: far off at the gate, driving, and parked. */
import {
  clip,
  type Layers,
  moving,
  named,
  type Part,
  part,
  type ScriptOf,
  standStill,
  stepOf,
  switching,
} from '../../../library/index.ts';
import { bag, body, cabin, chassis, front, placed, rear, seats, shell, steeringWheel } from '../../cast/jeep/assembly.ts';
import { lerp } from '../../shared/geometry.ts';
import { everyFrame } from '../../shared/motions.ts';
import { brakingDust } from './dust.ts';
import { atThePond, byTheElephant, riders, seated } from './layout.ts';
import { dip, settling } from './ride.ts';

/** Where the jeep waits at the gate. */
const far = { x: -5, y: -67, scale: 0.56 };

function farOff(one: Part): Part {
  const { x, y, scaleX, scaleY } = one.transform;
  return one.at(far.x + x * far.scale, far.y + y * far.scale, { scale: [scaleX * far.scale, scaleY * far.scale] });
}

const waiting = { ...seated(), teacher: placed('teacher', seats.teacher), bag: bag() };
named({ teacher2: waiting.teacher, baby2: waiting.rilou, jas2: waiting.jas, liam2: waiting.liam, bag: waiting.bag });

/** The jeep waits at the gate, then drives to the front. */
clip('mc_carcominginfrontanimation_step3', {
  frames: 16,
  layers: switching({
    0: [body<Part | Part[]>({ ...waiting, teacher: [steeringWheel(), waiting.teacher] }, shell()), chassis('sandyWheel')]
      .flat(2)
      .map(farOff),
    1: named({
      c11: moving(farOff(part('caranimation1')), {
        5: { x: 0.7 * far.x, y: 0.7 * far.y, scale: lerp(far.scale, 1, 0.3), ease: -0.8 },
        15: { x: 0, y: 0, scale: 1, ease: 1 },
      }),
    }),
  }),
  scripts: {
    0: (clip) => clip.stop(),
    15: (clip, game) => {
      clip.stop();
      game.cameInFront();
    },
  },
});

clip('jeepFront', { layers: front() });
clip('jeepCabin', { layers: cabin() });
clip('jeepRear', { layers: rear() });

/** What rests on the springs of the parked jeep. The wheel stays behind when the teacher gets out with her own. */
const sprung = named({
  ...riders,
  bag: bag(),
  wheel: placed('fdd', seats.teacher).by(1.2, 33.3),
  front: part('jeepFront', 0, 0, { cached: true }),
  cabin: part('jeepCabin', 0, 0, { cached: true }),
  rear: part('jeepRear', 0, 0, { cached: true }),
});
const parked = body<Layers>(
  { rilou: sprung.baby1, teacher: [sprung.teacher1, sprung.wheel], jas: sprung.jas1, liam: sprung.liam1, bag: sprung.bag },
  sprung,
);

/** How deep each of them dips, and how many ticks late: the nose goes down furthest, and the children follow. */
const dips: Record<keyof typeof sprung, readonly [depth: number, late: number]> = {
  front: [10, 0],
  wheel: [9, 0],
  teacher1: [9, 0],
  bag: [10, 0.5],
  baby1: [11, 1],
  cabin: [7, 0],
  jas1: [10, 1.4],
  liam1: [10, 2],
  rear: [5, 0],
};
const braking = settling + 2;

/** It comes on with the parked jeep, raises the dust, and rocks what stands beside it in `car`. */
clip('jeepBraking', {
  frames: braking,
  layers: brakingDust(),
  scripts: everyFrame<ScriptOf<'jeepBraking'>>(braking, (frame) => (clip, game) => {
    const car = stepOf<'Level9'>(game)?.child('car');
    for (const [name, { transform }] of Object.entries(sprung)) {
      const [depth, late] = dips[name as keyof typeof sprung];
      const thing = car?.find(name);
      if (thing) thing.y = transform.y + depth * dip(frame + 1 - late);
    }
    if (frame === braking - 1) clip.stop();
  }),
});

clip('car', {
  pages: [
    ['', named({ c1: part('mc_carcominginfrontanimation_step3') })],
    ['', named({ c2: part('caranimation1') })],
    [
      '',
      named({ banana1: placed('bananaanime', seats.rilou) }),
      named(byTheElephant),
      parked,
      chassis('wheelRollingOut'),
      part('jeepBraking'),
      named(atThePond),
    ],
  ],
  scripts: {
    0: standStill,
    2: (clip) => {
      clip.child('frog2').goTo(0);
      clip.child('banana1').goTo(0);
    },
  },
});
