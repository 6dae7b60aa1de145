/** Picture sources and the bitmaps made of them. */
import { mkdirSync, readdirSync, readFileSync, renameSync, statSync } from 'node:fs';
import { basename, dirname, join } from 'node:path';
import sharp from 'sharp';
import { type PictureId, pictureSizes } from '../../src/library/pictures.ts';

const sourceFolder = 'pictures';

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

const changed = (path: string) => statSync(path, { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** Makes the bitmap of a source, unless it is newer than its source. */
export async function makePicture(source: string, target: string, width: number, height: number): Promise<void> {
  if (changed(target) > changed(source)) return;
  mkdirSync(dirname(target), { recursive: true });
  const svg = readFileSync(source);
  const [, , boxWidth = '0'] = /viewBox="([-\d.]+) ([-\d.]+) ([\d.]+)/.exec(svg.toString())?.slice(1) ?? [];
  const density = Math.min(2400, Math.max(1, (72 * width) / (Number(boxWidth) || width)));
  await sharp(svg, { density, unlimited: true })
    .resize(Math.max(1, Math.round(width)), Math.max(1, Math.round(height)), { fit: 'fill' })
    .png({ compressionLevel: 8, effort: 4 })
    .toFile(`${target}.part`);
  renameSync(`${target}.part`, target);
}
