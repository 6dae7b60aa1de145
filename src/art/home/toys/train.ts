import {
  clip,
  gone,
  type Keyframe,
  moving,
  named,
  type Part,
  part,
  pressLayer,
  rectangle,
  type ScriptOf,
  standStill,
} from '../../../library/index.ts';
import { oneTurn } from '../../cast/toys/train.ts';

/**
 * At `toy1` the train has come to its first stop, at `toy11` the animal is aboard, from `b1` it drives on. From `toy66`, with
 * all six aboard, it rolls back until the whole train is in sight.
 */
const labels = {
  toy1: 49,
  toy11: 50,
  b1: 51,
  toy2: 99,
  toy22: 100,
  b2: 101,
  toy3: 148,
  toy33: 149,
  b3: 150,
  toy4: 197,
  toy44: 198,
  b4: 199,
  toy5: 246,
  toy55: 247,
  b5: 248,
  toy6: 295,
  toy66: 296,
  arrives: 377,
};

/** Where the train stands at each stop: its next wagon is before Rilou. */
export const stops = [
  { frame: labels.toy1, x: 103 },
  { frame: labels.toy2, x: -17 },
  { frame: labels.toy3, x: -143 },
  { frame: labels.toy4, x: -287 },
  { frame: labels.toy5, x: -430 },
  { frame: labels.toy6, x: -562 },
] as const;

const startX = 380;
/** where the whole train is on the stage */
const middleX = 11;
const { toy66, arrives } = labels;
/** the frames of its way back */
const returns = { starts: toy66 + 8, ends: arrives - 1 };
const arrived = arrives + 10;
/** how far it drives while the engine's wheels go round once */
const circumference = 178;

/** From stop to stop and back the train eases in and out, and smokes as it goes. */
function drives() {
  const train: Record<number, Keyframe> = {};
  const wheels: Record<number, Keyframe> = {};
  const smoke: Part[] = [];
  function drive(from: number, to: number, start: number, end: number, riders: number): void {
    for (let at = start; at <= end; at++) {
      const phase = (Math.PI * (at - start)) / (end - start);
      const x = from + ((to - from) * (1 - Math.cos(phase))) / 2;
      // the faster, the more the rails shake it
      train[at] = { x, y: -1.6 * Math.sin(phase) * Math.abs(Math.sin(at * 1.3)), pose: riders };
      wheels[at] = { x, pose: Math.round(((startX - x) / circumference) * oneTurn) % oneTurn };
      const chimney = x - 488;
      if (chimney > -600 && at % 4 === 0 && at > start && at + 20 < end) {
        // it stays low while it would drift over Rilou's face
        const scale = chimney > -300 ? 0.42 : 1;
        smoke.push(part('trainSmoke', chimney, -70, { scale, inStep: 0 }).on([at, at + 19]));
      }
    }
  }
  let from = startX;
  let start = 1;
  stops.forEach(({ frame, x }, riders) => {
    drive(from, x, start, frame, riders);
    train[frame + 1] = { pose: riders + 1 };
    from = x;
    start = frame + 2;
  });
  drive(from, middleX, returns.starts, returns.ends, stops.length);
  // small as it was carried, it grows on the rails
  for (const [frame, size, x] of [
    [arrives, 0.43, 0],
    [arrives + 7, 1.05, startX],
    [arrived, 1, startX],
  ] as const) {
    const grown = { x, y: 80 * (1 - size), jump: frame === arrives, ease: 1 };
    train[frame] = { ...grown, scale: size, pose: 0 };
    wheels[frame] = { ...grown, scale: [0.556 * size, 0.552 * size], pose: 0 };
  }
  return { train, wheels, smoke };
}

const wheels = part('trainWheels', startX, 0, { scale: [0.556, 0.552], about: [1018, 145.1], pose: 0 });
const ride = drives();

/** A tap hits the train wherever it is on the stage. */
function tapArea(x: number): Part {
  const [left, right] = [Math.max(x - 560, -560), Math.min(x + 540, 560)];
  return part('hitForSoundBnMusiccopy', (left + right) / 2, 6.4, { scale: [(right - left) / 76, 2.037] });
}
const taps: Record<number, Keyframe> = { 1: gone };
for (const { frame, x } of stops) {
  taps[frame] = tapArea(x);
  taps[frame + 2] = gone;
}

const stopped: ScriptOf<'animal1'> = (train, game) => {
  train.stop();
  game.trainStopped();
  train.child('hitT').name = 'hitT';
};
const loaded: ScriptOf<'animal1'> = (train) => train.stop();

/** The train ride on the front table: six drives to the left, a rest after each to load an animal, and the way back. */
clip('animal1', {
  frames: arrived + 1,
  labels,
  layers: [
    named({ hitT: moving(tapArea(startX), taps) }),
    moving(wheels, ride.wheels),
    moving(part('animalpp', startX, 0, { pose: 0 }), ride.train),
    ride.smoke,
    moving(part('_73_1', -773.3, 55.9, { scale: 0.606 }), { [arrives]: { alpha: 0, jump: true }, [arrived]: { alpha: 1 } }),
  ],
  scripts: {
    0: (train) => {
      standStill(train);
      train.child('hitT').name = 'hitT';
    },
    arrives: (train) => train.play(),
    [arrived]: (train) => train.goTo(0),
    ...Object.fromEntries(stops.map(({ frame }) => [frame, stopped])),
    ...Object.fromEntries(stops.slice(0, -1).map(({ frame }) => [frame + 1, loaded])),
    toy66: (train) => train.play(),
    [returns.ends]: (train) => train.stop(),
  },
});

/** The small train, parked on the back table. */
clip('animal1copy', {
  layers: [
    // behind Vivo, who plays in front of it
    pressLayer(rectangle(-679, -54, 1190, 280)),
    part('Bitmap31', 15.8, 33.9, { scale: 1.67, about: [332.5, 48.5] }),
    part('_7', -550, 92, { scale: [3.2, 0.5] }),
  ],
  scripts: { 0: standStill },
});
