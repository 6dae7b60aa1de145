/** Who greets the child on the first screen: two friends, three animals and a butterfly. They don't blink at the same time. */
import { clip, figure, gone, type Keys, moving, part, rest, shape, still } from '../../library/index.ts';
import { hand, handling, mouth, withArms } from '../shared/rilou-figure.ts';
import { walkingElephant } from '../trip/elephant.ts';
import { standingGiraffe } from '../trip/giraffe.ts';
import { standingJas } from '../trip/jas-trip.ts';
import { seatedMonkey } from '../trip/monkey.ts';

const headTilt = { turn: -2.4 } as const;
/** The elephant beside the road sways her trunk. */
clip('welcomeElephant', {
  frames: 118,
  layers: walkingElephant.with({ eyes: part('elephanteyes', 78.8, -70.6, { inStep: 28 }) }).flowing({
    trunk: { 40: { x: 83.6, y: 16, turn: -6 }, 80: { x: 81, y: 19.5, turn: 3 }, 117: rest },
    eyes: { 40: { ...headTilt, y: -71.6 }, 80: rest },
    head: { 40: { ...headTilt, y: -65.8 }, 80: rest },
    nearEar: { 40: { ...headTilt, y: -68 }, 80: rest },
    farEar: { 40: { ...headTilt, y: -75.6 }, 80: rest },
  }),
});

const nodding = { turn: 5 } as const;
/** The giraffe looks over everybody; now and then an ear twitches. */
clip('welcomeGiraffe', {
  frames: 130,
  layers: standingGiraffe.flowing({
    tuft: { 50: { ...nodding, x: -25.3, y: -214.6 }, 100: rest },
    head: { 50: { ...nodding, x: 1.3, y: -160.4 }, 100: rest },
    leftEar: { 50: { ...nodding, x: -46.8, y: -198.4 }, 100: rest, 108: { turn: -16 }, 112: rest, 116: { turn: -16 }, 120: rest },
    rightEar: { 50: { ...nodding, x: -5.2, y: -196.2 }, 100: rest },
    neck: { 50: { turn: -1 }, 100: rest },
  }),
});

const fur = {
  linear: [-12, 0, 12, 0],
  stops: [
    [0, '#BE7B4E'],
    [1, '#8C5036'],
  ],
} as const;
const palm = {
  radial: [-5, -84, 2, -2, -80, 42],
  stops: [
    [0, '#FFF0DC'],
    [1, '#F2BE98'],
  ],
} as const;

/** The monkey's forearm with a pointing finger; the elbow is the clip's origin. */
clip('pointingArm', {
  layers: [
    shape('M5-90Q9-84 5-78M12-86Q15-81 11-76M-8-72Q-2-66 3-73', { stroke: { colour: '#D99A75', width: 2.2, caps: 'round' } }),
    shape('M-13-61C-18-70-16-80-12-86L-12-108A5.5 5.5 0 0 1-1-108L0-92C10-98 20-90 19-80C20-70 15-62 11-59Z', palm),
    shape('M-13 0L-11-60Q0-70 11-60L13 0A13 13 0 0 1-13 0Z', fur),
  ],
});

const pointing = seatedMonkey
  .without('farHand', 'farForearm', 'farUpperArm', 'nearHand', 'nearForearm', 'nearUpperArm')
  .with({ arm: part('pointingArm', -402, 76, { scale: 0.5, turn: -42 }) });
/** The monkey knows where the game begins: he looks up at the button, points at it, and nods. */
clip('welcomeMonkey', {
  frames: 96,
  layers: pointing.flowing({
    head: { 10: { turn: 5 }, 50: { turn: 7 }, 62: { turn: -7 }, 72: { turn: 1 }, 84: rest, 95: rest },
    arm: {
      10: still,
      15: { x: -406, y: 72, turn: -46, ease: 1 },
      22: rest,
      27: { x: -406, y: 72, turn: -46, ease: 1 },
      34: rest,
      95: rest,
    },
  }),
});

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
export const holding = (x: number, y: number, scale: number) => part('grippingHand', x, y, { about: [6.2, -14.2], scale });

const waving = standingJas
  .with({
    mouth: part('j_lipcopyfgfg', -13.5, -21),
    eyes: part('jaseye01', -7.7, -54.1, { scale: 1.064, turn: 5.5, inStep: 36 }),
    body: part('Symbol62', -4.7, 150.1),
  })
  .with(
    {
      palm: part('_140', 47.4, -19.5, { scale: 0.23, about: [43, 106], turn: 25 }),
      forearm: shape('M-5.6 0a5.6 5.6 0 0 1 11.2 0c0 9-1 15-1.4 27h-8.4c-0.4-12-1.4-18-1.4-27Z', skin, 36, 5, { turn: 205 }),
      upperArm: part('juhand', 17, 3, { about: [-0.2, -7.5], turn: -82 }),
    },
    { palm: 'forearm' },
  );
