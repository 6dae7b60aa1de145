/** Motions that several figures share. */
import { type Change, gone, type Keys, type Layer, moving, type Pair, type Part, still } from '../../library/index.ts';

/** Keyframes of any kind, by frame. */
export type Track<Key> = Readonly<Record<number, Key>>;

export const mapTrack = <From, To>(track: Track<From>, convert: (key: From) => To): Track<To> =>
  Object.fromEntries(Object.entries(track).map(([frame, key]) => [frame, convert(key)]));

/** A keyframe on each of so many frames, for a motion that is worked out. */
export const everyFrame = <Key>(frames: number, key: (frame: number) => Key): Track<Key> =>
  Object.fromEntries(Array.from({ length: frames }, (_, frame) => [frame, key(frame)]));

/** The scale of a body that is squashed or stretched to a height: the taller, the thinner. */
export const stretchedTo = (height: number): Pair => [1 + (1 - height) * 0.6, height];

/** Keyframes of a seamless loop, eased there and back, once or more often: `at` gives the change for an amount from 0 to 1. */
export function toAndFro(frames: number, at: (amount: number) => Change, times = 1): Keys {
  const keys: Record<number, Change> = {};
  const amount = (frame: number): number => (1 - Math.cos((2 * Math.PI * times * frame) / frames)) / 2;
  for (let frame = 0; frame < frames; frame += 2) keys[frame] = at(amount(frame));
  keys[frames - 1] = at(amount(frames - 1));
  return keys;
}

/** The same keyframes again from each of some frames on. */
export function again<Key>(starts: readonly number[], keys: Readonly<Record<number, Key>>): Record<number, Key> {
  const shifted = (start: number) => Object.entries(keys).map(([frame, key]) => [start + Number(frame), key] as const);
  return Object.fromEntries(starts.flatMap(shifted));
}

/** Keyframes that take turns after a frame, one every so many frames. */
export const inTurn = <const Keys extends readonly unknown[]>(
  after: number,
  turns: number,
  every: number,
  ...changes: Keys
): Track<Keys[number]> =>
  Object.fromEntries(Array.from({ length: turns }, (_, turn) => [after + every * (turn + 1), changes[turn % changes.length]]));

/** Two keyframes in turns, one every so many frames from a first frame to a last. */
export const swinging = <const Key>(first: number, last: number, every: number, one: Key, other: Key): Track<Key> =>
  inTurn(first - every, Math.floor((last - first) / every) + 1, every, one, other);

/** Makes the keyframes of one loop, for each of its parts: one key where it begins and ends, another where it turns back. */
export const thereAndBack =
  (begins: number, turns: number, ends: number) =>
  <const One, const Other>(one: One, other: Other): Track<One | Other> => ({ [begins]: one, [turns]: other, [ends]: one });

/** The frames at which a caption comes, is full, begins to go and is gone. */
export type CaptionTiming = readonly [comes: number, full: number, goes: number, end: number];

/** A caption that grows out of its tail beside a head. */
export function caption(
  text: Part,
  [comes, full, goes, end]: CaptionTiming,
  shown: { x?: number; y?: number; scale: number } = { scale: 1 },
): Layer {
  const { x, y, scaleX } = text.transform;
  return moving(text, {
    0: gone,
    [comes]: { alpha: 0 },
    [full]: { ...shown, alpha: 1 },
    [goes]: still,
    [end]: { x, y, scale: scaleX, alpha: 0 },
    [end + 1]: gone,
  });
}
