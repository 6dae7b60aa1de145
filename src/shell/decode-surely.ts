import { wait } from './clock.ts';

const maxTries = 4;

/** In milliseconds, before the second try; each further one waits twice as long. */
const retryDelay = 100;

/** WebKit refuses whatever is being decoded while its page is left. A file is broken only if it fails again and again. */
export async function decodeSurely<Decoded>(decode: () => Promise<Decoded>): Promise<Decoded> {
  for (let tries = 1; ; tries++) {
    try {
      return await decode();
    } catch (error) {
      if (tries === maxTries) throw error;
    }
    await wait(retryDelay * 2 ** (tries - 1));
  }
}
