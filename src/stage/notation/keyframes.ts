import { cubic } from '../curve.ts';
import type { Instance, Layer, Placed, Since } from '../layer.ts';
import { makeTransform, type Transform, type TransformKey, type TransformValues, transformKeys } from '../transform.ts';
import { Part, type PartState, type Placement, placedAt, withChange } from './part.ts';

/** A keyframe: interpolated linearly from the key before, unless it says otherwise. */
export interface Change extends Placement {
  x?: number;
  y?: number;
  /** keeps the old values until the frame, then changes at once */
  jump?: boolean;
  /** 1 slows down towards the end, −1 starts slowly */
  ease?: number;
}

/** As the part stands at the start. */
export const rest = 'rest' as const;
/** As at the key before: nothing moves until then. */
export const still = 'still' as const;
/** Off the list from this frame to the next key. */
export const gone = 'gone' as const;

export type Keys = Readonly<Record<number, Change | Part | typeof rest | typeof still | typeof gone>>;

interface Key {
  frame: number;
  state: PartState;
  there: boolean;
  jump: boolean;
  ease: number;
  /** the frame from which steps are counted for a thing that goes in step */
  since: number;
}

function keysOf(state: PartState, keys: Keys): Key[] {
  const list: Key[] = [{ frame: 0, state, there: true, jump: true, ease: 0, since: 0 }];
  for (const [text, change] of Object.entries(keys).sort(([one], [other]) => Number(one) - Number(other))) {
    const frame = Number(text);
    const before = list.at(-1) as Key;
    const key = { ...before, frame, there: true, jump: !before.there, ease: 0 };
    if (!before.there) key.since = frame;
    if (change === gone) Object.assign(key, { there: false, jump: true });
    else if (change === rest) {
      key.state = state;
      if (state.playing !== before.state.playing) key.since = frame;
    } else if (change instanceof Part) key.state = change.state;
    else if (change !== still) {
      key.state = withChange(before.state, change);
      key.jump ||= change.jump ?? false;
      key.ease = change.ease ?? 0;
      if (change.inStep !== undefined) key.since = frame;
    }
    if (frame === 0) list.pop();
    list.push(key);
  }
  return list;
}

function eased(progress: number, ease: number): number {
  if (ease > 0) return (1 - ease) * progress + ease * progress * (2 - progress);
  return (1 + ease) * progress - ease * progress * progress;
}

export class Motion implements Layer {
  readonly instances: readonly [Instance];
  readonly lastFrame: number;
  private readonly start: Part;
  private readonly keys: Key[];
  private readonly smooth: boolean;

  constructor(start: Part, keys: Keys, smooth = false) {
    this.instances = start.instances;
    this.start = start;
    this.keys = keysOf(start.state, keys);
    this.smooth = smooth;
    this.lastFrame = Math.max(start.lastFrame, (this.keys.at(-1) as Key).frame);
  }

  list(frame: number, since?: Since): readonly Placed[] {
    const next = this.keys.findIndex((key) => key.frame > frame);
    const before = this.keys[(next < 0 ? this.keys.length : next) - 1] as Key;
    const cameOn = this.start.cameOn(frame);
    if (!before.there || cameOn === undefined) return [];
    const after = next < 0 ? undefined : this.keys[next];
    let { state } = before;
    if (after && !after.jump && after.state.transform !== state.transform) {
      const progress = eased((frame - before.frame) / (after.frame - before.frame), after.ease);
      if (progress > 0) {
        const smooth = this.smooth && !after.ease;
        const transform = smooth
          ? cubicBetween(this.keys, next, progress)
          : linear(state.transform, after.state.transform, progress);
        state = { ...state, transform };
      }
    }
    return [placedAt(this.start, state, frame - Math.max(before.since, cameOn, since?.(this.start.instance) ?? 0))];
  }
}

function linear(from: Transform, to: Transform, progress: number): Transform {
  const numbers: TransformValues = { ...from };
  for (const key of transformKeys) numbers[key] = from[key] + (to[key] - from[key]) * progress;
  return makeTransform(numbers);
}

/** How much a number changes with each frame on the way to a key. */
function speed(keys: readonly Key[], index: number, name: TransformKey): number {
  const [before, after] = [keys[index - 1], keys[index]];
  if (!before || !after || after.jump) return 0;
  return (after.state.transform[name] - before.state.transform[name]) / (after.frame - before.frame);
}

/** Each number slows down where it rests or turns back, and runs on through the other keys. */
function cubicBetween(keys: readonly Key[], next: number, progress: number): Transform {
  const [from, to] = [keys[next - 1], keys[next]] as [Key, Key];
  const numbers: TransformValues = { ...from.state.transform };
  for (const name of transformKeys) {
    const speeds = [speed(keys, next - 1, name), speed(keys, next, name), speed(keys, next + 1, name)] as const;
    numbers[name] = cubic(numbers[name], to.frame - from.frame, progress, speeds);
  }
  return makeTransform(numbers);
}

/** One part that moves: `moving(ball, { 12: { x: 40 }, 20: rest })`. */
export function moving(one: Part, keys: Keys): Motion {
  return new Motion(one, keys);
}

/** The same with cubic interpolation: it slows down where it rests or turns back, and runs on through its other keys. */
export function smooth(one: Part, keys: Keys): Motion {
  return new Motion(one, keys, true);
}
