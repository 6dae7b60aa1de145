import { tickMilliseconds } from '../stage/stage.ts';

/** After a stall the game goes on where it was, instead of hurrying after the time. */
const mostTicksAtOnce = 3;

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

/** The page's one clock: calls `frame` as often as the screen is drawn, with the ticks that are due. */
export class Clock {
  speed = 1;

  fnStartAnimation(frame: (ticks: number) => void): void {
    let before = performance.now();
    let owed = 0;
    const step = (now: number) => {
      requestAnimationFrame(step);
      const most = mostTicksAtOnce * this.speed;
      owed = Math.min(owed + ((now - before) * this.speed) / tickMilliseconds, most);
      before = now;
      const ticks = Math.floor(owed);
      owed -= ticks;
      frame(ticks);
    };
    requestAnimationFrame(step);
  }
}
