/** Runs in a page of its own: the game's sounds, each of them a tone, so that the spectrum tells which ones play. */
import type { SoundId } from '../../src/library/sounds.ts';
import { Sounds } from '../../src/shell/sound.ts';
import type { GameWindow } from './visitor.ts';

export const sounds = new Sounds();
sounds.prepare();
const { ear } = globalThis as GameWindow & { ear: AnalyserNode };
const { sampleRate } = ear.context;

/** Each has a frequency of the spectrum to itself. */
const pitches: Partial<Record<SoundId, number>> = { ingameSound1: 20, jeepSound: 50, talkSound: 90, clickSound: 140 };

/** About three quarters of a second, and whole waves of every tone: a loop has no seam. */
const length = 16 * ear.fftSize;
const volume = 0.1;

/** A WAV file with one channel of 32-bit numbers. */
function toneFile(pitch: number): Uint8Array<ArrayBuffer> {
  const text = (letters: string) => new TextEncoder().encode(letters);
  const samples = Float32Array.from({ length }, (_, at) => volume * Math.sin((2 * Math.PI * pitch * at) / ear.fftSize));
  const format = [
    new Uint32Array([16]),
    new Uint16Array([3, 1]),
    new Uint32Array([sampleRate, 4 * sampleRate]),
    new Uint16Array([4, 32]),
  ];
  const parts = [
    text('RIFF'),
    new Uint32Array([36 + 4 * length]),
    text('WAVEfmt '),
    ...format,
    text('data'),
    new Uint32Array([4 * length]),
    samples,
  ];
  return new Uint8Array(parts.flatMap(({ buffer }) => [...new Uint8Array(buffer)]));
}

for (const [id, pitch] of Object.entries(pitches)) sounds.add(id as SoundId, toneFile(pitch));
sounds.add('noTSound', new Uint8Array(1000));

const frame = () => {
  sounds.startWaiting();
  requestAnimationFrame(frame);
};
frame();

/** The highest wave, and the greatest step from one sample to the next, within some milliseconds. */
export async function listenForNoise(milliseconds: number): Promise<{ peak: number; step: number }> {
  const wave = new Float32Array(ear.fftSize);
  let [peak, step] = [0, 0];
  for (const end = performance.now() + milliseconds; performance.now() < end; ) {
    ear.getFloatTimeDomainData(wave);
    for (const [index, sample] of wave.entries()) {
      peak = Math.max(peak, Math.abs(sample));
      step = Math.max(step, Math.abs(sample - (wave[index - 1] ?? sample)));
    }
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  return { peak, step };
}

/** What is heard within some milliseconds: how loud each sound is at least and at most, measured by one playback at full volume. */
export async function listen(milliseconds: number): Promise<Partial<Record<SoundId, [least: number, most: number]>>> {
  const spectrum = new Float32Array(ear.frequencyBinCount);
  const heard: Partial<Record<SoundId, [number, number]>> = {};
  for (const end = performance.now() + milliseconds; performance.now() < end; ) {
    ear.getFloatFrequencyData(spectrum);
    for (const [id, pitch] of Object.entries(pitches) as [SoundId, number][]) {
      // the analyser's window leaves 0.21 of a wave's height
      const height = ear.context.state === 'running' ? 10 ** ((spectrum[pitch] as number) / 20) : 0;
      const level = Math.round((10 * height) / (0.21 * volume)) / 10;
      const [least, most] = heard[id] ?? [level, level];
      heard[id] = [Math.min(least, level), Math.max(most, level)];
    }
    await new Promise((resolve) => setTimeout(resolve, 5));
  }
  return Object.fromEntries(Object.entries(heard).filter(([, [, most]]) => most > 0));
}
