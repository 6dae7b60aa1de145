/*
 * Checks the finished sound files against the tables that describe them. The first test compares
 * names and total size, the second decodes each file and measures it against its target, and the
 * third compares the loudness of speech with that of the quiz music. They read what lies in the
 * folder and make no sounds themselves, so a changed recipe shows here only once its file is
 * written anew.
 */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { expect, test } from 'vitest';
import { type SoundId, soundFile, soundIds } from '../../src/library/sounds.ts';
import { lines, targets } from './tables.ts';
import { leadingSilenceOf, loudnessOf, peakOf, seamOf, secondsOf } from './workshop/index.ts';
import { readMp3 } from './workshop/mp3.ts';

/**
 * The closing slash matters: without it, file names would resolve beside the folder and not in it.
 */
const folder = new URL('../../sounds/', import.meta.url);

/** Nobody gets a line out faster than this: a shorter file has lost a part of it. */
const secondsALetter = 0.045;

const letters = new Map(lines.map(({ id, words }) => [id, words.replace(/[^a-z]/gi, '').length]));

test('each sound has its file and no other file lies there, and together they stay under 12 MB', () => {
  const files = readdirSync(folder).sort();
  expect(files).toEqual(soundIds.map(soundFile).sort());
  expect(files.reduce((bytes, file) => bytes + statSync(new URL(file, folder)).size, 0)).toBeLessThan(12e6);
});

test('each sound is as long and as loud as its table says, starts at once, never clips, and joins if it loops', async () => {
  // Faults are gathered and compared at the end, so that one run reports every bad sound.
  const faults: string[] = [];
  for (const id of soundIds) {
    const wanted = targets.get(id);
    if (!wanted) {
      faults.push(`${id} has no row in tools/sound/sounds.tsv, nor in voices/lines.tsv beside it`);
      continue;
    }
    const sound = await readMp3(readFileSync(new URL(soundFile(id), folder)));
    const check = (right: boolean, fault: string, measured: number) => {
      if (!right) faults.push(`${id} ${fault}: ${measured.toFixed(3)}`);
    };
    const seconds = secondsOf(sound);
    // A line of 20 letters must last 0.9 s, and one of up to 6 letters 0.3 s; a 10 s effect may
    // shrink to 3 s.
    const least = wanted.kind === 'speech' ? Math.max(0.3, (letters.get(id) ?? 0) * secondsALetter) : wanted.seconds * 0.3;
    if (wanted.loops) check(Math.abs(seconds - wanted.seconds) < 0.001, `should last exactly ${wanted.seconds} s`, seconds);
    else
      check(
        seconds >= least && seconds <= wanted.seconds + 0.1,
        `should last ${least.toFixed(2)} to ${wanted.seconds} s`,
        seconds,
      );
    const channels = wanted.kind === 'music' ? 2 : 1;
    check(sound.channels.length === channels, `should have ${channels} channels`, sound.channels.length);
    check(peakOf(sound) < 0.99, 'clips', peakOf(sound));
    const loudness = loudnessOf(sound);
    check(Math.abs(loudness - wanted.loudness) < 1.5, `should have ${wanted.loudness} LUFS`, loudness);
    check(leadingSilenceOf(sound) < 0.015, 'starts with silence', leadingSilenceOf(sound));
    if (wanted.loops) check(seamOf(sound) < 3, 'clicks where the loop joins', seamOf(sound));
  }
  expect(faults).toEqual([]);
}, 60_000);

test('every line stands at least 8 LU above the music that plays at full volume in and after a quiz', async () => {
  const loudness = async (id: SoundId) => loudnessOf(await readMp3(readFileSync(new URL(soundFile(id), folder))));
  const quietest = Math.min(...(await Promise.all(lines.map(({ id }) => loudness(id)))));
  // Speech aims at -18 LUFS with 1.5 to spare, so if the quietest line came out at -19, this music
  // could be no louder than -27.
  for (const music of ['ingameSound2', 'ingameSound21'] as const)
    expect(quietest - (await loudness(music))).toBeGreaterThanOrEqual(8);
}, 60_000);
