/** The hippo, facing left, with the water's surface at y 0. */
import { clip, figure, type Keys, type Layers, type Part, part, rest, shape, smooth, still } from '../../../library/index.ts';
import { stepping } from '../../shared/gait.ts';
import { angleOf } from '../../shared/geometry.ts';
import { mapTrack, swinging, type Track } from '../../shared/motions.ts';
import { puppet } from '../../shared/puppet.ts';
import { eye, looks } from './eyes.ts';

export const hippoFrames = 85;

/** The frames of one stride, and how far it comes in them. */
export const stride = { frames: 15, length: 54 };

/** How far it rides above its rest at a frame of the stride. */
export const bob = (frame: number): number => 2.5 - 2.5 * Math.cos((2 * Math.PI * frame) / stride.frames);

/** A crease in its skin. */
clip('xvv', { layers: shape('M-14 0Q0 7 14 0', { stroke: { colour: 'rgba(112,88,164,0.55)', width: 2.6 } }) });

clip('hippoCreasedLeg', { layers: [part('xvv', -2, 26), part('xvv', 0, 34, { scale: 0.7 }), part('hippoLeg', -46, -40)] });

/** The body, its little tail whirling. */
clip('Tween27', {
  frames: 7,
  layers: {
    body: part('_527', -110, -167),
    tail: smooth(part('hippoTail', 186, -92, { about: [8, 28], turn: -22 }), { 3: { turn: 20 }, 6: { turn: -16 } }),
  },
});

const body = part('Tween27');
const shade = { tint: { multiply: [0.82, 0.8, 0.88] } } as const;

/** Each leg by its joint, and the frame at which it steps. */
const legs = [
  { x: -38, first: 0, far: false },
  { x: 132, first: 8, far: false },
  { x: -72, first: 8, far: true },
  { x: 96, first: 0, far: true },
].map(({ x, first, far }) => {
  const home = (frame: number) => x - (stride.length * frame) / stride.frames;
  const steps = { first: first - 2 * stride.frames, cycle: stride.frames, swing: 6, until: 4 * stride.frames };
  const foot = stepping((frame) => [home(frame), 0], steps);
  const leg = part('hippoCreasedLeg', 0, 0, far ? shade : {});
  return {
    leg,
    at(frame: number): Part {
      const { at, lift } = foot(frame);
      return leg.at(x, -48 - 12 * lift, { turn: -angleOf(92, at[0] - home(frame)) });
    },
  };
});

/** One stride through the water. */
clip('Tween25', {
  frames: stride.frames,
  layers: puppet([body, ...legs.map(({ leg }) => leg)], (frame) =>
    legs.flatMap(({ at }, leg) => (leg === 2 ? [body.at(0, -bob(frame)), at(frame)] : at(frame))),
  ),
});

/** It has stopped, at the end of a stride. */
clip('Tween26', { layers: part('Tween25', 0, 0, { pose: 0 }) });

/** How wide its mouth is open: it draws breath, yawns for all it is worth, and smacks its lips. */
export const yawn: Track<number> = { 36: 0, 41: -0.06, 50: 0.9, 56: 1, 61: 1.03, 67: -0.05, 70: 0.16, 74: 0 };

const head = figure(
  {
    snout: part('hippoSnout', -12, 24, { about: [104, 62] }),
    jaw: part('hippoJaw', -14, 44, { about: [82, 48] }),
    mouth: part('hippoMouth', -14, 24, { about: [80, 10], scale: [0.9, 0.2] }),
    nearEye: eye(27, -51, 0.6),
    farEye: eye(-30, -52, 0.58, true),
    skull: part('_528', 0, 0, { about: [78, 108] }),
    nearEar: part('hippoEar', 52, -76, { about: [20, 42], turn: 34 }),
    farEar: part('hippoEar', -44, -80, { about: [20, 42], turn: -30, scale: 0.88 }),
  },
  { nearEye: 'skull', farEye: 'skull', nearEar: 'skull', farEar: 'skull' },
);

/** A part rises by so much in the yawn. */
const rising = ({ transform: { y } }: Part, by: number): Keys => mapTrack(yawn, (open) => ({ y: y - by * open }));

/** The eyes stay on the skull; it blinks once, and squeezes them shut for the yawn. */
const glances = {
  27: { pose: looks.shut },
  30: { pose: looks.open },
  42: { pose: looks.happy },
  71: { pose: looks.open },
};

function wiggling({ transform: { skewX: turn } }: Part, outwards: number, late: number): Keys {
  const wiggle = (from: number) =>
    swinging(from + late, from + late + 8, 2, { turn: turn + 26 * outwards }, { turn: turn - 16 * outwards });
  const drooping = { turn: turn + 38 * outwards };
  return { 10: still, ...wiggle(12), 25: rest, 41: still, 52: drooping, 61: still, 66: { turn: -16 }, ...wiggle(69), 82: rest };
}

const { parts } = head;

const acting: Layers = head.smooth({
  snout: mapTrack(yawn, (open) => ({ y: 24 - 50 * open, scale: [1, 1 - 0.2 * open] as const })),
  jaw: rising(parts.jaw, -54),
  mouth: mapTrack(yawn, (open) => ({
    y: 24 - 48 * open,
    scale: [0.9 + 0.1 * Math.min(1, open * 2), 0.2 + 0.98 * open] as const,
  })),
  nearEye: glances,
  farEye: glances,
  skull: rising(parts.skull, 27),
  nearEar: wiggling(parts.nearEar, 1, 0),
  farEar: wiggling(parts.farEar, -1, 1),
});

/** The head through the whole close-up: ears wiggle, it yawns, ears wiggle again. */
clip('hippoHead', { frames: hippoFrames, layers: acting });
