/**
 * Shows clips as a contact sheet: npm run look -- CLIP FRAMES… [CLIP FRAMES…] [--boxes] [--scale 2] [--on '#cde'] [--out FILE.png]
 * A frame is a number (ticks since the clip came on), a label, or a label and ticks after it (ball+40). A clip that waits on its
 * first frame is sent to others past the scripts in between: the storyboard shows it as it plays.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { parseArgs } from 'node:util';
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { Clip } from '../src/stage/clip.ts';
import { pictureSize } from '../src/stage/picture.ts';
import type { Stage } from '../src/stage/stage.ts';
import { clipNames, clipSymbol } from '../src/stage/symbols.ts';
import type { Thing } from '../src/stage/thing.ts';
import { Box, type Matrix, multiply } from '../src/stage/transform.ts';
import { importArt, loadPictures, picturesIn, putOnStage, useNodeCanvas } from './offscreen.ts';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    boxes: { type: 'boolean', default: false },
    scale: { type: 'string', default: '0' },
    on: { type: 'string', default: '#d9e8e3' },
    out: { type: 'string' },
  },
});

const margin = 6;
const header = 18;
const sheetWidth = 1500;
const sheetHeight = 1100;

/**
 * Its return type `never` tells the compiler that nothing after a call runs, so `subjects` needs
 * no return or throw after its error branches.
 */
function exitWith(message: string): never {
  console.error(message);
  process.exit(2);
}

/** The names most like one that doesn't exist, by the letter pairs (bigrams) that they share. */
function similar(wrong: string, names: readonly string[]): string {
  // The last letter has no successor and stands as a pair of its own: "ball" gives ba, al, ll and
  // l. As the result is a set, a repeated pair counts once.
  const pairs = (name: string) =>
    new Set(Array.from(name.toLowerCase(), (letter, at) => letter + (name[at + 1] ?? '').toLowerCase()));
  const wanted = pairs(wrong);
  const similarity = (name: string) => {
    const own = pairs(name);
    // Shared pairs over the sum of both sizes, so equal names reach 0.5 and long names gain
    // nothing by their length alone. "ball" and "bell" share ll and l: 2 / (4 + 4) = 0.25. Only
    // the order of the scores matters.
    return [...own].filter((pair) => wanted.has(pair)).length / (own.size + wanted.size);
  };
  const best = names.map((name) => ({ name, score: similarity(name) })).sort((one, other) => other.score - one.score);
  return best
    .slice(0, 6)
    .map(({ name }) => name)
    .join(', ');
}

interface Subject {
  name: string;
  moments: string[];
}

/** What is to be shown of each clip. A word that is no moment of the clip before it names the next clip. */
function subjects(words: readonly string[]): Subject[] {
  const found: Subject[] = [];
  for (const word of words) {
    const latest = found.at(-1);
    const labels = Object.keys((latest && clipSymbol(latest.name)?.labels) ?? {});
    // Only the part before the plus sign decides what a word is: "ball+40" is looked up as "ball",
    // but kept whole for `stageAt` to split again.
    const [place = ''] = word.split('+');
    // This test comes before the search for a clip, so a label of the latest clip wins over a clip
    // of the same name. Digits count as a moment only once a clip has been named.
    if (latest && (/^\d+$/.test(place) || labels.includes(place))) latest.moments.push(word);
    else if (clipSymbol(word) || pictureSize(word)) found.push({ name: word, moments: [] });
    else if (latest && labels.length > 0)
      exitWith(`${latest.name} has no label ${word}, only ${labels.join(', ')}; nor is there a clip of that name.`);
    else exitWith(`There is no clip or picture named ${word}. Similar: ${similar(word, clipNames())}`);
  }
  return found;
}

/** The stage at a moment, with nothing on it but the clip. */
function stageAt(name: string, moment: string): { stage: Stage; thing: Thing } {
  const { stage, thing } = putOnStage(name, picture);
  // This tick must come before `playing` is read below, as that decides how the moment is reached.
  stage.tick();
  const [place = '', ticks = '0'] = moment.split('+');
  const frame = /^\d+$/.test(place) ? Number(place) : undefined;
  const runs = thing instanceof Clip && thing.playing;
  let left = Number(ticks);
  // A playing clip reaches a numbered frame by ticking through those before it: "12+5" makes 17
  // further ticks. For a label, or a clip that isn't playing, the code jumps with `goTo` and ticks
  // once, and then only the ticks after the plus sign remain.
  if (frame !== undefined && runs) left += frame;
  else if (thing instanceof Clip) {
    const { length } = thing.symbol;
    if (frame && frame >= length)
      console.error(`${name} waits on its first frame of ${length}. To see it ${frame} ticks later, ask for 0+${frame}.`);
    thing.goTo(frame ?? place);
    stage.tick();
  }
  for (; left > 0; left--) stage.tick();
  return { stage, thing };
}

/**
 * Outlines direct children only, without descending into them. The matrix has to contain the
 * thing's own transform already, as only the child's is multiplied in here.
 */
