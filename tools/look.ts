/**
 * Shows a clip as a contact sheet: npm run look -- CLIP FRAMES… [--boxes] [--scale 2] [--on '#cde']
 * A frame is a number (ticks since the clip came on), a label, or a label and ticks after it (ball+40).
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { createCanvas } from '@napi-rs/canvas';
import { shownBox } from '../src/stage/bounds.ts';
import { buildSymbol, Clip } from '../src/stage/clip.ts';
import { centred, Lettering } from '../src/stage/lettering.ts';
import { Box, type Matrix, multiply } from '../src/stage/pose.ts';
import { Stage } from '../src/stage/stage.ts';
import type { Thing } from '../src/stage/thing.ts';
import { importArt, loadPictures, picturesIn, useNodeCanvas } from './offscreen.ts';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    boxes: { type: 'boolean', default: false },
    scale: { type: 'string', default: '0' },
    on: { type: 'string', default: '#d9e8e3' },
    out: { type: 'string' },
  },
});
const [name, ...moments] = positionals;
if (!name) {
  console.error("usage: npm run look -- CLIP FRAMES… [--boxes] [--scale 2] [--on '#cde'] [--out FILE.png]");
  process.exit(2);
}

/** Answers whatever a frame script asks of the game, and does nothing. */
const nobody: object = new Proxy(() => nobody, {
  get: (_, key) => (key === Symbol.toPrimitive ? () => 0 : nobody),
  set: () => true,
});

useNodeCanvas();
await importArt();
const picture = await loadPictures(picturesIn(name));

/** The stage at a moment, with nothing on it but the clip. */
function stageAt(moment: string): { stage: Stage; thing: Thing } {
  const stage = new Stage(picture, nobody);
  const thing = buildSymbol(stage.world, name as string);
  stage.root.add(thing);
  stage.tick();
  const [place = '', ticks = '0'] = moment.split('+');
  const frame = /^\d+$/.test(place) ? Number(place) : undefined;
  const runs = thing instanceof Clip && thing.playing;
  let left = Number(ticks);
  if (frame !== undefined && runs) left += frame;
  else if (thing instanceof Clip && place !== '') {
    if (frame === undefined && !(place in thing.symbol.labels)) throw new Error(`clip ${name} has no label ${place}`);
    thing.goTo(frame ?? place);
  }
  for (; left > 0; left--) stage.tick();
  return { stage, thing };
}

const cells = (moments.length > 0 ? moments : ['0']).map((moment) => ({ moment, ...stageAt(moment) }));
const box = new Box();
for (const { thing } of cells) {
  const { left, top, right, bottom, empty } = shownBox(thing, thing.pose.matrix);
  if (!empty) box.add({ x: left, y: top }).add({ x: right, y: bottom });
}
if (box.empty) box.add({ x: -20, y: -20 }).add({ x: 20, y: 20 });
const margin = 6;
const header = 18;
const columns = Math.min(cells.length, Math.max(1, Math.round(Math.sqrt((cells.length * 1.6 * box.height) / box.width))));
const wanted =
  Number(values.scale) ||
  Math.min(3, 1500 / columns / (box.width + 1), 1100 / Math.ceil(cells.length / columns) / (box.height + 1));
const width = Math.ceil(box.width * wanted) + 2 * margin;
const height = Math.ceil(box.height * wanted) + 2 * margin + header;
const sheet = createCanvas(width * columns, height * Math.ceil(cells.length / columns));
const sheetContext = sheet.getContext('2d');

function outlineChildren(context: CanvasRenderingContext2D, thing: Thing, matrix: Matrix): void {
  if (!(thing instanceof Clip)) return;
  for (const { thing: child, pose } of thing.onShow) {
    const { left, top, width: wide, height: high, empty } = shownBox(child, multiply(matrix, pose.matrix));
    if (empty) continue;
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.strokeStyle = '#d0006f';
    context.strokeRect(left, top, wide, high);
    context.fillStyle = '#60003a';
    const label = child.instanceName || (child instanceof Clip ? child.symbol.name : ((child as { id?: string }).id ?? ''));
    context.font = '10px sans-serif';
    context.fillText(label, left + 2, top + 10);
  }
}

cells.forEach(({ moment, stage, thing }, index) => {
  const cell = createCanvas(width, height);
  const context = cell.getContext('2d') as unknown as CanvasRenderingContext2D;
  const matrix: Matrix = [wanted, 0, 0, wanted, margin - box.left * wanted, margin + header - box.top * wanted];
  stage.draw(context, matrix);
  if (values.boxes) outlineChildren(context, thing, multiply(matrix, thing.pose.matrix));
  const title = new Lettering(stage.world, {
    size: 13,
    colour: '#333344',
    lines: centred(moment, width / 2, header / 2, 13, 14),
  });
  title.draw({ context, tint: undefined }, 1, 0, 0, 1, 0, 0, 1);
  const x = (index % columns) * width;
  const y = Math.floor(index / columns) * height;
  sheetContext.fillStyle = values.on;
  sheetContext.fillRect(x + 1, y + 1, width - 2, height - 2);
  sheetContext.drawImage(cell, x, y);
});
const out = values.out ?? join('.cache', 'look', `${name}.png`);
mkdirSync(join(out, '..'), { recursive: true });
writeFileSync(out, sheet.toBuffer('image/png'));
console.log(`${out}  ${sheet.width} × ${sheet.height}, ${wanted.toFixed(2)} pixels a unit`);
