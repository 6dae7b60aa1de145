import { element } from './element.ts';

/** In milliseconds: a shorter wait is over before the loading picture would be understood. */
const shortWait = 300;

/** The loading picture with its percentage: at the start, and whenever a child is faster than the line. */
export class LoadingScreen {
  private readonly preloader_rilouContainer = element('preloader_rilou');
  private waitingSince: number | undefined;
  private isFinal = false;

  constructor() {
    // inside an app there is no other way to load the page again
    this.preloader_rilouContainer.addEventListener('click', () => {
      if (this.preloader_rilouContainer.classList.contains('failed')) location.reload();
    });
  }

  /** The game waits, and so much is there, 0 to 1. */
  show(done: number): void {
    if (this.isFinal) return;
    this.waitingSince ??= performance.now();
    if (performance.now() - this.waitingSince > shortWait) this.preloader_rilouContainer.hidden = false;
    this.handleProgress(done);
  }

  hide(): void {
    if (this.isFinal) return;
    this.waitingSince = undefined;
    if (this.preloader_rilouContainer.hidden) return;
    this.handleProgress(1);
    this.preloader_rilouContainer.hidden = true;
  }

  /** The game waits for something that may never come. */
  showFailure(): void {
    this.preloader_rilouContainer.hidden = false;
    this.preloader_rilouContainer.classList.add('failed');
    element('progress_count').textContent = 'Tap to try again';
  }

  /** The game could not be started. */
  failForGood(): void {
    this.isFinal = true;
    this.showFailure();
  }

  private handleProgress(done: number): void {
    const percentage = `${Math.floor(done * 100)}%`;
    this.preloader_rilouContainer.classList.remove('failed');
    element('progress_count').textContent = percentage;
    element('progress_div').style.setProperty('--done', percentage);
  }
}
