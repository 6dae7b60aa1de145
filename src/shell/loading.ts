import { element, onTap } from './element.ts';

/** In milliseconds: a shorter wait is over before the loading picture would be understood. */
const shortWait = 1000;

/** In milliseconds: when the percentage has stood still for so long, whatever the reason, a tap may try again. */
const patience = 20_000;

/** In milliseconds: when it covers a screen it comes gently, as the wait may be over at any moment. */
const fadeIn = 400;

/** The loading picture with its percentage: at the start, and whenever the child plays faster than the files load. */
export class LoadingScreen {
  private readonly preloader_rilouContainer = element('preloader_rilou');
  private waitingSince: number | undefined;
  private isFatal = false;
  private percentage = 0;
  /** when the percentage last changed */
  private changed = 0;

  /** what a tap does once it is offered */
  tryAgain = (): void => location.reload();

  constructor() {
    onTap(this.preloader_rilouContainer, () => {
      if (!this.preloader_rilouContainer.classList.contains('failed')) return;
      this.changed = performance.now();
      // requests that are never answered may hold all of the browser's connections
      window.stop();
      this.tryAgain();
    });
  }

  get isOnShow(): boolean {
    return !this.preloader_rilouContainer.hidden;
  }

  /** The game is waiting for files; `done` goes from 0 to 1. */
  show(done: number): void {
    if (this.isFatal) return;
    const now = performance.now();
    const percentage = Math.floor(done * 100);
    if (percentage !== this.percentage || this.waitingSince === undefined) this.changed = now;
    this.percentage = percentage;
    this.waitingSince ??= now;
    if (!this.isOnShow && now - this.waitingSince > shortWait) {
      this.preloader_rilouContainer.hidden = false;
      this.preloader_rilouContainer.animate({ opacity: [0, 1] }, fadeIn);
    }
    if (now - this.changed > patience) this.offerRetry();
    else this.handleProgress(percentage);
  }

  hide(): void {
    if (this.isFatal) return;
    this.waitingSince = undefined;
    if (this.preloader_rilouContainer.hidden) return;
    this.handleProgress(100);
    this.preloader_rilouContainer.hidden = true;
  }

  private offerRetry(): void {
    this.preloader_rilouContainer.classList.add('failed');
    element('progress_count').textContent = 'Tap to try again';
  }

  /** The game could not be started. */
  showFatalError(): void {
    this.isFatal = true;
    this.tryAgain = () => location.reload();
    this.preloader_rilouContainer.hidden = false;
    this.offerRetry();
  }

  private handleProgress(percentage: number): void {
    this.preloader_rilouContainer.classList.remove('failed');
    element('progress_count').textContent = `${percentage}%`;
    element('progress_div').style.setProperty('--done', `${percentage}%`);
  }
}
