import { framesPerSecond } from '../../../src/stage/stage.ts';
import type { Sound } from '../workshop/index.ts';
import type { Spoken } from './speaker.ts';

/** The mouth of each phoneme, from its start to its end; a mouth that isn't named is half open. */
const mouths: Record<string, string> = {
  ...Object.fromEntries([...'mbp'].map((phoneme) => [phoneme, '.'])),
  ...Object.fromEntries([...'æɑaɐʌ'].map((phoneme) => [phoneme, 'a'])),
  ...Object.fromEntries([...'iɪeɛAj'].map((phoneme) => [phoneme, 'e'])),
  ...Object.fromEntries([...'ɔouʊOw'].map((phoneme) => [phoneme, 'o'])),
  I: 'ae',
  W: 'ao',
  Y: 'oe',
};

/** How loud a tick has to be, beside the loudest one, for an open mouth. */
const silent = 10 ** (-24 / 10);

/** The mouth on every tick of a line. */
export function lipsOf({ rate, channels: [samples] }: Sound, heard: Spoken['heard']): string {
  const perTick = rate / framesPerSecond;
  const powers = Array.from({ length: Math.round(samples.length / perTick) }, (_, tick) =>
    samples.subarray(tick * perTick, (tick + 1) * perTick).reduce((sum, sample) => sum + sample ** 2, 0),
  );
  const least = Math.max(...powers) * silent;
  const last = powers.reduce((latest, power, tick) => (power < least ? latest : tick), 0);
  const row = powers.slice(0, last + 1).map((power, tick) => {
    const time = (tick + 0.5) / framesPerSecond;
    const sound = heard.reduce((latest, one) => (/\p{L}/u.test(one.phoneme) && one.from <= time ? one : latest));
    if (power < least) return '.';
    const mouth = mouths[sound.phoneme] ?? 'h';
    return (
      mouth[Math.min(mouth.length - 1, Math.floor(((time - sound.from) / (sound.to - sound.from)) * mouth.length))] ?? mouth[0]
    );
  });
  return row.join('');
}
