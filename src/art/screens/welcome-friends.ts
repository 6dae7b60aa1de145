/** Who greets the child on the first screen: two friends, three animals and a butterfly. They don't blink at the same time. */
import { clip, moving, part, rest, shape, still } from '../../library/index.ts';
import { hand, handling, mouth, withArms } from '../home/rilou-front.ts';
import { walkingElephant } from '../trip/elephant.ts';
import { standingGiraffe } from '../trip/giraffe.ts';
import { standingJas } from '../trip/jas-trip.ts';
import { seatedMonkey } from '../trip/monkey.ts';

const headTilt = { turn: -2.4 } as const;
/** The elephant beside the road sways her trunk. */
clip('welcomeElephant', {
  frames: 118,
  layers: walkingElephant.with({ eyes: part('elephanteyes', 78.8, -70.6, { inStep: 28 }) }).moving({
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
  layers: standingGiraffe.moving({
    tuft: { 50: { ...nodding, x: -25.3, y: -214.6 }, 100: rest },
    head: { 50: { ...nodding, x: 1.3, y: -160.4 }, 100: rest },
    leftEar: { 50: { ...nodding, x: -46.8, y: -198.4 }, 100: rest, 108: { turn: -16 }, 112: rest, 116: { turn: -16 }, 120: rest },
    rightEar: { 50: { ...nodding, x: -5.2, y: -196.2 }, 100: rest },
    neck: { 50: { turn: -1 }, 100: rest },
  }),
});

const wavingMonkey = seatedMonkey.with(
  {
    nearHand: part('Symbol7', -343.5, 35, { about: [8.8, 8.6], turn: 190 }),
    nearForearm: part('Symbol6', -346.5, 56, { about: [10.5, 19], turn: -12 }),
    nearUpperArm: part('Symbol5', -355, 62, { about: [7.3, 12.4], turn: 62 }),
  },
  { nearHand: 'nearForearm' },
);
/** The monkey looks up at the children, nods and waves. */
clip('welcomeMonkey', {
  frames: 90,
  layers: wavingMonkey.moving({
    head: { 24: { turn: -9 }, 30: { turn: -9 }, 59: rest },
    nearForearm: { 40: still, 46: { turn: -34 }, 52: { turn: 4 }, 58: { turn: -34 }, 64: { turn: 4 }, 70: rest },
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
/** Jas waves from the jeep. */
clip('welcomeJas', {
  frames: 100,
  layers: [
    waving.moving({
      face: { 48: { turn: 2.4, y: -60.7 }, 99: rest },
      fringe: { 48: { turn: 2.4, x: -2.2, y: -92.6 }, 99: rest },
      backHair: { 48: { turn: 2.4 }, 99: rest },
      forearm: { 7: { turn: 190 }, 14: { turn: 216 }, 21: { turn: 190 }, 28: { turn: 216 }, 36: rest, 99: rest },
    }),
    farArm,
  ],
});

const laughing = handling({ leftHand: hand(-112, 22, 19, { turn: 165, scale: 1.15 }), rightHand: holding(66, 54, 1) }).with({
  ...mouth(7),
  camera: part('he_cam', 2.2, 69.8),
});
/** Rilou holds on to the jeep, laughs and waves. */
clip('welcomeRilou', {
  frames: 80,
  layers: withArms(
    laughing.moving({
      face: { 0: { turn: -3 }, 40: { turn: 1.5, x: 2 }, 79: { turn: -3, x: 0 } },
      leftHand: { 6: { turn: 190 }, 12: { turn: 150 }, 18: { turn: 190 }, 24: { turn: 150 }, 30: { turn: 165 }, 79: rest },
    }),
  ),
});

const wings = {
  radial: [2, 0, 0, 2, 0, 17],
  stops: [
    [0, '#FFF2B0'],
    [0.35, '#C9A2FF'],
    [1, '#8B5BE8'],
  ],
} as const;
const WING = 'M0 0C2-14 17-16 16-5C15.5-1 10 1 6 1.5C12 2 13 10 7 11C2 11.5 0 5 0 0Z';

/** A butterfly, from behind. */
clip('butterfly', {
  frames: 11,
  layers: [
    shape('M0-5V8M0-5Q-1-11-5-12M0-5Q1-11 5-12', { stroke: { colour: '#4B2F78', width: 2, caps: 'round' } }),
    moving(
      { right: shape(WING, wings), left: shape(WING, wings, 0, 0, { scale: [-1, 1] }) },
      { right: { 5: { scale: [0.3, 1] }, 10: rest }, left: { 5: { scale: [-0.3, 1] }, 10: rest } },
    ),
  ],
});

/** It rests on Rilou's hair, then on Jas's, and flies a round between. */
clip('welcomeButterfly', {
  frames: 336,
  layers: moving(
    { butterfly: part('butterfly', 496, 214, { turn: 8, scale: 1.25 }) },
    {
      butterfly: {
        84: still,
        100: { x: 532, y: 205, turn: 50, ease: 1 },
        116: { x: 570, y: 208, turn: 80 },
        134: { x: 612, y: 178, turn: 30 },
        150: { x: 634, y: 208, turn: -12, ease: 1 },
        240: still,
        258: { x: 600, y: 176, turn: -50, ease: 1 },
        280: { x: 562, y: 206, turn: -80 },
        300: { x: 530, y: 203, turn: -40 },
        318: rest,
      },
    },
  ),
});
