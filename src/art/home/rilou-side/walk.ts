/** Rilou runs in at the door. */
import { clip, gone, masked, maskShape, moving, part, shape } from '../../../library/index.ts';
import { actor } from '../../cast/rig/actor.ts';
import type { Leg } from '../../cast/rig/pose.ts';
import { eyes } from '../../cast/rilou-side/head.ts';
import { everyFrame, swinging } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { atHome } from './figure.ts';

/** Her dress without the legs: her standing body down to its scalloped hem. */
clip('rilouSideDress', {
  layers: masked(
    maskShape(
      'M-83-257H83V-95H-83ZM-64.6-107.9c35.5 14.2 89.5 14.2 129.2 0 3.6.7 3.6 7.1 4.3 12.8 2.1 13.5-8.5 21.3-19.9 19.9-7.1 4.3-17 5.7-25.6 2.1-7.8 5-19.2 5-24.1 0-5.7 5-17 5-24.1 0-8.5 3.6-17 2.1-22.7-2.1-11.4 1.4-22-6.4-20.6-19.9.7-5.7.7-12.1 3.5-12.8z',
    ),
    part('Symbol23'),
  ),
});

/** One of her legs, from the hip. */
clip('rilouSideLeg', {
  layers: [
    shape('M-18 82c10 7 26 7 36 0', { stroke: { colour: '#FFDC5E', width: 8 } }),
    shape('M-18-14c0 40 4 64 5 98 1 4 25 4 26 0 1-34 5-58 5-98z', {
      linear: [16, 0, -20, 0],
      stops: [
        [0, '#FCD4BE'],
        [1, '#EE9F86'],
      ],
    }),
    shape('M-32 85c8-14 48-20 55-5 6 18 4 33-21 33h-28c-28 0-22-18-6-28z', {
      radial: [6, 80, 0, 6, 80, 52],
      stops: [
        [0, '#FFE27A'],
        [0.55, '#FFD23F'],
        [1, '#F2AE2E'],
      ],
    }),
  ],
});

const leg = () => part('rilouSideLeg', 0, 0, { scale: 0.71 });
const { leftHand, leftForearm, leftUpperArm, ...front } = atHome.pieces;
const running = actor({
  ...atHome,
  // wide open: the blink comes when she has arrived
  eyes: { arriving: eyes('Eyebkink001', 'Eyeblink002', { inStep: 12 }) },
  legs: { hip: [17.8, 170.8], length: 80 },
  pieces: {
    ...front,
    body: part('rilouSideDress', 0, 251),
    rightLeg: leg(),
    leftLeg: leg(),
    leftHand,
    leftForearm,
    leftUpperArm,
  },
});

/**
 * Her step, from the tick on which the foot touches the floor: degrees forward, and how much shorter the leg looks. While the foot
 * stands there it goes back as fast as she goes on.
 */
const step = [
  [34, -0.15],
  [4, 0.1],
  [-31, -0.15],
  [-36, 0.05],
  [-40, 0.2],
  [-12, 0.2],
  [20, 0.2],
  [30, 0],
] as const;
/** What each foot does to her body: it sinks, and flies up until the other one is down. */
const bounce = [{ dip: 4 }, { dip: 8 }, { dip: 2 }, { hop: 7 }] as const;

const legs = ([right, rightBent]: Leg, [left, leftBent]: Leg) =>
  ({ rightLeg: [-right, rightBent], leftLeg: [left, leftBent] }) as const;
const at = (tick: number) => step[tick % step.length] as Leg;

/** Her steps, in step with the clip that moves her into the room: three at a run, a last one to brake. */
clip('Babystnd34normalidcopy2', {
  frames: 15,
  layers: running({
    body: {
      ...everyFrame(11, (tick) => ({ lean: -5, ...bounce[tick % 4], ...legs(at(tick), at(tick + 4)) })),
      11: { lean: -1, dip: 3, ...legs([-30, 0], [36, -0.1]) },
      12: { lean: 4, dip: 4, ...legs([-28, 0.15], [16]) },
      13: { lean: 2, dip: 2, ...legs([-8, 0.1], [4]) },
      14: {},
    },
    head: { 0: { tilt: 2 }, 12: { tilt: -3 }, 14: {} },
    right: {
      ...swinging(0, 8, 4, [75, 88, 25], [-26, 60, -100]),
      ...swinging(2, 10, 4, [12, 100, -37], [12, 100, -37]),
      12: [0, 108, -39],
      14: atHome.hands.right,
    },
    left: {
      ...swinging(0, 8, 4, [86, 54, 111], [0, 114, -9]),
      ...swinging(2, 6, 4, [70, 104, 51], [70, 104, 51]),
      12: [84, 80, 67],
      14: atHome.hands.left,
    },
    eyes: { 0: 'arriving' },
    mouth: { 0: 'smiling' },
  }),
});

/** She comes in from the left of the room at a run and brakes; on the last frame she has arrived. */
clip('roomin', {
  frames: 16,
  layers: masked(maskShape('M-300-300H422V300H-300Z'), {
    her: moving(part('Babystnd34normalidcopy2', 570.8, -37.2, { about: [0, -0.3], scale: 0.965, inStep: 0, once: true }), {
      10: { x: 98.3, y: -24.2, scale: 0.994 },
      14: { x: 3.8, y: -21.6, scale: 1, ease: 1 },
      15: gone,
    }),
    wind: moving(part('ssss', 636.8, 2.1, { scale: [0.728, 0.928], flip: true }), {
      10: { x: 161.5, y: 16.5, scale: [0.52, 0.97] },
      14: { x: 66.5, y: 19.4, scale: [0.48, 0.98], alpha: 0, ease: 1 },
      15: gone,
    }),
    shadow: moving(part('shadow000', 548.4, 186.4, { scale: [0.943, 1.223] }), {
      10: { x: 84.2, y: 204.5, scale: [1.007, 1.304] },
      14: { x: -8.6, y: 208.1, scale: [1.02, 1.32], ease: 1 },
      15: gone,
    }),
  }),
  scripts: {
    15: finish('baby1Came'),
  },
});
