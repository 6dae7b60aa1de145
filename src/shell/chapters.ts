import type { ChapterFiles } from 'virtual:assets';
import { Watchdog, wait } from './clock.ts';
import { addressOf, type Bytes, IncomingPack } from './incoming-pack.ts';

/** In milliseconds, between two requests for the same file. */
const maxRetryDelay = 8000;

/** In milliseconds: a download that receives nothing for this long is given up and retried. */
const stallTimeout = 10_000;

interface Handlers {
  handleFileLoad(name: string, file: Bytes): void;
  /** Runs the script at a URL. */
  importScript(url: string): Promise<unknown>;
}

/** The files that the game loads, chapter by chapter in the order of the story. Each is asked for until it comes. */
export class Chapters {
  private readonly files: readonly ChapterFiles[];
  private readonly handlers: Handlers;
  private readonly packs: readonly IncomingPack[];
  /** how many chapters' clips can be placed; the first one's come with the page */
  private defined = 1;
  /** the URLs that were asked for in vain so far */
  private readonly missing = new Set<string>();
  private patience = new AbortController();

  constructor(files: readonly ChapterFiles[], handlers: Handlers) {
    this.files = files;
    this.handlers = handlers;
    this.packs = files.map(({ pack }) => new IncomingPack(pack));
  }

  /** What the first screen needs. */
  loadFirst(): Promise<void> {
    return this.fetchPack(this.packs[0] as IncomingPack);
  }

  /** Clips are small and come beside the first packs, so that every screen can soon be created. */
  async defineOthers(): Promise<void> {
    for (const { scripts } of this.files.slice(1)) {
      await Promise.all(scripts.map((url) => this.runScript(url)));
      this.defined++;
    }
  }

  async fetchOthers(): Promise<void> {
    const late: IncomingPack[] = [];
    for (const [chapter, { music }] of this.files.entries()) {
      if (chapter > 0) await this.fetchPack(this.packs[chapter] as IncomingPack);
      if (!music) continue;
      const pack = new IncomingPack(music);
      try {
        while (!pack.isComplete) await this.request(pack);
      } catch {
        // music that fails doesn't hold up the story
        late.push(pack);
      }
    }
    for (const pack of late) await this.fetchPack(pack);
  }

  /** The connection may break again and again: as long as something comes, the next request follows at once. */
  private async fetchPack(pack: IncomingPack): Promise<void> {
    while (!pack.isComplete) await this.retry(pack.url, () => this.request(pack));
  }

  private async request(pack: IncomingPack): Promise<void> {
    const watchdog = new Watchdog(stallTimeout, this.patience.signal);
    await pack.fetch(watchdog, this.handlers.handleFileLoad).finally(() => watchdog.end());
  }

  /** Should an earlier request succeed after all, it counts. */
  private async runScript(url: string): Promise<void> {
    const tries: Promise<unknown>[] = [];
    await this.retry(url, () => {
      tries.push(this.handlers.importScript(addressOf(url, tries.length)));
      // a slow connection is given more time with each try
      const stalled = wait(stallTimeout * tries.length, this.patience.signal);
      return Promise.race([Promise.any(tries), stalled.then(() => Promise.reject(new Error(`${url}: no answer`)))]);
    });
  }

  /** Retries until it succeeds, with exponential backoff. */
  private async retry(url: string, work: () => Promise<unknown>): Promise<void> {
    for (let delay = 500; ; delay = Math.min(2 * delay, maxRetryDelay)) {
      const { signal } = this.patience;
      try {
        await work();
        this.missing.delete(url);
        return;
      } catch (error) {
        console.info('retrying:', error);
        this.missing.add(url);
        await wait(delay, signal);
      }
    }
  }

  /**
   * Somebody is tired of waiting: what is missing is asked for at once. Returns whether the server has some of it no longer, as
   * after an update of the game: then only the new page helps.
   */
  async tryAgain(): Promise<boolean> {
    this.patience.abort();
    this.patience = new AbortController();
    const isGone = (url: string) =>
      fetch(url, { method: 'HEAD', cache: 'no-store' }).then(
        ({ status }) => [403, 404, 410].includes(status),
        () => false,
      );
    return (await Promise.all([...this.missing].map(isGone))).includes(true);
  }

  /** How much of the clips up to this chapter is there, 0 to 1. */
  clipsReady(chapter: number): number {
    return Math.min(1, this.defined / (chapter + 1));
  }

  /** How much of the packs up to this chapter is there, 0 to 1. */
  ready(chapter: number): number {
    const packs = this.packs.slice(0, chapter + 1);
    const sum = (key: 'loaded' | 'size') => packs.reduce((total, pack) => total + pack[key], 0);
    return sum('loaded') / sum('size');
  }
}
