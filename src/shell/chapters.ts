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

async function fetchPack({ url, size }: Pack, handleProgress?: (bytes: number) => void): Promise<Bytes> {
  const watchdog = new Watchdog(stallTimeout);
  try {
    const response = await fetch(url, { signal: watchdog.signal });
    if (!response.ok || !response.body) throw new ServerError(`${url}: status ${response.status}`);
    const pack = new Uint8Array(size);
    let bytes = 0;
    const reader = response.body.getReader();
    for (let chunk = await reader.read(); !chunk.done; chunk = await reader.read()) {
      watchdog.feed();
      if (bytes + chunk.value.length > size) throw new ServerError(`${url}: too long`);
      pack.set(chunk.value, bytes);
      bytes += chunk.value.length;
      handleProgress?.(bytes);
    }
    if (bytes < size) throw new ServerError(`${url}: too short`);
    return pack;
  } finally {
    watchdog.stop();
  }
}

/** A pack begins with the length of its list (four bytes) and the list of names and sizes; the files follow. */
function filesIn(pack: Bytes): [name: string, file: Bytes][] {
  const length = new DataView(pack.buffer).getUint32(0);
  const list: [name: string, size: number][] = JSON.parse(new TextDecoder().decode(pack.subarray(4, 4 + length)));
  let offset = 4 + length;
  return list.map(([name, size]) => {
    offset += size;
    return [name, pack.subarray(offset - size, offset)];
  });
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

  /** Clips are small and come before the packs, so that every screen can soon be created. */
  async defineOthers(): Promise<void> {
    for (const { scripts } of this.files) {
      await Promise.all(scripts.map((url) => this.runScript(url)));
      this.defined++;
    }
  }

  async fetchOthers(): Promise<void> {
    for (let chapter = 1; chapter < this.files.length; chapter++) {
      await this.fetchChapter(chapter);
      const { music } = this.files[chapter] as ChapterFiles;
      if (music) await this.unpack(music);
    }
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
    await this.unpack(pack, (bytes) => {
      // the percentage never runs backwards
      this.loadedBytes[chapter] = Math.max(this.loadedBytes[chapter] ?? 0, Math.min(bytes, pack.size - 1));
    });
    this.loadedBytes[chapter] = pack.size;
  }

  private async unpack(pack: Pack, handleProgress?: (bytes: number) => void): Promise<void> {
    const bytes = await this.retry(() => fetchPack(pack, handleProgress));
    for (const [name, file] of filesIn(bytes)) this.handlers.handleFileLoad(name, file);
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
