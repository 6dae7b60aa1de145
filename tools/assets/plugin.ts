/*
 * Serves the page's clips, pictures and sounds through virtual modules of Vite: one lists
 * chapters, screens and letters, and one for each script imports its art files. What they hold
 * comes from pack.ts, run in a child process, or from a JSON file named by the hash of the
 * sources. The hooks share that result through one promise, so they don't pack twice. In
 * development a change to a source packs again and replaces it if something else came out, while a
 * build emits the packs as files.
 */
import { fork } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join, relative } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import { isDeepStrictEqual } from 'node:util';
import { normalizePath, type Plugin } from 'vite';
import type { Assets, Pack } from './pack.ts';

const assetsModule = '\0virtual:assets';
const clipsModule = '\0virtual:clips/';
/**
 * These folders decide both the name of the cached result and which edits pack again, so a folder
 * that the packing reads belongs here: otherwise an old result would be served.
 */
const sources = ['pictures', 'sounds', 'src/art', 'src/controller', 'src/library', 'src/stage', 'tools/assets'];

/** The licence texts of the packages that ship in the game or the phone app: package.json's `dependencies`. */
function licences(): string {
  const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8'));
  const texts = Object.keys(dependencies).map((name) => {
    const folder = join('node_modules', name);
    const file = readdirSync(folder).find((entry) => /^licen[cs]e/i.test(entry));
    if (!file) throw new Error(`${name} has no licence file to ship with the game`);
    return `${name}\n\n${readFileSync(join(folder, file), 'utf8').trim()}\n`;
  });
  return texts.join(`\n${'-'.repeat(80)}\n\n`);
}

const packsOf = ({ chapters }: Assets): Pack[] => chapters.flatMap(({ pack, music }) => (music ? [pack, music] : [pack]));

/** The file that caches the result for the sources as they are now: its name is their hash. */
function cacheFile(): string {
  const hash = createHash('sha256');
  for (const file of ['package-lock.json', 'tools/art-files.ts']) hash.update(readFileSync(file));
  for (const folder of sources) {
    for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
      const path = join(entry.parentPath, entry.name);
      if (entry.isFile()) hash.update(path).update(readFileSync(path));
    }
  }
  return `.cache/packs/${hash.digest('hex').slice(0, 16)}.json`;
}

async function cachedAssets(signal?: AbortSignal): Promise<Assets> {
  const file = cacheFile();
  if (existsSync(file)) {
    const cached: Assets = JSON.parse(readFileSync(file, 'utf8'));
    // clearOut removes packs by age, so the list may outlive the files it names; then everything
    // is packed again.
    if (packsOf(cached).every(({ path }) => existsSync(path))) return cached;
  }
  const made = await makeAssets(signal);
  // A source may have been edited during the packing. The result is kept only if the hash is still
  // the same, or else it would be filed under sources it wasn't made from.
  if (cacheFile() === file) writeFileSync(file, JSON.stringify(made));
  return made;
}

/** In a process of its own: the art is read afresh each time. */
function makeAssets(signal?: AbortSignal): Promise<Assets> {
  return new Promise((resolve, reject) => {
    // sharp works in libuv's thread pool, which has four threads by default and takes its size
    // from the environment, so it must be set before the child starts.
    const env = { ...process.env, UV_THREADPOOL_SIZE: '16' };
    const child = fork('tools/assets/pack.ts', { execArgv: ['--import', 'tsx'], env, signal });
    const slowNotice = setTimeout(() => console.info('Drawing the pictures: the first time this takes a moment …'), 2000);
    child.on('message', (made) => resolve(made as Assets));
    child.on('error', reject);
    child.on('exit', () => {
      clearTimeout(slowNotice);
      // After a message the promise is settled and this does nothing, so it only counts when the
      // child ends without a result.
      reject(new Error('The clips, pictures and sounds could not be packed: see above.'));
    });
  });
}

/**
 * Gives the page its clips, pictures and sounds by chapters. In development they are made again behind the page when a source
 * changes, and it reloads if something else comes out.
 */
