import { fork } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join, relative } from 'node:path';
import { normalizePath, type Plugin } from 'vite';
import type { Assets } from './pack.ts';

const assetsModule = '\0virtual:assets';
const clipsModule = '\0virtual:clips/';
const sources = ['pictures', 'sounds', 'src/art', 'src/controller', 'src/library', 'src/stage', 'tools/assets'];

/** What the built game carries of others' work, by the package that it comes from. */
const licences = { howler: 'LICENSE.md', '@fontsource/fredoka': 'LICENSE' };

/** Where it is written down what was made of the sources as they are now. */
function recordOfNow(): string {
  const hash = createHash('sha256').update(readFileSync('package-lock.json'));
  for (const folder of sources) {
    for (const entry of readdirSync(folder, { recursive: true, withFileTypes: true })) {
      const path = join(entry.parentPath, entry.name);
      if (entry.isFile()) hash.update(path).update(readFileSync(path));
    }
  }
  return `.cache/packs/${hash.digest('hex').slice(0, 16)}.json`;
}

async function assetsOfNow(): Promise<Assets> {
  const record = recordOfNow();
  if (existsSync(record)) {
    const known: Assets = JSON.parse(readFileSync(record, 'utf8'));
    if (known.chapters.every(({ pack }) => existsSync(pack))) return known;
  }
  const made = await makeAssets();
  if (recordOfNow() === record) writeFileSync(record, JSON.stringify(made));
  return made;
}

/** In a process of its own: the art is read afresh each time. */
function makeAssets(): Promise<Assets> {
  return new Promise((resolve, reject) => {
    const env = { ...process.env, UV_THREADPOOL_SIZE: '16' };
    const maker = fork('tools/assets/pack.ts', { execArgv: ['--import', 'tsx'], env });
    const patience = setTimeout(() => console.info('Drawing the pictures: the first time this takes a moment …'), 2000);
    maker.on('message', (made) => resolve(made as Assets));
    maker.on('error', reject);
    maker.on('exit', () => {
      clearTimeout(patience);
      reject(new Error('The clips, pictures and sounds could not be packed: see above.'));
    });
  });
}

const addressOf = (pack: string) => `packs/${basename(pack)}`;

/** Gives the page its clips, pictures and sounds by chapters, and makes them again when a source changes. */
export function assets(): Plugin {
  let latest: Promise<Assets> | undefined;
  const made = () => {
    latest ??= assetsOfNow();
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
        const chapter = (await made()).chapters.find(({ name }) => clipsModule + name === id);
        return chapter?.clips.map((file) => `import '/${file}';`).join('\n');
      }
      if (id !== assetsModule) return undefined;
      const { chapters, screens } = await made();
      const rows = chapters.map(({ name, pack, size }) => {
        const address = addressOf(pack);
        if (building) this.emitFile({ type: 'asset', fileName: address, source: readFileSync(pack) });
        const row = JSON.stringify({ address, size });
        return `{ ...${row}, loadClips: () => import('virtual:clips/${name}') }`;
      });
      return `export const chapters = [${rows.join(',\n')}];\nexport const screens = ${JSON.stringify(screens)};\n`;
    },
    /** The first chapter's pack is asked for along with the page, not after its script. */
    async transformIndexHtml() {
      const [first] = (await made()).chapters;
      const attrs = { rel: 'preload', as: 'fetch', crossorigin: '', fetchpriority: 'low', href: addressOf(first?.pack ?? '') };
      return [{ tag: 'link', attrs, injectTo: 'head' }];
    },
    async generateBundle() {
      const texts = Object.entries(licences).map(
        ([name, file]) => `${name}\n\n${readFileSync(join('node_modules', name, file), 'utf8').trim()}\n`,
      );
      this.emitFile({ type: 'asset', fileName: 'licences.txt', source: texts.join(`\n${'-'.repeat(80)}\n\n`) });
      const { chapters, screens } = await made();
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
        const asked = chapters.find(({ pack }) => request.url === `/${addressOf(pack)}`);
        if (asked) response.end(readFileSync(asked.pack));
        else next();
      });
    },
  };
}
