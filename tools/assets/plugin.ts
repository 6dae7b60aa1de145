import { execFile } from 'node:child_process';
import { createHash } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import type { Plugin } from 'vite';

const moduleId = 'virtual:assets';
const folder = '.cache/packs';
const sources = /^(pictures|sounds|src\/(art|library|stage))\//;

/** What the built game carries of others' work, by the package that it comes from. */
const licences = { howler: 'LICENSE.md', '@fontsource/fredoka': 'LICENSE' };

interface Index {
  packs: { name: string; size: number }[];
  needs: Record<string, string[]>;
}

/** In a process of its own: the art is read afresh each time. */
async function makePacks(): Promise<Index> {
  const { stdout } = await promisify(execFile)(process.execPath, ['--import', 'tsx', 'tools/assets/pack.ts']);
  process.stdout.write(stdout);
  return JSON.parse(readFileSync(join(folder, 'index.json'), 'utf8'));
}

/** Gives the page its packs of pictures, sounds and letters, and makes them again when a source changes. */
export function assets(): Plugin {
  let index: Promise<Index> | undefined;
  let building = false;
  return {
    name: 'assets',
    config: (_, { command }) => {
      building = command === 'build';
    },
    resolveId: (id) => (id === moduleId ? `\0${moduleId}` : undefined),
    async load(id) {
      if (id !== `\0${moduleId}`) return undefined;
      index ??= makePacks();
      const { packs, needs } = await index;
      const files = packs.map(({ name, size }) => {
        if (!building) return { name, size, address: `packs/${name}.pack` };
        const source = readFileSync(join(folder, `${name}.pack`));
        const hash = createHash('sha256').update(source).digest('hex').slice(0, 8);
        const fileName = `packs/${name}-${hash}.pack`;
        this.emitFile({ type: 'asset', fileName, source });
        return { name, size, address: fileName };
      });
      return `export const packs = ${JSON.stringify(files)};\nexport const needs = ${JSON.stringify(needs)};\n`;
    },
    generateBundle() {
      const texts = Object.entries(licences).map(
        ([name, file]) => `${name}\n\n${readFileSync(join('node_modules', name, file), 'utf8').trim()}\n`,
      );
      this.emitFile({ type: 'asset', fileName: 'licences.txt', source: texts.join(`\n${'-'.repeat(80)}\n\n`) });
    },
    configureServer(server) {
      server.watcher.add(['pictures', 'sounds']);
      server.watcher.on('all', (_, path) => {
        if (!index || !sources.test(path.replace(`${server.config.root}/`, ''))) return;
        index = undefined;
        const module = server.moduleGraph.getModuleById(`\0${moduleId}`);
        if (module) server.moduleGraph.invalidateModule(module);
        server.ws.send({ type: 'full-reload' });
      });
      server.middlewares.use('/packs', (request, response) => {
        const [, name] = /^\/(\w+)\.pack/.exec(request.url ?? '') ?? [];
        if (name) response.setHeader('Cache-Control', 'no-store').end(readFileSync(join(folder, `${name}.pack`)));
        else response.writeHead(404).end();
      });
    },
  };
}
