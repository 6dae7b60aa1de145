/** How an elephant stands, in numbers, and how these change from frame to frame. */
import type { Track } from '../../shared/motions.ts';
import { curves } from '../../shared/puppet.ts';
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

/** Poses between keyframes, of which each names only what changes. She begins as she stands. */
export function acting(keys: PoseKeys): Acting {
  const { trunk, ...numbers } = standing;
  const byName: Record<string, Record<number, number>> = {};
  for (const [frame, { trunk: shape = [], ...changed }] of Object.entries(keys)) {
    for (const [name, value] of [...Object.entries(changed), ...shape.entries()])
      byName[name] = { ...byName[name], [frame]: value };
  }
  // the trunk's numbers go by their index
  const valuesAt = curves<Record<string, number>>({ ...numbers, ...Object.fromEntries(trunk.entries()) }, byName);
  return (frame) => {
    const values = valuesAt(Math.max(0, frame));
    return { ...numbers, ...values, trunk: trunk.map((value, index) => values[index] ?? value) };
  };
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
