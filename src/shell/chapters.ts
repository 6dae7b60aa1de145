import type { ChapterFile } from 'virtual:assets';
import { wait } from './clock.ts';

const longestPause = 8000;

/** A server that answers, but not with the file, is asked so many times. */
const mostRefusals = 5;

/** An answer without the file. */
class Refusal extends Error {
  /** asking again won't help */
  readonly isFinal: boolean;

  constructor(status: number) {
    super(`status ${status}`);
    this.isFinal = status >= 400 && status < 500 && status !== 429;
  }
}

/** Does it again and again, at growing intervals, until the line is back. */
async function untilItWorks<Result>(work: () => Promise<Result>): Promise<Result> {
  let refusals = 0;
  for (let pause = 500; ; pause = Math.min(2 * pause, longestPause)) {
    try {
      return await work();
    } catch (error) {
      if (error instanceof Refusal && (error.isFinal || ++refusals === mostRefusals)) throw error;
      console.info('asks again:', error);
      await wait(pause);
    }
  }
}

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

/** The files that the game loads, chapter by chapter in the order of the story. */
export class Chapters {
  private readonly files: readonly ChapterFile[];
  private readonly unpack: (name: string, file: Bytes) => void;
  private defined = 0;
  /** by chapter, how many bytes are there; all of them once the chapter can be used */
  private readonly arrived: number[];

  constructor(files: readonly ChapterFile[], unpack: (name: string, file: Bytes) => void) {
    this.files = files;
    this.unpack = unpack;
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
    await untilItWorks(async () => this.files[chapter]?.loadClips());
    this.defined++;
  }

  /** Where the server lacks a pack, the game goes on without the chapter's pictures and sounds. */
  private async fetch(chapter: number): Promise<void> {
    const { address, size } = this.files[chapter] as ChapterFile;
    try {
      const pack = await untilItWorks(() => this.fetchPack(chapter));
      for (const [name, file] of filesIn(pack)) this.unpack(name, file);
    } catch (error) {
      console.error('could not be loaded:', address, error);
    }
    this.arrived[chapter] = size;
  }

  private async fetchPack(chapter: number): Promise<Bytes> {
    const { address, size } = this.files[chapter] as ChapterFile;
    const response = await fetch(address);
    if (!response.ok || !response.body) throw new Refusal(response.status);
    const pack = new Uint8Array(size);
    let bytes = 0;
    const reader = response.body.getReader();
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      if (bytes + part.value.length > size) break;
      pack.set(part.value, bytes);
      bytes += part.value.length;
      this.arrived[chapter] = Math.min(bytes, size - 1);
    }
    if (bytes < size) throw new Refusal(response.status);
    return pack;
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
