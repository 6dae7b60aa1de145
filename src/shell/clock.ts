import { tickMilliseconds } from '../stage/stage.ts';

/** After a stall the game goes on where it was, instead of catching up. */
const maxTicksPerFrame = 3;

/** Resolves after a while, or as soon as patience ends. */
export function wait(milliseconds: number, patience?: AbortSignal): Promise<void> {
  return new Promise((resolve) => {
    const end = () => {
      patience?.removeEventListener('abort', end);
      resolve();
    };
    setTimeout(end, patience?.aborted ? 0 : milliseconds);
    patience?.addEventListener('abort', end);
  });
}

/** In milliseconds: what has been fed so lately is alive. */
const signOfLife = 2000;

/** Aborts its signal when it hasn't been fed for a while; when patience ends, for a moment. */
export class Watchdog {
  private readonly controller = new AbortController();
  readonly signal = this.controller.signal;
  private readonly milliseconds: number;
  private timer: ReturnType<typeof setTimeout> | undefined;
  private fed = 0;

  constructor(milliseconds: number, patience: AbortSignal) {
    this.milliseconds = milliseconds;
    this.feed();
    const handleTap = () => performance.now() - this.fed > signOfLife && this.end();
    patience.addEventListener('abort', handleTap, { signal: this.signal });
  }

  feed(): void {
    this.fed = performance.now();
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.end(), this.milliseconds);
  }

  /** What it watches over is complete, or no longer wanted. */
  end(): void {
    clearTimeout(this.timer);
    this.controller.abort();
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
