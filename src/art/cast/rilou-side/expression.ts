/** What Rilou's eyes and mouth do through a clip, as parts of her face with their keyframes. */
import {
  type ClipName,
  clip,
  gone,
  type Keyframe,
  type Keys,
  moving,
  type Pair,
  type Part,
  part,
} from '../../../library/index.ts';
import type { Track } from '../../shared/motions.ts';
import { type EyeName, quickBlink } from './features.ts';
import { eyes } from './head.ts';

export type Eyes = readonly [far: EyeName, near: EyeName];
export type Feature = readonly [part: Part, keys: Keys];

export interface Expression {
  /** one pair that blinks by itself, or a pair from each frame on, changed behind a blink */
  eyes?: Eyes | Track<Eyes | 'shut'>;
  /** a still of her mouth, or one from each frame on; or a clip made by `lipsOfTheirOwn` */
  mouth?: number | Track<number> | ClipName;
  /**
   * the mouth that speaks (as a part, one that a script sends to its line), the frames on which each sound of her voice begins
   * and is over, and how wide that mouth is
   */
  speech?: readonly [mouth: ClipName | Part, sounds: readonly Pair[], size?: number];
}

export const idleEyes: Eyes = ['Eyebkink001_1', 'Eyeblink002_1'];

/** The frames of her eye clips on which the lids stand so. */
const [open, half, shut] = [{ pose: 0 }, { pose: quickBlink.half }, { pose: quickBlink.shut }];
/** The frame on which her speaking mouths open. */
const opening = 4;

const isPair = (looks: Expression['eyes']): looks is Eyes => Array.isArray(looks);

function looking({ eyes: looks = idleEyes }: Expression): Feature[] {
  const both = (pair: Record<string, Part>, keys: Keys) => Object.values(pair).map((eye): Feature => [eye, keys]);
  if (isPair(looks)) return both(eyes(...looks), {});
  const changes = Object.entries(looks).map(([frame, look]) => ({ from: Number(frame), look }));
  return changes.flatMap(({ from, look }, index) => {
    const until = changes[index + 1]?.from;
    const there: Keys = { 0: gone, [from]: {}, ...(until && { [until]: gone }) };
    if (look === 'shut') return both(eyes(...idleEyes, shut), there);
    return both(eyes(...look, open), {
      ...there,
      ...(from && { [from]: shut, [from + 1]: half, [from + 2]: open }),
      ...(until && { [until - 2]: half, [until - 1]: shut }),
    });
  });
}

export const mouthOf = (name: ClipName, size = 1): Part =>
  part(name, -29, -6.5, { scale: [1.336 * size, 1.173 * size], flip: true });

function mouths({ mouth = 0, speech }: Expression): Feature[] {
  if (typeof mouth === 'string') return [[part(mouth), {}]];
  const stills = Object.entries(typeof mouth === 'number' ? { 0: mouth } : mouth);
  const silent: Record<number, Keyframe> = Object.fromEntries(stills.map(([frame, pose]) => [frame, { pose }]));
  if (!speech) return [[mouthOf('leaps34_1'), silent]];
  const [speaking, sounds, size] = speech;
  const [lips, opens] = typeof speaking === 'string' ? [mouthOf(speaking, size), { inStep: opening }] : [speaking, {}];
  const heard: Record<number, Keyframe> = { 0: gone };
  for (const [from, until] of sounds) {
    const pose = stills.filter(([frame]) => Number(frame) <= until).at(-1)?.[1];
    Object.assign(silent, { [from]: gone, [until]: { pose } });
    Object.assign(heard, { [from]: opens, [until]: gone });
  }
  return [
    [mouthOf('leaps34_1'), silent],
    [lips, heard],
  ];
}

/** Her features, front to back, with her hair between eyes and mouth. */
export function features(expression: Expression, hair: Part): Feature[] {
  return [...looking(expression), [hair, {}], ...mouths(expression)];
}

/** Defines a mouth that keeps time with her voice while the clip that shows it goes round. */
export function lipsOfTheirOwn(name: ClipName, frames: number, speech: Expression['speech']): void {
  clip(name, { frames, layers: mouths({ speech }).map(([mouth, keys]) => moving({ mouth }, { mouth: keys })) });
}
