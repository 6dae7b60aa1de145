import { element } from './element.ts';

/** In milliseconds: a shorter wait is over before the loading picture would be understood. */
const shortWait = 1000;

/** In milliseconds: when it covers a screen it comes gently, as the wait may be over at any moment. */
const fadeIn = 400;

/** The loading picture with its percentage: at the start, and whenever the child plays faster than the files load. */
export class LoadingScreen {
  private readonly preloader_rilouContainer = element('preloader_rilou');
  private waitingSince: number | undefined;
  private isFatal = false;

  get isOnShow(): boolean {
    return !this.preloader_rilouContainer.hidden;
  }

  /** The game is waiting for files; `done` goes from 0 to 1. */
  show(done: number): void {
    if (this.isFatal) return;
    this.waitingSince ??= performance.now();
    if (!this.isOnShow && performance.now() - this.waitingSince > shortWait) {
      this.preloader_rilouContainer.hidden = false;
      this.preloader_rilouContainer.animate({ opacity: [0, 1] }, fadeIn);
    }
    this.handleProgress(done);
  }

  hide(): void {
    if (this.isFatal) return;
    this.waitingSince = undefined;
    if (this.preloader_rilouContainer.hidden) return;
    this.handleProgress(1);
    this.preloader_rilouContainer.hidden = true;
  }

  /** The game waits for something that may never come. A tap loads the page again: index.html sees to that. */
  showFailure(): void {
    this.preloader_rilouContainer.hidden = false;
    this.preloader_rilouContainer.classList.add('failed');
    element('progress_count').textContent = 'Tap to try again';
  }

  /** The game could not be started. */
  showFatalError(): void {
    this.isFatal = true;
    this.showFailure();
  }

  private handleProgress(done: number): void {
    const percentage = `${Math.floor(done * 100)}%`;
    this.preloader_rilouContainer.classList.remove('failed');
    element('progress_count').textContent = percentage;
    element('progress_div').style.setProperty('--done', percentage);
  }
}
