import type { Effect } from '../../library/sounds.ts';
import type { StepTimer } from '../../library/state.ts';
import type { Context } from '../context.ts';
import { playEffect, stopEffects } from '../sounds.ts';

/** Does a step after so many ticks of play. Pause, portrait, an ad and the level-up screen hold it up; leaving the level drops it. */
export function after({ state }: Context, ticks: number, step: () => void): StepTimer {
  const timer = { ticks, step };
  state.timers = [...state.timers, timer];
  return timer;
}

/** The same for a step that belongs to a frame of a playing clip: like the clip, it goes on through a pause. */
export function afterFrames(context: Context, frames: number, step: () => void): void {
  after(context, frames, step).withClips = true;
}

export function cancel({ state }: Context, timer: StepTimer): void {
  state.timers = state.timers.filter((other) => other !== timer);
}

/** One tick. While the game is held up, only the timers run that keep time with clips. */
export function runTimers(context: Context, isHeldUp: boolean): void {
  for (const timer of context.state.timers) {
    if (!context.state.timers.includes(timer) || (isHeldUp && !timer.withClips)) continue;
    timer.ticks--;
    if (timer.ticks > 0) continue;
    cancel(context, timer);
    timer.step();
  }
}

/** The clapping or laughter after a success: sounds that loop, sounds that play once, and how long it lasts. */
export interface HappyMoment {
  loop?: readonly Effect[];
  once?: readonly Effect[];
  ticks?: number;
}

export const everybodyLaughs: HappyMoment = { loop: ['laugh'], once: ['teacherLaugh', 'liamLaugh', 'jasLaugh'] };

export const happyTicks = 80;

/** Starts a happy moment; at its end its sounds stop and the story goes on. */
export function celebrate(context: Context, { loop = [], once = [], ticks = happyTicks }: HappyMoment, then: () => void): void {
  stopCelebrating(context);
  for (const effect of loop) playEffect(context, effect, true);
  for (const effect of once) playEffect(context, effect);
  const timer = after(context, ticks, () => {
    stopCelebrating(context);
    then();
  });
  context.state.happy = { sounds: [...loop, ...once], timer };
}

/** The laughter ends at once, and what would have come after it doesn't come. */
export function stopCelebrating(context: Context): void {
  const { happy } = context.state;
  if (!happy) return;
  context.state.happy = undefined;
  cancel(context, happy.timer);
  stopEffects(context, ...happy.sounds);
}
