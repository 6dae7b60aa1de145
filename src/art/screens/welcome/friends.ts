/** Who greets the child on the first screen: two friends, three animals and a butterfly. They don't blink at the same time. */
import { clip, figure, gone, type Keys, moving, part, rest, shape, still } from '../../../library/index.ts';
import { walkingElephant } from '../../cast/animals/elephant.ts';
import { standingGiraffe } from '../../cast/animals/giraffe.ts';
import { standingJas } from '../../cast/jas/figure.ts';
import { hand, handling, mouth, withArms } from '../../cast/rilou/figure.ts';

const headTilt = { turn: -2.4 } as const;
/** The elephant beside the road sways her trunk, and blinks once in a while. */
clip('welcomeElephant', {
  frames: 118,
  layers: walkingElephant.with({ eyes: part('elephanteyes', 78.8, -70.6, { pose: 0 }) }).smooth({
    trunk: { 40: { x: 83.6, y: 16, turn: -6 }, 80: { x: 81, y: 19.5, turn: 3 }, 117: rest },
    eyes: { 40: { ...headTilt, y: -71.6 }, 80: rest, 90: { inStep: 0 } },
    head: { 40: { ...headTilt, y: -65.8 }, 80: rest },
    nearEar: { 40: { ...headTilt, y: -68 }, 80: rest },
    farEar: { 40: { ...headTilt, y: -75.6 }, 80: rest },
  }),
});

const nodding = { turn: 5 } as const;
/** The giraffe looks over everybody; now and then an ear twitches. */
clip('welcomeGiraffe', {
  frames: 130,
  layers: standingGiraffe.smooth({
    tuft: { 50: { ...nodding, x: -25.3, y: -214.6 }, 100: rest },
    head: { 50: { ...nodding, x: 1.3, y: -160.4 }, 100: rest },
    leftEar: { 50: { ...nodding, x: -46.8, y: -198.4 }, 100: rest, 108: { turn: -16 }, 112: rest, 116: { turn: -16 }, 120: rest },
    rightEar: { 50: { ...nodding, x: -5.2, y: -196.2 }, 100: rest },
    neck: { 50: { turn: -1 }, 100: rest },
  }),
});

const SHOULDER = [162, 188] as const;
/** The monkey seen from the front with both arms out, front to back; he stands on the origin. */
export const frontMonkey = figure(
  {
    head: part('monkey_front_head', 0, -62, { scale: 0.25, about: [176, 270] }),
    body: part('monkey_front_body', 0, 0, { scale: 0.25, about: [120, 264] }),
    leftArm: part('monkey_front_arm', -9, -51, { scale: 0.25, about: SHOULDER, turn: -18 }),
    rightArm: part('monkey_front_arm', 9, -51, { scale: 0.25, about: SHOULDER, turn: 18, flip: true }),
    tail: part('monkey_front_tail', 10, -20, { scale: 0.25, about: [16, 196], turn: 24 }),
  },
  { head: 'body', leftArm: 'body', rightArm: 'body', tail: 'body' },
);

