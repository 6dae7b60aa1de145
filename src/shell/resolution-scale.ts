/** Each step down multiplies the canvas's width and height by this. */
const stepFactor = 0.7;

/** The lag at which the resolution drops. A short stall, as when something is loaded, stays below it. */
const lagThreshold = 48;

/** The lowest resolution is a sixth of the screen's. */
const maxSteps = 5;

/** After this many frames on time, ten seconds, a higher resolution is tried again. */
const firstRetry = 240;

/**
 * The resolution at which the game is drawn: 1 is every pixel that the screen has. Painted pixels are what drawing costs, so a
 * device that falls behind gets a lower resolution and the game keeps its pace. One that was only busy gets its full resolution
 * back; each retry waits twice as long as the one before, so that a slow device is seldom troubled.
 */
export class ResolutionScale {
  private steps = 0;
  private lag = 0;
  private framesOnTime = 0;
  private retryAfter = firstRetry;

  get value(): number {
    return stepFactor ** this.steps;
  }

  /** A frame is late if more than one tick had passed; up to a third of the frames may be. */
  frameDrawn(late: boolean): void {
    this.lag = Math.max(0, this.lag + (late ? 2 : -1));
    if (this.lag >= lagThreshold) this.setSteps(Math.min(this.steps + 1, maxSteps));
    else if (this.steps > 0 && this.lag === 0 && ++this.framesOnTime >= this.retryAfter) {
      this.setSteps(this.steps - 1);
      this.retryAfter *= 2;
    }
  }

  private setSteps(steps: number): void {
    this.steps = steps;
    this.lag = 0;
    this.framesOnTime = 0;
  }
}
