/** The jeep of the trip: far off at the gate, driving, and parked. */
import { clip, type Layers, moving, named, type Part, part, standStill, switching } from '../../../library/index.ts';
import { bag, body, chassis, placed, seats, steeringWheel } from '../../cast/jeep/assembly.ts';
import { atThePond, byTheElephant, riders, seated } from './layout.ts';

/** Where the jeep waits at the gate. */
const FAR = { x: -5, y: -67, scale: 0.56 };

function farOff(one: Part): Part {
  const { x, y, scaleX, scaleY } = one.transform;
  return one.at(FAR.x + x * FAR.scale, FAR.y + y * FAR.scale, { scale: [scaleX * FAR.scale, scaleY * FAR.scale] });
}

const waiting = { ...seated(), teacher: placed('teacher', seats.teacher), bag: bag() };
named({ teacher2: waiting.teacher, baby2: waiting.rilou, jas2: waiting.jas, liam2: waiting.liam, bag: waiting.bag });

/** The jeep waits at the gate, then drives to the front. */
clip('mc_carcominginfrontanimation_step3', {
  frames: 16,
  layers: switching({
    0: [body<Part | Part[]>({ ...waiting, teacher: [steeringWheel(), waiting.teacher] }), chassis()].flat(2).map(farOff),
    1: moving(named({ c11: farOff(part('caranimation1')) }), { c11: { 15: { x: 0, y: 0, scale: 1 } } }),
  }),
  scripts: {
    0: (clip) => clip.stop(),
    15: (clip, game) => {
      clip.stop();
      game.cameInFront();
    },
  },
});

const { baby1, teacher1, jas1, liam1 } = named(riders);
/** It stays behind when the teacher gets out with her own. */
const wheel = placed('fdd', seats.teacher).by(1.2, 33.3);
const parked = body<Layers>({ rilou: baby1, teacher: [teacher1, wheel], jas: jas1, liam: liam1, ...named({ bag: bag() }) });

clip('car', {
  pages: [
    ['', named({ c1: part('mc_carcominginfrontanimation_step3') })],
    ['', named({ c2: part('caranimation1') })],
    ['', named({ banana1: placed('bananaanime', seats.rilou) }), parked, chassis(), named(atThePond), named(byTheElephant)],
  ],
  scripts: {
    0: standStill,
    2: (clip) => {
      clip.child('frog2').goTo(0);
      clip.child('banana1').goTo(0);
    },
  },
});
