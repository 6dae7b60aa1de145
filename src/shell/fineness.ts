/** Of the pixels in a row, so many are left at each step down. */
const coarser = 0.7;

/** A short stall, as when something is loaded, says nothing about the device. */
const patience = 48;

/** The coarsest picture is a sixth as fine as the screen. */
const mostSteps = 5;

/** After so many pictures in time, ten seconds, a finer one is tried again. */
const firstTrial = 240;

/**
 * How fine the game is drawn: 1 is every pixel that the screen has. Painted pixels are what drawing costs, so a device that
 * falls behind gets a coarser picture and the game keeps its pace. One that was only busy gets its fine picture back; each
 * trial waits twice as long as the one before, so that a slow device is seldom troubled.
 */
export class Fineness {
  private steps = 0;
  private behind = 0;
  private inTime = 0;
  private trialAfter = firstTrial;

  get value(): number {
    return coarser ** this.steps;
  }

  /** A picture was drawn. It was late if more than one tick had passed; a third of them may be. */
  drawn(late: boolean): void {
    this.behind = Math.max(0, this.behind + (late ? 2 : -1));
    if (this.behind >= patience) this.goTo(Math.min(this.steps + 1, mostSteps));
    else if (this.steps > 0 && this.behind === 0 && ++this.inTime >= this.trialAfter) {
      this.goTo(this.steps - 1);
      this.trialAfter *= 2;
    }
  }

  private goTo(steps: number): void {
    this.steps = steps;
    this.behind = 0;
    this.inTime = 0;
  }
}
