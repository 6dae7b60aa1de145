import { tickMilliseconds } from '../stage/stage.ts';

/** After a stall the game goes on where it was, instead of catching up. */
const maxTicksPerFrame = 3;

/** Resolves after a while. */
export function wait(milliseconds: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, milliseconds));
}

/** Aborts its signal when it hasn't been fed for a while. */
export class Watchdog {
  private readonly controller = new AbortController();
  readonly signal = this.controller.signal;
  private readonly milliseconds: number;
  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(milliseconds: number) {
    this.milliseconds = milliseconds;
    this.feed();
  }

  feed(): void {
    this.stop();
    this.timer = setTimeout(() => this.controller.abort(), this.milliseconds);
  }

  stop(): void {
    clearTimeout(this.timer);
  }
}

export function nextFrame(): Promise<number> {
  return new Promise((resolve) => requestAnimationFrame(resolve));
}

/** The page's one clock: calls `frame` on every animation frame, with the ticks that are due. */
export class Clock {
  speed = 1;

  fnStartAnimation(frame: (ticks: number) => void): void {
    let lastTime = performance.now();
    let due = 0;
    const step = (now: number) => {
      requestAnimationFrame(step);
      const maxTicks = maxTicksPerFrame * this.speed;
      due = Math.min(due + ((now - lastTime) * this.speed) / tickMilliseconds, maxTicks);
      lastTime = now;
      const ticks = Math.floor(due);
      due -= ticks;
      frame(ticks);
    };
    requestAnimationFrame(step);
  }
}
