/** One walk through every clip: it stands where it belongs, and whatever it names exists and is what the names tables say. */
import { existsSync } from 'node:fs';
import { posix } from 'node:path';
import { beforeAll, expect, test } from 'vitest';
import type { ClipNames } from '../src/library/names/index.ts';
import { type PictureId, pictureSizes } from '../src/library/pictures.ts';
import type { ClipSymbol } from '../src/stage/clip-symbol.ts';
import { clipSymbol } from '../src/stage/symbols.ts';
import { artFolder as art, clipsByFile, importFile, importsOf, modulesIn } from '../tools/art-files.ts';
import { pictureSources } from '../tools/assets/pictures.ts';
import { picturesIn, useNodeCanvas } from '../tools/offscreen.ts';

const { basename, dirname, join, relative } = posix;

/** Not scenes: every scene may use them. */
const common = ['cast', 'shared'];

const names = 'src/library/names';
const pictureTable = 'src/library/pictures.ts';

const sceneOf = (file: string) => relative(file.startsWith(art) ? art : names, file).split('/')[0] as string;
const tableOf = (artFile: string) => `${join(names, relative(art, dirname(artFile)))}.ts`;
const mayUse = (file: string, other: string) => [sceneOf(file), ...common].includes(sceneOf(other));

/** Every clip, with the file that defines it. */
const clips = new Map<string, { file: string; symbol: ClipSymbol }>();
/** Every names table by its file. */
const tables = new Map<string, ClipNames>();

/** A table bears the name of its folder: `rilouFront` for rilou-front. */
async function readTable(file: string, folder: string): Promise<ClipNames> {
  const name = folder.replace(/-(.)/g, (_, letter: string) => letter.toUpperCase());
  const table = (await importFile(file))[name];
  if (!table) throw new Error(`${file} must export its table as ${name}`);
  return table;
}

beforeAll(async () => {
  useNodeCanvas();
  for (const [file, defined] of await clipsByFile()) {
    for (const name of defined) clips.set(name, { file, symbol: clipSymbol(name) as ClipSymbol });
  }
  for (const file of modulesIn(names)) {
    if (dirname(file) === names || ['index.ts', 'story.ts'].includes(basename(file))) continue;
    tables.set(file, await readTable(file, basename(file, '.ts')));
  }
});

const placedBy = (symbol: ClipSymbol) =>
  new Set(symbol.instances.flatMap(({ source }) => ('symbol' in source ? source.symbol : [])));

test('each folder of the art has one table, which lists its clips and no others', () => {
  const faults: string[] = [];
  for (const [name, { file }] of clips) {
    const where = `clip ${name} is defined in ${file}`;
    if (dirname(tableOf(file)) === names) faults.push(`${where}: move that file into a folder of ${dirname(file)}/`);
    else if (!tables.get(tableOf(file))?.[name]) faults.push(`${where}: add it to ${tableOf(file)}`);
  }
  for (const [table, rows] of tables) {
    const folder = join(art, relative(names, table).replace(/\.ts$/, '/'));
    if (Object.keys(rows).length === 0) faults.push(`${table} lists nothing: remove it`);
    for (const name of Object.keys(rows)) {
      const file = clips.get(name)?.file;
      if (!file) faults.push(`clip ${name} is listed in ${table}: define it in ${folder}`);
      else if (tableOf(file) !== table) faults.push(`clip ${name} is defined in ${file}: take it out of ${table}`);
    }
  }
  expect(faults).toEqual([]);
});

test('tables are sorted, and joined by their scene', async () => {
  const { compare } = new Intl.Collator('en', { numeric: true });
  const faults: string[] = [];
  for (const [table, rows] of tables) {
    const listed = Object.keys(rows);
    const sorted = [...listed].sort(compare);
    const first = sorted.findIndex((name, row) => name !== listed[row]);
    if (first >= 0) faults.push(`${table} is not sorted: ${sorted[first]} comes before ${listed[first]}`);
    const index = join(names, sceneOf(table), 'index.ts');
    const joined = existsSync(index) ? await readTable(index, sceneOf(table)) : {};
    if (listed.some((name) => !(name in joined))) faults.push(`add the table of ${table} to ${index}`);
  }
  expect(faults).toEqual([]);
});

test('no scene uses another, and the cast and the shared clips use none', () => {
  const faults: string[] = [];
  const advice = `move what both need to ${common.map((folder) => `${art}/${folder}/`).join(' or ')}`;
  for (const file of modulesIn(art)) {
    for (const other of importsOf(file)) {
      if (!other.startsWith(art)) {
        if (other !== 'src/library/index.ts') faults.push(`${file} imports ${other}: take it from src/library/index.ts`);
      } else if (!mayUse(file, other)) faults.push(`${file} imports ${other}: ${advice}`);
    }
  }
  for (const [name, { file, symbol }] of clips) {
    for (const placed of placedBy(symbol)) {
      const other = clips.get(placed)?.file;
      if (other && !mayUse(file, other)) faults.push(`clip ${name} in ${file} places ${placed} of ${other}: ${advice}`);
    }
  }
  expect(faults).toEqual([]);
});

test('every clip places only what exists, on every frame', () => {
  const faults: string[] = [];
  for (const [name, { file, symbol }] of clips) {
    for (const placed of placedBy(symbol)) {
      if (clips.has(placed)) continue;
      if (placed in pictureSizes) continue;
      faults.push(`clip ${name} in ${file} places ${placed}: define such a clip, or add such a picture to ${pictureTable}`);
    }
    for (let frame = 0; frame < symbol.length; frame++) symbol.list(frame);
  }
  expect(faults).toEqual([]);
});

test('labels and named children are those of the names tables', () => {
  const faults: string[] = [];
  for (const [name, { file, symbol }] of clips) {
    const table = tableOf(file);
    const { labels = [], children = {} } = tables.get(table)?.[name] ?? {};
    const missing = labels.filter((label) => !(label in symbol.labels));
    if (missing.length > 0) faults.push(`clip ${name} in ${file} lacks the labels ${missing} that ${table} lists`);
    const unknown = Object.keys(symbol.labels).filter((label) => !labels.includes(label));
    if (unknown.length > 0) faults.push(`clip ${name} has the labels ${unknown}: add them to ${table}`);
    const named = symbol.instances.filter((instance) => instance.name);
    for (const [child, kind] of Object.entries(children)) {
      const source = named.find((instance) => instance.name === child)?.source;
      const actual = source && ('symbol' in source ? source.symbol : 'lettering' in source ? 'words' : 'shape');
      if (actual !== kind) faults.push(`${name}.${child} is ${actual ?? 'missing'} in ${file}, but ${kind} in ${table}`);
    }
    for (const { name: child } of named) {
      if (!(child in children)) faults.push(`clip ${name} has the child ${child}: add it to ${table}`);
    }
  }
  expect(faults).toEqual([]);
});

test('every picture is drawn, and placed by a clip', () => {
  const sources = pictureSources();
  const placed = new Set([...clips.keys()].flatMap((name) => [...picturesIn(name)]));
  const faults = (Object.keys(pictureSizes) as PictureId[]).flatMap((id) => {
    if (!placed.has(id)) return `no clip places picture ${id}: take it out of ${pictureTable}, and its drawing with it`;
    const viewBox = `0 0 ${pictureSizes[id].join(' ')}`;
    return sources.has(id) ? [] : `draw pictures/<who or what>/${id}.svg with the viewBox "${viewBox}"`;
  });
  expect(faults).toEqual([]);
});
