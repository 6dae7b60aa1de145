/** The app's icon and splash picture, made of the page's own icon and loading picture. */
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { iconBackground, resources } from './project.ts';

/** pixels per density-independent pixel (dp) */
const densities = { mdpi: 1, hdpi: 1.5, xhdpi: 2, xxhdpi: 3, xxxhdpi: 4 };

/** The side of the square on which a picture is put together, in pixels. */
const side = 1536;

/** A drawing without one of its elements, as large as fits a circle in the middle of a clear square. */
async function inCircle(source: string, hiddenId: string, shareOfSide: number): Promise<Buffer> {
  const drawn = await sharp(source, { svg: { stylesheet: `#${hiddenId} { display: none }` } })
    .resize(side)
    .toBuffer();
  const trimmed = await sharp(drawn).trim().toBuffer();
  const { data: alpha, info } = await sharp(trimmed).extractChannel('alpha').raw().toBuffer({ resolveWithObject: true });
  const fromMiddle = (pixel: number) => Math.hypot((pixel % info.width) - info.width / 2, pixel / info.width - info.height / 2);
  const radius = alpha.reduce((farthest, opacity, pixel) => (opacity > 0 ? Math.max(farthest, fromMiddle(pixel)) : farthest), 0);
  const input = await sharp(trimmed)
    .resize(Math.round((info.width * side * shareOfSide) / (2 * radius)))
    .toBuffer();
  return sharp({ create: { width: side, height: side, channels: 4, background: '#0000' } })
    .composite([{ input }])
    .png()
    .toBuffer();
}

const face = (shareOfSide: number) => inCircle('src/shell/look/icon.svg', 'backdrop', shareOfSide);

/** Before Android 8 an icon brings its own shape. */
async function legacyIcon(cornerRadius: string, shareOfSide: number): Promise<Buffer> {
  const shape = `<rect x="4%" y="4%" width="92%" height="92%" rx="${cornerRadius}" fill="${iconBackground}"/>`;
  return sharp(Buffer.from(`<svg width="${side}" height="${side}">${shape}</svg>`))
    .composite([{ input: await face(shareOfSide) }])
    .toBuffer();
}

/** Writes a picture that is so many dp wide, once for each density. */
async function write(type: 'mipmap' | 'drawable', name: string, dp: number, picture: Buffer): Promise<void> {
  for (const [density, scale] of Object.entries(densities)) {
    const file = `${resources}/${type}-${density}/${name}.png`;
    mkdirSync(dirname(file), { recursive: true });
    await sharp(picture)
      .resize(dp * scale)
      .toFile(file);
  }
}

export async function drawPictures(): Promise<void> {
  // the blank project's own pictures
  for (const path of readdirSync(resources, { recursive: true, encoding: 'utf8' })) {
    if (/^drawable.*(splash\.png|ic_launcher_\w+\.xml)$/.test(path)) rmSync(join(resources, path));
  }
  await write('mipmap', 'ic_launcher', 48, await legacyIcon('20%', 0.9));
  await write('mipmap', 'ic_launcher_round', 48, await legacyIcon('46%', 0.86));
  // the system cuts these two to shapes of its own, and spares only a circle in the middle: 66 of 108 dp, 192 of 288
  await write('mipmap', 'ic_launcher_foreground', 108, await face(66 / 108));
  await write('drawable', 'splash', 288, await inCircle('src/shell/look/loading.svg', 'bunting', 190 / 288));
}