const farArm = part('jhand01', -27, 4, { about: [-0.4, -11.3], turn: 14 });
/** Jas waving, with her other arm down. */
export const wavingJas = (changes: Parameters<typeof waving.flowing>[0]) => [waving.flowing(changes), farArm];

/** Jas waves from the jeep. */
clip('welcomeJas', {
  frames: 100,
  layers: wavingJas({
    face: { 48: { turn: 2.4, y: -60.7 }, 99: rest },
    fringe: { 48: { turn: 2.4, x: -2.2, y: -92.6 }, 99: rest },
    backHair: { 48: { turn: 2.4 }, 99: rest },
    forearm: { 7: { turn: 190 }, 14: { turn: 216 }, 21: { turn: 190 }, 28: { turn: 216 }, 36: rest, 99: rest },
  }),
});

const laughing = handling({ leftHand: hand(-112, 22, 19, { turn: 165, scale: 1.15 }), rightHand: holding(66, 54, 1) }).with({
  ...mouth(7),
  camera: part('he_cam', 2.2, 69.8),
});
/** Rilou holds on to the jeep, laughs and waves. */
clip('welcomeRilou', {
  frames: 80,
  layers: withArms(
    laughing.flowing({
      face: { 0: { turn: -3 }, 40: { turn: 1.5, x: 2 }, 79: { turn: -3, x: 0 } },
      leftHand: { 6: { turn: 190 }, 12: { turn: 150 }, 18: { turn: 190 }, 24: { turn: 150 }, 30: { turn: 165 }, 79: rest },
    }),
  ),
});

const wing = (light: string, dark: string) =>
  ({
    radial: [3, -4, 0, 6, -8, 32],
    stops: [
      [0, '#FFF2B0'],
      [0.35, light],
      [1, dark],
    ],
  }) as const;
const FORE_WING = 'M0 0C-9-9-9-30 4-36C16-40 27-33 25-21C22-9 9-2 0 0Z';
const HIND_WING = 'M-2-2C8-9 25-10 27 1C28 12 14 17 6 10C2 7-1 2-2-2Z';
const SPOTS = 'M8-29a3.2 3.2 0 1 0 0.1 0ZM17-26a2.4 2.4 0 1 0 0.1 0Z';

/** A butterfly seen from the side, her head to the left: also with her wings closed she is all wing. */
function butterfly(name: 'butterfly' | 'butterflyFanning', beat: number): void {
  const beating = (scale: readonly [number, number], turn: number): Keys => ({ [beat / 2]: { scale, turn }, [beat]: rest });
  clip(name, {
    frames: beat + 1,
    layers: [
      shape('M-9-7Q-14-13-18-12M-9-7Q-11-15-15-17', { stroke: { colour: '#4B2F78', width: 1.8, caps: 'round' } }),
      shape('M-9-6L8 7', { stroke: { colour: '#4B2F78', width: 5, caps: 'round' } }),
      moving(
        {
          spots: shape(SPOTS, 'rgba(255,255,255,0.75)'),
          fore: shape(FORE_WING, wing('#C9A2FF', '#8B5BE8')),
          hind: shape(HIND_WING, wing('#FFB3DC', '#B56BE8'), 2, 2),
          far: shape(FORE_WING, wing('#A884EC', '#7546CC'), -2, -1, { turn: -38, scale: 0.86 }),
        },
        {
          spots: beating([0.5, 1], -12),
          fore: beating([0.5, 1], -12),
          hind: beating([0.7, 1], 10),
          far: beating([0.6, 0.86], -14),
        },
      ),
    ],
  });
}
butterfly('butterfly', 6);
butterfly('butterflyFanning', 40);

const ON_HER_HAIR = [494, 212] as const;
const perched = { turn: 8, scale: 1.1 };
const landed = part('butterfly', ...ON_HER_HAIR, perched);
/** She rests on Rilou's hair, flies to the button with which the game begins, dances round it and comes back. */
clip('welcomeButterfly', {
  frames: 340,
  layers: figure({ flying: landed, resting: part('butterflyFanning', ...ON_HER_HAIR, perched) }).flowing({
    resting: { 100: gone, 316: rest, 339: still },
    flying: {
      0: gone,
      100: landed,
      116: { x: 434, y: 196, turn: 12 },
      134: { x: 372, y: 252, turn: -8 },
      152: { x: 306, y: 236, turn: 10 },
      170: { x: 232, y: 278, turn: -6 },
      184: { x: 196, y: 254, turn: 14 },
      200: { x: 202, y: 280, turn: 0 },
      216: { x: 194, y: 252, turn: 14 },
      232: { x: 202, y: 276, turn: 0 },
      233: { flip: true, jump: true },
      250: { x: 268, y: 240, turn: -12 },
      268: { x: 350, y: 262, turn: 8 },
      284: { x: 424, y: 200, turn: -12 },
      300: { x: 530, y: 188, turn: 6 },
      301: { flip: false, jump: true },
      315: landed,
      316: gone,
    },
  }),
});
