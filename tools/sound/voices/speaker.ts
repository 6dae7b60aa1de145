import { execFile } from 'node:child_process';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { readWav, type Sound } from '../workshop/index.ts';

export type Voice = 'rilou' | 'jas' | 'liam' | 'teacher' | 'mom';

/** Has the program that SPEAKER names say something in a character's voice. */
export async function say(voice: Voice, words: string): Promise<Sound> {
  const program = process.env.SPEAKER;
  if (!program) throw new Error('voices need a program that speaks: --speaker PROGRAM');
  const folder = await mkdtemp(join(tmpdir(), 'voice-'));
  try {
    const wav = join(folder, 'line.wav');
    await promisify(execFile)(program, [voice, words, wav]);
    return readWav(await readFile(wav));
  } finally {
    await rm(folder, { recursive: true });
  }
}
