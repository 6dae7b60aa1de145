import {
  clip,
  gone,
  type Keyframe,
  type Keys,
  moving,
  named,
  type Part,
  part,
  pressLayer,
  type ScriptOf,
  standStill,
} from '../../../library/index.ts';
import { oneTurn } from '../../cast/toys/train.ts';

/** At `toy1` the train has come to its first stop, at `toy11` the animal is aboard, from `b1` it drives on. */
export const labels = {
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
  arrives: 297,
};

/** Where the train stands at each stop, and the stretched square that a tap must hit there. */
const stops = [
  { frame: labels.toy1, x: 186.9, hit: { x: -10.6, y: 6.4, scale: [9.34, 2.037] } },
  { frame: labels.toy2, x: 72.8, hit: { x: -29.4, y: 6.6, scale: [10.28, 2.037], about: [0.3, 0.1] } },
  { frame: labels.toy3, x: -42.1, hit: { x: -28.2, y: 6.6, scale: [9.89, 2.037], about: [0.3, 0.1] } },
  { frame: labels.toy4, x: -158, hit: { x: -16.7, y: 6.6, scale: [10.19, 2.037], about: [0.3, 0.1] } },
  { frame: labels.toy5, x: -291, hit: { x: -83.5, y: 6.6, scale: [8.44, 2.037], about: [0.3, 0.1] } },
  { frame: labels.toy6, x: -452.8, hit: { x: -163.7, y: 6.6, scale: [6.36, 2.037], about: [0.3, 0.1] } },
] as const;

const startX = 394.3;
const { arrives } = labels;
const arrived = 307;
/** how far it drives while the engine's wheels go round once */
const circumference = 178;

/** From stop to stop the train eases in and out, and smokes as it goes. */
function drives() {
  const train: Record<number, Keyframe> = {};
  const wheels: Record<number, Keyframe> = {};
  const smoke: Part[] = [];
  let from = startX;
  let start = 1;
  stops.forEach(({ frame, x: to }, riders) => {
    for (let at = start; at <= frame; at++) {
      const phase = (Math.PI * (at - start)) / (frame - start);
      const x = from + ((to - from) * (1 - Math.cos(phase))) / 2;
      // the faster, the more the rails shake it
      train[at] = { x, y: -1.6 * Math.sin(phase) * Math.abs(Math.sin(at * 1.3)), pose: riders };
      wheels[at] = { x, pose: Math.round(((startX - x) / circumference) * oneTurn) % oneTurn };
      // later the engine is out of sight
      if (riders < 3 && at % 4 === 0 && at > start && at + 20 < frame) {
        smoke.push(part('trainSmoke', x - 488, -70, { inStep: 0 }).on([at, at + 19]));
      }
    }
    train[frame + 1] = { pose: riders + 1 };
    from = to;
    start = frame + 2;
  });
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

function tapArea(): Keys {
  const keys: Record<number, Keyframe> = { 1: gone };
  for (const { frame, hit } of stops) {
    keys[frame] = hit;
    keys[frame + 2] = gone;
  }
  return keys;
}

const stopped: ScriptOf<'animal1'> = (train, game) => {
  train.stop();
  game.trainStopped();
  train.child('hitT').name = 'hitT';
};
const loaded: ScriptOf<'animal1'> = (train) => train.stop();

/** The train ride on the front table: six drives to the left, and a rest after each to load an animal. */
clip('animal1', {
  frames: arrived + 1,
  labels,
  layers: [
    moving(
      {
        ...named({ hitT: part('hitForSoundBnMusiccopy', 162.6, 6.4, { scale: [8.352, 2.037] }) }),
        wheels,
        train: part('animalpp', startX, 0, { pose: 0 }),
      },
      { hitT: tapArea(), wheels: ride.wheels, train: ride.train },
    ),
    ride.smoke,
    moving(
      { rails: part('_73_1', -773.3, 55.9, { scale: 0.606 }) },
      { rails: { [arrives]: { alpha: 0, jump: true }, [arrived]: { alpha: 1 } } },
    ),
  ],
  scripts: {
    0: (train) => {
      standStill(train);
      train.child('hitT').name = 'hitT';
    },
    arrives: (train) => train.play(),
    [arrived]: (train) => train.goTo(0),
    ...Object.fromEntries(stops.map(({ frame }) => [frame, stopped])),
    ...Object.fromEntries(stops.map(({ frame }) => [frame + 1, loaded])),
  },
});

/** The small train, parked on the back table. */
clip('animal1copy', {
  layers: [
    // with a gap for Vivo, who plays in front of it
    pressLayer('M-540-40H550V182H220V80H-240V182H-540Z'),
    part('Bitmap31', 15.8, 33.9, { scale: 1.67, about: [332.5, 48.5] }),
    part('_7', -550, 92, { scale: [3.2, 0.5] }),
  ],
  scripts: { 0: standStill },
});
