import { existsSync } from 'node:fs';
import { outputOf } from './programs.ts';
import type { Sound } from './sound.ts';
import { readWav } from './wav.ts';

/** Times and lengths are in beats, a pitch is 'C4' (middle C), 'F#5', 'Bb3' or a MIDI number, volume goes from 0 to 1. */
export type Note = { at: number; length: number; pitch: string | number; volume?: number };

type Part = {
  /** General MIDI program, 0 to 127, or the drum kit */
  instrument: number | 'drums';
  notes: Note[];
  /** variation of the instrument in the GS font (bank) */
  bank?: number;
  volume?: number;
  /** -1 left to 1 right */
  pan?: number;
  /** pitch bends, in semitones, from a beat on; up to 12 either way */
  bends?: [beat: number, semitones: number][];
};

export type Score = { /** beats a minute */ tempo: number; parts: Part[] };

const steps = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 };
const ticks = 480;

export function keyOf(pitch: string | number): number {
  if (typeof pitch === 'number') return pitch;
  const [, letter, sign, octave] = /^([A-G])([#b]?)(-?\d)$/.exec(pitch) ?? [];
  if (!letter) throw new Error(`no such note: ${pitch}`);
  return steps[letter as keyof typeof steps] + { '#': 1, b: -1, '': 0 }[sign as '#'] + (Number(octave) + 1) * 12;
}

/** The bytes of a MIDI file. Up to 15 parts with instruments, any number with drums. */
function midi({ tempo, parts }: Score, tailBeats = 8): Buffer {
  const events: { tick: number; order: number; bytes: number[] }[] = [];
  const add = (beat: number, order: number, ...bytes: number[]) =>
    events.push({ tick: Math.max(0, Math.round(beat * ticks)), order, bytes });
  const sevenBit = (part: number) => Math.max(0, Math.min(127, Math.round(part * 127)));
  const beat = Math.round(60_000_000 / tempo);
  add(0, 0, 0xff, 0x51, 3, (beat >> 16) & 255, (beat >> 8) & 255, beat & 255);
  let last = 0;
  let nextChannel = 0;
  for (const { instrument, notes, bank = 0, volume = 0.8, pan = 0, bends = [] } of parts) {
    if (nextChannel === 9) nextChannel++;
    const channel = instrument === 'drums' ? 9 : nextChannel++;
    if (channel > 15) throw new Error('a score has room for 15 instruments');
    add(0, 1, 0xb0 | channel, 0, bank);
    add(0, 2, 0xc0 | channel, instrument === 'drums' ? 0 : instrument);
    add(0, 2, 0xb0 | channel, 7, sevenBit(volume));
    add(0, 2, 0xb0 | channel, 10, sevenBit((pan + 1) / 2));
    for (const [control, value] of [101, 100, 6, 38].map((control) => [control, control === 6 ? 12 : 0])) {
      add(0, 2, 0xb0 | channel, control, value);
    }
    for (const [at, semitones] of bends) {
      const bend = Math.max(0, Math.min(16383, Math.round(8192 + (semitones / 12) * 8192)));
      add(at, 3, 0xe0 | channel, bend & 127, bend >> 7);
    }
    for (const { at, length, pitch, volume: velocity = 0.7 } of notes) {
      add(at, 5, 0x90 | channel, keyOf(pitch), Math.max(1, sevenBit(velocity)));
      add(at + length, 4, 0x80 | channel, keyOf(pitch), 0);
      last = Math.max(last, at + length);
    }
  }
  add(last + tailBeats, 6, 0xff, 0x2f, 0);
  events.sort((a, b) => a.tick - b.tick || a.order - b.order);
  let now = 0;
  const track = events.flatMap(({ tick, bytes }) => {
    const deltaTime = [(tick - now) & 127];
    for (let rest = (tick - now) >> 7; rest > 0; rest >>= 7) deltaTime.unshift((rest & 127) | 128);
    now = tick;
    return [...deltaTime, ...bytes];
  });
  const head = Buffer.from('MThd\0\0\0\x06\0\0\0\x01\0\0MTrk\0\0\0\0', 'latin1');
  head.writeUInt16BE(ticks, 12);
  head.writeUInt32BE(track.length, 18);
  return Buffer.concat([head, Buffer.from(track)]);
}

const fonts = { gm: '/usr/share/sounds/sf2/FluidR3_GM.sf2', gs: '/usr/share/sounds/sf2/FluidR3_GS.sf2' };

/** Renders a score with fluidsynth and a sound font; stereo, including the last notes' release. */
export async function renderScore(
  score: Score,
  { font = 'gm' as keyof typeof fonts, reverb = true, tailBeats = 8 } = {},
): Promise<Sound> {
  // fluidsynth would go on without it, with other instruments or none
  if (!existsSync(fonts[font])) throw new Error(`the sound font ${fonts[font]} is not installed (fluid-soundfont-${font})`);
  const options = ['-n', '-i', '-q', '-r', '44100', '-g', '0.5', '-R', reverb ? '1' : '0', '-C', '0', '-O', 'float', '-T', 'wav'];
  return readWav(
    await outputOf('fluidsynth', ({ from, to }) => [...options, '-F', to, fonts[font], from], midi(score, tailBeats)),
  );
}
