// Makes the game's sounds: npm run sound -- [id …]   (no id: all of them)
// All need lame; music and some effects need fluidsynth with the Fluid GM and GS sound fonts;
// voices need the speech model that "npm run speech-model" fetches.
import { fork } from 'node:child_process';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { type SoundId, soundFile, soundIds } from '../../src/library/sounds.ts';
import { recipes } from './recipes.ts';
import { targets } from './tables.ts';
import { lipsOf } from './voices/lips.ts';
import { eachChannel, mix, normalized, type Sound, secondsOf, trimmed } from './workshop/index.ts';
import { encodeMp3 } from './workshop/mp3.ts';

const folder = new URL('../../sounds/', import.meta.url);
const lipsTable = new URL('../../src/art/shared/lips.ts', import.meta.url);

const mono = ({ rate, channels }: Sound) => mix(...channels.map((channel) => ({ rate, channels: [channel] })));

function exactly(sound: Sound, seconds: number): Sound {
  const length = Math.round(seconds * sound.rate);
  if (Math.abs(sound.channels[0].length - length) > 2)
    throw new Error(`a loop of ${secondsOf(sound)} s should last ${seconds} s`);
  return eachChannel(sound, (channel) => channel.slice(0, length));
}

async function make(id: SoundId) {
  const [recipe, target] = [recipes[id], targets.get(id)];
  if (!recipe || !target) throw new Error('no sound of this id has a recipe and a row in the tables');
  const { kind, seconds, loops, loudness } = target;
  const made = await recipe();
  const [whole, heard] = 'sound' in made ? [made.sound, made.heard] : [made];
  const raw = kind === 'music' ? whole : mono(whole);
  const sound = normalized(loops ? exactly(raw, seconds) : trimmed(raw), loudness);
  const mp3 = await encodeMp3(sound, { kilobits: kind === 'music' ? 96 : 64, loops });
  mkdirSync(folder, { recursive: true });
  writeFileSync(new URL(soundFile(id), folder), mp3);
  if (heard) writeLips(id, lipsOf(sound, heard));
  console.log(`${id}\t${secondsOf(sound).toFixed(2)} s`);
}

/** Puts a recording's row into the table that the mouths follow. */
function writeLips(id: SoundId, timing: string) {
  const table = readFileSync(lipsTable, 'utf8');
  const row = `  ${id}:${timing.length + id.length > 123 ? '\n    ' : ' '}'${timing}',\n`;
  const itsOwn = new RegExp(`^  ${id}:\\s+'[^']*',\n`, 'm');
  writeFileSync(lipsTable, itsOwn.test(table) ? table.replace(itsOwn, row) : table.replace(/^}/m, `${row}}`));
}

const { positionals } = parseArgs({ allowPositionals: true });
const wanted = positionals.length ? (positionals as SoundId[]) : soundIds;

// Many sounds are split among worker processes. One of them has all voices: two speech models would only hinder each other.
const isVoice = (id: SoundId) => ['speech', 'voice'].includes(targets.get(id)?.kind ?? '');
const others = wanted.filter((id) => !isVoice(id));
const workers = Math.min(availableParallelism(), Math.ceil(others.length / 4));
const shares = [
  wanted.filter(isVoice),
  ...Array.from({ length: workers }, (_, worker) => others.filter((_, i) => i % workers === worker)),
].filter((share) => share.length > 0);
if (shares.length > 1 && !process.send) {
  for (const share of shares) {
    fork(fileURLToPath(import.meta.url), share).on('exit', (code) => {
      if (code !== 0) process.exitCode = 1;
    });
  }
} else {
  for (const id of wanted) {
    await make(id).catch((error: Error) => {
      console.error(`${id} is not made: ${error.message}`);
      process.exitCode = 1;
    });
  }
}
