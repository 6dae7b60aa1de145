/** How an elephant stands, in numbers, and how these change from frame to frame. */
import { figure, part } from '../../../library/index.ts';
import { transformAt } from '../../shared/driven.ts';
import type { Track } from '../../shared/motions.ts';
import { type Trunk, trunks } from './trunk.ts';

export const standing = {
  /** the point of the ground under her belly */
  x: 0,
  y: 0,
  /** how far she has turned round, by way of facing us: from 0, facing right, to 1, facing left */
  turned: 0,
  /** her body over her feet: forward, down, and tipped forward by degrees */
  lean: 0,
  sink: 0,
  pitch: 0,
  /** her head on her body: forward, down, and tipped forward by degrees */
  neck: 0,
  droop: 0,
  nod: 0,
  /** degrees by which ears and tail are raised; how wide the ears are spread */
  ears: 0,
  spread: 1,
  tail: 0,
  /** from 0, shut, to 1, wide open; how far the jaw has dropped in chewing */
  mouth: 0.6,
  jaw: 0,
  /** from 0, open, to 1, shut with pleasure */
  lids: 0,
  trunk: trunks.hanging as Trunk,
};

export type Pose = typeof standing;
export type Acting = (frame: number) => Pose;
export type PoseKeys = Track<Partial<Pose>>;

/** One number of a pose, with cubic interpolation between the keys that name it. */
function curve(keys: PoseKeys, read: (key: Partial<Pose>) => number | undefined): (frame: number) => number {
  const named = Object.entries(keys).filter(([, key]) => read(key) !== undefined);
  const values = Object.fromEntries(named.map(([frame, key]) => [frame, { x: read(key) }]));
  const { value } = figure({ value: part('elephantnose', read(standing)) }).smooth({ value: values });
  return (frame) => transformAt(value, Math.max(0, frame))?.x ?? 0;
}

/** Poses between keyframes, of which each names only what changes. She begins as she stands. */
export function acting(keys: PoseKeys): Acting {
  const { trunk, ...numbers } = standing;
  const curves = (Object.keys(numbers) as (keyof typeof numbers)[]).map(
    (name) => [name, curve(keys, (key) => key[name])] as const,
  );
  const trunkCurves = trunk.map((_, index) => curve(keys, (key) => key.trunk?.[index]));
  return (frame) => ({
    ...standing,
    ...Object.fromEntries(curves.map(([name, value]) => [name, value(frame)])),
    trunk: trunkCurves.map((value) => value(frame)),
  });
}

/** A seamless loop of so many frames: she breathes, and her trunk sways. */
export const breathing =
  (frames: number, amount = 1): Acting =>
  (frame) => {
    const phase = (2 * Math.PI * frame) / frames;
    const breath = ((1 - Math.cos(phase)) / 2) * amount;
    return {
      ...standing,
      sink: -1.6 * breath,
      nod: -2 * breath,
      ears: 3 * breath,
      trunk: standing.trunk.map(
        (value, index) => value + index * (2.5 * breath - (index > 2 ? 1.2 * amount * Math.sin(phase) : 0)),
      ),
    };
  };
