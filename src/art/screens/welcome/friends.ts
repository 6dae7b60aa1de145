/** Rilou and Jas greet the child from their jeep. They don't blink at the same time. */
import { clip, figure, type Layers, part, rest, shape, still } from '../../../library/index.ts';
import { standingJas } from '../../cast/jas/figure.ts';
import { bag, body, chassis, shell, steeringWheel } from '../../cast/jeep/assembly.ts';
import { hand, handling, mouth, withArms, wrist } from '../../cast/rilou/figure.ts';

const skin = {
  linear: [-10, -12, 22, 12],
  stops: [
    [0, '#FFE3D5'],
    [1, '#F6BBA3'],
  ],
} as const;

/** A hand that holds on to an edge, its wrist where Rilou's other hands have theirs. */
clip('grippingHand', {
  layers: [
    shape('M-2 11V2M6 11V1M14 11V2', { stroke: { colour: '#D98A73', width: 1.6, caps: 'round' } }),
    shape('M-10-6C-10-20 22-20 22-6V10a4 4.6 0 0 1-8 0a4 4.6 0 0 1-8 0a4 4.6 0 0 1-8 0a4 4.6 0 0 1-8 0Z', skin),
  ],
});

/** Such a hand by the place of its wrist. */
const holding = (x: number, y: number, scale: number) => part('grippingHand', x, y, { about: wrist, scale });

const forearm = 'M-6 0a6 6 0 0 1 12 0c0 8-0.6 13-1 20a5 5 0 0 1-10 0c-0.4-7-1-12-1-20Z';
const atTheSleeve = { about: [-0.2, -7.5], scale: 1.12 } as const;
const { backHair } = standingJas.parts;
const jasArms = [
  shape(forearm, skin, -38, 24, { turn: 4 }),
  part('juhand', -28, 6, { ...atTheSleeve, turn: 28 }),
  part('juhand', 21, 6, { ...atTheSleeve, turn: -61 }),
];
const waving = standingJas
  .without('backHair')
  .with({
    mouth: part('j_lipcopyfgfg', -13.5, -21),
    eyes: part('jaseye01', -7.7, -54.1, { scale: 1.064, turn: 5.5, inStep: 20 }),
    body: part('Symbol62', -4.7, 150.1),
  })
  .with(
    {
      palm: part('_140', 50, -1, { scale: 0.25, about: [46, 100], turn: 32 }),
      forearm: shape(forearm, skin, 39, 16, { turn: 212 }),
    },
    { palm: 'forearm' },
  );

/** Jas holds on to the jeep and waves. */
clip('welcomeJas', {
  frames: 100,
  layers: [
    waving.smooth({
      face: { 48: { turn: 2.4, y: -60.7 }, 99: rest },
      fringe: { 48: { turn: 2.4, x: -2.2, y: -92.6 }, 99: rest },
      forearm: { 40: still, 47: { turn: 198 }, 54: { turn: 228 }, 61: { turn: 198 }, 68: { turn: 228 }, 76: rest },
    }),
    jasArms,
    figure({ backHair }).smooth({ backHair: { 48: { turn: 2.4 }, 99: rest } }),
  ],
});

const laughing = handling({ leftHand: hand(-108, 26, 19, { turn: 155, scale: 1.15 }), rightHand: holding(66, 92, 1) }).with({
  ...mouth(7),
  camera: part('he_cam', 2.2, 69.8),
});
/** Rilou holds on to the jeep, laughs and waves. */
clip('welcomeRilou', {
  frames: 80,
  layers: withArms(
    laughing.smooth({
      face: { 0: { turn: -3 }, 40: { turn: 1.5, x: 2 }, 79: { turn: -3, x: 0 } },
      leftHand: {
        6: { turn: 170 },
        12: { x: -114, y: 34, turn: 125 },
        18: { x: -108, y: 26, turn: 170 },
        24: { x: -114, y: 34, turn: 125 },
        32: rest,
      },
    }),
  ),
});

/** The jeep is parked. Rilou holds on to the windscreen, Jas to the wall before the back seat, and the monkey has found the wheel. */
clip('welcomeJeep', {
  layers: [
    holding(-54.4, -0.2, 0.52),
    body<Layers>(
      {
        rilou: part('welcomeRilou', -88.7, -48, { scale: 0.52 }),
        teacher: [steeringWheel(), part('welcomeMonkey', 67, 20, { scale: 0.92 })],
        bag: [holding(-1, -99, 0.39), bag()],
        jas: part('welcomeJas', 30, -128, { scale: 0.77 }),
        liam: [],
      },
      shell(),
    ),
    chassis(),
  ],
});
