import type { ChapterFiles, Pack } from 'virtual:assets';
import { Watchdog, wait } from './clock.ts';

/** In milliseconds, between two requests for the same file. */
const maxRetryDelay = 8000;

/** In milliseconds: a download that receives nothing for this long is given up and retried. */
const stallTimeout = 15_000;

/** After this many server errors for one file, loading counts as stuck. */
const maxServerErrors = 5;

/** The server was reached, but didn't deliver the file. */
class ServerError extends Error {}

/** A file's contents. */
export type Bytes = Uint8Array<ArrayBuffer>;

/** A pack on its way: the length of its list (four bytes), the list of names and sizes, then the files. */
class IncomingPack {
  private readonly bytes: Bytes;
  loaded = 0;
  private list: [name: string, size: number][] | undefined;
  /** where the next file begins */
  private offset = 4;

  constructor(size: number) {
    this.bytes = new Uint8Array(size);
  }

  add(chunk: Uint8Array): void {
    if (this.loaded + chunk.length > this.bytes.length) throw new ServerError('a pack is too long');
    this.bytes.set(chunk, this.loaded);
    this.loaded += chunk.length;
  }

  /** The files that have become complete since the last call. */
  *takeFiles(): Generator<[name: string, file: Bytes]> {
    const listEnd = 4 + new DataView(this.bytes.buffer).getUint32(0);
    if (!this.list && this.loaded >= listEnd) {
      this.list = JSON.parse(new TextDecoder().decode(this.bytes.subarray(4, listEnd)));
      this.offset = listEnd;
    }
    for (let next = this.list?.[0]; next && this.offset + next[1] <= this.loaded; next = this.list?.[0]) {
      const [name, size] = next;
      yield [name, this.bytes.subarray(this.offset, this.offset + size)];
      this.offset += size;
      this.list?.shift();
    }
  }
}

interface Handlers {
  handleFileLoad(name: string, file: Bytes): void;
  /** Runs the script at a URL. */
  importScript(url: string): Promise<unknown>;
}

/** The files that the game loads, chapter by chapter in the order of the story. Each is retried until it loads. */
export class Chapters {
  private readonly files: readonly ChapterFiles[];
  private readonly handlers: Handlers;
  private defined = 0;
  /** the requests that keep ending in server errors */
  private readonly failing = new Set<unknown>();
  /** by chapter, how many bytes of its pack are there; all of them once the chapter can be used */
  private readonly loadedBytes: number[];

  constructor(files: readonly ChapterFiles[], handlers: Handlers) {
    this.files = files;
    this.handlers = handlers;
    this.loadedBytes = files.map(() => 0);
  }

  /** What the first screen needs. */
  loadFirst(): Promise<void> {
    return this.fetchChapter(0);
  }

  /** Clips are small and come beside the first packs, so that every screen can soon be created. */
  async defineOthers(): Promise<void> {
    for (const { scripts } of this.files) {
      await Promise.all(scripts.map((url) => this.runScript(url)));
      this.defined++;
    }
  }

  async fetchOthers(): Promise<void> {
    const missing: Pack[] = [];
    for (let chapter = 1; chapter < this.files.length; chapter++) {
      await this.fetchChapter(chapter);
      const { music } = this.files[chapter] as ChapterFiles;
      // music that fails doesn't hold up the story
      if (music) await this.fetchPack(music).catch(() => missing.push(music));
    }
    for (const music of missing) await this.retry(() => this.fetchPack(music));
  }

  /**
   * A browser may remember a failed script by its URL, and joins a new request to one that was never answered: each try has a
   * URL of its own. Should an earlier one succeed after all, it counts.
   */
  private async runScript(url: string): Promise<void> {
    const tries: Promise<unknown>[] = [];
    await this.retry(() => {
      tries.push(this.handlers.importScript(tries.length > 0 ? `${url}?${tries.length}` : url));
      const ran = Promise.any(tries).catch(({ errors }: AggregateError) => {
        const error = errors.at(-1);
        // a script that fails doesn't tell whether the connection or the server is to blame
        throw navigator.onLine ? new ServerError(String(error)) : error;
      });
      const stalled = wait(stallTimeout).then(() => Promise.reject(new Error(`${url}: no answer`)));
      return Promise.race([ran, stalled]);
    });
  }

  private async fetchChapter(chapter: number): Promise<void> {
    const { pack } = this.files[chapter] as ChapterFiles;
    await this.retry(() =>
      this.fetchPack(pack, (bytes) => {
        // the percentage never runs backwards
        this.loadedBytes[chapter] = Math.max(this.loadedBytes[chapter] ?? 0, Math.min(bytes, pack.size - 1));
      }),
    );
    this.loadedBytes[chapter] = pack.size;
  }

  /** Its files are handed over one by one, so that pictures are decoded while the rest is still on its way. */
  private async fetchPack({ url, size }: Pack, handleProgress?: (bytes: number) => void): Promise<void> {
    const watchdog = new Watchdog(stallTimeout);
    try {
      const response = await fetch(url, { signal: watchdog.signal });
      if (!response.ok || !response.body) throw new ServerError(`${url}: status ${response.status}`);
      const pack = new IncomingPack(size);
      const reader = response.body.getReader();
      for (let chunk = await reader.read(); !chunk.done; chunk = await reader.read()) {
        watchdog.feed();
        pack.add(chunk.value);
        for (const [name, file] of pack.takeFiles()) this.handlers.handleFileLoad(name, file);
        handleProgress?.(pack.loaded);
      }
      if (pack.loaded < size) throw new ServerError(`${url}: too short`);
    } finally {
      watchdog.stop();
    }
  }

  /** Retries until it succeeds, with exponential backoff. */
  private async retry<Result>(work: () => Promise<Result>): Promise<Result> {
    let serverErrors = 0;
    for (let delay = 500; ; delay = Math.min(2 * delay, maxRetryDelay)) {
      try {
        const result = await work();
        this.failing.delete(work);
        return result;
      } catch (error) {
        if (error instanceof ServerError && ++serverErrors >= maxServerErrors) this.failing.add(work);
        console.info('retrying:', error);
        await wait(delay);
      }
    }
  }

  /** The server keeps failing on a file, as after an update of the game: only a reload is likely to help. */
  get isStuck(): boolean {
    return this.failing.size > 0;
  }

  /** How many chapters' clips can be placed, 0 to 1. */
  get clipsDefined(): number {
    return this.defined / this.files.length;
  }

  /** How much of the packs up to this chapter is there, 0 to 1. */
  ready(chapter: number): number {
    const sum = (numbers: readonly number[]) => numbers.slice(0, chapter + 1).reduce((one, other) => one + other, 0);
    return sum(this.loadedBytes) / sum(this.files.map(({ pack }) => pack.size));
  }
}
