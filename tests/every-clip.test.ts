/** One walk through every clip: it stands where it belongs, and whatever it places exists. */
import { posix } from 'node:path';
import { beforeAll, expect, test } from 'vitest';
import { contents } from '../src/controller/contents.ts';
import { type PictureId, pictureSizes } from '../src/library/pictures.ts';
import type { Clip } from '../src/stage/clip.ts';
import type { ClipSymbol } from '../src/stage/clip-symbol.ts';
import { clipSymbol } from '../src/stage/symbols.ts';
import { artFolder as art, clipsByFile } from '../tools/art-files.ts';
import { pictureSources } from '../tools/assets/pictures.ts';
import { picturesIn, putOnStage, useNodeCanvas } from '../tools/offscreen.ts';

const { relative } = posix;

/** Not scenes: every scene may use them. */
const common = ['cast', 'shared'];

const pictureTable = 'src/library/pictures.ts';

/**
 * The first folder below the art folder: home for home/door.ts.
 */
const sceneOf = (file: string) => relative(art, file).split('/')[0];
/**
 * A file in home may use home, cast and shared. One in shared may use only cast and shared, since
 * its own folder is already among the common ones.
 */
const mayUse = (file: string, other: string) => [sceneOf(file), ...common].includes(sceneOf(other));

/** Every clip, with the file that defines it. */
const clips = new Map<string, { file: string; symbol: ClipSymbol }>();

// Fills the map that the tests below share, so it has to run before them.
beforeAll(async () => {
  useNodeCanvas();
  for (const [file, defined] of await clipsByFile()) {
    for (const name of defined) clips.set(name, { file, symbol: clipSymbol(name) as ClipSymbol });
  }
});

/**
 * Names of clips and pictures alike, each once however often it is placed. Instances whose source
 * has no symbol add nothing.
 */
const placedBy = (symbol: ClipSymbol) =>
  new Set(symbol.instances.flatMap(({ source }) => ('symbol' in source ? source.symbol : [])));

test('no scene places clips of another, and the cast and the shared clips use none', () => {
  const faults: string[] = [];
  const advice = `move what both need to ${common.map((folder) => `${art}/${folder}/`).join(' or ')}`;
  for (const [name, { file, symbol }] of clips) {
    for (const placed of placedBy(symbol)) {
      const other = clips.get(placed)?.file;
      // A picture or an unknown name has no file here and is passed over; the next test looks
      // after those.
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
    // The list itself isn't needed: a frame that can't be worked out throws, and that fails the
    // test.
    for (let frame = 0; frame < symbol.length; frame++) symbol.list(frame);
  }
  expect(faults).toEqual([]);
});

test('every clip plays by itself, from each of its labels', () => {
  for (const [name, { symbol }] of clips) {
    for (const label of ['', ...Object.keys(symbol.labels)]) {
      // A new stage for each label, so that nothing is left over from the run before.
      const { stage, thing } = putOnStage(name);
      stage.tick();
      (thing as Clip).goTo(label);
      // At most 300 ticks from each label, to bound the time: a clip of 1000 frames is played only
      // in part from any one of them.
      for (let tick = 0; tick < Math.min(symbol.length, 300); tick++) stage.tick();
    }
  }
});

test('every clip is reached from a screen or level', () => {
  const reached = new Set<string>();
  // Goes down through everything a clip places. The name is noted before going deeper, so clips
  // that place each other can't make it run forever, and a picture's name ends the path.
  const reach = (name: string): void => {
    const symbol = clips.get(name)?.symbol;
    if (!symbol || reached.has(name)) return;
    reached.add(name);
    placedBy(symbol).forEach(reach);
  };
  for (const { roots } of contents) roots.forEach(reach);
  const unseen = [...clips].filter(([name]) => !reached.has(name));
  expect(unseen.map(([name, { file }]) => `nothing shows clip ${name} in ${file}: give it a place in another clip`)).toEqual([]);
});

test('every picture is drawn, and placed by a clip', () => {
  const sources = pictureSources();
  // Collected from all clips, also those that no screen reaches; the test above finds these.
  const placed = new Set([...clips.keys()].flatMap((name) => [...picturesIn(name)]));
  // A string adds a fault and an empty list adds none. A picture that no clip places is reported
  // for that alone, even if its drawing is absent too.
  const faults = (Object.keys(pictureSizes) as PictureId[]).flatMap((id) => {
    if (!placed.has(id)) return `no clip places picture ${id}: take it out of ${pictureTable}, and its drawing with it`;
    // A picture of 40 by 30 needs the viewBox 0 0 40 30.
    const viewBox = `0 0 ${pictureSizes[id].join(' ')}`;
    return sources.has(id) ? [] : `draw pictures/<who or what>/${id}.svg with the viewBox "${viewBox}"`;
  });
  expect(faults).toEqual([]);
});