/** The monkey knows where the game begins: he waves at its button, and hops. */
clip('welcomeMonkey', {
  frames: 96,
  layers: [
    frontMonkey.with({ rightArm: part('monkey_front_arm', 9, -52, { scale: 0.22, about: SHOULDER, turn: 196 }) }).smooth({
      head: { 12: { turn: 8 }, 44: { turn: 6 }, 62: { turn: -5 }, 95: rest },
      leftArm: { 8: { turn: -4 }, 15: { turn: -30 }, 22: { turn: -4 }, 29: { turn: -30 }, 36: { turn: -4 }, 46: rest },
      body: {
        56: still,
        59: { scale: [0.26, 0.235] },
        65: { y: -10, scale: 0.25 },
        71: { y: 0, scale: [0.26, 0.235] },
        75: rest,
      },
      tail: { 24: { turn: 12 }, 48: rest, 72: { turn: 12 }, 95: rest },
    }),
    part('_7', 0, -1, { scale: [0.24, 0.22], about: [178, 37] }),
  ],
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

const FOREARM = 'M-6 0a6 6 0 0 1 12 0c0 8-0.6 13-1 20a5 5 0 0 1-10 0c-0.4-7-1-12-1-20Z';
const AT_THE_SLEEVE = { about: [-0.2, -7.5], scale: 1.12 } as const;
const { backHair } = standingJas.parts;
const jasArms = [
  shape(FOREARM, skin, -38, 24, { turn: 4 }),
  part('juhand', -28, 6, { ...AT_THE_SLEEVE, turn: 28 }),
  part('juhand', 21, 6, { ...AT_THE_SLEEVE, turn: -61 }),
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
      forearm: shape(FOREARM, skin, 39, 16, { turn: 212 }),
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

const wing = (light: string, dark: string) =>
  ({
    radial: [3, -4, 0, 6, -8, 32],
    stops: [
      [0, '#FFF2B0'],
      [0.35, light],
      [1, dark],
    ],
  }) as const;
const FORE_WING = 'M0 0C1-14 12-25 22-22C30-19 27-5 17-1C11 2 5 2 0 0Z';
const HIND_WING = 'M0 0C8-3 20 0 20 9C20 17 11 21 5 15C2 12 0 6 0 0Z';
const SPOTS = 'M18-18a3.2 3.2 0 1 0 0.1 0ZM12 7a2.4 2.4 0 1 0 0.1 0Z';

/** The two wings of one side. */
clip('butterflyWings', {
  layers: [
    shape(SPOTS, 'rgba(255,255,255,0.8)'),
    shape(FORE_WING, wing('#FF9CCB', '#F0508F')),
    shape(HIND_WING, wing('#C9A2FF', '#8B5BE8')),
  ],
});

/** A butterfly seen from above, her head up. */
function butterfly(name: 'butterfly' | 'butterflyFanning', beat: number): void {
  const beating: Keys = { [beat / 2]: { scale: [0.5, 1] }, [beat]: rest };
  clip(name, {
    frames: beat + 1,
    layers: [
      shape('M0-9Q-2-17-6-19M0-9Q2-17 6-19', { stroke: { colour: '#6B45A8', width: 1.5, caps: 'round' } }),
      shape('M0-12a3.6 3.6 0 0 1 2.4 6.3C4 2 2.6 11 0 11S-4 2-2.4-5.7A3.6 3.6 0 0 1 0-12Z', '#6B45A8'),
      moving(
        { right: part('butterflyWings'), left: part('butterflyWings', 0, 0, { flip: true }) },
        { right: beating, left: beating },
      ),
    ],
  });
}
butterfly('butterfly', 6);
butterfly('butterflyFanning', 40);

const ON_HER_HAIR = [500, 198] as const;
const perched = { turn: 14, scale: 0.85 };
const landed = part('butterfly', ...ON_HER_HAIR, perched);
/** She rests on Rilou's hair, flies to the button with which the game begins and comes back, clear of the title and all faces. */
clip('welcomeButterfly', {
  frames: 340,
  layers: figure({ flying: landed, resting: part('butterflyFanning', ...ON_HER_HAIR, perched) }).smooth({
    resting: { 100: gone, 316: rest, 339: still },
    flying: {
      0: gone,
      100: landed,
      114: { x: 440, y: 198, turn: -30 },
      130: { x: 404, y: 262, turn: -10 },
      148: { x: 378, y: 396, turn: -24 },
      168: { x: 280, y: 424, turn: -40 },
      188: { x: 200, y: 356, turn: -24 },
      198: { x: 208, y: 376, turn: -8 },
      208: { x: 198, y: 352, turn: -20 },
      218: { x: 210, y: 378, turn: 12 },
      238: { x: 290, y: 426, turn: 40 },
      258: { x: 378, y: 390, turn: 24 },
      280: { x: 404, y: 258, turn: 8 },
      300: { x: 452, y: 188, turn: 30 },
      315: landed,
      316: gone,
    },
  }),
});
