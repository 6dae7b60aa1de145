/** The stage without a browser: for the viewer, the bench and the tests. */
import { createCanvas, GlobalFonts, type Image, loadImage, Path2D } from '@napi-rs/canvas';
import { createState } from '../src/controller/state.ts';
import { type PictureId, pictureSizes } from '../src/library/pictures.ts';
import { useCanvasMaker } from '../src/stage/canvas.ts';
import { buildSymbol } from '../src/stage/clip.ts';
import { useLetters } from '../src/stage/lettering.ts';
import { Stage } from '../src/stage/stage.ts';
import { clipSymbol } from '../src/stage/symbols.ts';
import type { Thing } from '../src/stage/thing.ts';
import { artFolder, importFile, modulesIn } from './art-files.ts';
import { font, makeLetters } from './assets/letters.ts';
import { pictureFile, pictureSources } from './assets/pictures.ts';

export function useNodeCanvas(): void {
  useCanvasMaker({
    canvas: (width, height) => createCanvas(width, height) as unknown as HTMLCanvasElement,
    path: (text) => new Path2D(text),
  });
  useLetters(makeLetters());
  // what the tools write beside the art is readable on a machine without fonts, too
  GlobalFonts.registerFromPath(font, 'sans-serif');
}

/** Defines every clip of the art, or of the folders given. With `onError`, files that fail to load are reported and skipped. */
export async function importArt(folders = [''], onError?: (path: string, reason: unknown) => void): Promise<void> {
  const files = modulesIn(artFolder).filter((path) => folders.some((folder) => path.startsWith(`${artFolder}/${folder}`)));
  await Promise.all(
    files.map((path) =>
      importFile(path).catch((reason) => {
        if (!onError) throw reason;
        onError(path, reason);
      }),
    ),
  );
}

/** A clip or picture alone on a stage. Its scripts can read the state of a new game, but whatever they call does nothing. */
export function putOnStage(
  name: string,
  picture?: (id: string) => CanvasImageSource | undefined,
): { stage: Stage; thing: Thing } {
  const game = { state: createState() };
  const stage = new Stage(
    picture ?? (() => undefined),
    new Proxy(game, { get: (known, key) => Reflect.get(known, key) ?? (() => undefined) }),
  );
  const thing = buildSymbol(stage.world, name);
  stage.root.add(thing);
  return { stage, thing };
}

/** The pictures that a clip or anything in it places. */
export function picturesIn(name: string, found = new Set<string>(), seen = new Set<string>()): Set<string> {
  if (seen.has(name)) return found;
  seen.add(name);
  const symbol = clipSymbol(name);
  if (!symbol) {
    if (name in pictureSizes) found.add(name);
    return found;
  }
  for (const { source } of symbol.instances) if ('symbol' in source) picturesIn(source.symbol, found, seen);
  return found;
}

/** Loads pictures at their full size (at most `limit` pixels wide). */
export async function loadPictures(ids: Iterable<string>, limit = 1600): Promise<(id: string) => CanvasImageSource | undefined> {
  const sources = pictureSources();
  const images = new Map<string, Image>();
  await Promise.all(
    [...ids].map(async (id) => {
      const [width, height] = pictureSizes[id as PictureId];
      const source = sources.get(id as PictureId);
      if (!source) throw new Error(`nobody has drawn picture ${id}: add pictures/<who or what>/${id}.svg`);
      const scale = Math.min(1, limit / width);
      images.set(id, await loadImage(await pictureFile(source, width * scale, height * scale)));
    }),
  );
  return (id) => images.get(id) as CanvasImageSource | undefined;
}
