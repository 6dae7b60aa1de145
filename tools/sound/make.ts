// Makes the game's sounds: npm run sound -- [id …]   (no id: all of them)
// All need lame; music and some effects need fluidsynth with the Fluid GM and GS sound fonts;
// voices need festival with its "slt" voice, and hts_engine.
import { fork } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { type SoundId, soundFile, soundIds } from '../../src/library/sounds.ts';
import { recipes } from './recipes.ts';
import { targets } from './tables.ts';
import { eachChannel, mix, normalized, type Sound, secondsOf, trimmed } from './workshop/index.ts';
import { encodeMp3 } from './workshop/mp3.ts';

const folder = new URL('../../sounds/', import.meta.url);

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
  const raw = kind === 'music' ? await recipe() : mono(await recipe());
  const sound = normalized(loops ? exactly(raw, seconds) : trimmed(raw), loudness);
  const mp3 = await encodeMp3(sound, { kilobits: kind === 'music' ? 96 : 64, loops });
  mkdirSync(folder, { recursive: true });
  writeFileSync(new URL(soundFile(id), folder), mp3);
  console.log(`${id}\t${secondsOf(sound).toFixed(2)} s`);
}

const { positionals } = parseArgs({ allowPositionals: true });
const wanted = positionals.length ? (positionals as SoundId[]) : soundIds;

// Many sounds are split among worker processes.
const workers = process.send ? 1 : Math.min(availableParallelism(), Math.ceil(wanted.length / 4));
if (workers > 1) {
  for (let worker = 0; worker < workers; worker++) {
    const share = wanted.filter((_, i) => i % workers === worker);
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
