import type { ChapterFile } from 'virtual:assets';
import { Watchdog, wait } from './clock.ts';

/** In milliseconds, between two requests for the same file. */
const longestPause = 8000;

/** In milliseconds: a line on which nothing arrives for so long is dead, though nobody says so. */
const longestSilence = 15_000;

/** After so many answers without the file there is little hope for it. */
const mostRefusals = 5;

/** The server was reached, and the file didn't come. */
class Refusal extends Error {}

/** A file's contents. */
export type Bytes = Uint8Array<ArrayBuffer>;

/** A pack begins with the length of its list (four bytes) and the list of names and sizes; the files follow. */
function filesIn(pack: Bytes): [name: string, file: Bytes][] {
  const length = new DataView(pack.buffer).getUint32(0);
  const list: [name: string, size: number][] = JSON.parse(new TextDecoder().decode(pack.subarray(4, 4 + length)));
  let at = 4 + length;
  return list.map(([name, size]) => {
    at += size;
    return [name, pack.subarray(at - size, at)];
  });
}

/** The files that the game loads, chapter by chapter in the order of the story. Each is asked for until it comes. */
export class Chapters {
  private readonly files: readonly ChapterFile[];
  private readonly handleFileLoad: (name: string, file: Bytes) => void;
  private defined = 0;
  /** the files that are refused again and again */
  private readonly refused = new Set<unknown>();
  /** by chapter, how many bytes are there; all of them once the chapter can be used */
  private readonly arrived: number[];

  constructor(files: readonly ChapterFile[], handleFileLoad: (name: string, file: Bytes) => void) {
    this.files = files;
    this.handleFileLoad = handleFileLoad;
    this.arrived = files.map(() => 0);
  }

  /** What the first screen needs. */
  async loadFirst(): Promise<void> {
    await Promise.all([this.define(0), this.fetch(0)]);
  }

  /** Clips are small and come before the packs, so that soon every way is open. */
  async defineOthers(): Promise<void> {
    for (let chapter = 1; chapter < this.files.length; chapter++) await this.define(chapter);
  }

  async fetchOthers(): Promise<void> {
    for (let chapter = 1; chapter < this.files.length; chapter++) await this.fetch(chapter);
  }

  private async define(chapter: number): Promise<void> {
    const { loadClips } = this.files[chapter] as ChapterFile;
    await this.untilItWorks(() =>
      // a script that fails doesn't tell whether the line or the server is to blame
      loadClips().catch((error) => Promise.reject(navigator.onLine ? new Refusal(String(error)) : error)),
    );
    this.defined++;
  }

  private async fetch(chapter: number): Promise<void> {
    const pack = await this.untilItWorks(() => this.fetchPack(chapter));
    for (const [name, file] of filesIn(pack)) this.handleFileLoad(name, file);
    this.arrived[chapter] = pack.length;
  }

  /** Does it again and again, at growing intervals. */
  private async untilItWorks<Result>(work: () => Promise<Result>): Promise<Result> {
    let refusals = 0;
    for (let pause = 500; ; pause = Math.min(2 * pause, longestPause)) {
      try {
        const result = await work();
        this.refused.delete(work);
        return result;
      } catch (error) {
        if (error instanceof Refusal && ++refusals >= mostRefusals) this.refused.add(work);
        console.info('asks again:', error);
        await wait(pause);
      }
    }
  }

  private async fetchPack(chapter: number): Promise<Bytes> {
    const { address, size } = this.files[chapter] as ChapterFile;
    const watchdog = new Watchdog(longestSilence);
    try {
      const response = await fetch(address, { signal: watchdog.signal });
      if (!response.ok || !response.body) throw new Refusal(`${address}: status ${response.status}`);
      const pack = new Uint8Array(size);
      let bytes = 0;
      const reader = response.body.getReader();
      for (let part = await reader.read(); !part.done; part = await reader.read()) {
        watchdog.feed();
        if (bytes + part.value.length > size) throw new Refusal(`${address}: too long`);
        pack.set(part.value, bytes);
        bytes += part.value.length;
        // the percentage never runs backwards
        this.arrived[chapter] = Math.max(this.arrived[chapter] ?? 0, Math.min(bytes, size - 1));
      }
      if (bytes < size) throw new Refusal(`${address}: too short`);
      return pack;
    } finally {
      watchdog.stop();
    }
  }

  /** The server keeps refusing a file, as after an update of the game: only a fresh page is likely to help. */
  get isStuck(): boolean {
    return this.refused.size > 0;
  }

  /** How many chapters' clips can be placed, 0 to 1. */
  get clipsDefined(): number {
    return this.defined / this.files.length;
  }

  /** How much of the packs up to this chapter is there, 0 to 1. */
  ready(chapter: number): number {
    const sum = (numbers: readonly number[]) => numbers.slice(0, chapter + 1).reduce((one, other) => one + other, 0);
    return sum(this.arrived) / sum(this.files.map(({ size }) => size));
  }
}
