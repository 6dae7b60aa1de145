/** What a page holds in memory, as a measurement sees it from outside the game. */
import type { Page } from 'playwright-core';

/** In megabytes. */
export interface Memory {
  /** decoded pictures, and the bitmaps that the game draws itself */
  pictures: number;
  /** decoded sounds */
  sounds: number;
  /** the scripts' own objects */
  heap: number;
}

/**
 * Watches a page from its next load on. The returned function collects the garbage and tells what is left. No function in here may have
 * a name: tsx would mark it, and the page doesn't know the mark.
 */
export async function watchMemory(page: Page): Promise<() => Promise<Memory>> {
  await page.addInitScript(() => {
    const held = { pictures: new Set<WeakRef<ImageBitmap | HTMLCanvasElement>>(), sounds: new Set<WeakRef<AudioBuffer>>() };
    const { createImageBitmap: decodePicture } = window;
    const { createElement } = document;
    const { decodeAudioData } = BaseAudioContext.prototype;
    Object.assign(window, {
      held,
      async createImageBitmap(file: Blob) {
        const bitmap = await decodePicture(file);
        held.pictures.add(new WeakRef(bitmap));
        return bitmap;
      },
    });
    document.createElement = (name: string) => {
      const element = createElement.call(document, name);
      if (element instanceof HTMLCanvasElement) held.pictures.add(new WeakRef(element));
      return element;
    };
    BaseAudioContext.prototype.decodeAudioData = async function (file) {
      const buffer = await decodeAudioData.call(this, file);
      held.sounds.add(new WeakRef(buffer));
      return buffer;
    };
  });
  const devTools = await page.context().newCDPSession(page);
  return async () => {
    await devTools.send('HeapProfiler.collectGarbage');
    const { usedSize } = await devTools.send('Runtime.getHeapUsage');
    const decoded = await page.evaluate(() => {
      const { held } = window as unknown as {
        held: { pictures: Set<WeakRef<ImageBitmap>>; sounds: Set<WeakRef<AudioBuffer>> };
      };
      const pictures = [...held.pictures].flatMap((picture) => picture.deref() ?? []);
      const sounds = [...held.sounds].flatMap((sound) => sound.deref() ?? []);
      return {
        // a closed bitmap has no size
        pictures: pictures.reduce((sum, { width, height }) => sum + (4 * width * height) / 1e6, 0),
        sounds: sounds.reduce((sum, { length, numberOfChannels }) => sum + (4 * length * numberOfChannels) / 1e6, 0),
      };
    });
    return { ...decoded, heap: usedSize / 1e6 };
  };
}
