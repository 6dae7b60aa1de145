/*
 * Changes the position, scale, rotation and alpha of things over time, driven by whoever passes
 * elapsed milliseconds to `Tweens.advance`. `start` hands back an empty tween, to which steps are
 * chained; one that still has no steps at the next advance is dropped. Stopping only sets a flag,
 * so the thing stays where it is and the tween leaves the list at a later advance.
 */
import type { Thing } from './thing.ts';

type Ease = (progress: number) => number;

const overshoot = 1.70158;

/**
 * Dips below zero before it rises: at 0.5 it gives about -0.088, so the thing first backs away
 * from its goal.
 */
const backIn: Ease = (progress) => progress * progress * ((overshoot + 1) * progress - overshoot);

export const eases = {
  linear: (progress: number) => progress,
  quadInOut: (progress: number) => (progress < 0.5 ? 2 * progress * progress : 1 - 2 * (1 - progress) ** 2),
  sineOut: (progress: number) => Math.sin((progress * Math.PI) / 2),
  backIn,
  backOut: (progress: number) => 1 - backIn(1 - progress),
};

type Moved = 'x' | 'y' | 'scaleX' | 'scaleY' | 'rotation' | 'alpha';
type Goal = { readonly [Key in Moved]?: number };

/** Twenty-four ticks add up to a hair less than a second. */
const roundingError = 1e-6;

interface Step {
  milliseconds: number;
  goal: Goal;
  ease: Ease;
  call?: () => void;
}

/** Moves one thing through steps, one after the other. */
export class Tween {
  readonly thing: Thing;
  private readonly steps: Step[] = [];
  private readonly repeats: boolean;
  private current = 0;
  private elapsed = 0;
  private from: Goal | undefined;
  private stopped = false;

  constructor(thing: Thing, repeats: boolean) {
    this.thing = thing;
    this.repeats = repeats;
  }

  to(goal: Goal, milliseconds: number, ease: Ease = eases.linear): this {
    this.steps.push({ milliseconds, goal, ease });
    return this;
  }

  wait(milliseconds: number): this {
    return this.to({}, milliseconds);
  }

  call(call: () => void): this {
    this.steps.push({ milliseconds: 0, goal: {}, ease: eases.linear, call });
    return this;
  }

  stop(): void {
    this.stopped = true;
  }

  /** Returns whether the tween goes on. */
  advance(milliseconds: number): boolean {
    this.elapsed += milliseconds;
    for (;;) {
      const step = this.steps[this.current];
      if (!step || this.stopped) return false;
      const keys = Object.keys(step.goal) as Moved[];
      // Start values are read when a step first runs, not when it is queued, so each step sets out
      // from wherever the thing is by then.
      this.from ??= Object.fromEntries(keys.map((key) => [key, this.thing[key]]));
      // A step of 0 ms goes straight to 1, which also avoids dividing by zero.
      const progress = this.elapsed + roundingError < step.milliseconds ? this.elapsed / step.milliseconds : 1;
      for (const key of keys) {
        const start = this.from[key] as number;
        this.thing[key] = start + ((step.goal[key] as number) - start) * (progress < 1 ? step.ease(progress) : 1);
      }
      if (progress < 1) return true;
      // Time left over goes to the next step: 125 ms into a step of 100 leaves 25.
      this.elapsed -= step.milliseconds;
      this.from = undefined;
      this.current++;
      if (this.repeats && this.current === this.steps.length) this.current = 0;
      step.call?.();
    }
  }
}

/** All tweens of a stage; they count the stage's own time. */
export class Tweens {
  private running: Tween[] = [];

  start(thing: Thing, { repeats = false } = {}): Tween {
    const tween = new Tween(thing, repeats);
    this.running.push(tween);
    return tween;
  }

  stop(thing: Thing): void {
    for (const tween of this.running) if (tween.thing === thing) tween.stop();
  }

  stopAll(): void {
    for (const tween of this.running) tween.stop();
  }

  advance(milliseconds: number): void {
    // A tween started by a callback in here is first advanced next time; the second filter reads
    // the list afresh and so keeps it.
    const over = this.running.filter((tween) => !tween.advance(milliseconds));
    if (over.length > 0) this.running = this.running.filter((tween) => !over.includes(tween));
  }
}