function outlineChildren(context: CanvasRenderingContext2D, thing: Thing, matrix: Matrix): void {
  if (!(thing instanceof Clip)) return;
  for (const child of thing.onShow) {
    const { left, top, width, height, empty } = child.bounds(multiply(matrix, child.transform.matrix));
    if (empty) continue;
    // The bounds are already in pixels of the cell, so the context goes back to the identity
    // matrix. Otherwise scale and offset would apply twice.
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.strokeStyle = '#d0006f';
    context.strokeRect(left, top, width, height);
    context.fillStyle = '#60003a';
    const label = child.instanceName || (child instanceof Clip ? child.symbol.name : ((child as { id?: string }).id ?? ''));
    context.font = '10px sans-serif';
    context.fillText(label, left + 2, top + 10);
  }
}

/** All moments of one clip, to one scale, under its name. */
function sheetOf({ name, moments }: Subject, maxHeight: number): Canvas {
  // Each moment gets a stage of its own, played from the start, so the order of the moments
  // doesn't matter. Without any moment there is one cell, at 0.
  const cells = (moments.length > 0 ? moments : ['0']).map((moment) => ({ moment, ...stageAt(name, moment) }));
  // One box around the thing at all its moments gives the cells a common origin and scale, so that
  // movement from cell to cell stays visible.
  const box = new Box();
  for (const { thing } of cells) {
    const { left, top, right, bottom, empty } = thing.bounds(thing.transform.matrix);
    if (!empty) box.add({ x: left, y: top }).add({ x: right, y: bottom });
  }
  // If nothing is visible at any moment, a square of 40 by 40 keeps the divisions below
  // meaningful.
  if (box.empty) box.add({ x: -20, y: -20 }).add({ x: 20, y: 20 });
  // Columns over rows should equal this ratio, and columns times rows the number of cells, hence
  // the square root below. Six cells of 100 × 100 with a height of 1100: the ratio is 1.36, the
  // root of 8.18 is 2.86, so 3 columns and 2 rows.
  const aspect = (sheetWidth * box.height) / (maxHeight * box.width);
  const columns = Math.min(cells.length, Math.max(1, Math.round(Math.sqrt(cells.length * aspect))));
  const rows = Math.ceil(cells.length / columns);
  // The default "0" is falsy and means: as large as fits, but at most 3. A scale that is given is
  // taken as it is, even if the sheet then outgrows `sheetWidth` and `maxHeight`.
  const scale = Number(values.scale) || Math.min(3, sheetWidth / columns / (box.width + 1), maxHeight / rows / (box.height + 1));
  const width = Math.ceil(box.width * scale) + 2 * margin;
  const height = Math.ceil(box.height * scale) + 2 * margin + header;
  const sheet = createCanvas(Math.max(400, width * columns), height * rows + header);
  const sheetContext = sheet.getContext('2d');
  sheetContext.font = '13px sans-serif';
  sheetContext.fillStyle = '#d0006f';
  sheetContext.fillText(`${name}  × ${scale.toFixed(2)}`, margin, 13);
  cells.forEach(({ moment, stage, thing }, index) => {
    // A canvas per cell cuts off whatever the stage draws outside it, which would otherwise cover
    // the neighbours.
    const cell = createCanvas(width, height);
    const context = cell.getContext('2d') as unknown as CanvasRenderingContext2D;
    // Moves the box's top left corner to the margin, below the line for the moment's name. With
    // scale 2 and a left edge of -20 the offset is 6 + 40 = 46, and -20 lands on 46 - 40 = 6.
    const matrix: Matrix = [scale, 0, 0, scale, margin - box.left * scale, margin + header - box.top * scale];
    stage.draw(context, matrix);
    if (values.boxes) outlineChildren(context, thing, multiply(matrix, thing.transform.matrix));
    const x = (index % columns) * width;
    const y = Math.floor(index / columns) * height + header;
    sheetContext.fillStyle = values.on;
    sheetContext.fillRect(x + 1, y + 1, width - 2, height - 2);
    sheetContext.drawImage(cell, x, y);
    sheetContext.fillStyle = '#333344';
    sheetContext.fillText(moment, x + margin, y + 14);
  });
  return sheet;
}

useNodeCanvas();
await importArt(undefined, (path, reason) => console.error(`left out ${path}: ${reason}`));
const wanted = subjects(positionals);
if (wanted.length === 0)
  exitWith("usage: npm run look -- CLIP FRAMES… [CLIP FRAMES…] [--boxes] [--scale 2] [--on '#cde'] [--out FILE.png]");
/**
 * `stageAt` reads this constant, so it must be set before the first call of `sheetOf`. The set
 * loads a picture once, even if several clips place it.
 */
const picture = await loadPictures(new Set(wanted.flatMap(({ name }) => [...picturesIn(name)])));
/**
 * The clips share the height equally, whatever their number of moments: three get about 366 pixels
 * each.
 */
const sheets = wanted.map((subject) => sheetOf(subject, sheetHeight / wanted.length));
const whole = createCanvas(
  Math.max(...sheets.map(({ width }) => width)),
  sheets.reduce((sum, { height }) => sum + height, 0),
);
let top = 0;
for (const sheet of sheets) {
  whole.getContext('2d').drawImage(sheet, 0, top);
  top += sheet.height;
}
const out = values.out ?? join('.cache', 'look', `${wanted.map(({ name }) => name).join('+')}.png`);
mkdirSync(dirname(out), { recursive: true });
writeFileSync(out, whole.toBuffer('image/png'));
console.log(`${out}  ${whole.width} × ${whole.height}`);
