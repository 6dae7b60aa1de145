import { decodeSurely } from './decode-surely.ts';
import type { Bytes } from './incoming-pack.ts';

/** How many pictures are decoded in parallel: starting all at once would block the page. */
const maxDecoders = 8;

/** In bytes: once this much is decoded, nothing of it is for what comes next. */
const maxAhead = 70e6;

/** In bytes: a picture that is being decoded may turn out to be as large as a backdrop. */
const largest = 6.4e6;

const bytesOf = ({ width, height }: ImageBitmap) => 4 * width * height;

/**
 * The pictures by their ids. Decoded, they take many times the memory of their files, so only the ones wanted now are
 * decoded, each before it is first drawn.
 */
export class Pictures {
  private readonly files = new Map<string, Bytes>();
  private readonly images = new Map<string, CanvasImageSource>();
  private shown: ReadonlySet<string> = new Set();
  private ahead: ReadonlySet<string> = new Set();
  /** the wanted pictures whose files are loaded, but not yet decoded */
  private readonly pending = new Set<string>();
  /** those of them that are being decoded */
  private readonly begun = new Set<string>();
  private decodedBytes = 0;

  add(id: string, file: Bytes): void {
    if (this.files.has(id)) return;
    this.files.set(id, file);
    if (this.shown.has(id) || this.ahead.has(id)) this.request(id);
  }

  /** Decodes what is shown and, as far as memory allows, what comes next, as soon as the files are there. Frees all others. */
  want(shown: ReadonlySet<string>, ahead: ReadonlySet<string> = new Set()): void {
    this.shown = shown;
    this.ahead = ahead;
    for (const id of this.images.keys()) if (!shown.has(id) && !ahead.has(id)) this.free(id);
    for (const id of this.pending) if (!this.begun.has(id)) this.pending.delete(id);
    for (const id of [...shown, ...ahead]) {
      if (this.files.has(id) && !(this.images.get(id) instanceof ImageBitmap)) this.request(id);
    }
  }

  /** The system has emptied what was decoded. */
  decodeAnew(): void {
    for (const id of this.images.keys()) this.free(id);
    this.want(this.shown, this.ahead);
  }

  /** Pictures from other sites stay. */
  private free(id: string): void {
    const image = this.images.get(id);
    if (!(image instanceof ImageBitmap)) return;
    this.decodedBytes -= bytesOf(image);
    image.close();
    this.images.delete(id);
  }

  private request(id: string): void {
    this.pending.add(id);
    if (this.begun.size < maxDecoders) void this.decode();
  }

  /** What is shown comes first, however long what comes next has been waiting. */
  private next(): string | undefined {
    const isWaiting = (id: string) => this.pending.has(id) && !this.begun.has(id);
    const shown = [...this.shown].find(isWaiting);
    if (shown || this.decodedBytes + this.begun.size * largest < maxAhead) return shown ?? [...this.ahead].find(isWaiting);
    return undefined;
  }

  private async decode(): Promise<void> {
    for (let id = this.next(); id !== undefined; id = this.next()) {
      this.begun.add(id);
      try {
        const image = await decodeSurely(() => createImageBitmap(new Blob([this.files.get(id) as Bytes])));
        this.images.set(id, image);
        this.decodedBytes += bytesOf(image);
        if (this.shown.has(id)) this.makeRoom();
      } catch (error) {
        // drawn as nothing
        this.files.delete(id);
        console.error(`picture ${id}:`, error);
      }
      this.pending.delete(id);
      this.begun.delete(id);
    }
  }

  /** What is shown needs the room: frees pictures that were decoded ahead, as far as there are too many. */
  private makeRoom(): void {
    for (const id of this.images.keys()) {
      if (this.decodedBytes <= maxAhead) return;
      if (!this.shown.has(id)) this.free(id);
    }
  }

  /** How many of these are decoded, 0 to 1, as far as their files are there. */
  ready(ids: readonly string[]): number {
    return this.pending.size === 0 ? 1 : 1 - ids.filter((id) => this.pending.has(id)).length / ids.length;
  }

  get isDecoding(): boolean {
    return this.begun.size > 0;
  }

  /** A picture from another site, with its URL as id. It can be drawn, but its pixels can't be read: no hit tests. */
  async addFromUrl(url: string): Promise<{ id: string; width: number; height: number }> {
    const image = new Image();
    image.referrerPolicy = 'no-referrer';
    image.src = url;
    await image.decode();
    this.images.set(url, image);
    return { id: url, width: image.naturalWidth, height: image.naturalHeight };
  }

  readonly get = (id: string): CanvasImageSource | undefined => this.images.get(id);
}