export function assets(): Plugin {
  let latest: Promise<Assets> | undefined;
  const current = () => {
    latest ??= cachedAssets();
    return latest;
  };
  /** art files that the packs don't know yet */
  const added = new Set<string>();
  /** ends the packing run that a newer edit or the server's end makes useless */
  let newest = new AbortController();
  let building = false;
  const urlOf = (pack: string) => `${building ? '' : '.cache/'}packs/${basename(pack)}`;
  return {
    name: 'assets',
    config: (_, { command }) => {
      building = command === 'build';
    },
    // The query goes because load compares whole ids: virtual:clips/x-2?t=1 must end as
    // \0virtual:clips/x-2 to match its script.
    resolveId: (id) => (id === 'virtual:assets' || id.startsWith('virtual:clips/') ? `\0${id.replace(/\?.*/, '')}` : undefined),
    async load(id) {
      if (id !== assetsModule && !id.startsWith(clipsModule)) return undefined;
      const { chapters, pageArt, screens, letters } = await current();
      const importOf = (file: string) => `import '/${file}';`;
      // one may have been deleted since the packs were made
      const importing = (files: readonly string[]) => files.filter(existsSync).map(importOf).join('\n');
      const script = chapters.flatMap(({ scripts }) => scripts).find(({ name }) => id === clipsModule + name);
      if (script) return importing(script.files);
      const fileOf = ({ path, size }: Pack) => {
        if (building) this.emitFile({ type: 'asset', fileName: urlOf(path), source: readFileSync(path) });
        return { url: urlOf(path), size };
      };
      // The result is put into the module as code, not as data: in development a quoted path with
      // Vite's prefix for ids, in a build an expression that Rollup replaces with the chunk's
      // final address.
      const urlOfScript = (name: string) => {
        const clips = `virtual:clips/${name}`;
        if (!building) return `'/@id/${clips}'`;
        return `import.meta.ROLLUP_FILE_URL_${this.emitFile({ type: 'chunk', id: clips, name })}`;
      };
      const rows = chapters.map(({ pack, music, scripts }) => {
        const packs = JSON.stringify({ pack: fileOf(pack), music: music && fileOf(music) });
        return `{ ...${packs}, scripts: [${scripts.map(({ name }) => urlOfScript(name))}] }`;
      });
      return `${importing([...pageArt, ...added])}
export const chapters = [${rows}];
export const screens = ${JSON.stringify(screens)};
export const letters = ${JSON.stringify(letters)};`;
    },
    /** What the page's script needs is requested with the page, not after that script. */
    async transformIndexHtml(_, { chunk }) {
      // packsOf puts a chapter's pack before its music, so the first entry holds the first
      // chapter's pictures and short sounds.
      const [first] = packsOf(await current());
      const pack = { rel: 'preload', as: 'fetch', crossorigin: '', fetchpriority: 'low', href: urlOf(first?.path ?? '') };
      const scripts = chunk?.imports.map((src) => ({ tag: 'script', attrs: { type: 'module', crossorigin: '', src } })) ?? [];
      return [...scripts, { tag: 'link', attrs: pack }].map((tag) => ({ ...tag, injectTo: 'head' }));
    },
    async generateBundle() {
      this.emitFile({ type: 'asset', fileName: 'licences.txt', source: licences() });
      const made = await current();
      const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(1)} MB`;
      for (const { path, size } of packsOf(made)) this.info(`${basename(path)}: ${megabytes(size)} to load`);
      for (const [name, { decoded }] of Object.entries(made.screens)) {
        if (decoded > 0) this.info(`${name}: pictures of ${megabytes(decoded)} once decoded`);
      }
    },
    closeBundle: () => newest.abort(),
    configureServer(server) {
      server.watcher.add(['pictures', 'sounds']);
      server.watcher.on('all', async (event, path) => {
        const changed = normalizePath(relative(server.config.root, path));
        if (!latest || !sources.some((folder) => changed.startsWith(`${folder}/`))) return;
        // the lists of imports are made again
        if (event === 'add' || event === 'unlink') server.moduleGraph.invalidateAll();
        if (event === 'add' && /^src\/art\/.*(?<!\.test)\.ts$/.test(changed)) added.add(changed);
        newest.abort();
        newest = new AbortController();
        const { signal } = newest;
        // If the first packing failed, undefined differs from whatever is made next, so the next
        // success reloads the page.
        const onShow = await latest.catch(() => undefined);
        try {
          // files are often saved together
          await wait(100, undefined, { signal });
          const made = await cachedAssets(signal);
          // Only now do the packs know these files; after a failure they must stay imported one by
          // one.
          added.clear();
          // Packs are named by their content, so equal paths mean equal bytes and the page can
          // stay as it is.
          if (isDeepStrictEqual(made, onShow)) return;
          // The new result and the invalidation come before the reload, as the page then asks for
          // its modules at once.
          latest = Promise.resolve(made);
          server.moduleGraph.invalidateAll();
          server.ws.send({ type: 'full-reload' });
        } catch (error) {
          // A run that a newer edit ended is no failure; after a real one the earlier result stays
          // in use.
          if (!signal.aborted) server.config.logger.error(String(error));
        }
      });
    },
  };
}
