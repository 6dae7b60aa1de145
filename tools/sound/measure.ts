// Measures finished sounds: npx tsx tools/sound/measure.ts [--picture FOLDER] [id …]   (no id: all that exist)
// A WAV or MP3 can be named instead of an id. --picture writes waveform and spectrogram of each.
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { basename, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { type SoundId, soundFile, soundIds } from '../../src/library/sounds.ts';
import { targets } from './tables.ts';
import { leadingSilenceOf, loudnessOf, peakOf, readWav, seamOf, secondsOf } from './workshop/index.ts';
import { readMp3 } from './workshop/mp3.ts';
import { pitchOf } from './workshop/pitch.ts';
import { spectrogramOf } from './workshop/spectrogram.ts';

const { values, positionals } = parseArgs({ options: { picture: { type: 'string' } }, allowPositionals: true });
/**
 * A name ending in .wav or .mp3 is used as a path from the working directory; any other is taken
 * as an id and looked up in the sounds folder, wherever the command is run.
 */
const fileOf = (name: string) =>
  /\.(wav|mp3)$/.test(name) ? name : fileURLToPath(new URL(`../../sounds/${soundFile(name as SoundId)}`, import.meta.url));
/**
 * Without names, ids that have no file yet are left out. A file asked for by name has to exist, or
 * reading it throws and ends the run.
 */
const names = positionals.length ? positionals : soundIds.filter((id) => existsSync(fileOf(id)));

console.log('id                       seconds  wanted    LUFS   peak  lead ms  seam  pitch  voiced');
for (const name of names) {
  const file = readFileSync(fileOf(name));
  const sound = fileOf(name).endsWith('.wav') ? readWav(file) : await readMp3(file);
  const target = targets.get(name as SoundId);
  // An empty list leaves the last two columns blank for music and for anything longer than 15 s.
  const voiced = target?.kind === 'music' || secondsOf(sound) > 15 ? [] : pitchOf(sound);
  // Entries without a pitch are dropped and the rest sorted by number, so that the middle one is
  // the median. If 150 of 200 entries have a pitch, the table shows the one at index 75 and 75%.
  const pitches = voiced
    .map(({ hertz }) => hertz)
    .filter((hertz) => hertz > 0)
    .sort((a, b) => a - b);
  // "=" marks a loop, which make.ts holds to that exact length, and "<" any other sound. A file
  // outside the tables leaves this column blank.
  console.log(
    [
      basename(name).padEnd(24),
      secondsOf(sound).toFixed(2).padStart(7),
      (target ? `${target.loops ? '=' : '<'}${target.seconds}` : '').padStart(7),
      loudnessOf(sound).toFixed(1).padStart(7),
      peakOf(sound).toFixed(2).padStart(6),
      (leadingSilenceOf(sound) * 1000).toFixed(0).padStart(8),
      (target?.loops ? seamOf(sound).toFixed(1) : '').padStart(5),
      (pitches.length ? pitches[pitches.length >> 1].toFixed(0) : '').padStart(6),
      (voiced.length ? `${Math.round((100 * pitches.length) / voiced.length)}%` : '').padStart(7),
    ].join(' '),
  );
  if (values.picture) {
    mkdirSync(values.picture, { recursive: true });
    writeFileSync(join(values.picture, `${basename(name)}.png`), spectrogramOf(sound, name));
  }
}
