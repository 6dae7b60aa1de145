/** Rilou and Jas greet the child from their jeep. They don't blink at the same time. */
import { clip, type Layers, part, pictures, shape } from '../../../library/index.ts';
import { calmHead, eyesAt, jas as onHerFeet, slidingHair } from '../../cast/jas/person.ts';
import { bag, body, chassis, shell, steeringWheel } from '../../cast/jeep/assembly.ts';
import { actor } from '../../cast/rig/actor.ts';
import { both } from '../../cast/rig/pose.ts';
import { type Hand, rilou } from '../../cast/rilou/at-home.ts';
import { wrist } from '../../cast/rilou/body.ts';
import { camera, worn } from '../../cast/rilou/person.ts';
import { inTurn } from '../../shared/motions.ts';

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
    shape('M-2 11V2M6 11V1M14 11V2', { stroke: { colour: '#D98A73', width: 1.6 } }),
    shape('M-10-6C-10-20 22-20 22-6V10a4 4.6 0 0 1-8 0a4 4.6 0 0 1-8 0a4 4.6 0 0 1-8 0a4 4.6 0 0 1-8 0Z', skin),
  ],
});

/** Such a hand by the place of its wrist. */
const holding = (x: number, y: number, scale: number) => part('grippingHand', x, y, { about: wrist, scale });

pictures({ juhand: ['_445', -12.2, -17.1, { scale: 0.3 }] });

const forearm = () => shape('M-6 0a6 6 0 0 1 12 0c0 8-0.6 13-1 20a5 5 0 0 1-10 0c-0.4-7-1-12-1-20Z', skin);
const sleeve = () => part('juhand', 0, 0, { about: [-0.2, -7.5], scale: 1.12 });
/** With puffed sleeves, one hand on the jeep. */
const jas = actor({
  ...onHerFeet,
  axis: undefined,
  arms: both({ shoulder: [24.5, 6], upper: 20.6, fore: 20.2, elbow: [1, 1, 0.5] }),
  pieces: {
    rightHand: part('_140', 0, 0, { scale: 0.25, about: [46, 100], turn: 180 }),
    rightForearm: forearm(),
    ...calmHead,
    body: part('Symbol62', -4.7, 150.1),
    leftForearm: forearm(),
    rightUpperArm: sleeve(),
    leftUpperArm: sleeve(),
    backHair: slidingHair,
  },
  eyes: { atUs: eyesAt('jaseye01').by(0, 0, { inStep: 20 }) },
});

/** Jas holds on to the jeep and waves. */
clip('welcomeJas', {
  frames: 100,
  layers: jas({
    eyes: { 0: 'atUs' },
    mouth: { 0: 'laughing' },
    head: { 48: { tilt: 2.4 }, 99: {} },
    right: { 0: [54, -1, 148], 40: [54, -1, 148], ...inTurn(40, 4, 7, [50, -3, 162], [59, 2, 132]), 76: [54, -1, 148] },
    left: { 0: [33, 44, 4] },
  }),
});

const raised: Hand = [108, 26, 155, 'spread'];
/** Rilou holds on to the jeep, laughs and waves. */
clip('welcomeRilou', {
  frames: 80,
  layers: rilou({
    head: { 0: { tilt: -3 }, 40: { tilt: 2 }, 79: { tilt: -3 } },
    left: { 0: raised, ...inTurn(0, 4, 6, [108, 26, 170, 'spread'], [114, 34, 125, 'spread']), 32: raised },
    right: { 0: [66, 92, 0, 'closed', 1] },
    eyes: { 0: 'ahead' },
    mouth: { 0: 'laughing' },
    pieces: { rightHand: holding(0, 0, 1) },
    things: worn(camera('he_cam')),
    loops: true,
  }),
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
