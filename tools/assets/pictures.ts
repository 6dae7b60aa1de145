/** Picture sources and the bitmaps made of them. */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { basename, join } from 'node:path';
import sharp from 'sharp';
import { type PictureId, pictureSizes } from '../../src/library/pictures.ts';

const sourceFolder = 'pictures';
const bitmapFolder = '.cache/pictures';

/** Every drawn picture's source by its id. */
export function pictureSources(): Map<PictureId, string> {
  const sources = new Map<PictureId, string>();
  for (const path of readdirSync(sourceFolder, { recursive: true, encoding: 'utf8' })) {
    if (!path.endsWith('.svg')) continue;
    const id = basename(path, '.svg') as PictureId;
    if (!(id in pictureSizes)) throw new Error(`pictures/${path}: no picture has the id ${id}`);
    const other = sources.get(id);
    if (other) throw new Error(`picture ${id} is drawn twice: ${other} and pictures/${path}`);
    sources.set(id, join(sourceFolder, path));
  }
  return sources;
}

/** How a bitmap is made: this file and the library that draws. When one of them changes, so do all bitmaps. */
const recipe = readFileSync(new URL(import.meta.url), 'utf8') + JSON.stringify(sharp.versions);

/** The file with a source's bitmap. Its name tells what it was made of: it is drawn once, and never out of date. */
export async function pictureFile(source: string, wide: number, high: number): Promise<string> {
  const svg = readFileSync(source);
  const [width, height] = [wide, high].map((side) => Math.max(1, Math.round(side))) as [number, number];
  const madeOf = createHash('sha256').update(recipe).update(svg).update(`${width}x${height}`).digest('hex').slice(0, 16);
  const file = join(bitmapFolder, `${basename(source, '.svg')}-${madeOf}.png`);
  if (existsSync(file)) {
    const now = new Date();
    utimesSync(file, now, now);
    return file;
  }
  const [, boxWidth] = /viewBox="[-\d.]+ [-\d.]+ ([\d.]+)/.exec(svg.toString()) ?? [];
  const density = Math.min(2400, Math.max(1, (72 * width) / (Number(boxWidth) || width)));
  mkdirSync(bitmapFolder, { recursive: true });
  const part = `${file}.${process.pid}`;
  await sharp(svg, { density, unlimited: true })
    .resize(width, height, { fit: 'fill' })
    .png({ compressionLevel: 8, effort: 7 })
    .toFile(part);
  renameSync(part, file);
  return file;
}

/** Removes what nobody has used for a week. */
export function clearOut(folder = bitmapFolder): void {
  const lastWeek = Date.now() - 7 * 24 * 3600 * 1000;
  for (const file of readdirSync(folder)) {
    const path = join(folder, file);
    if ((statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? Infinity) < lastWeek) rmSync(path, { force: true });
  }
}
