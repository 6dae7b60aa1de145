import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { lips } from '../../../src/art/shared/lips.ts';
import { type SoundId, soundFile } from '../../../src/library/sounds.ts';
import { framesPerSecond } from '../../../src/stage/stage.ts';
import { lines } from '../tables.ts';
import { readMp3 } from '../workshop/mp3.ts';

/** In decibels below a recording's loudest tick: a pause, and a full voice. */
const [silent, loud] = [-24, -6];

/** The level of each tick of a recording, in decibels below the loudest. */
async function levelsOf(id: SoundId): Promise<number[]> {
  const { rate, channels } = await readMp3(readFileSync(new URL(`../../../sounds/${soundFile(id)}`, import.meta.url)));
  const [samples = new Float32Array()] = channels;
  const perTick = rate / framesPerSecond;
  const energies = Array.from({ length: Math.ceil(samples.length / perTick) }, (_, tick) =>
    samples.subarray(tick * perTick, (tick + 1) * perTick).reduce((sum, sample) => sum + sample ** 2, 0),
  );
  return energies.map((energy) => 10 * Math.log10(energy / Math.max(...energies)));
}

/** Where a mouth and a recording disagree by more than is overlooked. Lips do close on an "m", so that may last a little. */
function misfits(timing: string, levels: number[]): string[] {
  const isOpen = (tick: number) => (timing[tick] ?? '.') !== '.';
  const level = (tick: number) => levels[tick] ?? -Infinity;
  const faults: string[] = [];
  for (let tick = 0; tick < Math.max(timing.length, levels.length); tick++) {
    const lasts = (ticks: number, holds: (tick: number) => boolean) =>
      Array.from({ length: ticks }, (_, later) => tick + later).every(holds);
    if (lasts(3, (at) => isOpen(at) && level(at) < silent)) faults.push(`open in a pause at ${tick}`);
    if (lasts(4, (at) => !isOpen(at) && level(at) > loud)) faults.push(`shut on a word at ${tick}`);
  }
  // the mouth shuts for good while the last word fades, give or take a tick
  const [fades, ends] = [loud, silent].map((least) => levels.reduce((end, one, tick) => (one > least ? tick + 1 : end), 0)) as [
    number,
    number,
  ];
  if (timing.length < fades - 1 || timing.length > ends + 1)
    faults.push(`lasts ${timing.length} ticks, the voice ${fades} to ${ends}`);
  return faults;
}

test('every line has a row, whose mouth moves while the recording is heard', async () => {
  const faults = lines.filter(({ id }) => !(id in lips)).map(({ id }) => `${id}: has no row`);
  for (const [id, timing] of Object.entries(lips)) {
    faults.push(...misfits(timing, await levelsOf(id as SoundId)).map((fault) => `${id}: ${fault}`));
  }
  expect(faults).toEqual([]);
});
