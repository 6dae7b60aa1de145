/** Mom: one of her arms is free, the other one is drawn into her body. */
import { type ClipName, type Pair, part, pictures } from '../../../library/index.ts';
import { actor } from '../../cast/rig/actor.ts';
import type { Person } from '../../cast/rig/person.ts';
import { type Pose as AnyPose, both } from '../../cast/rig/pose.ts';
import { softLips } from '../../shared/concern.ts';
import { calmingDown } from '../../shared/gestures.ts';

// Both bodies have their origin at her soles: they are placed at -8, 383, which is also the
// `pivot` she leans about. A new offset here would make her feet slide as she leans.
pictures({
  /** her body with both arms, and without the free one */
  Symbol1: ['_5', -92, -500, { scale: [0.5, 0.525] }],
  Symbol15: ['_8', -82, -500, { scale: [0.5, 0.525] }],
  /** upper arm, forearm and hand, by their joints */
  mh6copy2: ['_9', -17, -17, { scale: 0.42 }],
  mh1: ['_10', -14.5, -17, { scale: [0.47, 0.62] }],
  hand: ['_11', -13.5, -20.7, { scale: 0.3 }],
});

/**
 * Head and back hair share this placement, so they stay aligned when it changes.
 */
const onNeck = [-1.1, -145.8, { scale: 0.882, turn: -1.5 }] as const;
/**
 * One clip serves several mouths: `parted` and `open` fix poses 0 and 5 of `mouthmlipssyn`,
 * `round` is pose 5 again, narrowed to 0.5 by 0.8, and `speaking` fixes none.
 */
const mouthAt = (name: ClipName, pose?: number, scale: number | Pair = 0.807) =>
  part(name, 11.5, -114.8, { scale, turn: 1.9, pose });

// `laughing` below holds pose 0 of this clip, which is given the laugh, pose 5 of `mouthmcopy`.
calmingDown('momCalmingMouth', 7, {
  0: part('mouthmcopy', 0, 0, { pose: 5 }),
  4: part('mouthmlipssyn', 0, 0, { pose: 0 }),
});

/** She leans about her soles. */
export const person = {
  middle: -8,
  pivot: [-8, 383],
  turns: 1,
  neck: [2, -90],
  goes: [0, 5],
  arms: both({ shoulder: [40, -45], upper: 65.8, fore: 60, elbow: [0.4, 1, 0.15] } as const),
  pieces: {
    mouth: { middle: 11.5, depth: 2 },
    eyes: { middle: 9.5, depth: 2 },
    head: { shows: part('motherfacecopy2', ...onNeck), middle: 2, depth: 0 },
    lock: { shows: part('mom_hair_lock', -50, -105, { scale: 0.7, about: [51, 29] }), middle: -50, depth: 0, hangsFrom: -105 },
    rightHand: part('hand', 0, 0, { turn: 90 }),
    body: part('Symbol15', -8, 383),
    rightForearm: part('mh1', 0, 0, { turn: 90 }),
    rightUpperArm: part('mh6copy2', 0, 0, { turn: 41 }),
    hair: { shows: part('mom_hair_01', ...onNeck), middle: 2, depth: 0 },
  },
  eyes: {
    ahead: part('mom_eye_01', 9.5, -156),
    atRilou: part('mom_eye_rilou', 9.5, -156),
    concerned: part('momConcernedEyes', 9.5, -156),
  },
  mouths: {
    smiling: mouthAt('mouthmcopy', 0),
    soft: softLips([11.5, -113], 4.2, '#B0434E'),
    laughing: mouthAt('momCalmingMouth', 0),
    speaking: mouthAt('mouthmlipssyn'),
    parted: mouthAt('mouthmlipssyn', 0),
    open: mouthAt('mouthmlipssyn', 5),
    round: mouthAt('mouthmlipssyn', 5, [0.5, 0.8]),
  },
  shapes: { open: 0 },
  hands: both([68, 77, 9, 'open'] as const),
} satisfies Person;

/** Her layers, front to back. */
export const mom = actor(person);

export type Acting = Parameters<typeof mom>[0];
/**
 * `satisfies` keeps the literal keys of `person`, so `open` is the one hand shape allowed here
 * until `shapes` gets another.
 */
export type Pose = AnyPose<keyof typeof person.shapes>;

/**
 * Kept out of `person`, so it does not lean with her. The walking clip brings its own, which is
 * why the main clip leaves it out during `come_in`.
 */
export const shadow = part('_7', -46.9, 360.8, { scale: [0.297, 0.294] });
