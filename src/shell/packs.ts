import type { PackFile } from 'virtual:assets';
import { wait } from './clock.ts';

/** What is done with a file once it is there. */
export type Unpack = (name: string, file: Blob) => Promise<unknown>;

const atOnce = 20;
const attempts = 5;

/** Runs the work on each item, at most 20 at a time; one that fails is named and left out. */
export async function eachAtOnce<Item>(items: readonly Item[], work: (item: Item) => Promise<unknown>): Promise<void> {
  const left = [...items];
  const worker = async () => {
    for (let item = left.shift(); item !== undefined; item = left.shift()) {
      try {
        await work(item);
      } catch (error) {
        console.error('could not be loaded:', item, error);
      }
    }
  };
  await Promise.all(Array.from({ length: atOnce }, worker));
}

/** Fetches a file, telling how many bytes are there; when the line breaks, it tries again. */
async function fetchFile({ address }: PackFile, arrived: (bytes: number) => void): Promise<Blob> {
  for (let attempt = 1; ; attempt++) {
    try {
      const response = await fetch(address);
      if (!response.ok || !response.body) throw new RangeError(`${address}: ${response.status}`);
      const parts: BlobPart[] = [];
      let bytes = 0;
      const reader = response.body.getReader();
      for (let part = await reader.read(); !part.done; part = await reader.read()) {
        parts.push(part.value);
        bytes += part.value.length;
        arrived(bytes);
      }
      return new Blob(parts);
    } catch (error) {
      if (error instanceof RangeError || attempt === attempts) throw error;
      await wait(500 * 2 ** attempt);
    }
  }
}

/** A pack begins with the length of its list (four bytes), the list of names and sizes, then the files themselves. */
async function listOf(pack: Blob): Promise<{ name: string; from: number; to: number }[]> {
  const length = new DataView(await pack.slice(0, 4).arrayBuffer()).getUint32(0);
  const list: [name: string, size: number][] = JSON.parse(await pack.slice(4, 4 + length).text());
  let at = 4 + length;
  return list.map(([name, size]) => {
    at += size;
    return { name, from: at - size, to: at };
  });
}

interface Progress {
  /** 0 to 1 */
  fraction: number;
  state: 'coming' | 'there' | 'missing';
  end: Promise<void>;
}

/** The files that come in packs. A pack that can't be had counts as done, and is asked for again when it is next wanted. */
export class Packs {
  private readonly files: ReadonlyMap<string, PackFile>;
  private readonly unpack: Unpack;
  private readonly progress = new Map<string, Progress>();

  constructor(files: readonly PackFile[], unpack: Unpack) {
    this.files = new Map(files.map((file) => [file.name, file]));
    this.unpack = unpack;
  }

  load(name: string): Promise<void> {
    const known = this.progress.get(name);
    const file = this.files.get(name);
    if (!file || (known && known.state !== 'missing')) return known?.end ?? Promise.resolve();
    const progress: Progress = { fraction: 0, state: 'coming', end: Promise.resolve() };
    progress.end = this.fill(file, progress);
    this.progress.set(name, progress);
    return progress.end;
  }

  private async fill(pack: PackFile, progress: Progress): Promise<void> {
    try {
      const whole = await fetchFile(pack, (bytes) => {
        progress.fraction = (0.8 * bytes) / pack.size;
      });
      const files = await listOf(whole);
      await eachAtOnce(files, async ({ name, from, to }) => {
        await this.unpack(name, whole.slice(from, to));
        progress.fraction += 0.2 / files.length;
      });
      progress.state = 'there';
    } catch (error) {
      console.error('could not be loaded:', pack.address, error);
      progress.state = 'missing';
    }
    progress.fraction = 1;
  }

  /** Nobody has to wait for it any more. */
  isSettled(name: string): boolean {
    return !this.files.has(name) || (this.progress.get(name)?.state ?? 'coming') !== 'coming';
  }

  /** How much of these packs is there, 0 to 1. */
  fraction(names: readonly string[]): number {
    let there = 0;
    let whole = 0;
    for (const name of names) {
      const size = this.files.get(name)?.size ?? 0;
      whole += size;
      there += size * (this.progress.get(name)?.fraction ?? 0);
    }
    return whole > 0 ? there / whole : 1;
  }
}
