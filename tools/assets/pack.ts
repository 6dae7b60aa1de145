/**
 * Makes what the game loads besides its code: pictures, sounds and letters, as a few packs in place of a thousand files.
 * A picture is drawn again only when its source or its size changed.
 */
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { type PictureId, pictureSizes } from '../../src/library/pictures.ts';
import { type SoundId, soundFile, soundIds } from '../../src/shell/sound-files.ts';
import { importArt } from '../offscreen.ts';
import { writeLetters } from './letters.ts';
import { makePicture, pictureSources } from './pictures.ts';
import { greatestScales, unplacedClips } from './placements.ts';

const folder = '.cache/packs';
const pictureFolder = '.cache/pictures';
const lettersFile = '.cache/letters.json';

/** Bitmaps hold twice the pixels that the stage's own size shows, for screens with finer ones. */
const fineness = 2;

/** A pack for the first screen, one for what several others share, one for each stage of the story. */
const roots = {
  welcome: ['Welcome'],
  shared: ['LevelInstruction', 'InstructionScreen', 'CreditScreen', 'Levelup', 'YouWinScreen'],
  home: ['Level1'],
  classroom: ['Level2', 'Level3', 'Level4', 'Level5', 'Level6', 'Level7', 'Level8'],
  trip: ['Level9'],
} as const;
type PackName = keyof typeof roots;
const names = Object.keys(roots) as PackName[];

/** The pack for something that these need: their own, or the first that all of them load. */
function packFor(needing: readonly PackName[]): PackName {
  if (needing.includes('welcome')) return 'welcome';
  return needing.length === 1 ? (needing[0] as PackName) : 'shared';
}

/** The packs' files: the name by which the page knows each, and where it lies. */
type Contents = ReadonlyMap<PackName, Map<string, string>>;

async function addPictures(packs: Contents): Promise<void> {
  const scales = new Map(names.map((name) => [name, greatestScales(roots[name])]));
  const loose = greatestScales(unplacedClips());
  const work: (() => Promise<void>)[] = [];
  for (const [id, source] of pictureSources()) {
    const needing = names.filter((name) => scales.get(name)?.has(id));
    if (needing.length === 0 && !loose.has(id)) continue;
    const scale = Math.max(...needing.map((name) => scales.get(name)?.get(id) ?? 0), needing.length ? 0 : (loose.get(id) ?? 0));
    const [width, height] = pictureSizes[id as PictureId].map((side) => Math.max(1, Math.ceil(side * scale * fineness))) as [
      number,
      number,
    ];
    const target = join(pictureFolder, `${id}-${width}x${height}.png`);
    packs.get(packFor(needing))?.set(`${id}.png`, target);
    work.push(() => makePicture(source, target, width, height));
  }
  await Promise.all(
    Array.from({ length: availableParallelism() }, async () => {
      for (let next = work.pop(); next; next = work.pop()) await next();
    }),
  );
}

/** The sounds of the first screen. */
const welcomeSounds: ReadonlySet<SoundId> = new Set(['welcomeSound', 'clickSound']);

/** Puts each sound where the code that plays it belongs. */
function addSounds(packs: Contents): void {
  const codeOf = (belongs: (path: string) => boolean) =>
    readdirSync('src', { recursive: true, encoding: 'utf8' })
      .filter((path) => /^(art|controller)\//.test(path) && path.endsWith('.ts') && belongs(path))
      .map((path) => readFileSync(join('src', path), 'utf8'))
      .join();
  const levels = { home: /home/, classroom: /class|quiz|lesson/, trip: /trip/ };
  const code = Object.entries(levels).map(([name, path]) => [name as PackName, codeOf((file) => path.test(file))] as const);
  const rest = codeOf((file) => !Object.values(levels).some((path) => path.test(file)));
  const files = new Set(readdirSync('sounds'));
  for (const id of soundIds) {
    if (!files.has(soundFile(id))) continue;
    const word = new RegExp(`\\b${id}\\b`);
    const needing = code.filter(([, text]) => word.test(text)).map(([name]) => name);
    const isQuestion = id.startsWith('quest');
    let pack: PackName = welcomeSounds.has(id) ? 'welcome' : word.test(rest) ? 'shared' : packFor(needing);
    if (isQuestion) pack = 'classroom';
    packs.get(pack)?.set(`${id}.mp3`, join('sounds', soundFile(id)));
  }
}

/** The length of the list, the list of names and sizes, the files one after the other. */
function writePack(name: PackName, files: ReadonlyMap<string, string>): number {
  const contents = [...files.values()].map((path) => readFileSync(path));
  const list = Buffer.from(JSON.stringify([...files.keys()].map((file, index) => [file, contents[index]?.length])));
  const length = Buffer.alloc(4);
  length.writeUInt32BE(list.length);
  const pack = Buffer.concat([length, list, ...contents]);
  writeFileSync(join(folder, `${name}.pack`), pack);
  return pack.length;
}

mkdirSync(folder, { recursive: true });
mkdirSync(pictureFolder, { recursive: true });
await importArt();
writeLetters(lettersFile);
const contents: Contents = new Map(names.map((name) => [name, new Map<string, string>()]));
contents.get('welcome')?.set('letters.json', lettersFile);
addSounds(contents);
await addPictures(contents);
const packs = names.map((name) => ({ name, size: writePack(name, contents.get(name) ?? new Map()) }));
const needs = names.flatMap((name) => {
  const needed = name === 'welcome' ? ['welcome'] : name === 'shared' ? ['welcome', 'shared'] : ['welcome', 'shared', name];
  return roots[name].map((clip) => [clip, needed]);
});
writeFileSync(join(folder, 'index.json'), JSON.stringify({ packs, needs: Object.fromEntries(needs) }));

const used = new Set([...contents.values()].flatMap((files) => [...files.values()]));
for (const file of readdirSync(pictureFolder)) {
  if (!used.has(join(pictureFolder, file))) rmSync(join(pictureFolder, file));
}
for (const { name, size } of packs) {
  const files = [...(contents.get(name)?.values() ?? [])];
  const pixels = files.reduce((sum, file) => {
    const [, width = 0, height = 0] = /-(\d+)x(\d+)\.png$/.exec(file) ?? [];
    return sum + Number(width) * Number(height);
  }, 0);
  console.log(
    `${name}: ${files.length} files, ${Math.ceil(size / 1000)} kB, pictures of ${Math.ceil(pixels / 250_000)} MB once decoded`,
  );
}
