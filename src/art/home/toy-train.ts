import {
  clip,
  cut,
  gone,
  type Keys,
  masked,
  moving,
  named,
  part,
  pictures,
  rectangle,
  shape,
  standStill,
} from '../../library/index.ts';

pictures({ train_001: ['_65', 0, 0, { scale: [0.556, 0.552] }] });

/** Riders sit in their wagons: they are seen only above the rims. */
const aboveTheRims = cut(rectangle(-60, -90, 620, 102));

/** The long toy train; its frame is the number of animals aboard, from left to right in the order they come. */
clip('animalpp', {
  frames: 7,
  layers: [
    // the walls of the first two wagons once more, before their riders' legs
    part('_72_1', -172.6, -3, { scale: 0.3 }),
    part('_71_1', -290.2, 7.6, { scale: 0.3 }),
    masked(
      aboveTheRims,
      part('fdw', 452.7, -0.8, { scale: 1.5, inStep: 0 }).on([6, 6]),
      part('cow1_1', 312.8, 7.2, { scale: 0.181, flip: true }).on([5, 6]),
      part('dw', 154.9, 2.3, { scale: 1.56, pose: 0 }).on([4, 6]),
      part('hen', -5.3, 6.5, { scale: 1.65, flip: true }).on([3, 6]),
    ),
    part('dsdee', -141.7, -37.4, { scale: 1.768, flip: true, inStep: 0 }).on([2, 6]),
    part('dds', -263.8, -0.8, { scale: 1.191, inStep: 0 }).on([1, 6]),
    part('train_001', -11.2, 0.8, { about: [554.8, 80.9] }),
  ],
});

/** Where the train stands at each stop, and the stretched square that a tap must hit there. */
const stops = [
  { frame: 49, x: 186.9, hit: { x: -10.6, y: 6.4, scale: [9.34, 2.037] } },
  { frame: 99, x: 72.8, hit: { x: -29.4, y: 6.6, scale: [10.28, 2.037], about: [0.3, 0.1] } },
  { frame: 148, x: -42.1, hit: { x: -28.2, y: 6.6, scale: [9.89, 2.037], about: [0.3, 0.1] } },
  { frame: 197, x: -158, hit: { x: -16.7, y: 6.6, scale: [10.19, 2.037], about: [0.3, 0.1] } },
  { frame: 246, x: -291, hit: { x: -83.5, y: 6.6, scale: [8.44, 2.037], about: [0.3, 0.1] } },
  { frame: 295, x: -452.8, hit: { x: -163.7, y: 6.6, scale: [6.36, 2.037], about: [0.3, 0.1] } },
] as const;

/** From stop to stop: it gathers speed to the middle of the way and loses it towards the end. */
function drives(): Keys {
  const keys: Record<number, Keys[number]> = {};
  let from = 394.3;
  let start = 1;
  stops.forEach(({ frame, x }, riders) => {
    const middle = Math.round((start + frame) / 2);
    keys[start] = { x: from, pose: riders };
    keys[middle] = { x: (from + x) / 2, ease: -1 };
    keys[frame] = { x, ease: 1 };
    keys[frame + 1] = { pose: riders + 1, jump: true };
    from = x;
    start = frame + 2;
  });
  return keys;
}

function tapArea(): Keys {
  const keys: Record<number, Keys[number]> = { 1: gone };
  for (const { frame, hit } of stops) {
    keys[frame] = hit;
    if (frame + 2 < 297) keys[frame + 2] = gone;
  }
  return keys;
}

/** The train ride on the front table: six drives to the left, and a rest after each to load an animal. */
clip('animal1', {
  frames: 297,
  labels: Object.fromEntries(
    stops.flatMap(({ frame }, index) => {
      const stop = index + 1;
      const labels: [string, number][] = [
        [`toy${stop}`, frame],
        [`toy${stop}${stop}`, frame + 1],
      ];
      return stop < 6 ? [...labels, [`b${stop}`, frame + 2] as [string, number]] : labels;
    }),
  ),
  layers: [
    moving(
      {
        ...named({ hitT: part('hitForSoundBnMusiccopy', 162.6, 6.4, { scale: [8.352, 2.037] }) }),
        train: part('animalpp', 394.3, -0.1, { pose: 0 }),
      },
      { hitT: tapArea(), train: drives() },
    ),
    part('_73_1', -773.3, 55.9, { scale: 0.606 }),
  ],
  scripts: {
    0: (train) => {
      standStill(train);
      train.child('hitT').name = 'hitT';
    },
    ...Object.fromEntries(
      stops.flatMap(({ frame }) => [
        [
          frame,
          (train, game) => {
            train.stop();
            game.trainStopped();
            train.child('hitT').name = 'hitT';
          },
        ],
        [frame + 1, (train) => train.stop()],
      ]) as [number, NonNullable<Parameters<typeof clip<'animal1'>>[1]['scripts']>[number]][],
    ),
  },
});

/** The small train, parked on the back table. */
clip('animal1copy', {
  layers: [
    shape(rectangle(-540, -50, 1110, 160), 'rgba(51,0,102,0.008)'),
    part('train_001', 15.8, 33.9, { about: [554.8, 80.9] }),
    part('_7', -550, 92, { scale: [3.2, 0.5] }),
  ],
  scripts: { 0: standStill },
});
