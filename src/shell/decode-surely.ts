import { wait } from './clock.ts';

const maxFailures = 4;

/** In milliseconds, before the second try; each failure doubles it. */
const retryDelay = 50;

/** WebKit refuses whatever is being decoded while its page is left. A file is broken only if it fails again and again in sight. */
export async function decodeSurely<Decoded>(decode: () => Promise<Decoded>): Promise<Decoded> {
  for (let failures = 0; ; ) {
    try {
      return await decode();
    } catch (error) {
      if (!document.hidden) failures++;
      if (failures === maxFailures) throw error;
    }
    await wait(retryDelay * 2 ** failures);
  }
}
