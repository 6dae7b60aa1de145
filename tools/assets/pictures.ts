/** Picture sources and the bitmaps made of them. */
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { basename, join } from 'node:path';
import sharp from 'sharp';
import { type PictureId, pictureSizes } from '../../src/library/pictures.ts';

const sourceFolder = 'pictures';
const bitmapFolder = '.cache/pictures';
const sizeTable = 'src/library/pictures.ts';

type Size = readonly [width: number, height: number];

/** The four numbers of the root element's viewBox; undefined without one. */
function viewBoxOf(svg: string): number[] | undefined {
  const root = /<svg\b[^>]*>/.exec(svg.replace(/<!--.*?-->/gs, ''))?.[0] ?? '';
  return /\sviewBox\s*=\s*["']([^"']*)/
    .exec(root)?.[1]
    ?.trim()
    .split(/[\s,]+/)
    .map(Number);
}

/** Clips place a picture by its size in the table: a drawing with another viewBox would be stretched or shifted. */
function checkViewBox(file: string, id: string, [width, height]: Size): void {
  const viewBox = viewBoxOf(readFileSync(file, 'utf8'))?.join(' ');
  const has = `${file} has ${viewBox ? `viewBox="${viewBox}"` : 'no viewBox'}`;
  const expected = `0 0 ${width} ${height}`;
  if (viewBox !== expected) throw new Error(`${has}, but should have viewBox="${expected}", the size of ${id} in ${sizeTable}`);
}

/** The path of every drawn picture's SVG by its id. Throws for an SVG that doesn't agree with the table of sizes. */
export function pictureSources(
  folder = sourceFolder,
  sizes: Readonly<Record<string, Size>> = pictureSizes,
): Map<PictureId, string> {
  const sources = new Map<PictureId, string>();
  for (const path of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    if (!path.endsWith('.svg')) continue;
    const file = join(folder, path);
    const id = basename(path, '.svg') as PictureId;
    if (!Object.hasOwn(sizes, id))
      throw new Error(`${file}: no picture has the id ${id}. Rename the file, or add the id to ${sizeTable}`);
    const other = sources.get(id);
    if (other) throw new Error(`picture ${id} is drawn twice: ${other} and ${file}`);
    checkViewBox(file, id, sizes[id] as Size);
    sources.set(id, file);
  }
  return sources;
}

/** A picture of so many pixels has wide gradients, in which a stronger compression would show as bands. */
const widePixels = 900_000;

/** Part of every cache key: this file and sharp's versions. When one of them changes, all bitmaps are rendered again. */
const rendererVersion = readFileSync(new URL(import.meta.url), 'utf8') + JSON.stringify(sharp.versions);

/** The path of an SVG's bitmap. The name holds a cache key, so it is rendered once and never out of date. */
export async function pictureFile(source: string, exactWidth: number, exactHeight: number): Promise<string> {
  const svg = readFileSync(source);
  const [width, height] = [exactWidth, exactHeight].map((side) => Math.max(1, Math.round(side))) as [number, number];
  const cacheKey = createHash('sha256')
    .update(rendererVersion)
    .update(svg)
    .update(`${width}x${height}`)
    .digest('hex')
    .slice(0, 16);
  const file = join(bitmapFolder, `${basename(source, '.svg')}-${cacheKey}.webp`);
  if (existsSync(file)) {
    const now = new Date();
    utimesSync(file, now, now);
    return file;
  }
  const boxWidth = viewBoxOf(svg.toString())?.[2];
  const density = Math.min(2400, Math.max(1, (72 * width) / (boxWidth || width)));
  mkdirSync(bitmapFolder, { recursive: true });
  const temporary = `${file}.${process.pid}`;
  await sharp(svg, { density, unlimited: true })
    .resize(width, height, { fit: 'fill' })
    .webp({ quality: width * height > widePixels ? 92 : 85, smartSubsample: true, effort: 5 })
    .toFile(temporary);
  renameSync(temporary, file);
  return file;
}

/** Removes cached files that haven't been used for a week. */
export function clearOut(folder = bitmapFolder): void {
  const lastWeek = Date.now() - 7 * 24 * 3600 * 1000;
  for (const file of readdirSync(folder)) {
    const path = join(folder, file);
    if ((statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? Infinity) < lastWeek) rmSync(path, { force: true });
  }
}
