/** Rilou runs in at the door. */
import {
  type Change,
  clip,
  figure,
  gone,
  type Keys,
  masked,
  maskShape,
  moving,
  part,
  rest,
  shape,
} from '../../../library/index.ts';
import { eyeParts as eyes } from '../../cast/rilou-side/head.ts';
import { finish } from '../../shared/scripts.ts';
import { acting } from './figure.ts';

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
    shape('M-18 82c10 7 26 7 36 0', { stroke: { colour: '#FFDC5E', width: 8, caps: 'round' } }),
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

const legScale = 0.71;
const { farHand, farForearm, farArm, ...front } = acting.parts;
const running = figure(
  {
    ...front,
    // wide open: the blink comes when she has arrived
    ...eyes('Eyebkink001', 'Eyeblink002', { inStep: 12 }),
    body: part('rilouSideDress', 0, 251),
    nearLeg: part('rilouSideLeg', 17.8, 170.8, { scale: legScale }),
    farLeg: part('rilouSideLeg', -17.8, 170.1, { scale: legScale }),
    farHand,
    farForearm,
    farArm,
  },
  { ...acting.glue, face: 'body', nearLeg: 'body', farLeg: 'body' },
);

const leg = (turn: number, length: number): Change => ({ turn, scale: [legScale, legScale * length] });
/** A step from the frame on which the foot touches the floor. While it stands there it goes back as fast as she goes on. */
const step = (frame: number): Keys => ({
  [frame]: leg(34, 1.15),
  [frame + 1]: leg(4, 0.9),
  [frame + 2]: leg(-31, 1.15),
  [frame + 4]: leg(-40, 0.8),
  [frame + 6]: leg(20, 0.8),
});

/** What that does to her body: it sinks, and flies up until the other foot is down. */
const hop = (frame: number): Keys => ({
  [frame]: { y: 255 },
  [frame + 1]: { y: 259 },
  [frame + 2]: { y: 253 },
  [frame + 3]: { y: 244 },
});

/** Her steps, in step with the clip that moves her into the room: three at a run, a last one to brake. */
clip('Babystnd34normalidcopy2', {
  frames: 15,
  layers: running.moving({
    face: { 0: { turn: 2 }, 3: { y: -98 }, 5: { y: -92 }, 7: { y: -98 }, 9: { y: -92 }, 12: { y: -97, turn: -3 }, 14: rest },
    body: {
      ...hop(0),
      ...hop(4),
      ...hop(8),
      0: { y: 255, turn: -5 },
      10: { y: 253, turn: -4 },
      11: { y: 254 },
      12: { y: 255, turn: 4 },
      14: rest,
    },
    nearLeg: { ...step(0), ...step(8), 12: leg(-28, 0.85), 13: leg(-8, 0.9), 14: rest },
    farLeg: { 0: leg(-40, 0.8), 2: leg(20, 0.8), ...step(4), 11: leg(36, 1.1), 12: leg(16, 1), 13: leg(4, 1), 14: rest },
    nearArm: { 0: { turn: -70 }, 4: { turn: 25 }, 8: { turn: -70 }, 12: { turn: 10 }, 14: rest },
    nearForearm: { 0: { turn: 30 }, 4: { turn: 60 }, 8: { turn: 30 }, 14: rest },
    farArm: { 0: { turn: 70 }, 4: { turn: -30 }, 8: { turn: 70 }, 12: { turn: 50 }, 14: rest },
    farForearm: { 0: { turn: 80 }, 4: { turn: 60 }, 8: { turn: 80 }, 14: rest },
  }),
});

/** She comes in from the left of the room at a run and brakes; on the last frame she has arrived. */
clip('roomin', {
  frames: 16,
  layers: masked(
    maskShape('M-300-300H422V300H-300Z'),
    moving(
      {
        her: part('Babystnd34normalidcopy2', 570.8, -37.2, { about: [0, -0.3], scale: 0.965, inStep: 0, once: true }),
        wind: part('ssss', 636.8, 2.1, { scale: [0.728, 0.928], flip: true }),
        shadow: part('shadow000', 548.4, 186.4, { scale: [0.943, 1.223] }),
      },
      {
        her: { 10: { x: 98.3, y: -24.2, scale: 0.994 }, 14: { x: 3.8, y: -21.6, scale: 1, ease: 1 }, 15: gone },
        wind: {
          10: { x: 161.5, y: 16.5, scale: [0.52, 0.97] },
          14: { x: 66.5, y: 19.4, scale: [0.48, 0.98], alpha: 0, ease: 1 },
          15: gone,
        },
        shadow: {
          10: { x: 84.2, y: 204.5, scale: [1.007, 1.304] },
          14: { x: -8.6, y: 208.1, scale: [1.02, 1.32], ease: 1 },
          15: gone,
        },
      },
    ),
  ),
  scripts: {
    15: finish('baby1Came'),
  },
});
