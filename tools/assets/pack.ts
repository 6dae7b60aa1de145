/**
 * Makes what the game loads, by the chapters of the story: for each the files that define its clips, one pack with its pictures
 * and short sounds, and one with its music, in place of hundreds of files. The plugin beside this file runs it and is told what
 * came out.
 */
import { createHash } from 'node:crypto';
import { mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { contents } from '../../src/controller/contents.ts';
import { pictureSizes } from '../../src/library/pictures.ts';
import { backgroundSounds, type Chapter, type SoundId, soundFile, soundsByChapter } from '../../src/library/sounds.ts';
import type { Letters } from '../../src/stage/lettering.ts';
import { clipsByFile } from '../art-files.ts';
import { makeLetters } from './letters.ts';
import { clearOut, pictureFile, pictureSources } from './pictures.ts';
import { bitmapScale, greatestScales } from './placements.ts';

/** in the order of the story */
const chapters = Object.keys(soundsByChapter) as Chapter[];

/** Files in one: its path, and its size in bytes. */
export interface Pack {
  path: string;
  size: number;
}

/** What the plugin is told. */
export interface Assets {
  chapters: readonly {
    name: Chapter;
    /** The art files that define its clips, script by script: the page stands still while one runs, so a long chapter has several. */
    scripts: readonly { name: string; files: readonly string[] }[];
    /** its pictures and short sounds */
    pack: Pack;
    /** its music, if it has any */
    music?: Pack;
  }[];
  /** the art files that come with the page: the first chapter's */
  pageArt: readonly string[];
  letters: Letters;
  /** what each screen and level shows, the chapter in which it begins, and the room that its decoded pictures take up */
  screens: Readonly<Record<string, { chapter: number; pictures: readonly string[]; decoded: number }>>;
}

const packFolder = '.cache/packs';

const definedBy = await clipsByFile();

/** The chapter in which each clip and picture is first shown, and how large it is shown at most in the whole game. */
const firstShown = new Map<string, number>();
const greatest = new Map<string, number>();
const shownBy = new Map<string, string[]>();
chapters.forEach((chapter, index) => {
  for (const { name: screen, roots } of contents.filter((shown) => shown.chapter === chapter)) {
    const scales = greatestScales(roots);
    shownBy.set(screen, [...scales.keys()]);
    for (const [name, scale] of scales) {
      if (!firstShown.has(name)) firstShown.set(name, index);
      greatest.set(name, Math.max(scale, greatest.get(name) ?? 0));
    }
  }
});

/** The bitmap of every picture that is shown, with its path and size. */
const bitmaps = new Map<string, { path: string; bytes: number }>();
const waiting = [...pictureSources()].filter(([id]) => greatest.has(id));
async function drawWaiting(): Promise<void> {
  for (let next = waiting.pop(); next; next = waiting.pop()) {
    const [id, source] = next;
    const [width, height] = pictureSizes[id];
    const scale = bitmapScale(id, greatest.get(id) as number);
    const path = await pictureFile(source, width * scale, height * scale);
    bitmaps.set(id, { path, bytes: 4 * width * height * scale ** 2 });
  }
}
await Promise.all(Array.from({ length: availableParallelism() }, drawWaiting));

/** The length of the list (four bytes), the list of names and sizes, then the files one after the other. */
function writePack(name: string, files: readonly (readonly [name: string, bytes: Buffer])[]): Pack {
  const list = Buffer.from(JSON.stringify(files.map(([file, bytes]) => [file, bytes.length])));
  const length = Buffer.alloc(4);
  length.writeUInt32BE(list.length);
  const bytes = Buffer.concat([length, list, ...files.map(([, file]) => file)]);
  const path = join(packFolder, `${name}-${createHash('sha256').update(bytes).digest('hex').slice(0, 10)}.pack`);
  writeFileSync(`${path}.${process.pid}`, bytes);
  renameSync(`${path}.${process.pid}`, path);
  return { path, size: bytes.length };
}

const filesPerScript = 50;

/** A chapter's clips; a file comes with the first of its clips that is shown, and what no screen shows yet comes last. */
function scriptsOf(chapter: number): readonly string[][] {
  const shownIn = (clips: readonly string[]) => Math.min(...clips.map((clip) => firstShown.get(clip) ?? chapters.length - 1));
  const files = [...definedBy].filter(([, clips]) => shownIn(clips) === chapter).map(([file]) => file);
  const count = Math.ceil(files.length / filesPerScript);
  const start = (script: number) => Math.round((script * files.length) / count);
  return Array.from({ length: count }, (_, script) => files.slice(start(script), start(script + 1)));
}

const soundFiles = (ids: readonly SoundId[]) =>
  ids.map((id) => [`${id}.mp3`, readFileSync(join('sounds', soundFile(id)))] as const);

mkdirSync(packFolder, { recursive: true });
const [pageArt = [], ...scripts] = chapters.map((_, index) => scriptsOf(index));
const made: Assets = {
  chapters: chapters.map((name, index) => {
    const sounds: readonly SoundId[] = soundsByChapter[name];
    const music = sounds.filter((id) => backgroundSounds.has(id));
    const pictures = [...bitmaps]
      .filter(([id]) => firstShown.get(id) === index)
      .map(([id, { path }]) => [`${id}.webp`, readFileSync(path)] as const)
      // the largest come first, as they take longest to decode
      .sort(([one, file], [other, otherFile]) => otherFile.length - file.length || (one < other ? -1 : 1));
    const short = sounds.filter((id) => !backgroundSounds.has(id));
    return {
      name,
      scripts: scripts[index - 1]?.map((files, script) => ({ name: `${name}-${script + 1}`, files })) ?? [],
      pack: writePack(name, [...soundFiles(short), ...pictures]),
      ...(music.length > 0 && { music: writePack(`${name}-music`, soundFiles(music)) }),
    };
  }),
  pageArt: pageArt.flat(),
  letters: makeLetters(),
  screens: Object.fromEntries(
    [...shownBy].map(([screen, names]) => {
      const pictures = names.filter((name) => bitmaps.has(name));
      const decoded = pictures.reduce((sum, id) => sum + (bitmaps.get(id)?.bytes ?? 0), 0);
      return [screen, { chapter: firstShown.get(screen) as number, pictures, decoded }];
    }),
  ),
};
clearOut();
clearOut(packFolder);
process.send?.(made);
