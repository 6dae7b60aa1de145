/** Of the pixels in a row, so many are left at each step down. */
const coarser = 0.7;

/** A short stall, as when something is loaded, says nothing about the device. */
const patience = 48;

/**
 * How fine the game is drawn: 1 is every pixel that the screen has. Painted pixels are what drawing costs, so a device that
 * falls behind gets a coarser picture and the game keeps its pace.
 */
export class Fineness {
  value = 1;
  private behind = 0;

  /** A picture was drawn. It was late if more than one tick had passed; a third of them may be. */
  drawn(late: boolean): void {
    this.behind = Math.max(0, this.behind + (late ? 2 : -1));
    if (this.behind < patience) return;
    this.value *= coarser;
    this.behind = 0;
  }
}
