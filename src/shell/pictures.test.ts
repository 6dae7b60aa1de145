/*
 * Checks how Pictures decodes, retries and frees images, with the browser's ImageBitmap and
 * createImageBitmap replaced by small fakes. Each test adds files, names the wanted ids with want,
 * polls until decoding has come to rest and then looks at what get returns. The fakes are removed
 * after each test, so each one sets up its own.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Pictures } from './pictures.ts';

afterEach(() => vi.unstubAllGlobals());

test('a broken picture is reported once and drawn as nothing; the others come, also after a page that was left has refused them', async () => {
  class Bitmap {}
  let isLeft = true;
  vi.stubGlobal('document', {
    get hidden() {
      return isLeft;
    },
  });
  vi.stubGlobal('ImageBitmap', Bitmap);
  vi.stubGlobal('createImageBitmap', async ({ size }: Blob) => {
    if (isLeft || size === 0) throw new Error('refused');
    return new Bitmap();
  });
  setTimeout(() => {
    isLeft = false;
  }, 1000);
  const reported = vi.spyOn(console, 'error').mockImplementation(() => {});
  const pictures = new Pictures();
  pictures.add('broken', new Uint8Array(0));
  pictures.add('whole', new Uint8Array(1));
  const ids = ['broken', 'whole'];
  // In the second round neither id is requested: the file that failed has been deleted, and the
  // good one is already an ImageBitmap. So the error isn't reported again.
  for (let screen = 0; screen < 2; screen++) {
    pictures.want(new Set(ids));
    await expect.poll(() => pictures.ready(ids), { timeout: 5000 }).toBe(1);
  }
  expect(ids.map(pictures.get)).toEqual([undefined, expect.any(Bitmap)]);
  expect(reported).toHaveBeenCalledExactlyOnceWith('picture broken:', expect.any(Error));
});

test('what comes next is decoded ahead as far as memory allows, and the rest once it is shown', async () => {
  // 4 × 1000 × 2500 bytes make 10 MB a picture, on which megabytes() relies.
  class Bitmap {
    readonly width = 1000;
    readonly height = 2500;
    close() {}
  }
  vi.stubGlobal('ImageBitmap', Bitmap);
  const decode = vi.fn(async () => new Bitmap());
  vi.stubGlobal('createImageBitmap', decode);
  const pictures = new Pictures();
  const level = Array.from({ length: 30 }, (_, index) => `picture ${index}`);
  for (const id of ['page', ...level]) pictures.add(id, new Uint8Array(1));
  const megabytes = () => 10 * ['page', ...level].filter(pictures.get).length;
  pictures.want(new Set(['page']), new Set(level));
  // Eight decoders start. After the first two pictures, 10 + 7 × 6.4 = 54.8 and 20 + 7 × 6.4 =
  // 64.8 MB are below 70, so two more begin; after the third it is 74.8. That makes ten pictures.
  await expect.poll(() => pictures.isDecoding).toBe(false);
  expect(megabytes()).toBeGreaterThan(50);
  expect(megabytes()).toBeLessThan(150);
  expect(decode, 'nothing in vain').toHaveBeenCalledTimes(megabytes() / 10);
  // what is shown needs the room
  const most = level.slice(10);
  // The page is in neither set and is freed at once; the pictures decoded ahead go one by one as
  // shown ones arrive.
  pictures.want(new Set(most), new Set(level));
  await expect.poll(() => pictures.ready(most)).toBe(1);
  expect(megabytes()).toBe(200);
  pictures.want(new Set(level));
  await expect.poll(() => pictures.ready(level)).toBe(1);
  expect(megabytes()).toBe(300);
});
