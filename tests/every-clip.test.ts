/** One walk through every clip: whatever it names must exist and be what the names tables say. */
import { readdirSync } from 'node:fs';
import { basename } from 'node:path';
import { beforeAll, expect, test } from 'vitest';
import type { ClipNames } from '../src/library/names/index.ts';
import { pictureSizes } from '../src/library/pictures.ts';
import { clipNames, clipSymbol } from '../src/stage/symbols.ts';
import { pictureSources } from '../tools/assets/pictures.ts';
import { importArt, picturesIn, useNodeCanvas } from '../tools/offscreen.ts';

/** Scenes of which every clip and picture is there: from now on nothing may be missing in them. */
const finished = ['home', 'screens'];

const tables = new Map<string, ClipNames>();
const allNames: Record<string, ClipNames[string]> = {};

beforeAll(async () => {
  useNodeCanvas();
  await importArt();
  for (const file of readdirSync('src/library/names')) {
    const scene = basename(file, '.ts');
    const table = (await import(`../src/library/names/${scene}.ts`))[scene] as ClipNames | undefined;
    if (!table) continue;
    tables.set(scene, table);
    Object.assign(allNames, table);
  }
});

test('every clip places only what exists, on every frame', () => {
  const faults: string[] = [];
  for (const name of clipNames()) {
    const symbol = clipSymbol(name);
    if (!symbol || !(name in allNames)) {
      faults.push(`${name}: not in a names table`);
      continue;
    }
    for (const { source } of symbol.instances) {
      if (!('symbol' in source) || clipSymbol(source.symbol)) continue;
      const size = pictureSizes[source.symbol as keyof typeof pictureSizes];
      if (!size) faults.push(`${name}: places ${source.symbol}, which does not exist yet`);
      else if (!size[0] || !size[1]) faults.push(`${name}: picture ${source.symbol} has no size`);
    }
    for (let frame = 0; frame < symbol.length; frame++) symbol.list(frame);
  }
  expect(faults).toEqual([]);
});

test('labels and named children are those of the names tables', () => {
  const faults: string[] = [];
  for (const name of clipNames()) {
    const symbol = clipSymbol(name);
    const { labels = [], children = {} } = allNames[name] ?? {};
    if (!symbol) continue;
    const missing = labels.filter((label) => !(label in symbol.labels));
    if (missing.length > 0) faults.push(`${name} lacks the labels ${missing}`);
    const unknown = Object.keys(symbol.labels).filter((label) => !labels.includes(label));
    if (unknown.length > 0) faults.push(`${name}: the labels ${unknown} are not in the names table`);
    const named = symbol.instances.filter((instance) => instance.name);
    for (const [child, kind] of Object.entries(children)) {
      const source = named.find((instance) => instance.name === child)?.source;
      const actual = source && ('symbol' in source ? source.symbol : 'lettering' in source ? 'words' : 'shape');
      if (actual !== kind) faults.push(`${name}.${child} should be ${kind}, is ${actual}`);
    }
    for (const { name: child } of named) if (!(child in children)) faults.push(`${name}.${child} is not in the names table`);
  }
  expect(faults).toEqual([]);
});

test('finished scenes lack no clip and no picture', () => {
  const sources = pictureSources();
  const faults: string[] = [];
  for (const scene of finished) {
    for (const name of Object.keys(tables.get(scene) as ClipNames)) {
      if (!clipSymbol(name)) faults.push(`${scene}: clip ${name} is missing`);
      for (const id of picturesIn(name))
        if (!sources.has(id as keyof typeof pictureSizes)) faults.push(`${name}: picture ${id} is not drawn`);
    }
  }
  expect([...new Set(faults)]).toEqual([]);
});
