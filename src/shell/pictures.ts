import type { Bytes } from './chapters.ts';

/** How many pictures are decoded in parallel: starting all at once would block the page. */
const maxDecoders = 8;

/**
 * The pictures by their ids. Decoded, they take many times the memory of their files, so only the ones wanted now are
 * decoded, each before it is first drawn.
 */
export class Pictures {
  private readonly files = new Map<string, Bytes>();
  private readonly images = new Map<string, CanvasImageSource>();
  private wanted: ReadonlySet<string> = new Set();
  /** the wanted pictures whose files are loaded but not yet decoded */
  private readonly pending = new Set<string>();
  private readonly queue: string[] = [];
  private decoders = 0;

  add(id: string, file: Bytes): void {
    this.files.set(id, file);
    if (this.wanted.has(id)) this.enqueue(id);
  }

  /** Decodes these, as soon as their files are there, and frees the memory of all others. */
  want(ids: ReadonlySet<string>): void {
    this.wanted = ids;
    for (const [id, image] of this.images) {
      if (ids.has(id) || !(image instanceof ImageBitmap)) continue;
      image.close();
      this.images.delete(id);
    }
    for (const id of ids) if (this.files.has(id) && !(this.images.get(id) instanceof ImageBitmap)) this.enqueue(id);
  }

  private enqueue(id: string): void {
    if (this.pending.has(id)) return;
    this.pending.add(id);
    this.queue.push(id);
    if (this.decoders < maxDecoders) void this.decode();
  }

  private async decode(): Promise<void> {
    this.decoders++;
    for (let id = this.queue.shift(); id !== undefined; id = this.queue.shift()) {
      try {
        const file = new Blob([this.files.get(id) as Bytes]);
        if (this.wanted.has(id)) this.images.set(id, await createImageBitmap(file));
      } catch (error) {
        // drawn as nothing
        this.files.delete(id);
        console.error(`picture ${id}:`, error);
      }
      this.pending.delete(id);
    }
    this.decoders--;
  }

  /** How many of these are decoded, 0 to 1, as far as their files are there. */
  ready(ids: readonly string[]): number {
    return this.pending.size === 0 ? 1 : 1 - ids.filter((id) => this.pending.has(id)).length / ids.length;
  }

  get isDecoding(): boolean {
    return this.pending.size > 0;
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
