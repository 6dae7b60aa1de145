// Makes the game's sounds: npx tsx tools/sound/make.ts [--speaker PROGRAM] [id …]   (no id: all of them)
// PROGRAM speaks a line: PROGRAM VOICE "words" OUT.wav. Only the voices need it; SPEAKER in the environment does the same.
import { fork } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { fileURLToPath } from 'node:url';
import { parseArgs } from 'node:util';
import { type SoundId, soundFile } from '../../src/library/sounds.ts';
import { measures } from './tables.ts';
import { eachChannel, levelled, mix, type Sound, secondsOf, trimmed } from './workshop/index.ts';
import { encodeMp3 } from './workshop/mp3.ts';

type Recipes = Record<string, () => Promise<Sound>>;

const folder = new URL('../../sounds/', import.meta.url);
const { values, positionals } = parseArgs({ options: { speaker: { type: 'string' } }, allowPositionals: true });
if (values.speaker) process.env.SPEAKER = values.speaker;

/** A half-written module of recipes doesn't keep the others from being made. */
async function allRecipes(): Promise<Recipes> {
  const modules = await Promise.allSettled([import('./voices.ts'), import('./music.ts'), import('./effects.ts')]);
  return Object.assign(
    {},
    ...modules.map((module) => {
      if (module.status === 'fulfilled') return module.value.recipes;
      console.error(module.reason);
      return {};
    }),
  );
}

async function make(id: SoundId, recipe: () => Promise<Sound>) {
  const measure = measures.get(id);
  if (!measure) throw new Error(`${id} is in no table`);
  const raw = await recipe();
  const sides = measure.kind === 'music' ? raw : mix(...raw.channels.map((channel) => ({ rate: raw.rate, channels: [channel] })));
  const sound = levelled(measure.loops ? exactly(sides, measure.seconds) : trimmed(sides), measure.loudness);
  mkdirSync(folder, { recursive: true });
  writeFileSync(
    new URL(soundFile(id), folder),
    await encodeMp3(sound, { kilobits: measure.kind === 'music' ? 96 : 64, loops: measure.loops }),
  );
  console.log(`${id}\t${secondsOf(sound).toFixed(2)} s`);
}

function exactly(sound: Sound, seconds: number): Sound {
  const length = Math.round(seconds * sound.rate);
  if (Math.abs(sound.channels[0].length - length) > 2)
    throw new Error(`a loop of ${secondsOf(sound)} s should last ${seconds} s`);
  return eachChannel(sound, (channel) => channel.slice(0, length));
}

const recipes = await allRecipes();
const wanted = positionals.length ? positionals : Object.keys(recipes);
const workers = Math.min(availableParallelism(), Math.ceil(wanted.length / 4));
if (workers > 1) {
  const program = fileURLToPath(import.meta.url);
  for (let worker = 0; worker < workers; worker++) {
    fork(
      program,
      wanted.filter((_, i) => i % workers === worker),
    ).on('exit', (code) => {
      if (code) process.exitCode = code;
    });
  }
} else {
  for (const id of wanted) {
    try {
      if (!recipes[id]) throw new Error('there is no recipe');
      await make(id as SoundId, recipes[id]);
    } catch (error) {
      console.error(`${id}:`, error);
      process.exitCode = 1;
    }
  }
}
