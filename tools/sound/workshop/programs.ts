import { execFile } from 'node:child_process';
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';

/** Runs a program that reads one file and writes another, and gives back what it wrote. */
export async function changedBy(
  program: string,
  input: Uint8Array,
  options: (from: string, to: string) => string[],
): Promise<Buffer> {
  const folder = await mkdtemp(join(tmpdir(), 'sound-'));
  try {
    const [from, to] = [join(folder, 'from'), join(folder, 'to')];
    await writeFile(from, input);
    await promisify(execFile)(program, options(from, to));
    return await readFile(to);
  } finally {
    await rm(folder, { recursive: true });
  }
}
