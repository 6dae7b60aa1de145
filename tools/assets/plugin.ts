import { fork } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join, relative } from 'node:path';
import { normalizePath, type Plugin } from 'vite';
import type { Assets } from './pack.ts';

const assetsModule = '\0virtual:assets';
const clipsModule = '\0virtual:clips/';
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

/** The file that caches the result for the sources as they are now: its name is their hash. */
function cacheFile(): string {
  const hash = createHash('sha256').update(readFileSync('package-lock.json'));
  for (const folder of sources) {
    for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
      const path = join(entry.parentPath, entry.name);
      if (entry.isFile()) hash.update(path).update(readFileSync(path));
    }
  }
  return `.cache/packs/${hash.digest('hex').slice(0, 16)}.json`;
}

async function cachedAssets(): Promise<Assets> {
  const file = cacheFile();
  if (existsSync(file)) {
    const cached: Assets = JSON.parse(readFileSync(file, 'utf8'));
    if (cached.chapters.every(({ pack }) => existsSync(pack))) return cached;
  }
  const made = await makeAssets();
  if (cacheFile() === file) writeFileSync(file, JSON.stringify(made));
  return made;
}

/** In a process of its own: the art is read afresh each time. */
function makeAssets(): Promise<Assets> {
  return new Promise((resolve, reject) => {
    const env = { ...process.env, UV_THREADPOOL_SIZE: '16' };
    const child = fork('tools/assets/pack.ts', { execArgv: ['--import', 'tsx'], env });
    const slowNotice = setTimeout(() => console.info('Drawing the pictures: the first time this takes a moment …'), 2000);
    child.on('message', (made) => resolve(made as Assets));
    child.on('error', reject);
    child.on('exit', () => {
      clearTimeout(slowNotice);
      reject(new Error('The clips, pictures and sounds could not be packed: see above.'));
    });
  });
}

const urlOf = (pack: string) => `packs/${basename(pack)}`;

const filesPerScript = 50;

/** A chapter's art files as scripts, each by its name. The page stands still while one runs, so a long chapter has several. */
function scriptsOf({ name, clips }: Assets['chapters'][number]): (readonly [string, readonly string[]])[] {
  const count = Math.ceil(clips.length / filesPerScript);
  const start = (script: number) => Math.round((script * clips.length) / count);
  return Array.from({ length: count }, (_, script) => [`${name}-${script + 1}`, clips.slice(start(script), start(script + 1))]);
}

/** Gives the page its clips, pictures and sounds by chapters, and makes them again when a source changes. */
export function assets(): Plugin {
  let latest: Promise<Assets> | undefined;
  const current = () => {
    latest ??= cachedAssets();
    return latest;
  };
  let building = false;
  return {
    name: 'assets',
    config: (_, { command }) => {
      building = command === 'build';
    },
    resolveId: (id) => (id === 'virtual:assets' || id.startsWith('virtual:clips/') ? `\0${id}` : undefined),
    async load(id) {
      if (id.startsWith(clipsModule)) {
        const files = new Map((await current()).chapters.flatMap(scriptsOf)).get(id.slice(clipsModule.length));
        return files?.map((file) => `import '/${file}';`).join('\n');
      }
      if (id !== assetsModule) return undefined;
      const { chapters, screens } = await current();
      const rows = chapters.map((chapter) => {
        const { pack, size } = chapter;
        const url = urlOf(pack);
        if (building) this.emitFile({ type: 'asset', fileName: url, source: readFileSync(pack) });
        const row = JSON.stringify({ url, size });
        const imports = scriptsOf(chapter).map(([script]) => `import('virtual:clips/${script}')`);
        return `{ ...${row}, loadClips: () => Promise.all([${imports.join()}]) }`;
      });
      return `export const chapters = [${rows.join(',\n')}];\nexport const screens = ${JSON.stringify(screens)};\n`;
    },
    /** The first chapter's pack is preloaded with the page, not after its script. */
    async transformIndexHtml() {
      const [first] = (await current()).chapters;
      const attrs = { rel: 'preload', as: 'fetch', crossorigin: '', fetchpriority: 'low', href: urlOf(first?.pack ?? '') };
      return [{ tag: 'link', attrs, injectTo: 'head' }];
    },
    async generateBundle() {
      this.emitFile({ type: 'asset', fileName: 'licences.txt', source: licences() });
      const { chapters, screens } = await current();
      const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(1)} MB`;
      for (const { name, size } of chapters) this.info(`chapter ${name}: ${megabytes(size)} to load`);
      for (const [name, { decoded }] of Object.entries(screens)) {
        if (decoded > 0) this.info(`${name}: pictures of ${megabytes(decoded)} once decoded`);
      }
    },
    configureServer(server) {
      server.watcher.add(['pictures', 'sounds']);
      server.watcher.on('all', (_, path) => {
        const changed = normalizePath(relative(server.config.root, path));
        if (!latest || !sources.some((folder) => changed.startsWith(`${folder}/`))) return;
        latest = undefined;
        server.moduleGraph.invalidateAll();
        server.ws.send({ type: 'full-reload' });
      });
      server.middlewares.use(async (request, response, next) => {
        const { chapters } = (await latest?.catch(() => undefined)) ?? { chapters: [] };
        const requested = chapters.find(({ pack }) => request.url === `/${urlOf(pack)}`);
        if (requested) response.end(readFileSync(requested.pack));
        else next();
      });
    },
  };
}
