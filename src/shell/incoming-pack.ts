import type { Pack } from 'virtual:assets';
import type { Watchdog } from './clock.ts';

/** A file's contents. */
export type Bytes = Uint8Array<ArrayBuffer>;

/** A browser remembers a failed script by its URL, and lets a request wait behind one that was never answered: each has its own. */
export const addressOf = (url: string, earlierRequests: number): string =>
  earlierRequests > 0 ? `${url}?${earlierRequests}` : url;

/** Where in its file an answer begins. An encoded part can't be told from the rest. */
function startOf({ status, headers }: Response): number {
  if (status !== 206) return 0;
  const range = /^bytes (\d+)-/.exec(headers.get('content-range') ?? '');
  return range && !headers.has('content-encoding') ? Number(range[1]) : Number.POSITIVE_INFINITY;
}

/**
 * A pack on its way: the length of its list (four bytes), the list of names and sizes, then the files. When the connection
 * breaks, what has come is kept, and the next request is for the rest.
 */
export class IncomingPack {
  readonly url: string;
  readonly size: number;
  /** how much is there, from its beginning */
  loaded = 0;
  private readonly bytes: Bytes;
  private list: [name: string, size: number][] | undefined;
  /** where the next file begins */
  private offset = 4;
  private requests = 0;
  private asksForRest = true;

  constructor({ url, size }: Pack) {
    this.url = url;
    this.size = size;
    this.bytes = new Uint8Array(size);
  }

  get isComplete(): boolean {
    return this.loaded === this.size;
  }

  /**
   * Asks once for what is missing, and fails if nothing of it comes. Files are handed over one by one, so that pictures are
   * decoded while the rest is still on its way.
   */
  async fetch(watchdog: Watchdog, handleFileLoad: (name: string, file: Bytes) => void): Promise<void> {
    const { url, loaded } = this;
    const headers: HeadersInit = this.asksForRest && loaded > 0 ? { range: `bytes=${loaded}-` } : {};
    const response = await fetch(addressOf(url, this.requests++), { signal: watchdog.signal, headers });
    let position = startOf(response);
    const isOfUse = response.ok && position <= loaded;
    // where the rest can't be had, the whole file is asked for next
    this.asksForRest = isOfUse || !('range' in headers);
    if (!isOfUse || !response.body) throw new Error(`${url}: status ${response.status}`);
    try {
      const reader = response.body.getReader();
      for (let chunk = await reader.read(); !chunk.done; chunk = await reader.read()) {
        watchdog.feed();
        this.add(chunk.value, position);
        position += chunk.value.length;
        for (const [name, file] of this.takeFiles()) handleFileLoad(name, file);
      }
    } catch (error) {
      if (this.loaded === loaded) throw error;
    }
    if (this.loaded === loaded) throw new Error(`${url}: nothing new`);
  }

  private add(chunk: Uint8Array, position: number): void {
    const end = position + chunk.length;
    // a pack is far too short for a list whose length begins with anything but 0: this is a web page in its place
    if (end > this.size || (position === 0 && chunk[0] !== 0)) throw new Error(`${this.url}: another file`);
    this.bytes.set(chunk, position);
    this.loaded = Math.max(this.loaded, end);
  }

  /** The files that have become complete since the last call. */
  private *takeFiles(): Generator<[name: string, file: Bytes]> {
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
