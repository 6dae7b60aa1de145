/** The art's source files, and which clips each of them defines. */
import { readdirSync, readFileSync } from 'node:fs';
import { posix, resolve } from 'node:path';
import { pathToFileURL } from 'node:url';
import { clipNames } from '../src/stage/symbols.ts';

export const artFolder = 'src/art';

/** All modules under a folder but the tests, with forward slashes. */
export function modulesIn(folder: string): string[] {
  return readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .filter((path) => path.endsWith('.ts') && !path.endsWith('.test.ts'))
    .map((path) => posix.join(folder, path.replaceAll('\\', '/')));
}

function importsOf(file: string): string[] {
  const imports = readFileSync(file, 'utf8').matchAll(/(?:from|import) '(\.[^']+)'/g);
  return Array.from(imports, ([, path = '']) => posix.join(posix.dirname(file), path));
}

export const importFile = (file: string) => import(pathToFileURL(resolve(file)).href);

/** Runs each art file after those that it imports, to see which clips it defines itself. No art may have been imported before. */
export async function clipsByFile(): Promise<Map<string, string[]>> {
  const defined = new Map<string, string[]>();
  async function run(file: string): Promise<void> {
    if (defined.has(file)) return;
    defined.set(file, []);
    for (const other of importsOf(file)) if (other.startsWith(artFolder)) await run(other);
    const before = clipNames().length;
    await importFile(file);
    defined.set(file, clipNames().slice(before));
  }
  for (const file of modulesIn(artFolder)) await run(file);
  return defined;
}
