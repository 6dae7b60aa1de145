import {
  filtered,
  loudnessOf,
  mix,
  type Note,
  rate,
  renderScore,
  type Sound,
  secondsOf,
  silence,
  withGain,
  wrapped,
} from '../workshop/index.ts';
import { beats, type Feel, humanized } from './score.ts';

/** MIDI programs of the sound font, with their bank. */
const instruments = {
  celesta: [8],
  glockenspiel: [9],
  musicBox: [10],
  marimba: [12],
  xylophone: [13],
  guitar: [24],
  ukulele: [24, 8],
  bass: [32],
  pluckedStrings: [45],
  harp: [46],
  trumpet: [56],
  tuba: [58],
  mutedTrumpet: [59],
  clarinet: [71],
  flute: [73],
  recorder: [74],
  woodenFlute: [77],
  thumbPiano: [108],
  bigDrum: [116, 8],
  drums: ['drums'],
} satisfies Record<string, [number | 'drums', number?]>;

export type Track = Feel & {
  plays: keyof typeof instruments;
  notes: Note[];
  /** loudness in the mix, in decibels against the others */
  level: number;
  /** -1 left to 1 right */
  pan?: number;
  /** a high-shelf filter takes the edge off: its frequency … */
  shelfHertz?: number;
  /** … and its gain */
  shelfDecibels?: number;
  /** how much of it goes into the reverb: little for the bass */
  reverbSend?: number;
};

export type Piece = Feel & {
  /** beats a minute */
  tempo: number;
  /** the reverb's decay time, and its level relative to the dry mix in decibels */
  hall?: [seconds: number, level: number];
};

const atLoudness = (sound: Sound, loudness: number) => withGain(sound, 10 ** ((loudness - loudnessOf(sound)) / 20));

/** The reverb's delay times in seconds: no two are in a simple ratio, or it would ring. */
const delays = Array.from({ length: 16 }, (_, i) => 0.031 * 1.083 ** i);

/** A feedback delay network of sixteen damped delay lines; `seconds` is the decay time. */
function hallReverb(sound: Sound, seconds: number, damping = 0.45): Sound {
  const reverb = silence(secondsOf(sound) + seconds, 2);
  const delayLines = delays.map((delay) => new Float32Array(Math.round(delay * rate)));
  const feedback = delays.map((delay) => 10 ** ((-3 * delay) / seconds));
  const outputs = new Float32Array(delays.length);
  for (let i = 0; i < reverb.channels[0].length; i++) {
    let sum = 0;
    delayLines.forEach((delayLine, index) => {
      outputs[index] += (delayLine[i % delayLine.length] - outputs[index]) * (1 - damping);
      sum += outputs[index];
    });
    delayLines.forEach((delayLine, index) => {
      const source = sound.channels[index % 2];
      delayLine[i % delayLine.length] = (source[i] ?? 0) + (outputs[index] - (2 * sum) / delays.length) * feedback[index];
    });
    for (let index = 0; index < delays.length; index++)
      reverb.channels[index % 2][i] += index % 4 < 2 ? outputs[index] : -outputs[index];
  }
  return filtered(reverb, 'highpass', 220);
}

/** Renders, filters and normalizes each track separately, so that the balance is the one written in the score. */
export async function mixdown({ tempo, hall = [1.1, -15], ...feel }: Piece, band: Track[], others: Sound[] = []): Promise<Sound> {
  const tracks = await Promise.all(
    band.map(async ({ plays, notes, level, pan, shelfHertz, shelfDecibels = -9, reverbSend = 1, ...own }, seed) => {
      const [instrument, bank] = instruments[plays] as [number | 'drums', number?];
      const part = { instrument, bank, pan, notes: humanized(notes, { ...feel, ...own }, seed) };
      const sound = await renderScore({ tempo, parts: [part] }, { reverb: false });
      return {
        sound: atLoudness(shelfHertz ? filtered(sound, 'highshelf', shelfHertz, 0.7, shelfDecibels) : sound, level - 23),
        reverbSend,
      };
    }),
  );
  tracks.push(...others.map((sound) => ({ sound, reverbSend: 1 })));
  const dry = mix(...tracks.map(({ sound }) => sound));
  const reverb = hallReverb(mix(...tracks.map(({ sound, reverbSend }) => ({ sound, volume: reverbSend }))), hall[0]);
  return mix(dry, { sound: atLoudness(reverb, loudnessOf(dry) + hall[1]), at: 0.012 });
}

/** A seamless loop: the tail at its end is mixed into the beginning. */
export const loopOf = async (bars: number, piece: Piece, band: Track[], others: Sound[] = []): Promise<Sound> =>
  wrapped(await mixdown(piece, band, others), (bars * beats * 60) / piece.tempo);
