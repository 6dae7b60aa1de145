/** The hippo's river: it wades in between reeds and lilies, stops, and yawns. */
import {
  clip,
  type Layer,
  type Layers,
  type Part,
  type PictureId,
  part,
  pictureSizes,
  pictures,
  rectangle,
  shape,
} from '../../../library/index.ts';
import { travel } from '../../shared/gait.ts';
import { onArc } from '../../shared/geometry.ts';
import { curves, puppet } from '../../shared/puppet.ts';
import { bob, stride, yawn } from './hippo.ts';
import { disc } from './ribbon.ts';

pictures({
  // the river with its far bank, and the near water, through which the hippo's legs are seen
  Symbol153: ['Bitmap84', -440, -240],
  Symbol152: ['Bitmap85', -440, -5],
});

const surface = 360;
/** How far it has sunk into its bath. */
const depth = 24;
const stops = 46;
const strides = 3;

const progress = travel(0, stops, { stopping: 8 });
const pan = travel(0, 60, { stopping: 30 });
const hippoX = (frame: number) => 500 - strides * stride.length * progress(frame) + 70 * pan(frame);
const strideFrame = (frame: number) => Math.round(strides * stride.frames * progress(frame)) % stride.frames;
const yawning = curves({ open: 0 }, { open: yawn });

const animated = (thing: Part, place: (frame: number) => Parameters<Part['at']>): Layer =>
  puppet([thing], (frame) => [thing.at(...place(frame))]);

const head = animated(part('hippoHead'), (frame) => {
  const { open } = yawning(frame);
  const nod = bob(strides * stride.frames * progress(frame - 2));
  return [hippoX(frame) - 102 + 6 * open, surface + depth - 126 - nod - 30 * open, { turn: nod - 3 + 11 * open, inStep: frame }];
});

const [wading, standing] = [part('Tween25'), part('Tween26')];

/** It swells with the breath of its yawn. */
const body = puppet([wading, standing], (frame) => {
  const place = [hippoX(frame), surface + depth] as const;
  const scale = [1, 1 + 0.06 * yawning(frame).open] as const;
  return [frame < stops ? wading.at(...place, { scale, pose: strideFrame(frame) }) : standing.at(...place, { scale })];
});

const rippleTicks = 30;

/** A ring on the water spreads and fades. */
const ripple = shape(disc(0, 0, 100, 13), { stroke: { colour: '#fff', width: 2.4 } });
const ring = (age: number) =>
  ripple.at(0, 0, { scale: 1 + (0.5 * age) / rippleTicks, alpha: Math.min(age / 4, 0.9 * (1 - age / rippleTicks)) });
clip('riverRipple', { frames: rippleTicks, layers: puppet([ripple], (frame) => [ring(frame)]) });

const ripples = [0, 10, 20].map((age) =>
  animated(part('riverRipple'), (frame) => [hippoX(frame) + 42, surface + 2, { scale: 1.5, inStep: frame + age }]),
);

/** The water laps white along its side. */
const foam = animated(
  shape('M-150-3q14 9 30 4q18 9 38 3q20 9 42 2q20 8 42 0q20 8 42-1q20 7 38-2q18 5 34-4q16 3 28-5', {
    stroke: { colour: 'rgba(255,255,255,0.85)', width: 5 },
  }),
  (frame) => [hippoX(frame) + 43 + 4 * Math.sin(frame / 2.4), surface - 5 + Math.cos(frame / 2.4), { scale: [1.07, 1] }],
);

/** Drops leap ahead of each step, and fall back. */
const drops = [
  { reach: -62, height: 40, size: 5 },
  { reach: -38, height: 54, size: 4 },
  { reach: -84, height: 24, size: 3.4 },
].map((way) => ({ ...way, drop: shape(disc(0, 0, way.size, way.size * 1.2), '#EFFCFF') }));
const flightTicks = 10;
const splashes = [
  { x: -92, late: 4, flip: false },
  { x: 196, late: -3, flip: true },
].map(({ x, late, flip }) =>
  animated(part('riverSplash', 0, 0, { flip }), (frame) => {
    const since = Math.min(frame - late + stride.frames, (strides + 1) * stride.frames - 1);
    return [hippoX(frame) + x, surface + 6, { pose: since % stride.frames }];
  }),
);
clip('riverSplash', {
  frames: stride.frames,
  layers: puppet(
    drops.map(({ drop }) => drop),
    (frame) => {
      const way = frame / flightTicks;
      return way > 1
        ? []
        : drops.map(({ drop, reach, height }) => drop.at(...onArc([0, 0], [reach, 0], height, way), { scale: 1.1 - 0.5 * way }));
    },
  ),
});

/** What stands in the river, by its foot; it passes at `pace` times the speed of the hippo's water. */
function standsAt(id: PictureId, x: number, y: number, scale: number, pace: number, sway = 0): Layer {
  const [width, height] = pictureSizes[id];
  return animated(part(id, 0, 0, { about: [width / 2, height * 0.92], scale }), (frame) => {
    const swing = Math.sin(frame / 7 + x);
    return [x + 70 * pace * (pan(frame) - 1), y + (sway ? 0 : 1.5 * swing), { turn: sway * swing }];
  });
}

/** Front to back, on the stage. */
export const river: Layers = [
  standsAt('parkReeds', 716, 440, 1.15, 1.5, 2.5),
  standsAt('parkReeds', 112, 420, 1.05, 1.5, 2.5),
  standsAt('Bitmap89', 252, 452, 0.36, 1.3),
  standsAt('Bitmap89', 572, 452, 0.32, 1.3),
  head,
  splashes,
  foam,
  animated(part('Symbol152'), (frame) => [365 + 70 * pan(frame), surface - 2]),
  body,
  ripples,
  standsAt('parkReeds', 690, 290, 0.6, 0.7, 2),
  standsAt('parkReeds', 140, 280, 0.55, 0.7, 2),
  standsAt('Bitmap89', 170, 322, 0.2, 0.8),
  standsAt('parkRocks', 660, 244, 0.4, 0.5),
  // too far off to be seen moving
  part('Symbol153', 400, 240),
  // the open water between the far bank's picture and the depth that the near water hides
  shape(rectangle(0, 340, 800, 80), '#86D5EA'),
];
