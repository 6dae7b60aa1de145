import { afterEach, expect, test, vi } from 'vitest';
import { Pictures } from './pictures.ts';

afterEach(() => vi.unstubAllGlobals());

test('a broken picture is reported once and drawn as nothing; the others come all the same', async () => {
  class Bitmap {}
  vi.stubGlobal('ImageBitmap', Bitmap);
  vi.stubGlobal('createImageBitmap', async ({ size }: Blob) => (size > 0 ? new Bitmap() : Promise.reject(new Error('broken'))));
  const reported = vi.spyOn(console, 'error').mockImplementation(() => {});
  const pictures = new Pictures();
  pictures.add('broken', new Uint8Array(0));
  pictures.add('whole', new Uint8Array(1));
  const ids = ['broken', 'whole'];
  for (let screen = 0; screen < 2; screen++) {
    pictures.want(new Set(ids));
    await expect.poll(() => pictures.ready(ids)).toBe(1);
  }
  expect(ids.map(pictures.get)).toEqual([undefined, expect.any(Bitmap)]);
  expect(reported).toHaveBeenCalledExactlyOnceWith('picture broken:', expect.any(Error));
});
