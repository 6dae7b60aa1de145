import { execFile } from 'node:child_process';
import { mkdtemp, readFile, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';

/** Runs a program that writes a file, and returns that file's contents. `input` is passed to it in the file `from`. */
export async function outputOf(
  program: string,
  options: (files: { from: string; to: string }) => string[],
  input: Uint8Array = new Uint8Array(),
): Promise<Buffer> {
  const folder = await mkdtemp(join(tmpdir(), 'sound-'));
  try {
    const [from, to] = [join(folder, 'from'), join(folder, 'to')];
    await writeFile(from, input);
    await promisify(execFile)(program, options({ from, to })).catch((error: NodeJS.ErrnoException) => {
      throw error.code === 'ENOENT' ? new Error(`the program ${program} is not installed`) : error;
    });
    return await readFile(to);
  } finally {
    await rm(folder, { recursive: true });
  }
}
