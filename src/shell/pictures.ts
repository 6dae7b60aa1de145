import { pictureSizes } from '../library/pictures.ts';
import { standIn } from '../stage/stand-in.ts';
import type { Bytes } from './chapters.ts';

/** So many pictures are decoded side by side: to begin all at once would hold up the page. */
const atOnce = 8;

/**
 * The pictures by their ids. Decoded they take up many times the room of their files, so only those are that are wanted
 * now, and each of them before it is first drawn.
 */
export class Pictures {
  private readonly files = new Map<string, Bytes>();
  private readonly images = new Map<string, CanvasImageSource>();
  private wanted: ReadonlySet<string> = new Set();
  /** what is still to be decoded of the wanted ones, as far as the files are there */
  private readonly coming = new Set<string>();
  private readonly line: string[] = [];
  private busy = 0;

  add(id: string, file: Bytes): void {
    this.files.set(id, file);
    if (this.wanted.has(id)) this.bring(id);
  }

  /** Decodes these, as soon as their files are there, and gives back the room that others take up. */
  want(ids: ReadonlySet<string>): void {
    this.wanted = ids;
    for (const [id, image] of this.images) {
      if (ids.has(id) || !(image instanceof ImageBitmap)) continue;
      image.close();
      this.images.delete(id);
    }
    for (const id of ids) if (this.files.has(id) && !(this.images.get(id) instanceof ImageBitmap)) this.bring(id);
  }

  private bring(id: string): void {
    if (this.coming.has(id)) return;
    this.coming.add(id);
    this.line.push(id);
    if (this.busy < atOnce) void this.decode();
  }

  private async decode(): Promise<void> {
    this.busy++;
    for (let id = this.line.shift(); id !== undefined; id = this.line.shift()) {
      try {
        const file = new Blob([this.files.get(id) as Bytes]);
        if (this.wanted.has(id)) this.images.set(id, await createImageBitmap(file));
      } catch (error) {
        // drawn as nothing
        this.files.delete(id);
        console.error(`picture ${id}:`, error);
      }
      this.coming.delete(id);
    }
    this.busy--;
  }

  /** How many of these are decoded, 0 to 1, as far as their files are there. */
  ready(ids: readonly string[]): number {
    return this.coming.size === 0 ? 1 : 1 - ids.filter((id) => this.coming.has(id)).length / ids.length;
  }

  get areComing(): boolean {
    return this.coming.size > 0;
  }

  /** A picture from another site, under its address. It can be drawn, but its pixels can't be asked for: no hit tests. */
  async addFrom(address: string): Promise<{ id: string; width: number; height: number }> {
    const image = new Image();
    image.referrerPolicy = 'no-referrer';
    image.src = address;
    await image.decode();
    this.images.set(address, image);
    return { id: address, width: image.naturalWidth, height: image.naturalHeight };
  }

  readonly get = (id: string): CanvasImageSource | undefined => {
    const image = this.images.get(id);
    if (image || !import.meta.env.DEV || !(id in pictureSizes)) return image;
    const box = standIn(id, pictureSizes[id as keyof typeof pictureSizes]);
    this.images.set(id, box);
    return box;
  };
}
