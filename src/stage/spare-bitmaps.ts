/** Frames after which an unused bitmap is dropped. */
const patience = 24;

/** How many frames have been drawn. */
export let frame = 0;
const stores: { dropUnused(since: number): void }[] = [];

/** Bitmaps that make drawing faster and can be made again. Each is kept as long as it goes on being drawn. */
export class SpareBitmaps<Key, Value extends { canvas?: HTMLCanvasElement }> {
  private readonly entries = new Map<Key, { value: Value; used: number }>();

  constructor() {
    stores.push(this);
  }

  get(key: Key): Value | undefined {
    const entry = this.entries.get(key);
    if (entry) entry.used = frame;
    return entry?.value;
  }

  set(key: Key, value: Value): void {
    this.drop(key);
    this.entries.set(key, { value, used: frame });
  }

  /** Drops those that haven't been used since a frame. */
  dropUnused(since: number): void {
    for (const [key, { used }] of this.entries) if (used < since) this.drop(key);
  }

  private drop(key: Key): void {
    const { canvas } = this.entries.get(key)?.value ?? {};
    // WebKit would keep its memory until the garbage is collected
    if (canvas) canvas.width = canvas.height = 0;
    this.entries.delete(key);
  }
}

/** To be called with each frame that is drawn. */
export function countFrame(): void {
  frame++;
  if (frame % patience === 0) for (const store of stores) store.dropUnused(frame - patience);
}

export function forgetBitmaps(): void {
  for (const store of stores) store.dropUnused(Number.POSITIVE_INFINITY);
}
